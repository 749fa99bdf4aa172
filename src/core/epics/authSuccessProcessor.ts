import { DateTime } from 'luxon';
import { getShipCodeByName, getShipName } from '~/data/ships';
import { updateNetworkState } from '../actions/app';
import { storeBiometricPassword } from '../actions/biometrics';
import { crewLoginSuccess } from '../actions/crew';
import { navigateReplace } from '../actions/navigation';
import { ownIdLogInSuccess } from '../actions/passkey';
import { loginSuccess, type UserRecord } from '../actions/session';
import { updateActiveShip } from '../actions/ship';
import { FORM_NAMES } from '../constants/forms';
import { CREW } from '../constants/roles';
import { splitBookingsByTime } from '../helpers/bookings';
import { writeCrewCookies } from '../helpers/cookies';
import { flattenActions } from './actionList';
import type { EpicDependencies } from './types';

/** The ship of a guest whom no ship knows yet: that of the current booking, else of the next one. */
const bookedShip = ({ principal, shipCode, details }: UserRecord) => {
  if (principal) return undefined;
  const { current, future } = splitBookingsByTime(details?.bookings ?? [], DateTime.utc());
  const booking = current[0] ?? future[0];
  const code = booking?.shipCode || getShipCodeByName(booking?.shipName);
  return code && code !== shipCode ? { code, name: booking?.shipName || getShipName(code) } : undefined;
};

/**
 * What every kind of sign-in emits for the user record that the server answered. Crew members only go to
 * their own part of the app.
 */
export const authSuccessProcessor: EpicDependencies['authSuccessProcessor'] =
  (_action, state, _dependencies, { enableBiometrics, fromPasswordReset, password = '', isOwnId } = {}) =>
  user => {
    if (user.roles?.includes(CREW)) {
      writeCrewCookies(user);
      return [crewLoginSuccess(user), navigateReplace('/crew')];
    }
    const ship = bookedShip(user);
    const { network } = state.app;
    return flattenActions([
      loginSuccess(user, fromPasswordReset, isOwnId),
      ship && updateActiveShip(ship),
      // Said again for the new guest: what follows the network runs once more.
      network && updateNetworkState(network),
      enableBiometrics && storeBiometricPassword(FORM_NAMES.LOGIN)(password),
      isOwnId && ownIdLogInSuccess(),
    ]);
  };
