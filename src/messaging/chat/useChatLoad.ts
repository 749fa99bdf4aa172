import { useEffectEvent, useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { NETWORK_STATES } from '~/core/constants/states';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { isOnShipNetwork, network } from '~/state/app';
import type { RootState } from '~/state/types/root';
import { appWaitingV2 } from '~/state/waiting';

/** Runs a screen's load when the screen opens, and again when the phone comes back to the ship's network. */
export const useChatLoad = (load: () => void) => {
  const isAboard = useSelector(isOnShipNetwork);
  const run = useEffectEvent(load);
  useLayoutEffect(() => {
    if (isAboard) run();
  }, [isAboard]);
};

/** When this is false and no contacts are stored, their load has failed. */
export const areContactsLoading = (state: RootState) =>
  network(state) === NETWORK_STATES.PENDING ||
  Boolean(appWaitingV2(state, [WAITING_KEYS.GET_CONTACTS, WAITING_KEYS.REGISTER_CHAT_USER]));
