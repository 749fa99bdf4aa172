/*
 * Blocks a screen with a question and, on a yes, takes the guest to a route or out of the app. The
 * target is `to` or, without it, the usual route for the level of sign-in that is required. The
 * form of the target then decides between `leaveApp` and `leaveScreen`, while any other answer
 * navigates back through `GateDialog`.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigateBack, navigateReplace } from '~/core/actions/navigation';
import { logout } from '~/core/actions/session';
import { DIALOG_CONFIRM } from '~/core/constants/dialogs';
import { openExternalUrl } from '~/core/phone/browser';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { userIsAuthenticated } from '~/state/account/session';
import { shownLocation } from '~/state/router';
import { isWaitingFor } from '~/state/waiting';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { GateDialog } from './GateDialog';

const REDIRECT_TARGETS = {
  baseAuth: { message: messages.authenticationRequired, target: '/landing' },
  fullAuth: { message: messages.fullAuthenticationRequired, target: '/login' },
};

/**
 * Capitals match as well, as in `FTP:`. A route such as `/login` has no scheme and stays in the
 * app.
 */
const OUTSIDE_ADDRESS = /^(https?|ftp|pressreader):/i;

interface RedirectModalProps {
  requireFullLogin?: boolean;
  /** Why the guest has to leave. */
  message?: Message;
  /** A route or an external URL. */
  to?: string;
}

/**
 * Asks the guest to go to the sign-in, which returns here afterwards, or to an external page. Either one
 * signs the current guest out.
 */
export const RedirectModal = ({ requireFullLogin = false, message, to }: RedirectModalProps) => {
  const dispatch = useDispatch();
  const referrer = useSelector(shownLocation);
  const isSignedIn = useSelector(userIsAuthenticated);
  // `GateDialog` closes as soon as it is answered, so this overlay is what shows while the logout
  // runs.
  const isSigningOut = useSelector(isWaitingFor(logout.type));
  const usual = REDIRECT_TARGETS[requireFullLogin ? 'fullAuth' : 'baseAuth'];
  const target = to ?? usual.target;

  // The logout gets no target here, because the page opens outside the app's routes. Going back
  // moves the app off the blocked screen behind that page.
  const leaveApp = () => {
    if (isSignedIn) dispatch(logout());
    openExternalUrl(target);
    dispatch(navigateBack());
  };
  // A signed-in guest goes by way of the logout, which is handed the target and the referrer;
  // anyone else navigates there at once.
  const leaveScreen = () =>
    dispatch(
      isSignedIn ? logout({ target, referrer }) : navigateReplace({ pathname: target, state: { referrer } }),
    );

  return (
    <>
      <LoadingOverlay display={isSigningOut} />
      <GateDialog
        type={DIALOG_CONFIRM}
        message={formatMessage(messages.redirect, { message: formatMessage(message ?? usual.message) })}
        buttons={{ ok: { label: formatMessage(messages.yes) } }}
        onConfirm={OUTSIDE_ADDRESS.test(target) ? leaveApp : leaveScreen}
      />
    </>
  );
};
