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

/** No ship has told the app yet which one a guest without a principal sails on. */
const newShip = ({ principal, shipCode, details }: UserRecord) => {
  const ship = principal ? undefined : bookedShip(details?.bookings);
  return ship?.code && ship.code !== shipCode ? ship : undefined;
};

const identityOf = ({ token, principal, details }: UserRecord) => [token, principal, details?.userName];

/** Registering asks for no sign-out first, nor does a password on top of a keycard: it may be another guest's. */
const isSomebodyElse = (held: UserRecord, user: UserRecord) => {
  const identity = identityOf(user);
  return Boolean(held.token) && !identityOf(held).some((id, index) => id && id === identity[index]);
};

/** A session that is still open ends here, or the former guest's data would go to the new one. */
const endOfFormerSession = ({ account, app }: RootState, user: UserRecord) => {
  const isDue = app.waiting?.includes(logout.type) || isSomebodyElse(account.user, user);
  return isDue && [clearToken(), logoutComplete()];
};

/**
 * What every kind of sign-in emits for the user record that the server answered. Crew members only go to
 * their own part of the app.
 */
export const authSuccessProcessor: EpicDependencies['authSuccessProcessor'] =
  (_action, state, _dependencies, { enableBiometrics, fromPasswordReset, password = '', isOwnId } = {}) =>
  user => {
    // Some other server's answer, such as the welcome page of a café's Wi-Fi, signs nobody in.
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
      // Said again for the new guest: what follows the network runs once more.
      network && updateNetworkState(network),
      enableBiometrics && storeBiometricPassword(FORM_NAMES.LOGIN)(password),
      isOwnId && ownIdLogInSuccess(),
    ]);
  };
