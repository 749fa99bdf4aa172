import { useEffectEvent, useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { isCheckingNetwork, isOnShipNetwork } from '~/state/app';
import type { RootState } from '~/state/types/root';
import { appWaitingV2 } from '~/state/waiting';

const isConnected = (state: RootState) => isOnShipNetwork(state) && !isCheckingNetwork(state);

/**
 * Runs a screen's load when the screen opens, and again after each check that finds the ship's network, because
 * messages may have been missed meanwhile.
 */
export const useChatLoad = (load: () => void) => {
  const mayLoad = useSelector(isConnected);
  const run = useEffectEvent(load);
  useLayoutEffect(() => {
    if (mayLoad) run();
  }, [mayLoad]);
};

/**
 * When this is false and no contacts are stored, their load has failed, or the guest is ashore. There a check of the
 * network does not count, because the spinner would cover the Wi-Fi instructions.
 */
export const areContactsLoading = (state: RootState) =>
  (isOnShipNetwork(state) && isCheckingNetwork(state)) ||
  Boolean(appWaitingV2(state, [WAITING_KEYS.GET_CONTACTS, WAITING_KEYS.REGISTER_CHAT_USER]));
