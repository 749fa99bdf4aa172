import { combineReducers } from '@reduxjs/toolkit';
import { missingBookings } from '~/account/bookings/reducer';
import { forgotPassword } from '~/account/passwordReset/reducer';
import { registration } from '~/account/registration/reducer';
import { accountPath } from '~/account/tabs/reducer';
import { shorexTicket } from '~/account/wallet/reducer';
import { olci } from '~/checkin/guests/reducer';
import { diningAndDrinks } from '~/dining/catalog/reducer';
import { dresscode } from '~/dining/dressCode/reducer';
import { openingHours } from '~/dining/hours/reducer';
import { lounges } from '~/dining/lounges/reducer';
import { dining } from '~/dining/reservation/reducer';
import { winelist } from '~/dining/wine/reducer';
import { feedback } from '~/messaging/feedback/reducer';
import { inbox } from '~/messaging/inbox/reducer';
import { prebookingNotifications } from '~/messaging/notifications/reducer';
import { fcm } from '~/messaging/push/reducer';
import { amenities } from '~/ordering/amenities/reducer';
import { atYourServiceConfig } from '~/ordering/atYourService/reducer';
import { guestOrder } from '~/ordering/basket/reducer';
import { orderError } from '~/ordering/checkout/reducer';
import { orders } from '~/ordering/orders/reducer';
import { venues } from '~/ordering/venues/reducer';
import { barclays } from '~/purchase/cardOffer/reducer';
import { images } from '~/purchase/excursions/images/reducer';
import { reservations, selectedIndex } from '~/purchase/excursions/reducer';
import { purchasing } from '~/purchase/payment/reducer';
import { deckplans } from '~/voyage/deckPlans/reducer';
import { iaato } from '~/voyage/expedition/reducer';
import { faq } from '~/voyage/faq/reducer';
import { guidedFeatures } from '~/voyage/guidedFeatures/reducer';
import { homepage } from '~/voyage/home/homepageReducer';
import { guestAction, homepageConfig, homeTiles } from '~/voyage/home/reducer';
import { itineraryScreen } from '~/voyage/itinerary/reducer';
import { lifeOnboard } from '~/voyage/lifeOnboard/reducer';
import { pageCollection } from '~/voyage/pages/reducer';
import { dailyPlanner, eventActivities } from '~/voyage/planner/reducer';
import { featureFlags, flagFilePath, rawFeatureFlags } from '../flags/reducer';
import { modals } from './modals';
import { network, settledNetwork, waitingForCheck } from './network';
import { errors, lastVersion, pageTitle, pullRefresh, rating, scrollToIndex, waiting } from './smallBranches';

/** The `app` slice: the app's own working state. */
export const app = combineReducers({
  accountPath,
  atYourServiceConfig,
  barclays,
  dailyPlanner,
  deckplans,
  dining,
  diningAndDrinks,
  dresscode,
  errors,
  eventActivities,
  faq,
  fcm,
  featureFlags,
  feedback,
  flagFilePath,
  forgotPassword,
  guestActionConfig: combineReducers({ guestAction }),
  guidedFeatures,
  homepage,
  homepageConfig,
  homeTiles,
  iaato,
  itinerary: itineraryScreen,
  inbox,
  lastVersion,
  lifeOnboard,
  lounges,
  missingBookings,
  modals,
  network,
  olci,
  openingHours,
  ordering: combineReducers({
    guestOrder,
    orders,
    orderError,
    venues,
    amenities,
  }),
  pageCollection,
  pageTitle,
  prebookingnotifications: prebookingNotifications,
  pullRefresh,
  purchasing,
  rating,
  rawFeatureFlags,
  registration,
  scrollToIndex,
  settledNetwork,
  shorex: combineReducers({
    images,
    reservations,
    selectedIndex,
    shorexTicket,
  }),
  waiting,
  waitingForCheck,
  winelist,
});
