import { biometricsEpics } from '~/account/biometrics/epics';
import { crewEpics } from '~/account/crew/epics';
import { signInAndAccountEpics } from '~/account/epics';
import { checkinEpics } from '~/checkin/epics';
import { combineEpics } from '~/core/epics/combineEpics';
import type { AppEpic } from '~/core/epics/types';
import { dressCodeEpics } from '~/dining/dressCode/epics';
import { diningEpics } from '~/dining/epics';
import { chatEpics } from '~/messaging/chat/epics';
import { crewAppreciationEpics } from '~/messaging/crewAppreciation/epics';
import { feedbackEpics } from '~/messaging/feedback/epics';
import { inboxEpics } from '~/messaging/inbox/epics';
import { notificationEpics } from '~/messaging/notifications/epics';
import { pushEpics } from '~/messaging/push/epics';
import { surveyKitEpics } from '~/messaging/surveyKit/epics';
import { orderingEpics } from '~/ordering/epics';
import { cardOfferEpics } from '~/purchase/cardOffer/epics';
import { cartAndPurchaseEpics } from '~/purchase/epics';
import { excursionEpics } from '~/purchase/excursions/epics';
import { offerEpics } from '~/purchase/offers/epics';
import { spaEpics } from '~/purchase/spa/epics';
import { contentEpics } from '~/voyage/contentEpics';
import { eventEpics } from '~/voyage/events/epics';
import { fleetMapEpics } from '~/voyage/fleetMap/epics';
import { guidedFeatureEpics } from '~/voyage/guidedFeatures/epics';
import { itineraryEpics } from '~/voyage/itinerary/epics';
import { portEpics } from '~/voyage/ports/epics';
import { scheduleEpics } from '~/voyage/schedule/epics';
import { ticketEpics } from '~/voyage/tickets/epics';
import { toastEpics } from '~/widgets/toasts/epics';
import { analyticsEpics } from './analytics/epics';
import { delayedActionEpics } from './delayedActions/epics';
import { deviceEpics } from './device/epics';
import { featureFlagEpics } from './flags/epics';
import { ratingEpics } from './rating/epics';
import { shipEpics } from './ship/epics';
import { versionEpics } from './version/epics';

/**
 * All epics of the app. Epics that handle the same action emit in this order: the flags come before the
 * sign-in, and both before the keychain.
 */
export const rootEpic: AppEpic = combineEpics([
  ...featureFlagEpics,
  ...checkinEpics,
  ...analyticsEpics,
  ...signInAndAccountEpics,
  ...chatEpics,
  ...contentEpics,
  ...crewAppreciationEpics,
  ...crewEpics,
  ...deviceEpics,
  ...diningEpics,
  ...dressCodeEpics,
  ...eventEpics,
  ...scheduleEpics,
  ...ticketEpics,
  ...portEpics,
  ...pushEpics,
  ...guidedFeatureEpics,
  ...inboxEpics,
  ...feedbackEpics,
  ...itineraryEpics,
  ...fleetMapEpics,
  ...surveyKitEpics,
  ...notificationEpics,
  ...offerEpics,
  ...orderingEpics,
  ...cartAndPurchaseEpics,
  ...shipEpics,
  ...excursionEpics,
  ...spaEpics,
  ...toastEpics,
  ...cardOfferEpics,
  ...biometricsEpics,
  ...ratingEpics,
  ...versionEpics,
  ...delayedActionEpics,
]);
