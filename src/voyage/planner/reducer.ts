/*
 * Holds the planner's state: the category by which events are filtered, the progress of adding or
 * removing an event, and the id of the booking about to be removed. A progress record is created
 * by the start action alone; success, failure and completion merely change it. A reply that comes
 * after a reset or a restart therefore finds no record and leaves the state as it is.
 */
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { applicationStart } from '~/core/actions/app';
import {
  dailyPlannerActions,
  eventActivitiesStatusActions,
  eventActivityFilterActions,
} from '~/core/actions/planner';
import { EVENT_CATEGORIES } from '~/core/constants/events';
import type { AppState } from '~/state/types/app';
import type { EventActivityStatus } from '~/state/types/events';

type StatusById = AppState['eventActivities']['status'];

/** Changes the record of an activity, if it has one. */
const update = (
  state: StatusById,
  id: string,
  change: (record: EventActivityStatus) => EventActivityStatus,
) => {
  const record = state[id];
  // Returning the same object for an unknown id spares subscribers a needless update.
  return record ? { ...state, [id]: change(record) } : state;
};

const {
  startEventActivityAction,
  setEventActivityPending,
  setEventActivityActionSuccess,
  setEventActivityActionFailure,
  completeEventActivityAction,
} = eventActivitiesStatusActions;

/**
 * An add goes from `PENDING` to `OPTIONS` with `isSuccess`, a removal or a failure ends in
 * `DEFAULT`. Completion then keeps three fields, which drops `isSuccess`, `isError` and `error` so
 * that an outcome isn't announced twice. A new start replaces the whole record, including an old
 * error.
 */
const status = createReducer<StatusById>({}, builder =>
  builder
    .addCase(startEventActivityAction, (state, { payload: { id, eventAction } }) => ({
      ...state,
      [id]: { isLoading: true, status: 'PENDING', eventAction },
    }))
    .addCase(setEventActivityPending, (state, { payload: { id } }) =>
      update(state, id, record => ({ ...record, isLoading: false })),
    )
    .addCase(setEventActivityActionSuccess, (state, { payload: { id } }) =>
      update(state, id, record => ({
        ...record,
        isLoading: false,
        // A removal is announced before it is sent, so its reply must not announce it again.
        isSuccess: record.status === 'PENDING' || record.isSuccess,
        status: record.eventAction === 'ADD' ? 'OPTIONS' : 'DEFAULT',
      })),
    )
    .addCase(setEventActivityActionFailure, (state, { payload: { id, error } }) =>
      update(state, id, ({ eventAction }) => ({
        eventAction,
        isLoading: false,
        status: 'DEFAULT',
        isError: true,
        error,
      })),
    )
    .addCase(completeEventActivityAction, (state, { payload: { id } }) =>
      update(state, id, ({ isLoading, status, eventAction }) => ({ isLoading, status, eventAction })),
    )
    .addCase(eventActivitiesStatusActions.reset, () => ({}))
    // The records are stored, but the requests that they describe ended with the last run of the app.
    .addCase(applicationStart, () => ({})),
);

/**
 * A filter must be one of the own keys of `EVENT_CATEGORIES`. Anything else, even an inherited
 * name such as `toString`, selects `SHOW_ALL`.
 */
const filterType = createReducer<string>(EVENT_CATEGORIES.SHOW_ALL, builder =>
  builder
    .addCase(eventActivityFilterActions.setFilter, (_state, { payload }) =>
      Object.hasOwn(EVENT_CATEGORIES, payload) ? payload : EVENT_CATEGORIES.SHOW_ALL,
    )
    .addCase(eventActivityFilterActions.resetFilter, () => EVENT_CATEGORIES.SHOW_ALL),
);

export const eventActivities = combineReducers({ filterType, status });

/**
 * Holds one id at a time: a new one replaces the last, and `null` means that no removal is open.
 */
export const dailyPlanner = createReducer<AppState['dailyPlanner']>({ idToRemove: null }, builder =>
  builder.addCase(dailyPlannerActions.setIdToRemove, (_state, { payload }) => ({ idToRemove: payload })),
);
