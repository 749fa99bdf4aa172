import type { DateTime } from 'luxon';
import type { Booking } from './bookings';
import { isoDate } from './clock';
import type { Guests } from './guests';
import { lastDay } from './voyages';

/** One thing that guests have booked. `guests` and the lists in `data` hold their ids on the ship. */
export interface ScheduleItem {
  type:
    | 'DINING'
    | 'SHOREX'
    | 'SPA'
    | 'EVENT'
    | 'GIFT'
    | 'TOUR_EVENT'
    | 'DINING_EVENT'
    | 'XDINING'
    | 'XDINING_EVENT';
  date: string;
  guests: readonly string[];
  data: Record<string, unknown>;
  /** Bought before sailing: only these items are among the purchases. `sell` of `families/shop.ts` sets it. */
  boughtAhead?: boolean;
  /** Dollars on the onboard statement: the same for each guest, or by guest id. Absent when free or prepaid. */
  price?: number | Readonly<Record<string, number>>;
}

export const createSchedule = (today: DateTime, { ann, ben }: Guests): ScheduleItem[] => {
  const day = (offset: number) => isoDate(today.plus({ days: offset }));
  const both = [ann.userID, ben.userID];
  return [
    {
      type: 'DINING',
      date: day(0),
      guests: both,
      data: {
        id: 'D100',
        name: 'Copper Grill',
        date: day(0),
        time: '19:30',
        mealPeriod: 'DINNER',
        restaurantKey: 'coppergrill',
        secondaryFlowId: '21',
        passengers: both,
        totalGuests: 2,
        status: 'CONFIRMED',
      },
    },
    {
      type: 'SHOREX',
      date: day(1),
      price: 89.95,
      boughtAhead: true,
      guests: both,
      data: {
        idTourDprt: 8101,
        idBlockMgmt: 8101,
        nbrTour: '4100',
        name: 'Turtle Cove Sail and Snorkel',
        dateDprt: day(1),
        timeDprt: '09:30',
        meetingTime: '09:00',
        meetingPoint: 'On the pier',
        duration: 3.5,
        bookedUsers: both,
        waitingUsers: [],
        guestItemId: both.map(id => `${id}:8101`),
        description: 'Sail to a quiet cove and swim with green sea turtles.',
      },
    },
    {
      type: 'SPA',
      date: day(2),
      price: 149,
      boughtAhead: true,
      guests: [ann.userID],
      data: {
        serviceId: 'S300',
        name: 'Deep Sea Massage',
        serviceDate: day(2),
        serviceTime: '14:00',
        duration: 50,
        bookedUsers: [ann.userID],
        description: 'Fifty minutes of warm stones and sea salt.',
      },
    },
  ];
};

/** Takes the matching items out of the schedule and returns them. To book something, push it onto the schedule. */
export const removeFromSchedule = (schedule: ScheduleItem[], matches: (item: ScheduleItem) => boolean) => {
  const removed = schedule.filter(matches);
  for (const item of removed) schedule.splice(schedule.indexOf(item), 1);
  return removed;
};

const itemsOf = (schedule: readonly ScheduleItem[], userIDs: readonly string[]) =>
  schedule.filter(({ guests }) => guests.some(id => userIDs.includes(id)));

/** The day record that the servers send: what these guests have booked on that date, by type. */
export const scheduleForDay = (
  schedule: readonly ScheduleItem[],
  userIDs: readonly string[],
  date: string,
) => {
  const items = itemsOf(schedule, userIDs).filter(item => item.date === date);
  return {
    date,
    schedule: [...new Set(items.map(item => item.type))].map(type => ({
      type,
      data: items.filter(item => item.type === type).map(item => item.data),
    })),
  };
};

/** A land tour lies within this time before or after its voyage. */
const LAND_TOUR = { days: 7 };

/** One record for each day of the voyage on which a guest of the booking has booked something. */
export const scheduleOfBooking = (schedule: readonly ScheduleItem[], { guests, voyage }: Booking) => {
  const userIDs = guests.map(({ userID }) => userID);
  const [first, last] = [isoDate(voyage.firstDay.minus(LAND_TOUR)), isoDate(lastDay(voyage).plus(LAND_TOUR))];
  return [...new Set(itemsOf(schedule, userIDs).map(({ date }) => date))]
    .filter(date => first <= date && date <= last)
    .sort()
    .map(date => scheduleForDay(schedule, userIDs, date));
};
