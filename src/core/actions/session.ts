import { createAction } from '@reduxjs/toolkit';
import type { UserDetails, UserSession } from '~/state/types/account';
import type { CruiseBooking } from '~/state/types/booking';
import type { FormName } from '../constants/forms';
import { TIME_CONSTANTS } from '../constants/time';
import type { PasskeyLogin, PasskeyWidgetKind } from '../passkeyProvider';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/** The user record in a server's reply. Fields that it omits keep their stored values. */
export type UserRecord = Partial<Omit<UserSession, 'details'>> & {
  details?: UserDetails & { bookings?: readonly CruiseBooking[] };
};

/** The credentials from the login form, the keychain or a password reset. */
export interface LoginValues {
  email?: string;
  username?: string;
  password: string;
  enableBiometrics?: boolean;
  fromPasswordReset?: boolean;
}

export const startLogin = defineAction(ACTION_TYPES.START_LOGIN, (values: LoginValues) => ({ values }));
export const loginSuccess = defineAction(
  ACTION_TYPES.LOGIN_SUCCESS,
  (user: UserRecord, fromPasswordReset = false, isOwnId = false) => ({ fromPasswordReset, user, isOwnId }),
);
export const loginFail = defineAction(
  ACTION_TYPES.LOGIN_FAIL,
  (error: unknown, fromPasswordReset?: boolean) => ({ error, fromPasswordReset }),
);

/** A sign-in with the keycard's code, the stateroom and the birth date. */
export const simpleLoginAction = createAction<{ form: FormName; key: string; secret: string }>(
  'login/simple',
);
export const validateKeyCardAction = createAction<{ resBoardCC: string; form: FormName }>('validate/keyCard');

/** `type` names the provider's button that the guest has used, `form` the form that shows a failure. */
export const startOwnIdLogin = createAction(
  'login/ownId',
  (
    form: FormName,
    ownIdData: PasskeyLogin,
    type: PasskeyWidgetKind,
    options?: { fromPasswordReset?: boolean; isOwnId?: boolean },
  ) => ({ payload: { form, ownIdData, options, type } }),
);

/** `target` is the route that opens afterwards; everything else becomes that navigation's state. */
export const logout = createAction<{ target?: string; [state: string]: unknown } | undefined>('logout');
/** The server has ended the session. */
export const logoutSuccess = createAction(ACTION_TYPES.LOGOUT_SUCCESS);
/** The guest is signed out on this phone too. */
export const logoutComplete = createAction('logout/complete');

export const verifyToken = createAction<{ force?: boolean } | undefined>('account/user/verifyToken');
export const tokenVerifySuccess = defineAction(ACTION_TYPES.TOKEN_VERIFY_SUCCESS, (user: UserRecord) => ({
  user,
}));
export const tokenVerifyFailure = createAction<unknown>('account/user/tokenVerifyFailure');
export const invalidAuthTokenDetectedAction = defineAction(
  ACTION_TYPES.INVALID_AUTH_TOKEN_DETECTED,
  (isByDataSync = false) => ({ isByDataSync }),
);
export const verifyTokenAndRefetchUserData = defineAction(
  ACTION_TYPES.VERIFY_TOKEN_AND_REFETCH_USER_DATA,
  (token: string) => ({ token }),
);
export const clearToken = defineAction(ACTION_TYPES.CLEAR_TOKEN);
export const refreshToken = defineAction(ACTION_TYPES.REFRESH_TOKEN, (principal: string) => ({ principal }));

export const refreshMyCruiseTokenAction = createAction<{ password: string }>(
  'account/user/refreshMyCruiseToken',
);
export const refreshMyCruiseTokenSuccess = defineAction(
  ACTION_TYPES.REFRESH_MY_CRUISE_TOKEN_SUCCESS,
  (user: UserRecord) => ({ user }),
);

export const refreshRegisteredGuestTokenAction = createAction<{ password: string }>(
  'account/user/refreshRegisteredGuestToken',
);
export const registeredGuestTokenRefreshSuccess = createAction<UserRecord>(
  'account/user/registeredGuestTokenRefreshSuccess',
);
export const registeredGuestTokenRefreshRequired = createAction(
  'account/user/registeredGuestTokenRefreshRequired',
);
export const registeredGuestTokenRefreshClearRequired = createAction(
  'account/user/registeredGuestTokenRefreshClearRequired',
);
export const rescheduleRegisteredGuestTokenRefresh = createAction(
  'account/user/rescheduleRegisteredGuestTokenRefresh',
  (delay: number = TIME_CONSTANTS.FIFTEEN_MINUTES_MS) => ({ payload: { delay } }),
);

export const syncUserDataAndVerifyTokenAction = createAction('syncUserDataAndVerifyToken');
export const syncUserDataAndVerifyTokenSuccess = createAction('syncUserDataAndVerifyTokenSuccess');
export const syncUserDataAndVerifyTokenFailure = createAction('syncUserDataAndVerifyTokenFailure');
