import { FORM_NAMES } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import { HelperText, type HelperTextProps } from '~/widgets/fields/HelperText';
import { AlreadyRegisteredNotice } from '~/widgets/forms/AlreadyRegisteredNotice';

/** Leads a guest who has an account to it, without waiting until they have left the field. */
export const EmailMessage = ({ error, touched }: HelperTextProps) =>
  error === messages.alreadyRegSrOnly ? (
    <HelperText error={<AlreadyRegisteredNotice form={FORM_NAMES.REGISTRATION} />} touched />
  ) : (
    <HelperText error={error} touched={touched} />
  );
