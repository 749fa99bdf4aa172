import { createAsyncThunk } from '@reduxjs/toolkit';
import { DateTime } from 'luxon';
import { syncUserDataAndVerifyTokenAction } from '~/core/actions/session';
import { logApp } from '~/core/log';
import { FLEET_CODE } from '~/settings';
import { registeredGuestToken, ssoRefreshToken } from '~/state/account/session';
import type { GuestToken } from '~/state/types/account';
import type { RootState } from '~/state/types/root';

const isMissing = ({ expiration }: GuestToken) => !expiration?.isValid;
const hasExpired = ({ expiration }: GuestToken) => Number(expiration) <= Date.now();

/** Returns why the guest has to re-enter the password, or undefined if that is not needed. */
const reasonToAsk = (guestToken: GuestToken, refreshToken: GuestToken): string | undefined => {
  if (FLEET_CODE === 'JEX') {
    if (isMissing(guestToken)) return 'No registerGuestToken';
    return hasExpired(guestToken) ? 'expirationDate expired, refreshing now' : undefined;
  }
  if (isMissing(guestToken) || isMissing(refreshToken)) {
    return `No registerGuestToken or ssoRefreshToken, schedule now (${DateTime.now().toISO()})`;
  }
  return hasExpired(refreshToken) ? 'ssoRefreshToken expired, refreshing now' : undefined;
};

/**
 * Checks the tokens of the guest's web account. While the refresh token is valid, a data sync renews them.
 * The thunk rejects when only the password can.
 */
export const validTokenCheck = createAsyncThunk<boolean, void, { state: RootState }>(
  'auth/validTokenCheck',
  async (_nothing, { dispatch, getState }) => {
    const guestToken = registeredGuestToken(getState());
    const refreshToken = ssoRefreshToken(getState());
    logApp('Token expirations', {
      now: DateTime.now().toISO(),
      registeredGuestTokenExpiration: guestToken.expiration?.toISO(),
      ssoRefreshTokenExpiration: refreshToken.expiration?.toISO(),
    });
    const reason = reasonToAsk(guestToken, refreshToken);
    if (reason) {
      logApp('validTokenCheck', reason);
      throw new Error(reason);
    }
    if (hasExpired(guestToken)) {
      logApp('registerGuestToken expired, sync user data');
      dispatch(syncUserDataAndVerifyTokenAction());
    }
    return true;
  },
);
