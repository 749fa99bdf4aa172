/*
 * Checks that `currentSlot` finds a choice again by its time first, and by its id only among slots
 * at that time.
 */
import { expect, test } from 'vitest';
import type { TreatmentDay } from '~/state/purchase/spa';
import { currentSlot } from './bookingForm';

/** The ids at 9:00, 9:30 and 10:00. A list is several slots at one time. */
const dayOf = (...ids: (string | string[])[]) =>
  ({
    timeSlots: ids.flatMap((atOnce, index) =>
      [atOnce].flat().map(resHoldId => ({ resHoldId, serviceTime: `${index}` })),
    ),
  }) as unknown as TreatmentDay;

// The chosen time is `'1'`, the second position. In the third case b has moved to the first, so c
// is expected; an empty second position gives undefined.
test.each([
  { offered: dayOf('a', 'b', 'c'), id: 'b' },
  { offered: dayOf('d', 'e', 'f'), id: 'e' },
  { offered: dayOf('b', 'c', 'd'), id: 'c' },
  { offered: dayOf('a', ['c', 'b']), id: 'b' },
  { offered: dayOf('a', [], 'b'), id: undefined },
])('the chosen time b stays chosen when the spa offers $offered.timeSlots', ({ offered, id }) => {
  expect(currentSlot(offered, { resHoldId: 'b', serviceTime: '1' })?.resHoldId).toBe(id);
});
