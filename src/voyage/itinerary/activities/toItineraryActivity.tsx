import type { DateTime } from 'luxon';
import type { ReactNode } from 'react';
import { TOUR_EVENT_SUBTYPE_FLIGHT } from '~/core/constants/events';
import { parseDateUtc, parseIsoUtc } from '~/core/helpers/dates';
import { titleCase } from '~/core/helpers/text';
import { lookupTable } from '~/data/lookupTable';
import type { DatedShipEvent } from '~/state/types/events';
import type { DatedScheduleItem, TourEventItem, TourStep } from '~/state/types/schedule';
import { findMeetingTime } from '~/state/voyage/scheduleItems';
import {
  DiningActivityDescription,
  FlightActivityDescription,
  ShorexActivityDescription,
  SpaActivityDescription,
  TourActivityDescription,
} from './descriptions';

export type AvatarType =
  | 'LAND_TOURS_BUS'
  | 'LAND_TOURS_LODGE'
  | 'LAND_TOURS_MOUNTAIN'
  | 'LAND_TOURS_TRAVEL'
  | 'LOCAL_DINING'
  | 'SHOREX'
  | 'SPA';

/** What an activity card shows: a ship event, or an item of the guest's schedule in the same shape. */
export interface Activity extends Omit<DatedShipEvent, 'id' | 'description'> {
  id?: string | number;
  description?: ReactNode;
  avatarType?: AvatarType;
  bookedUsers?: readonly string[];
  isLandTour?: boolean;
  isFlight?: boolean;
  /** The ship event behind an `EVENT` item, whose own `id` is that of the user event. */
  event?: DatedShipEvent;
}

/** The id of the ship event that a card stands for, in the programme and in the guest's own itinerary. */
export const shipEventIdOf = ({ event, id }: Activity) => String(event?.id ?? id ?? '');

const TOUR_AVATARS = lookupTable<AvatarType>({
  AIR: 'LAND_TOURS_TRAVEL',
  FLIGHT: 'LAND_TOURS_TRAVEL',
  HOTEL: 'LAND_TOURS_LODGE',
  TRANSFER: 'LAND_TOURS_BUS',
});

const MINUTES_PER_HOUR = 60;

const firstValid = (...moments: (DateTime | null | undefined)[]) =>
  moments.find(moment => moment?.isValid) ?? undefined;

const fromTourStep = (step: TourStep): Activity | null => {
  // The tour operator fills empty lines of a day with an asterisk.
  if (step.name?.trim() === '*') return null;
  const endOfDay = parseIsoUtc(step.date ?? '');
  const shared = {
    type: step.type,
    avatarType: TOUR_AVATARS[step.subType ?? ''] ?? 'LAND_TOURS_MOUNTAIN',
    isLandTour: true,
  };
  if (step.subType !== TOUR_EVENT_SUBTYPE_FLIGHT) {
    return {
      ...shared,
      id: `${step.date}${step.name}`,
      title: titleCase(step.name ?? ''),
      startTime: firstValid(endOfDay),
      description: Boolean(step.description) && <TourActivityDescription event={step} />,
    };
  }
  const departure = parseDateUtc(`${step.flightDate}${step.flightDepartureTime}`, 'yyyy-MM-ddh:mm a');
  return {
    ...shared,
    id: `${step.date}${step.description}`,
    title: step.description,
    // A flight without a readable time stays in its day, as a step without a time.
    startTime: firstValid(departure, endOfDay),
    isFlight: departure.isValid,
    location: [step.flightCarrierName, step.flightNumber].filter(Boolean).join(' '),
    description: <FlightActivityDescription event={step} />,
  };
};

/** Turns a schedule item or a tour step into what its card shows. Gifts and ticketed dinners have no card. */
export const toItineraryActivity = (
  item: Exclude<DatedScheduleItem, TourEventItem> | TourStep,
): Activity | null => {
  switch (item.type) {
    case 'SHOREX':
      return {
        type: item.type,
        url: item.url,
        id: item.idTourDprt,
        title: item.name,
        startTime: firstValid(findMeetingTime(item), item.timeDprt),
        duration: item.duration && item.duration * MINUTES_PER_HOUR,
        location: item.meetingPoint,
        avatarType: 'SHOREX',
        bookedUsers: item.bookedUsers ?? [],
        description: <ShorexActivityDescription event={item} />,
      };
    case 'DINING':
    case 'DINING_EVENT':
    case 'XDINING':
      return {
        type: item.type,
        url: item.url,
        id: item.id,
        title: item.displayName ?? item.name,
        startTime: firstValid(item.time),
        location: item.info?.location,
        avatarType: 'LOCAL_DINING',
        description: <DiningActivityDescription event={item} />,
      };
    case 'SPA':
      return {
        type: item.type,
        url: item.url,
        id: item.serviceId,
        title: item.name,
        startTime: firstValid(item.serviceDateTime),
        duration: item.duration,
        avatarType: 'SPA',
        description: <SpaActivityDescription event={item} />,
      };
    case 'TOUR_EVENT':
      return fromTourStep(item);
    case 'GIFT':
    case 'XDINING_EVENT':
      return null;
    default:
      return { ...item, startTime: firstValid(item.startTime) };
  }
};

/** The activities of these schedule items. A land-tour day gives one for each of its steps. */
export const toItineraryActivities = (items: readonly DatedScheduleItem[]): Activity[] =>
  items
    .flatMap(item =>
      item.type === 'TOUR_EVENT'
        ? (item.tourEvents ?? []).map(toItineraryActivity)
        : toItineraryActivity(item),
    )
    .filter(activity => activity !== null);
