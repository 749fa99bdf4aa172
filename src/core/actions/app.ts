import { createAction } from '@reduxjs/toolkit';
import type { Location } from 'history';
import type { Messages } from '~/messages/messages';
import type { FeatureState, NetworkState } from '../constants/states';
import type { WaitingKey } from '../constants/waiting';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

export const applicationStart = createAction(ACTION_TYPES.APP_START);
export const applicationPause = defineAction(ACTION_TYPES.APP_PAUSE);
export const applicationResume = defineAction(ACTION_TYPES.APP_RESUME);

export const resetState = defineAction(ACTION_TYPES.RESET_STATE);
export const resetStateKeepAuth = defineAction(ACTION_TYPES.RESET_STATE_KEEP_AUTH);
/** Drops what belongs to a voyage, because the guest's bookings now name another ship. */
export const resetStateBookingsUpdate = createAction('resetStateBookingsUpdate');

/** Compares the app's version with the one that ran last. */
export const resetStateOnVersionChange = defineAction(ACTION_TYPES.RESET_STATE_ON_VERSION_CHANGE);
export const updateVersion = defineAction(ACTION_TYPES.UPDATE_VERSION, (version: string) => ({ version }));

export const updateNetworkState = createAction<NetworkState>('network/updateNetworkState');
export const updateFeatureState = defineAction(ACTION_TYPES.UPDATE_FEATURE_STATE, (state: FeatureState) => ({
  state,
}));
/** The guest has boarded, but the ship does not know them yet. */
export const precruiseToOnShipNoMatch = defineAction(ACTION_TYPES.PRECRUISE_TO_ON_SHIP_NO_MATCH);

/**
 * `app.waiting`, the waiting list, names what is in progress: a waiting key, or the type of the action that started
 * it.
 */
const withName = (name: WaitingKey | (string & {})) => ({ name });
export const startWaitingFor = defineAction(ACTION_TYPES.START_WAITING_FOR, withName);
export const doneWaitingFor = defineAction(ACTION_TYPES.DONE_WAITING_FOR, withName);
/** A request of this name waits for the running check of the network. */
export const waitForNetworkCheck = createAction<string>('network/waitForCheck');

export const locationChanged = defineAction(ACTION_TYPES.LOCATION_CHANGED, (location: Location) => ({
  location,
}));

export const setScrollToIndex = defineAction(
  ACTION_TYPES.SET_SCROLL_TO_INDEX,
  (key: string, index: number) => ({ index, key }),
);
export const clearScrollToIndex = defineAction(ACTION_TYPES.CLEAR_SCROLL_TO_INDEX, (key: string) => ({
  key,
}));

export const pullRefreshAddCallback = defineAction(
  ACTION_TYPES.PULL_REFRESH_ADD_CALLBACK,
  (id: string, callback: () => void) => ({ callback, id }),
);
export const pullRefreshRemoveCallback = defineAction(ACTION_TYPES.PULL_REFRESH_REMOVE_CALLBACK);

export const pageTitleActions = {
  setPageTitle: createAction<string | null | undefined>('page title/setPageTitle'),
};

export const setLocale = defineAction(
  ACTION_TYPES.SET_LOCALE,
  (payload: { locale: string; messages: Messages }) => ({ payload }),
);

/** The guest has rated the app in the store. */
export const userRatedAction = defineAction(ACTION_TYPES.USER_RATED);
/** Records when the guest was asked for a rating, in epoch milliseconds. */
export const addPromptDate = defineAction(ACTION_TYPES.ADD_PROMPT_DATE, (promptDate: number) => ({
  promptDate,
}));

/** Dispatches `action` after `delay` milliseconds, by default in the next turn of the event loop. */
export const delayAction = createAction<{ action: { type: string }; delay?: number }>('delayAction');
