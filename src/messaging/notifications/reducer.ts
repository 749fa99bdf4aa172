/*
 * Keeps what the notification runs need to remember between them: where taps lead, when reminders
 * are due, and what the editors have defined. Destinations are merged into the map by id, whereas
 * due times and definitions are replaced as a whole.
 */
import { createReducer } from '@reduxjs/toolkit';
import {
  addNotificationDestination,
  addNotificationsDestination,
  refreshPrebookingNotificationsSuccess,
  removeNotificationDestination,
  updateReminderDueTimes,
} from '~/core/actions/notifications';
import { withoutKey } from '~/core/helpers/records';
import type { AccountState } from '~/state/types/account';
import type { AppState } from '~/state/types/app';

/** Where a tap on each notification leads. A change of ship empties the map: see `app/reducers/resets.ts`. */
export const notifications = createReducer<AccountState['notifications']>({}, builder =>
  builder
    .addCase(addNotificationDestination, (state, { id, destination }) => ({ ...state, [id]: destination }))
    .addCase(addNotificationsDestination, (state, { notifications: added }) => ({
      ...state,
      ...Object.fromEntries(added.map(({ id, data }) => [id, data?.destination])),
    }))
    .addCase(removeNotificationDestination, (state, { id }) => withoutKey(state, id)),
);

/**
 * A run has to pass the times of all reminders that still matter, since those it leaves out are
 * forgotten.
 */
export const reminderDueTimes = createReducer<AccountState['reminderDueTimes']>({}, builder =>
  builder.addCase(updateReminderDueTimes, (_state, { payload }) => payload),
);

/**
 * A missing payload keeps the last definitions, while an empty list replaces them.
 */
export const prebookingNotifications = createReducer<AppState['prebookingnotifications']>(
  { notifications: [] },
  builder =>
    builder.addCase(refreshPrebookingNotificationsSuccess, (state, { payload }) =>
      payload ? { notifications: payload } : state,
    ),
);
