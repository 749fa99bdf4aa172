import { FORM_NAMES } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import { HelperText, type HelperTextProps } from '~/widgets/fields/HelperText';
import { AlreadyRegisteredNotice } from '~/widgets/forms/AlreadyRegisteredNotice';

/**
 * The e-mail field's message. For a registered address it links to the sign-in at once, without waiting for
 * blur.
 */
export const EmailMessage = ({ error, touched }: HelperTextProps) =>
  error === messages.alreadyRegSrOnly ? (
    <HelperText error={<AlreadyRegisteredNotice form={FORM_NAMES.REGISTRATION} />} touched />
  ) : (
    <HelperText error={error} touched={touched} />
  );
