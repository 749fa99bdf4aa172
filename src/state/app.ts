/*
 * Reads the app part of the state: network, feature flags, check-in choices, page content,
 * itinerary options and activity filters. Plain selectors start from `app(state)` and step down
 * with optional chaining, so a part that is not filled yet gives undefined instead of throwing.
 * Some fall back to a shared empty constant, which spares callers a check and keeps the same
 * identity on repeated calls. The few that build a new array or date go through `createSelector`,
 * which returns the earlier result while the input stays the same.
 */
import type { FeatureFlag } from '~/core/constants/flags';
import { NETWORK_STATES } from '~/core/constants/states';
import { parseIsoUtc } from '~/core/helpers/dates';
import { pageCollectionKey } from '~/core/helpers/paths';
import { settings } from '~/settings';
import { createSelector } from './createSelector';
import { NO_ENTRIES, NO_ITEMS } from './empty';
import type { AppState } from './types/app';
import type { ContentLayout } from './types/content';
import type { EventActivityStatus } from './types/events';
import type { RootState } from './types/root';

/** The platforms that run in a browser, where the banner that offers the app makes sense. */
const BROWSER_PLATFORMS = ['web', 'local'];

/**
 * Typed as partial and possibly undefined, which makes the compiler ask the selectors built on it
 * to handle a state that is not filled in yet.
 */
export const app = (state: RootState): Partial<AppState> | undefined => state.app;

export const appNetwork = (state: RootState) => app(state)?.network;
export const network = appNetwork;
/**
 * This and `isOnShipNetwork` are not opposites: both are false while the network is pending or
 * unset, so neither may be derived by negating the other.
 */
export const isOnCloud = (state: RootState) => network(state) === NETWORK_STATES.CLOUD;
export const isOnShipNetwork = (state: RootState) => network(state) === NETWORK_STATES.SHIP;
/** Whether the app is finding out which servers the phone can reach. It answers in screens, too. */
export const isCheckingNetwork = (state: RootState) =>
  network(state) === NETWORK_STATES.PENDING || app(state)?.isCheckingNetwork === true;

export const appFeatureFlags = (state: RootState) => app(state)?.featureFlags;
/** Whether a feature flag is on for this guest: `useSelector(isFeatureOn('CHAT'))`. */
export const isFeatureOn = (flag: FeatureFlag) => (state: RootState) =>
  appFeatureFlags(state)?.[flag] === true;
export const rawFeatureFlags = (state: RootState) => app(state)?.rawFeatureFlags;
export const flagFilePath = (state: RootState) => app(state)?.flagFilePath;
/**
 * Both conditions must hold. The platform setting is lowercased first, so "Web" matches the list
 * entry 'web', and the flag must be exactly true, so a flag that is not loaded yet keeps the
 * banner away.
 */
export const smartbannerEnabled = (state: RootState) =>
  BROWSER_PLATFORMS.includes(settings.PLATFORM.toLowerCase()) && isFeatureOn('SMART_BANNER')(state);

export const appAccountPath = (state: RootState) => app(state)?.accountPath;
export const appDeckplans = (state: RootState) => app(state)?.deckplans;
export const appCurrentDeck = (state: RootState) => appDeckplans(state)?.currentDeck;
export const appErrors = (state: RootState) => app(state)?.errors;
export const appFaq = (state: RootState) => app(state)?.faq;
export const appIaato = (state: RootState) => app(state)?.iaato;
export const appLifeOnboard = (state: RootState) => app(state)?.lifeOnboard;
export const appFeedback = (state: RootState) => app(state)?.feedback;
export const feedbackSuccess = (state: RootState) => appFeedback(state)?.success;
/**
 * The fallback is the one imported constant. A fresh `[]` here would differ on each call and make
 * `useSelector` render again for nothing.
 */
export const getPrebookingNotifications = (state: RootState) =>
  app(state)?.prebookingnotifications?.notifications ?? NO_ITEMS;
export const appOlci = (state: RootState) => app(state)?.olci;
/**
 * `olciCheckinGuestsHomeAddress` uses this as a zero-based position in the list of check-in
 * guests, with 0 when it is unset. It is not a `seqNumber`: the value 1 picks the second guest.
 */
export const appOlciSelectedGuest = (state: RootState) => appOlci(state)?.selectedGuest;
export const appOrdering = (state: RootState) => app(state)?.ordering;
export const appPurchasing = (state: RootState) => app(state)?.purchasing;
export const missingBookingsResults = (state: RootState) => app(state)?.missingBookings?.results;
export const missingBookingsLikelyUser = (state: RootState) => app(state)?.missingBookings?.likelyUser;
export const restaurantVenues = (state: RootState) => appOrdering(state)?.venues;
export const scrollToIndex = (state: RootState) => app(state)?.scrollToIndex;
export const pageTitle = (state: RootState) => app(state)?.pageTitle;
/** The registered pull-to-refresh handlers. */
export const pullRefreshCallbacks = createSelector(
  [(state: RootState) => app(state)?.pullRefresh],
  callbacks => Object.values(callbacks ?? NO_ENTRIES),
);

/** The push topics that the guest has subscribed to. */
export const appFcmTopics = createSelector([(state: RootState) => app(state)?.fcm?.topics], topics =>
  Object.values(topics ?? NO_ENTRIES),
);

export const appGuestActionConfig = (state: RootState) => app(state)?.guestActionConfig;
export const guestAction = (state: RootState) => appGuestActionConfig(state)?.guestAction;

export const appHomepage = (state: RootState) => app(state)?.homepage;
export const copyBlockContent = (state: RootState) => appHomepage(state)?.copyBlock;
export const cruise101 = (state: RootState) => appHomepage(state)?.cruise101;
export const offersCarousel = (state: RootState) => appHomepage(state)?.offersCarousel;
export const overflowCarousel = (state: RootState) => appHomepage(state)?.overflowCarousel;

/** When the guide to the ship's Wi-Fi was opened last. */
export const triggerWifiGuide = createSelector(
  [(state: RootState) => appHomepage(state)?.triggerWifiGuide],
  text => {
    // A text that cannot be parsed becomes null, so callers test for null and need not know about
    // invalid dates.
    const moment = parseIsoUtc(text ?? '');
    return moment.isValid ? moment : null;
  },
);

/**
 * Falls back to an empty layout, so callers can look up an entry before the configuration has
 * arrived.
 */
export const appAtYourServiceConfig = (state: RootState): ContentLayout =>
  app(state)?.atYourServiceConfig ?? NO_ENTRIES;
export const appDiningAndDrinks = (state: RootState): ContentLayout =>
  app(state)?.diningAndDrinks ?? NO_ENTRIES;
export const appHomepageConfig = (state: RootState) => app(state)?.homepageConfig;
export const appPageCollection = (state: RootState) => app(state)?.pageCollection;
/**
 * The key has to come from `pageCollectionKey`, because the collection is looked up by exactly
 * that text. The result is undefined both when no collection is loaded and when it lacks this
 * page.
 */
export const anchorPageByKey = (state: RootState, root?: string, id?: string) =>
  appPageCollection(state)?.[pageCollectionKey(root, id)];
export const appWinelist = (state: RootState) => app(state)?.winelist;
/**
 * Walks the list and takes the first wine whose id is strictly equal, so a number would not match
 * an id stored as text. Gives undefined without a list or a match.
 */
export const wineById = (state: RootState, id: string) => appWinelist(state)?.find(wine => wine.id === id);

export const appGuidedFeatures = (state: RootState) => app(state)?.guidedFeatures;
export const activeGuidedFeature = (state: RootState) => appGuidedFeatures(state)?.active;
export const guidedFeatures = (state: RootState) => appGuidedFeatures(state)?.features;

export const appItinerary = (state: RootState) => app(state)?.itinerary;
export const appItineraryIsDefaultView = (state: RootState) => appItinerary(state)?.isDefaultView;
export const appItineraryOptions = (state: RootState) => appItinerary(state)?.options ?? NO_ITEMS;

export const eventActivitiesSelector = (state: RootState) => app(state)?.eventActivities;
/**
 * The daily planner's selectors compare this with the extra-cost category. With another value, or
 * none, they let all activities of the day through.
 */
export const eventActivityFilterSelector = (state: RootState) => eventActivitiesSelector(state)?.filterType;
export const eventActivitiesStatusesSelector = (state: RootState) => eventActivitiesSelector(state)?.status;
/**
 * An id without a status gives an empty record, so its fields can be read directly. Callers
 * therefore cannot tell an unknown id from a status without entries.
 */
export const eventActivityStatusSelector = (state: RootState, id: string): EventActivityStatus =>
  eventActivitiesStatusesSelector(state)?.[id] ?? NO_ENTRIES;
