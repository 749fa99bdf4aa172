/*
 * Watches the network state and turns it into at most one notice. A loss must last 30 seconds
 * before it shows, so short gaps go unnoticed, and it then stays until the state changes or the
 * guest closes it. Good news shows at once and clears itself after 2 seconds. The first effect
 * sets both kinds of notice, and the second only removes good news.
 */
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { mirror } from '~/core/constants/mirror';
import { NETWORK_STATES, type NetworkState } from '~/core/constants/states';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { logApp } from '~/core/log';
import { network } from '~/state/app';
import { userIsSailing } from '~/state/featureState';

export const CONNECTION_BANNER_STATES = mirror(
  'CONNECTED_CLOUD',
  'CONNECTED_SHIP',
  'NO_CONNECTION',
  'OFFLINE',
);
export type ConnectionNotice = keyof typeof CONNECTION_BANNER_STATES;

const { CONNECTED_CLOUD, CONNECTED_SHIP, NO_CONNECTION, OFFLINE } = CONNECTION_BANNER_STATES;
const { THIRTY_SECONDS_MS, TWO_SECONDS_MS, ZERO } = TIME_CONSTANTS;

/** During the voyage, reaching only the cloud also counts as a lost connection. */
const findLoss = (reached: NetworkState, isSailing: boolean) => {
  if (reached === NETWORK_STATES.OFFLINE) return OFFLINE;
  return reached === NETWORK_STATES.CLOUD && isSailing ? NO_CONNECTION : undefined;
};

/** Returns the connection notice to show: a lasting loss, or briefly that it is over. */
export const useConnectionNotice = () => {
  const reached = useSelector(network);
  const isSailing = useSelector(userIsSailing);
  // A ref, because remembering the last state must not cause another render.
  const previous = useRef<NetworkState>(undefined);
  const [notice, setNotice] = useState<ConnectionNotice>();

  useEffect(() => {
    if (!reached) return;
    const cameFrom = previous.current;
    previous.current = reached;
    logApp('NETWORK updated', { network: reached, previous: cameFrom });

    const loss = findLoss(reached, isSailing);
    if (!loss) {
      // The ship's network is announced even if no loss was on display yet, but not when it is the
      // first state known.
      const isBackOnShip = reached === NETWORK_STATES.SHIP && cameFrom !== undefined;
      const goodNews = reached === NETWORK_STATES.SHIP ? CONNECTED_SHIP : CONNECTED_CLOUD;
      // The cloud counts as good news only if it replaces a notice on display.
      setNotice(shown => (shown || isBackOnShip ? goodNews : undefined));
      return;
    }
    // From `OFFLINE` to the cloud the guest stays disconnected, so the new notice does not wait
    // another 30 seconds.
    const isKnown = loss === NO_CONNECTION && cameFrom === NETWORK_STATES.OFFLINE;
    const timer = setTimeout(setNotice, isKnown ? ZERO : THIRTY_SECONDS_MS, loss);
    // A change of state before the time is up cancels the pending notice.
    return () => clearTimeout(timer);
  }, [reached, isSailing]);

  const goodNews = notice === CONNECTED_SHIP || notice === CONNECTED_CLOUD ? notice : undefined;
  useEffect(() => {
    if (!goodNews) return;
    const timer = setTimeout(setNotice, TWO_SECONDS_MS, undefined);
    return () => clearTimeout(timer);
  }, [goodNews]);

  return { notice, isGoodNews: goodNews !== undefined, close: () => setNotice(undefined) };
};
