/*
 * Gathers the epics of ordering into one flat list, with single epics entered directly and the
 * groups spread into it.
 */
import { amenityEpics } from './amenities/epics';
import { fetchAtYourServiceConfig } from './atYourService/epics';
import { guestOrderResource } from './checkout/epics';
import { missingGuestEpic } from './orderingGuest';
import { orderEpics } from './orders/epics';
import { venueEpics } from './venues/epics';

export const orderingEpics = [
  fetchAtYourServiceConfig,
  ...venueEpics,
  guestOrderResource,
  ...amenityEpics,
  missingGuestEpic,
  ...orderEpics,
];
