/*
 * Joins the passkey widget to the sign-in of the surrounding form. Success at the provider is
 * logged, reported and passed on as startOwnIdLogin, and an error is logged, reported and handed
 * to the parent.
 */
import { useDispatch } from 'react-redux';
import { startOwnIdLogin } from '~/core/actions/session';
import { logEvent } from '~/core/analytics/report';
import { ANALYTICS_EVENTS } from '~/core/constants/analytics';
import type { FormName } from '~/core/constants/forms';
import { logApp } from '~/core/log';
import { PasskeyWidget } from './PasskeyWidget';

interface PasskeyLoginProps {
  /** The surrounding form, which shows the server's errors. */
  form: FormName;
  showsHint?: boolean;
  /**
   * The widget keeps the handler of its first render, so a later one is not called.
   */
  onError?(error: unknown): void;
}

/** Signs the guest in with a passkey in place of the form's password. */
export const PasskeyLogin = ({ form, showsHint, onError }: PasskeyLoginProps) => {
  const dispatch = useDispatch();
  // The form needs an input named email, or the widget shows nothing.
  return (
    <PasskeyWidget
      kind="login"
      emailField="email"
      passwordField="password"
      showsHint={showsHint}
      onLogin={login => {
        logApp('OwnID, Login successful');
        // Reported as a start, since the app's own login only begins with the dispatch below.
        logEvent(ANALYTICS_EVENTS.OWNID_LOGIN_START);
        dispatch(startOwnIdLogin(form, login, 'login', { isOwnId: true }));
      }}
      onError={error => {
        logApp('OwnID, Login Error', error);
        logEvent(ANALYTICS_EVENTS.OWNID_LOGIN_FAILURE);
        onError?.(error);
      }}
    />
  );
};
