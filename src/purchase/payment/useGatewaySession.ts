import { useEffect, useState } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { renewGatewayInfo } from '~/core/actions/purchase';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { logApp } from '~/core/log';
import { userInfoToken } from '~/state/account/account';
import { appPurchasing } from '~/state/app';
import type { RootState } from '~/state/types/root';
import { isWaitingFor } from '~/state/waiting';
import { type GatewayAccess, startSession } from './sessionScript';
import { applySessionUpdate, NO_SESSION } from './sessionState';

const START_TIMEOUT_MS = TIME_CONSTANTS.THIRTY_SECONDS_MS;

const gatewayAccess = (state: RootState): GatewayAccess => {
  const { gatewayApiVersion, gatewayMID, sessionId, masterCardSessionId } = appPurchasing(state)?.info ?? {};
  return {
    gatewayApiVersion,
    gatewayMID,
    sessionId: sessionId || masterCardSessionId,
    token: userInfoToken(state),
  };
};

/** Requests a new gateway record. Returns nothing until the request ends, then the new record or the stored one. */
function useRenewedAccess() {
  const dispatch = useDispatch();
  const [hasAsked, setHasAsked] = useState(false);
  useEffect(() => {
    dispatch(renewGatewayInfo());
    setHasAsked(true);
  }, [dispatch]);

  const isAsking = useSelector(isWaitingFor(renewGatewayInfo.type));
  const latest = useSelector(gatewayAccess, shallowEqual);
  const [access, setAccess] = useState<GatewayAccess>();
  if (hasAsked && !isAsking && !access) setAccess(latest);
  return access;
}

/**
 * One card form's session with the payment gateway. The form keeps it when a new gateway record arrives, because a
 * new session would empty the card fields.
 */
export function useGatewaySession() {
  const access = useRenewedAccess();
  const [session, setSession] = useState(NO_SESSION);
  const [cannotLoad, setCannotLoad] = useState(false);

  useEffect(() => {
    if (!access || cannotLoad) return;
    const controller = new AbortController();
    const { signal } = controller;
    // The script may still call back after the form has given up on it.
    const change: typeof setSession = next => signal.aborted || setSession(next);
    startSession(
      access,
      {
        initialized: () => change(state => ({ ...state, showCountdown: true })),
        updateRequested: () => change(state => ({ ...state, isUpdating: true })),
        formSessionUpdate: update =>
          change(state => ({ ...applySessionUpdate(state, update), isUpdating: false })),
      },
      signal,
    ).catch(error => {
      if (signal.aborted) return;
      logApp('The payment session could not start', error);
      setCannotLoad(true);
    });
    return () => controller.abort();
  }, [access, cannotLoad]);

  useEffect(() => {
    if (session.showCountdown) return;
    const timer = setTimeout(setCannotLoad, START_TIMEOUT_MS, true);
    return () => clearTimeout(timer);
  }, [session.showCountdown]);

  return { session, cannotLoad };
}
