import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import {
  registeredGuestTokenRefreshClearRequired,
  registeredGuestTokenRefreshRequired,
  startOwnIdLogin,
} from '~/core/actions/session';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { userInfoToken } from '~/state/account/account';
import { tokenRefreshRequiredSelector } from '~/state/account/session';
import { isWaitingFor } from '~/state/waiting';
import { useInterval } from '~/widgets/hooks/useInterval';
import { useThunkDispatch } from '~/widgets/hooks/useThunkDispatch';
import { validTokenCheck } from './validTokenCheck';

/**
 * Checks the web account's tokens once after a sign-in, and then every minute. A check can lead to a data sync, which
 * brings another token. That token is checked at once only while the guest is asked for the password, which it may make
 * needless.
 */
export const useTokenChecks = () => {
  const dispatch = useThunkDispatch();
  const token = useSelector(userInfoToken);
  const isSigningIn = useSelector(isWaitingFor(startOwnIdLogin.type));
  const isAsking = useSelector(tokenRefreshRequiredSelector);
  const isSignInChecked = useRef(false);

  const check = useEffectEvent(async () => {
    if (!token) return;
    const outcome = await dispatch(validTokenCheck());
    const isValid = validTokenCheck.fulfilled.match(outcome);
    dispatch(isValid ? registeredGuestTokenRefreshClearRequired() : registeredGuestTokenRefreshRequired());
  });
  const checkNewToken = useEffectEvent(() => {
    if (!isSignInChecked.current || isAsking) void check();
  });
  useEffect(() => {
    const isSignedIn = Boolean(token) && !isSigningIn;
    if (isSignedIn) checkNewToken();
    isSignInChecked.current = isSignedIn;
  }, [token, isSigningIn]);
  useInterval(check, TIME_CONSTANTS.ONE_MINUTE_MS);
};
