import { createReducer } from '@reduxjs/toolkit';
import {
  addNotificationDestination,
  addNotificationsDestination,
  removeNotificationDestination,
} from '~/core/actions/notifications';
import { updateActiveShip } from '~/core/actions/ship';
import { withoutKey } from '~/core/helpers/records';
import type { AccountState } from '~/state/types/account';

/** Where a tap on each notification leads. */
export const notifications = createReducer<AccountState['notifications']>({}, builder =>
  builder
    .addCase(addNotificationDestination, (state, { id, destination }) => ({ ...state, [id]: destination }))
    .addCase(addNotificationsDestination, (state, { notifications: added }) => ({
      ...state,
      ...Object.fromEntries(added.map(({ id, data }) => [id, data?.destination])),
    }))
    .addCase(removeNotificationDestination, (state, { id }) => withoutKey(state, id))
    .addCase(updateActiveShip, () => ({})),
);
