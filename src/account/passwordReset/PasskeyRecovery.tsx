/*
 * Hands both outcomes of the passkey widget to the store under the e-mail form of the password
 * reset: a login starts an OwnID sign-in, and an error becomes that form's failure.
 */
import { useDispatch } from 'react-redux';
import { formFailed } from '~/core/actions/forms';
import { startOwnIdLogin } from '~/core/actions/session';
import { FORM_NAMES } from '~/core/constants/forms';
import { logApp } from '~/core/log';
import { PasskeyWidget } from '../passkey/PasskeyWidget';
import { passkeyError } from '../passkey/passkeyError';

const FORM = FORM_NAMES.GET_EMAIL;

/** Signs in a guest who has a passkey, without a new password. */
export const PasskeyRecovery = () => {
  const dispatch = useDispatch();
  return (
    <PasskeyWidget
      kind="recover"
      emailField="email"
      onLogin={login => {
        logApp('OwnID, Login from recover password successful');
        // `resetPasswordNavigation` reacts to `fromPasswordReset`. Without the flag it would
        // ignore the end of this login.
        dispatch(startOwnIdLogin(FORM, login, 'recover', { fromPasswordReset: true, isOwnId: true }));
      }}
      onError={error => {
        logApp('OwnID, Login from recover password Error', error);
        dispatch(formFailed(FORM, passkeyError(error)));
      }}
    />
  );
};
