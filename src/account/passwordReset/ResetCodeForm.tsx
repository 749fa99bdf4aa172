/*
 * Takes one required code and carries it to the new-password step in the route state. No request
 * is made here, so a wrong code is refused only when it goes to the server together with the new
 * password.
 */
import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { FORM_NAMES } from '~/core/constants/forms';
import { cleanCode } from '~/core/helpers/typedText';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { ignoreEmptyBlur } from '~/widgets/fields/ignoreEmptyBlur';
import { TextField } from '~/widgets/fields/TextField';
import { Form } from '~/widgets/forms/Form';
import { requireFields } from '~/widgets/forms/requireFields';
import { ResetButtons } from './ResetButtons';
import type { ResetPermission } from './resetCode';

/** `core/mask.ts` knows this field name, and so keeps the code out of storage and logs. */
interface ResetCodeValues {
  resetCode: string;
}

const validate = requireFields<ResetCodeValues>({ resetCode: messages.requiredField });

/** Asks for the reset code from Guest Services, and passes it to the new-password screen. */
export const ResetCodeForm = () => {
  const dispatch = useDispatch();
  const goOn = ({ resetCode }: ResetCodeValues) => {
    // This is the shape that `resetCodeOf` reads: with no `data` present it falls back to
    // `confirmationResetCode.code`, so a typed 2468 comes out as '2468'. The flag tells a typed
    // code from one earned by a correct answer.
    const state: ResetPermission = { confirmationResetCode: { code: resetCode }, fromResetCode: true };
    // The code travels in the route state and not in the path, which keeps it out of the URL.
    dispatch(navigatePush({ pathname: '/forgotPassword/reset', state }));
  };

  return (
    <Form<ResetCodeValues> form={FORM_NAMES.RESET_PASSWORD_GET_CODE} validate={validate} onSubmit={goOn}>
      <TextField<ResetCodeValues>
        name="resetCode"
        label={formatMessage(messages.enterResetCode)}
        autoComplete="one-time-code"
        autoCapitalize="none"
        clean={cleanCode}
        autoFocus
        onBlur={ignoreEmptyBlur}
      />
      <ResetButtons />
    </Form>
  );
};
