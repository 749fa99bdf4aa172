import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import {
  registeredGuestTokenRefreshClearRequired,
  registeredGuestTokenRefreshRequired,
} from '~/core/actions/session';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { userInfoToken } from '~/state/account';
import { useInterval } from '~/widgets/hooks/useInterval';
import { useThunkDispatch } from '~/widgets/hooks/useThunkDispatch';
import { validTokenCheck } from './validTokenCheck';

/** Checks every minute whether the web account's tokens are still good, and at once after a sign-in. */
export const useTokenChecks = () => {
  const dispatch = useThunkDispatch();
  const token = useSelector(userInfoToken);

  const check = useEffectEvent(async () => {
    if (!token) return;
    const outcome = await dispatch(validTokenCheck());
    const isValid = validTokenCheck.fulfilled.match(outcome);
    dispatch(isValid ? registeredGuestTokenRefreshClearRequired() : registeredGuestTokenRefreshRequired());
  });
  useEffect(() => {
    if (token) void check();
  }, [token]);
  useInterval(check, TIME_CONSTANTS.ONE_MINUTE_MS);
};
