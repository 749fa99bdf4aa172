/*
 * Holds one basket for each venue, a map from item id to entry, and applies the guest's edits to
 * it. A basket arrives whole through setCart, or gains a freshly opened entry through
 * setInitialGuestOrder. The later edits look their entry up by venue and item. A change by
 * addRemoveItem or addRemoveAddon also recomputes the entry's totals in the same step.
 */
import { createReducer, type Draft } from '@reduxjs/toolkit';
import {
  addRemoveAddon,
  addRemoveItem,
  addRemoveToOrder,
  type EntryAddress,
  resetGuestOrder,
  resetInitialGuestOrderQuantity,
  setCart,
  setInitialGuestOrder,
  updateNotes,
} from '~/core/actions/ordering';
import { clamp } from '~/core/helpers/numbers';
import { entryOf } from '~/core/helpers/records';
import type { OrderingState } from '~/state/types/ordering';
import { MAX_NOTES_LENGTH, MAX_QUANTITY, openedEntry, totalsOf } from './entries';

type Baskets = OrderingState['guestOrder'];

const entryAt = (state: Draft<Baskets>, { venueId, itemId }: EntryAddress) =>
  entryOf(entryOf(state, venueId), itemId);

/** The baskets of all venues. An action for a missing basket or entry changes nothing. */
export const guestOrder = createReducer<Baskets>({}, builder =>
  builder
    .addCase(resetGuestOrder, (state, { payload: venueId }) => {
      // The basket is emptied but its key stays, and a venue without a basket does not gain one.
      if (entryOf(state, venueId)) state[venueId] = {};
    })
    .addCase(setCart, (state, { payload: { venueId, basket } }) => ({ ...state, [venueId]: basket }))
    .addCase(setInitialGuestOrder, (state, { payload: { venueId, item } }) => ({
      ...state,
      [venueId]: { ...entryOf(state, venueId), [item.id]: openedEntry(item) },
    }))
    .addCase(resetInitialGuestOrderQuantity, (state, { payload }) => {
      const entry = entryAt(state, payload);
      if (entry) entry.quantity = 0;
    })
    .addCase(addRemoveItem, (state, { payload: { venueId, item, quantity: step } }) => {
      const entry = entryAt(state, { venueId, itemId: item.id });
      // From zero, only a step of 1 counts. A step of -1 would otherwise be raised to the minimum
      // of 1 and add the item.
      if (!entry || (entry.quantity === 0 && step !== 1)) return;
      // A step of 0 takes the item out. Other steps stay within 1 and 9, so -1 at quantity 1 and
      // +1 at quantity 9 change nothing.
      entry.quantity = step === 0 ? 0 : clamp(1, entry.quantity + step, MAX_QUANTITY);
      Object.assign(entry, totalsOf(entry));
    })
    .addCase(addRemoveAddon, (state, { payload }) => {
      const entry = entryAt(state, payload);
      const category = entry?.addOnCategory?.[payload.categoryIndex];
      const addOn = category?.addons?.[payload.addOnIndex];
      if (!entry || !addOn) return;
      // The new value is read before the loop below, which clears the whole category, this add-on
      // included. Read afterwards, it would turn a selected add-on on again instead of off.
      const selected = !addOn.selected;
      if (category?.selectableAddOns) for (const other of category.addons ?? []) other.selected = false;
      addOn.selected = selected;
      Object.assign(entry, totalsOf(entry));
    })
    .addCase(updateNotes, (state, { payload: { value, ...address } }) => {
      const entry = entryAt(state, address);
      // A text above the limit is ignored, not shortened, so the last accepted notes stay. An
      // empty text is accepted and clears them.
      if (entry && value !== undefined && value.length <= MAX_NOTES_LENGTH) entry.notes = value;
    })
    .addCase(addRemoveToOrder, (state, { payload }) => {
      const entry = entryAt(state, payload);
      if (entry) entry.addedToOrder = !entry.addedToOrder;
    }),
);
