/*
 * Hands a screen the stored travel party and starts a load when the store has none. Both the party
 * and the loading flag are read from the store, so a reply reaches the caller through the
 * selectors. Guests before their cruise and all others are served by different actions.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getParty, getPrecruisePartyAction } from '~/core/actions/bookings';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { userCurrentParty, userIsPreCruise } from '~/state/featureState';
import type { RootState } from '~/state/types/root';
import { appWaitingV2 } from '~/state/waiting';

/**
 * Either key counts, because `load` picks between two actions that are waited for separately.
 */
const isLoadingParty = (state: RootState) =>
  Boolean(appWaitingV2(state, [WAITING_KEYS.GET_BOOKING_PARTY, getPrecruisePartyAction.type]));

/** The party that travels with the guest, which is loaded if none is stored. */
export function useParty() {
  const dispatch = useDispatch();
  const isPreCruise = useSelector(userIsPreCruise);
  const party = useSelector(userCurrentParty);
  const isLoading = useSelector(isLoadingParty);
  const isMissing = party.length === 0;

  const load = (beforeSailing: boolean) =>
    dispatch(beforeSailing ? getPrecruisePartyAction({ force: true }) : getParty());
  // `load` is a new function on each render. As a dependency of the effect it would dispatch again
  // after every render while the party is empty; the effect event keeps it out of the list.
  const onMissing = useEffectEvent(load);
  useLayoutEffect(() => {
    if (isMissing) onMissing(isPreCruise);
  }, [isMissing, isPreCruise]);

  return { party, isPreCruise, isLoading, retry: () => load(isPreCruise) };
}
