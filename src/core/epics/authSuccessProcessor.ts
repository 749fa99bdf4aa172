import type { RootState } from '~/state/types/root';
import { updateNetworkState } from '../actions/app';
import { storeBiometricPassword } from '../actions/biometrics';
import { crewLoginSuccess } from '../actions/crew';
import { navigateReplace } from '../actions/navigation';
import { ownIdLogInSuccess } from '../actions/passkey';
import { clearToken, loginSuccess, logout, logoutComplete, type UserRecord } from '../actions/session';
import { updateActiveShip } from '../actions/ship';
import { FORM_NAMES } from '../constants/forms';
import { CREW } from '../constants/roles';
import { bookedShip } from '../helpers/bookings';
import { flattenActions } from './actionList';
import type { EpicDependencies } from './types';

/** A guest without a principal is not known to any ship yet, so the ship comes from the bookings. */
const newShip = ({ principal, shipCode, details }: UserRecord) => {
  const ship = principal ? undefined : bookedShip(details?.bookings);
  return ship?.code && ship.code !== shipCode ? ship : undefined;
};

const identityOf = ({ token, principal, details }: UserRecord) => [token, principal, details?.userName];

/**
 * A registration, or a password sign-in after a keycard sign-in, needs no sign-out first, so the new user may
 * be another guest.
 */
const isSomebodyElse = (held: UserRecord, user: UserRecord) => {
  const identity = identityOf(user);
  return Boolean(held.token) && !identityOf(held).some((id, index) => id && id === identity[index]);
};

/** Ends the previous guest's session if it is still open, so that the new guest does not get their data. */
const endOfFormerSession = ({ account, app }: RootState, user: UserRecord) => {
  const isDue = app.waiting?.includes(logout.type) || isSomebodyElse(account.user, user);
  return isDue && [clearToken(), logoutComplete()];
};

/**
 * Turns the server's user record into the actions that every kind of sign-in emits. Crew members are only
 * sent to crew mode.
 */
export const authSuccessProcessor: EpicDependencies['authSuccessProcessor'] =
  (_action, state, _dependencies, { enableBiometrics, fromPasswordReset, password = '', isOwnId } = {}) =>
  user => {
    // A reply without a token, such as the page of a Wi-Fi captive portal, must not sign anybody in.
    if (!user.token && !state.account.user.token) throw new TypeError('No user record');
    if (user.roles?.includes(CREW)) {
      return flattenActions([
        endOfFormerSession(state, user),
        crewLoginSuccess(user),
        navigateReplace('/crew'),
      ]);
    }
    const ship = newShip(user);
    const { network } = state.app;
    return flattenActions([
      endOfFormerSession(state, user),
      loginSuccess(user, fromPasswordReset, isOwnId),
      ship && updateActiveShip(ship),
      // The network state is dispatched again, so that the epics that react to it run for the new guest.
      network && updateNetworkState(network),
      enableBiometrics && storeBiometricPassword(FORM_NAMES.LOGIN)(password),
      isOwnId && ownIdLogInSuccess(),
    ]);
  };
