/** What the demo guests have planned, beside the table, the tour and the treatment of `createSchedule`. */
import { DateTime } from 'luxon';
import { isoDate, wallClock } from './clock';
import type { Guests } from './guests';
import { LAND_TOUR } from './itineraries';
import { dateOf, type Programme, plannedEvent, reservedDinner, type ShipEvent } from './programme';
import type { ScheduleItem } from './schedule';
import { lastDay, type Voyages } from './voyages';

/**
 * This changes the programme's own event, not a copy, so whoever reads the programme later sees
 * the new times.
 */
const moveByAnHour = (event: ShipEvent) => {
  // Reading the time as UTC keeps the machine's own zone and its clock changes out of the sum.
  const later = (time: string) => wallClock(DateTime.fromISO(time, { zone: 'utc' }).plus({ hours: 1 }));
  Object.assign(event, { startTime: later(event.startTime), endTime: later(event.endTime) });
};

/** Ann has added three events. Since then the ship has moved the second and cancelled the third. */
const plannedEvents = ({ events }: Programme, day: (number: number) => string, userID: string) =>
  [
    { date: day(4), title: 'Sailcloth Cinema' },
    { date: day(5), title: 'Strings before Dinner', change: moveByAnHour },
    {
      date: day(5),
      title: 'Stargazing',
      // A cancelled event stays in the programme and is only marked inactive.
      change: (event: ShipEvent) => Object.assign(event, { active: false }),
    },
  ].flatMap(({ date, title, change }, index) => {
    // An event is found by its date and exact title. If the programme lacks it, the empty list
    // makes flatMap drop the entry, and the others keep their IDs, since the index still counts
    // it.
    const event = events.find(candidate => dateOf(candidate) === date && candidate.title === title);
    if (!event) return [];
    // The plan must be made before the change is applied, so that it is built from the event as
    // Ann added it.
    const planned = plannedEvent(`U${index + 1}`, event, userID);
    change?.(event);
    return planned;
  });

/**
 * Besides returning the plans, this alters events in the given programme. Calling it again with
 * the same programme would move an event that it still finds by a further hour.
 */
export const createPlans = (
  programme: Programme,
  { current, next }: Voyages,
  guests: Guests,
): ScheduleItem[] => {
  // Days count from 1, so day(4) is three days after the first day of the current voyage.
  const day = (number: number) => isoDate(current.firstDay.plus({ days: number - 1 }));
  const { ann, ben, dora, emil, hope } = guests;
  const both = [ann.userID, ben.userID];
  const braidsDay = isoDate(next.firstDay.plus({ days: 2 }));
  // Dinners that start on day 7 are all reserved for both guests; if there are none, nothing is
  // added.
  const farewellDinners = programme.dinners.filter(({ start }) => isoDate(start) === day(7));
  return [
    ...plannedEvents(programme, day, ann.userID),
    ...farewellDinners.map(dinner => reservedDinner('XE700', dinner, both)),
    {
      type: 'GIFT',
      date: day(4),
      boughtAhead: true,
      guests: [ann.userID],
      data: {
        id: 'G400',
        name: 'Orchids and Truffles',
        desc: 'A bowl of white orchids and a box of truffles, with love from your children.',
        serviceDate: day(4),
        deliveryLocation: 'STATEROOM',
        guestItemId: [`${ann.userID}:G400`],
      },
    },
    {
      type: 'DINING_EVENT',
      date: day(6),
      boughtAhead: true,
      guests: both,
      data: {
        id: 'H500',
        name: 'Lunch with the Chief Engineer',
        serviceDate: day(6),
        time: '12:30',
        hostName: 'ANN LEE',
        guestNames: ['ANN LEE', 'BEN LEE'],
        guestItemId: both,
      },
    },
    {
      type: 'XDINING',
      date: day(3),
      guests: both,
      data: {
        id: 'X600',
        name: 'Trattoria Velmo',
        date: day(3),
        time: '18:30',
        mealPeriod: 'DINNER',
        restaurantKey: 'trattoriavelmo',
        users: both,
        totalGuests: 2,
      },
    },
    {
      // Her mother has bought it.
      type: 'SPA',
      date: braidsDay,
      boughtAhead: true,
      guests: [hope.userID],
      data: {
        serviceId: 'S607',
        name: 'Sea Breeze Braids',
        serviceDate: braidsDay,
        serviceTime: '16:00',
        duration: 45,
        bookedUsers: [hope.userID],
        description: 'Keeps long hair tidy on a windy excursion.',
      },
    },
    ...LAND_TOUR.days.map(({ port, steps }, index): ScheduleItem => {
      // The land tour follows the next voyage: its first day, index 0, is the day after that
      // voyage's last.
      const date = isoDate(lastDay(next).plus({ days: index + 1 }));
      // Only flights carry a date of their own. The spread makes a new step, so the shared
      // LAND_TOUR stays unchanged.
      const tourEvents = steps.map(step => (step.type === 'FLIGHT' ? { ...step, flightDate: date } : step));
      return {
        type: 'TOUR_EVENT',
        date,
        boughtAhead: true,
        guests: [dora.userID, emil.userID],
        data: { date, portCode: port, tourEvents },
      };
    }),
  ];
};
