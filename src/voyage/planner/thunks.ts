import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { addUserEvent, removeUserEvent } from '~/core/actions/events';
import { drawerModalActions } from '~/core/actions/modals';
import { eventActivitiesStatusActions } from '~/core/actions/planner';
import { openErrorToast } from '~/core/actions/toasts';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { messages } from '~/messages/messages';
import { userInfoPrincipal } from '~/state/account/account';
import type { RootState } from '~/state/types/root';
import { plannedEventOf } from '~/state/voyage/plannedEvents';
import { isWaitingFor } from '~/state/waiting';

type Thunk = ThunkAction<void, RootState, unknown, UnknownAction>;

const { startEventActivityAction, setEventActivityActionSuccess } = eventActivitiesStatusActions;
const isAdding = isWaitingFor(WAITING_KEYS.ADD_EVENT_TO_ITINERARY);

/** Adds a ship event from its card. The planner sends one add at a time. */
export const addEventToItinerary =
  (id: string): Thunk =>
  (dispatch, getState) => {
    if (isAdding(getState()) || !userInfoPrincipal(getState())) {
      dispatch(openErrorToast(messages.errorAddingToMyItinerary));
      return;
    }
    dispatch(startEventActivityAction({ id, eventAction: 'ADD' }));
    dispatch(addUserEvent(id));
  };

/**
 * Removes the guest's entry for this ship event. The card announces it at once; the request follows when its toast
 * has been read, also if the guest has left the screen by then.
 */
export const removeEventFromItinerary =
  (id: string): Thunk =>
  (dispatch, getState) => {
    if (!plannedEventOf(getState(), id) || !userInfoPrincipal(getState())) {
      dispatch(openErrorToast(messages.errorRemovingToMyItinerary));
      return;
    }
    const actions = [
      startEventActivityAction({ id, eventAction: 'REMOVE' }),
      setEventActivityActionSuccess({ id }),
    ];
    dispatch(drawerModalActions.resolveDrawerModal({ actions }));
    setTimeout(() => {
      const planned = plannedEventOf(getState(), id);
      if (planned) dispatch(removeUserEvent(planned));
    }, TIME_CONSTANTS.TWO_SECONDS_MS);
  };
