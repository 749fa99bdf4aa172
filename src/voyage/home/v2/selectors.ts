import type { DateTime } from 'luxon';
import { compareBy } from '~/core/helpers/compareBy';
import { isSameDay } from '~/core/helpers/dates';
import { messages } from '~/messages/messages';
import { copyBlockContent, offersCarousel } from '~/state/app';
import { createSelector } from '~/state/createSelector';
import { NO_ITEMS } from '~/state/empty';
import { appCruiseStatus } from '~/state/featureState';
import { shipDate, shipDateTime } from '~/state/ship';
import type { Deal } from '~/state/types/home';
import type { DatedItineraryDay } from '~/state/types/itinerary';
import type { RootState } from '~/state/types/root';
import { cruiseItineraryFull } from '~/state/voyage/itinerary';
import { findLastDeparture } from '~/state/voyage/itineraryDays';
import { userMyItineraryEventsByDate } from '~/state/voyage/myItinerary';
import { toItineraryActivities } from '../../itinerary/activities/toItineraryActivity';

export const greeting = (state: RootState) => {
  const hour = shipDateTime(state)?.hour;
  if (hour === undefined) return messages.hello;
  if (hour >= 5 && hour < 12) return messages.goodMorning;
  return hour >= 12 && hour < 17 ? messages.goodAfternoon : messages.goodEvening;
};

/** Today's first port call that the ship has not left yet, or else the last one. */
const currentCall = createSelector([cruiseItineraryFull, shipDateTime], (days, now) => {
  if (!now) return undefined;
  const isAhead = (moment?: DateTime | null) => Boolean(moment && moment > now);
  const today = days.filter(({ date }) => isSameDay(date, now));
  return (
    today.find((call, index) => isAhead(call.departureTime ?? today[index + 1]?.arrivalTime)) ?? today.at(-1)
  );
});

export interface HomeDayInfo extends Pick<DatedItineraryDay, 'date' | 'portCode' | 'allAboardTime'> {
  location?: string;
  isAtSea?: boolean;
  isLandTour: boolean;
}

export const homeDayInfo = createSelector(
  [currentCall],
  (call): HomeDayInfo | undefined =>
    call && {
      date: call.date,
      portCode: call.portCode,
      allAboardTime: call.allAboardTime,
      location: call.dayDescription,
      isAtSea: call.atSea,
      isLandTour: call.shipDay === false,
    },
);

/** Counts dates, not calls. On a date outside the itinerary it is the first day, and without an itinerary 0. */
export const homeDayNumber = createSelector([cruiseItineraryFull, homeDayInfo], (days, today) => {
  const dates = [...new Set(days.map(({ date }) => date.toISODate()))];
  return today ? dates.indexOf(today.date.toISODate()) + 1 : Math.min(1, dates.length);
});

const GRACE_MINUTES = 15;

/** At the same time of day, a booking comes before an event that the guest has only added to the itinerary. */
const BOOKED_TYPES = new Set(['SHOREX', 'DINING_EVENT', 'DINING', 'XDINING', 'XDINING_EVENT', 'SPA']);

const remainingItems = (state: RootState) =>
  userMyItineraryEventsByDate(state, shipDate(state)?.toISODate(), GRACE_MINUTES).myActiveEvents;

const hasTimeAshore = createSelector([cruiseItineraryFull, shipDateTime], (days, now) =>
  Boolean(now && now < findLastDeparture(days, now.toISODate() ?? '')),
);

export const upcomingActivity = createSelector([remainingItems, hasTimeAshore], (items, mayGoAshore) => {
  const booked = items.filter(
    item => !item.isForOthers && (item.type !== 'SHOREX' || item.bookedUsers?.length),
  );
  const activities = toItineraryActivities(booked).sort(
    compareBy(({ startTime }) => startTime?.hour ?? Number.NaN),
  );
  const firstStart = activities[0]?.startTime;
  // Only a tour at leisure has no time, and it shows when nothing else is left.
  if (!firstStart) return mayGoAshore ? activities[0] : undefined;
  const earliest = activities.filter(({ startTime }) => startTime?.equals(firstStart));
  return earliest.find(({ type }) => BOOKED_TYPES.has(type ?? '')) ?? earliest[0];
});

/** The calendar day that an editor wrote, whatever time or zone follows it. */
const dayOf = (date?: string) => /^\d{4}-\d{2}-\d{2}/.exec(date ?? '')?.[0];

const isOnOffer = ({ image, startDate, endDate }: Deal, today?: string | null) => {
  const [first, last] = [dayOf(startDate), dayOf(endDate)];
  return Boolean(image && today && first && last && first <= today && today <= last);
};

/** One list for each deal carousel, with the deals of the ship's date. */
export const todaysDeals = createSelector([offersCarousel, shipDate], (carousels, today) =>
  (carousels ?? NO_ITEMS).map(({ name, data }) => ({
    name,
    deals: data.filter(deal => isOnOffer(deal, today?.toISODate())),
  })),
);

export const homeCopyBlock = (state: RootState) =>
  copyBlockContent(state)?.find(({ category }) => category?.includes(appCruiseStatus(state)));
