/*
 * Checks how schedule items become activities with a start time, and what text the time column of
 * a list row shows for them. Both tables use the same excursion, with a departure at 09:00, and
 * vary its meeting time.
 */
import { expect, test } from 'vitest';
import { parseIsoUtc } from '~/core/helpers/dates';
import type { DatedScheduleItem, TourStep } from '~/state/types/schedule';
import { rowTime } from '../list/rowTexts';
import { toItineraryActivities } from './toItineraryActivity';

/**
 * Text such as "late" makes a moment that cannot be read, as some rows need.
 */
const at = (time: string) => parseIsoUtc(`2024-05-02T${time}`);
/**
 * The duration is in hours; the activity has it in minutes, so 2 becomes 120.
 */
const tour = { type: 'SHOREX', dateDprt: '2024-05-02', timeDprt: at('09:00'), duration: 2 } as const;
/**
 * The date's late hour is the start that a step without a time of its own gets, as the hotel row
 * shows.
 */
const tourDay = (step: Partial<TourStep>): DatedScheduleItem => ({
  type: 'TOUR_EVENT',
  tourEvents: [{ type: 'TOUR_EVENT', date: '2024-05-02T23:59:59.999Z', ...step }],
});

test.each<[string, DatedScheduleItem, object[]]>([
  [
    'an excursion begins at its meeting',
    { ...tour, meetingTime: '08:15' },
    [{ start: '08:15', duration: 120 }],
  ],
  ['without one, at its departure', { ...tour, meetingTime: '00:00' }, [{ start: '09:00' }]],
  [
    'a flight begins at take-off',
    tourDay({ subType: 'FLIGHT', flightDate: '2024-05-02', flightDepartureTime: '7:05 PM' }),
    [{ start: '19:05', isFlight: true }],
  ],
  [
    'a hotel closes its day',
    tourDay({ subType: 'HOTEL', name: 'OLD LODGE' }),
    [{ start: '23:59', title: 'Old Lodge', avatarType: 'LAND_TOURS_LODGE' }],
  ],
  ['an unreadable time is no time', { type: 'DINING', time: at('late') }, [{ start: undefined }]],
  ['an empty tour step has no card', tourDay({ name: ' * ' }), []],
  ['a gift has no card', { type: 'GIFT' }, []],
])('%s', (_rule, item, expected) => {
  const activities = toItineraryActivities([item]);
  // Only the listed fields are compared, but the number of activities must match, so an empty list
  // means no card.
  expect(
    activities.map(activity => ({ ...activity, start: activity.startTime?.toFormat('HH:mm') })),
  ).toMatchObject(expected);
});

// A meeting at 00:07 counts as none, like 00:00, and the departure shows. Without a departure,
// even a meeting at 08:15 gives no time. The \s also accepts the narrow space that some locale
// data puts before AM.
test.each<[DatedScheduleItem, RegExp]>([
  [{ ...tour, meetingTime: '08:15' }, /^8:15\sAM$/],
  [{ ...tour, meetingTime: '00:07' }, /^9:00\sAM$/],
  [{ ...tour, timeDprt: undefined, meetingTime: '08:15' }, /^At your leisure$/],
  [{ type: 'GIFT', name: 'Wine PACKAGE' }, /^Bar Package$/],
  [{ type: 'GIFT', name: 'Roses' }, /^Gift$/],
  [{ type: 'DINING', time: at('undefined'), deliveryLocation: 'Cabin' }, /^Dining Package$/],
  [{ type: 'DINING', time: at('late') }, /^$/],
])('the time column of a row (%#)', (item, text) => {
  expect(rowTime(item)).toMatch(text);
});
