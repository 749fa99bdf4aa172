import type { DateTime } from 'luxon';
import { createStructuredSelector } from 'reselect';
import { isAtLeisure, parseIsoUtc } from '~/core/helpers/dates';
import { findReservationRestaurant, findRestaurant } from '~/core/helpers/restaurants';
import { account, currentVoyageParty, userInfoPartyPrecruise, userInfoPrincipal } from '../account/account';
import { isAfterEmbarkationDay } from '../account/bookings';
import { idsOf, onePerPerson } from '../account/people';
import { app, isFeatureOn } from '../app';
import { createSelector } from '../createSelector';
import { cruiseRestaurants } from '../dining/restaurants';
import { NO_ITEMS } from '../empty';
import { userIsSailing } from '../featureState';
import { shipDate } from '../ship';
import type { PartyMember } from '../types/party';
import type { RootState, Selector } from '../types/root';
import type {
  DatedSchedule,
  DiningEventItem,
  DiningItem,
  EventItem,
  Schedule,
  ShorexItem,
  SpaItem,
  TicketHolder,
  XDiningEventItem,
  XDiningItem,
} from '../types/schedule';
import { isForGuest, isForParty, isForPerson, isForSignedInGuest } from './bookedGuests';
import { augmentDiningReservation } from './scheduleItems';
import { withEventTimes } from './shipEvents';

/** The guest's bookings as the server sent them. */
export const userScheduleInput = (state: RootState): Partial<Schedule> | undefined =>
  account(state)?.schedule;

/** Whether the schedule may lack a booking whose answer was lost. */
export const isScheduleOutdated = (state: RootState) => Boolean(account(state)?.isScheduleOutdated);

/** From the second day of the voyage on, the ship has the whole schedule of every guest whom it knows. */
export const hasScheduleAboard = (state: RootState) =>
  Boolean(userInfoPrincipal(state)) && isAfterEmbarkationDay(state);

/** Whether the schedule lacks what was booked aboard, because it holds only purchases. */
export const arePurchasesIncomplete = (state: RootState) =>
  account(state)?.isShipSchedule === false && hasScheduleAboard(state);

export const mayLackBookings = (state: RootState) =>
  isScheduleOutdated(state) || arePurchasesIncomplete(state);

export const isDailyPlannerEnabled = isFeatureOn('DAILY_PLANNER');
/** The planner's item that is about to be removed. */
export const dailyPlannerRemoveId = (state: RootState) => app(state)?.dailyPlanner?.idToRemove;

const itemsOf =
  <Type extends keyof Schedule>(type: Type) =>
  (state: RootState): Schedule[Type] | readonly never[] =>
    userScheduleInput(state)?.[type] ?? NO_ITEMS;

/** Reservations whose time is not settled have this placeholder time. They are not shown. */
const PLACEHOLDER_TIME = '00:00';

export const userDining = createSelector(
  [itemsOf('DINING'), cruiseRestaurants, isForGuest],
  (items, restaurants, isBooked): readonly DiningItem<DateTime>[] =>
    items
      .filter(item => item.time !== PLACEHOLDER_TIME && isBooked(item.passengers, item.guestItemId))
      .map(item => augmentDiningReservation(item, findReservationRestaurant(restaurants, item))),
);

export const userDiningEvent = createSelector(
  [itemsOf('DINING_EVENT'), cruiseRestaurants, isForParty],
  (items, restaurants, isBooked): readonly DiningEventItem<DateTime>[] =>
    items
      .filter(item => item.time !== PLACEHOLDER_TIME && isBooked(item.guests, item.guestItemId))
      .map(item => augmentDiningReservation(item, findReservationRestaurant(restaurants, item))),
);

export const userXDining = createSelector(
  [itemsOf('XDINING'), cruiseRestaurants, isForSignedInGuest],
  (items, restaurants, isBooked): readonly XDiningItem<DateTime>[] =>
    items
      .filter(item => item.time !== PLACEHOLDER_TIME && isBooked(item.users))
      .map(item =>
        augmentDiningReservation(item, findRestaurant(restaurants, item.restaurantKey ?? undefined)),
      ),
);

const asTicketHolder = ({ userID, firstName, lastName, cabin, onBoardCC }: PartyMember): TicketHolder => ({
  userID,
  firstName,
  lastName,
  cabin,
  onBoardCC,
});

const withItemTimes = <Item extends EventItem | XDiningEventItem>(item: Item) => ({
  ...item,
  startTime: parseIsoUtc(item.startTime ?? ''),
  endTime: item.endTime ? parseIsoUtc(item.endTime) : undefined,
  event: item.event && withEventTimes(item.event),
});

/** Everybody who may hold a ticket. Only the ship's record has the stateroom and the barcode. */
const ticketHolders = createSelector(
  [currentVoyageParty, userInfoPartyPrecruise, idsOf],
  (party, partyPrecruise, ids): readonly PartyMember[] => {
    const known = new Set(party.flatMap(ids));
    return [...party, ...partyPrecruise.filter(({ userID }) => !known.has(userID))];
  },
);

export const userXDiningEvent = createSelector(
  [itemsOf('XDINING_EVENT'), ticketHolders, isForPerson, onePerPerson],
  (items, holders, isBooked, once): readonly XDiningEventItem<DateTime>[] =>
    items.map(item => ({
      ...withItemTimes(item),
      guests: once(
        holders.filter(guest => isBooked(guest, item.users)),
        item.users,
      ).map(asTicketHolder),
    })),
);

export const userEvents = createSelector(
  [itemsOf('EVENT'), isForSignedInGuest],
  (items, isBooked): readonly EventItem<DateTime>[] =>
    items.filter(({ users }) => !users || isBooked(users)).map(withItemTimes),
);

const atCurrentTime = (item: EventItem<DateTime>): EventItem<DateTime> => {
  const { startTime, endTime, duration } = item.event ?? {};
  return startTime?.isValid ? { ...item, startTime, endTime, duration: duration ?? item.duration } : item;
};

/** The guest's events, each at the time that it has now: the ship may have moved it since the guest added it. */
export const userEventsAtCurrentTimes = createSelector([userEvents], items => items.map(atCurrentTime));

/** The tours or treatments of everybody in the party. Those that are only for others are marked. */
const partyItemsOf = <Type extends 'SHOREX' | 'SPA'>(
  type: Type,
  guestsOf: (item: Schedule[Type][number]) => readonly (readonly string[] | undefined)[],
) =>
  createSelector([itemsOf(type), isForGuest, isForParty], (items, isBooked, isForAnyone) =>
    items
      .map((item: Schedule[Type][number]) => ({ ...item, isForOthers: !isBooked(...guestsOf(item)) }))
      .filter(item => !item.isForOthers || isForAnyone(...guestsOf(item))),
  );

const isOwn = ({ isForOthers }: { isForOthers?: boolean }) => !isForOthers;

/**
 * The itinerary lists the tours of the whole party. Everything else goes by `userShorex`. A tour at leisure has no
 * `timeDprt`.
 */
export const partyShorex = createSelector(
  [partyItemsOf('SHOREX', item => [item.bookedUsers, item.waitingUsers]), userIsSailing, shipDate],
  (items, isSailing, today): readonly ShorexItem<DateTime>[] =>
    items.map(item => {
      const departure = parseIsoUtc(`${item.dateDprt}T${item.timeDprt || '00:00'}`);
      return {
        ...item,
        timeDprt: item.timeDprt && !isAtLeisure(departure) ? departure : undefined,
        linkToWallet: today ? isSailing && departure >= today && isOwn(item) : undefined,
      };
    }),
);

export const userShorex = createSelector([partyShorex], items => items.filter(isOwn));

const partySpa = createSelector(
  [partyItemsOf('SPA', item => [item.bookedUsers])],
  (items): readonly SpaItem[] =>
    items.map(item => ({
      ...item,
      serviceDateTime:
        item.serviceDate && item.serviceTime ? parseIsoUtc(`${item.serviceDate}T${item.serviceTime}`) : null,
    })),
);

export const userSpa = createSelector([partySpa], items => items.filter(isOwn));

export const userGift = itemsOf('GIFT');

/** The days of a land tour are shown by the daily planner only. */
export const userTourEvent = (state: RootState) =>
  isDailyPlannerEnabled(state) ? itemsOf('TOUR_EVENT')(state) : NO_ITEMS;

/** Everything that the guest has booked, by kind. */
export const userSchedule: Selector<DatedSchedule> = createStructuredSelector(
  {
    DINING: userDining,
    DINING_EVENT: userDiningEvent,
    EVENT: userEvents,
    GIFT: userGift,
    SHOREX: userShorex,
    SPA: userSpa,
    TOUR_EVENT: userTourEvent,
    XDINING: userXDining,
    XDINING_EVENT: userXDiningEvent,
  },
  createSelector,
);

/** What the itinerary lists: the guest's bookings, and the tours and treatments of the whole party. */
export const partySchedule = createSelector(
  [userSchedule, partyShorex, partySpa],
  (schedule, SHOREX, SPA): DatedSchedule => ({ ...schedule, SHOREX, SPA }),
);
