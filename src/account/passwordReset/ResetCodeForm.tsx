import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { FORM_NAMES } from '~/core/constants/forms';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { ignoreEmptyBlur } from '~/widgets/fields/ignoreEmptyBlur';
import { TextField } from '~/widgets/fields/TextField';
import { Form } from '~/widgets/forms/Form';
import { requireFields } from '~/widgets/forms/requireFields';
import { ResetButtons } from './ResetButtons';
import type { ResetPermission } from './resetCode';

/** The field's name marks it as a secret, which the app neither stores nor logs. */
interface ResetCodeValues {
  resetCode: string;
}

const validate = requireFields<ResetCodeValues>({ resetCode: messages.requiredField });

/** Takes the code that Guest Services have handed out, and leads on with it. */
export const ResetCodeForm = () => {
  const dispatch = useDispatch();
  const goOn = ({ resetCode }: ResetCodeValues) => {
    const state: ResetPermission = { confirmationResetCode: { code: resetCode }, fromResetCode: true };
    dispatch(navigatePush({ pathname: '/forgotPassword/reset', state }));
  };

  return (
    <Form<ResetCodeValues> form={FORM_NAMES.RESET_PASSWORD_GET_CODE} validate={validate} onSubmit={goOn}>
      <TextField<ResetCodeValues>
        name="resetCode"
        label={formatMessage(messages.enterResetCode)}
        autoComplete="one-time-code"
        autoCapitalize="none"
        spellCheck={false}
        autoFocus
        onBlur={ignoreEmptyBlur}
      />
      <ResetButtons />
    </Form>
  );
};
