/*
 * Keeps the ordering venues by id, from two kinds of reply: one brings venues with their menus,
 * the other says what is switched on. Both handlers walk the same flat list of entries, so a
 * toggle finds its target by id alone, at whatever level it sits.
 */
import { createNextState, createReducer, type Draft } from '@reduxjs/toolkit';
import { fetchOpenStatusSuccess, fetchOrderingVenueSuccess } from '~/core/actions/ordering';
import { IN_ROOM_ORDERING } from '~/state/ordering/ordering';
import type { OrderingState } from '~/state/types/ordering';

type Venues = OrderingState['venues'];

/** All that the toggles switch on and off: venues, items, add-on categories and add-ons. */
const switchesIn = (venues: Draft<Venues>) =>
  Object.values(venues).flatMap(venue => {
    const items = venue.menus?.flatMap(menu => menu.items) ?? [];
    const categories = items.flatMap(item => item.addOnCategory ?? []);
    const addOns = categories.flatMap(category => category.addons ?? []);
    return [venue, ...items, ...categories, ...addOns];
  });

export const venues = createReducer<Venues>({}, builder =>
  builder
    .addCase(fetchOrderingVenueSuccess, (state, { payload, meta }) => {
      if (!meta.keepsToggles) return payload;
      // An entry without an id is left out, or one that is on would switch on each loaded entry
      // that has no id either.
      const known = switchesIn(state).filter(({ id }) => id);
      const wasOn = new Map(known.map(({ id, active }) => [id, active]));
      return createNextState(payload, loaded => {
        // An entry that was not there before gets undefined, so it stays off until the next
        // toggles.
        for (const target of switchesIn(loaded)) target.active = wasOn.get(target.id);
      });
    })
    .addCase(fetchOpenStatusSuccess, (state, { payload }) => {
      // Venues are listed by `deptId`, the rest by `id`. String keys let the number 12 match "12".
      const toggles = new Map(
        payload.map(({ type, deptId, id, active }) => [
          String((type === 'venue' ? deptId : id) ?? ''),
          active,
        ]),
      );
      /** What the toggles do not list is off. */
      const isOn = (id: string | undefined) => Boolean(id && toggles.get(String(id)));

      for (const target of switchesIn(state)) target.active = isOn(target.id);
      // Written even when it is off, because its presence shows that the toggles have arrived.
      state[IN_ROOM_ORDERING] = {
        active: isOn(IN_ROOM_ORDERING),
        menus: [{ items: [], startTime: null, endTime: null }],
      };
    }),
);
