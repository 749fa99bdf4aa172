import { createReducer } from '@reduxjs/toolkit';
import { fetchOpenStatusSuccess, fetchOrderingVenueSuccess } from '~/core/actions/ordering';
import { IN_ROOM_ORDERING } from '~/state/ordering/ordering';
import type { OrderingState } from '~/state/types/ordering';

export const venues = createReducer<OrderingState['venues']>({}, builder =>
  builder
    .addCase(fetchOrderingVenueSuccess, (_state, { payload }) => payload)
    .addCase(fetchOpenStatusSuccess, (state, { payload }) => {
      const toggles = new Map(
        payload.map(({ type, deptId, id, active }) => [
          String((type === 'venue' ? deptId : id) ?? ''),
          active,
        ]),
      );
      /** What the toggles do not list is off. */
      const isOn = (id: string | undefined) => Boolean(id && toggles.get(String(id)));

      for (const venue of Object.values(state)) {
        const items = venue.menus?.flatMap(menu => menu.items) ?? [];
        const categories = items.flatMap(item => item.addOnCategory ?? []);
        const addOns = categories.flatMap(category => category.addons ?? []);
        for (const target of [venue, ...items, ...categories, ...addOns]) target.active = isOn(target.id);
      }
      state[IN_ROOM_ORDERING] = {
        active: isOn(IN_ROOM_ORDERING),
        menus: [{ items: [], startTime: null, endTime: null }],
      };
    }),
);
