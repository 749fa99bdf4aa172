/*
 * Checks the sorting and wording of opening hours as plain functions, then sends the hours and
 * dress code requests through a started store and answers them by hand.
 */
import { expect, test } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { openingHoursActions } from '~/core/actions/dining';
import { updateSelectedDate } from '~/core/actions/schedule';
import { updateActiveShip } from '~/core/actions/ship';
import { anchorSearch } from '~/core/epics/anchorSearch';
import { todaysDressCode } from '~/state/dining/dressCode';
import { appSelectedDateAllHours } from '~/state/dining/venueHours';
import { compareVenueCategories, compareVenueHours, formatVenueHours } from './venueHours';

test('orders and words the ranges of a venue', () => {
  const ranges = [
    { startTime: '14:00' },
    { startTime: '09:30', endTime: '11:00' },
    { endTime: '09:30' },
    { open24Hours: true, startTime: '23:00' },
    { startTime: '09:30', endTime: '10:00' },
  ];
  // The sort keys are '', '09:30', '09:30 10:00', '09:30 11:00' and '14:00 99:99', so plain text
  // order gives this list. The replace turns special spaces, such as a narrow one before AM, into
  // ordinary ones.
  expect(ranges.sort(compareVenueHours).map(range => formatVenueHours(range).replace(/\s/g, ' '))).toEqual([
    'Open 24 hours',
    'Closes at 9:30 AM',
    '9:30 AM - 10:00 AM',
    '9:30 AM - 11:00 AM',
    '2:00 PM - Close',
  ]);
});

// The order in use here lists dining and shopping but neither spa nor casino, so those two keep
// their input order.
test("categories outside the fleet's order come last, as they appear", () => {
  expect(['spa', 'shopping', 'casino', 'dining'].sort(compareVenueCategories)).toEqual([
    'dining',
    'shopping',
    'spa',
    'casino',
  ]);
});

test('hours and dress code wait for the ship, and a broken entry costs only itself', () => {
  const { dispatch, requests, request, read } = startStore();
  dispatch(openingHoursActions.getOpeningHours());
  dispatch(updateSelectedDate('2031-06-02'));
  // Both triggers have been dispatched, but without a ship code there is no root to search under.
  expect(requests).toEqual([]);
  dispatch(updateActiveShip({ code: 'AV' }));

  const defaultHours = [{ startTime: '08:00' }];
  request(anchorSearch({ type: 'hours', root: 'av' })).reply({
    results: [
      { data: { otherVenue: 'Pool', defaultHours } },
      { data: { otherVenue: 'Broken', category: 7, defaultHours: 'always', overrideHours: [{ dates: 3 }] } },
      {
        data: { venue: { pathRef: 'grill' }, sortOrder: 2, defaultHours },
        references: { grill: { name: 'Grill' } },
      },
      { data: { otherVenue: 'Shop', sortOrder: 1, defaultHours } },
    ],
  });
  // Shop has position 1 and Grill 2, while Pool has none and comes last. Broken has a text in
  // place of its default hours and no readable dates in its override, so it does not appear.
  expect(read(appSelectedDateAllHours).map(({ venueName }) => venueName)).toEqual(['Shop', 'Grill', 'Pool']);

  request(anchorSearch({ type: 'dresscode', query: 'data.date:date(2031-06-02)', root: 'av' })).reply({
    results: [
      null,
      ...['CASUAL', 'FORMAL'].map(dresscodeType => ({
        data: { date: '2031-06-02', active: true, dresscodeType },
      })),
    ],
  });
  // Two codes are active for the same date, yet the selector gives one. The null entry before them
  // does no harm.
  expect(read(todaysDressCode)).toEqual({ dresscode: 'FORMAL' });
});
