import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import {
  registeredGuestTokenRefreshClearRequired,
  registeredGuestTokenRefreshRequired,
  startOwnIdLogin,
} from '~/core/actions/session';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { userInfoToken } from '~/state/account/account';
import { isWaitingFor } from '~/state/waiting';
import { useInterval } from '~/widgets/hooks/useInterval';
import { useThunkDispatch } from '~/widgets/hooks/useThunkDispatch';
import { validTokenCheck } from './validTokenCheck';

/** Checks the web account's tokens every minute, and at once after a sign-in. */
export const useTokenChecks = () => {
  const dispatch = useThunkDispatch();
  const token = useSelector(userInfoToken);
  const isSigningIn = useSelector(isWaitingFor(startOwnIdLogin.type));

  const check = useEffectEvent(async () => {
    if (!token) return;
    const outcome = await dispatch(validTokenCheck());
    const isValid = validTokenCheck.fulfilled.match(outcome);
    dispatch(isValid ? registeredGuestTokenRefreshClearRequired() : registeredGuestTokenRefreshRequired());
  });
  useEffect(() => {
    if (token && !isSigningIn) void check();
  }, [token, isSigningIn]);
  useInterval(check, TIME_CONSTANTS.ONE_MINUTE_MS);
};
