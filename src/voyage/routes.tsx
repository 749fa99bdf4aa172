/*
 * Maps the voyage section's paths to its screens. Screens wrapped in `lazyScreen` are imported on
 * demand, while the first home version is part of this module's static imports. `VOYAGE_ROUTES`
 * pairs paths with screens and, for some, with the feature flag that must be on or off.
 */
import { useSelector } from 'react-redux';
import { lazyScreen } from '~/frame/routes/lazyScreen';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import { loadPurchaseConfirmation } from '~/purchase/confirmation/loadPurchaseConfirmation';
import { FLEET_CODE } from '~/settings';
import { isHomePageV2 } from '~/state/voyage/home';
import { HomeScreenV1 } from './home/v1/HomeScreenV1';

/**
 * The string repeats the name under which the module exports its screen. A rename there has to be
 * made here as well.
 */
const AboutScreen = lazyScreen(() => import('./about/AboutScreen'), 'AboutScreen');
const ComplimentaryPage = lazyScreen(() => import('./onboardInfo/ComplimentaryPage'), 'ComplimentaryPage');
const InternetPlansScreen = lazyScreen(
  () => import('./onboardInfo/InternetPlansScreen'),
  'InternetPlansScreen',
);
const NewsScreen = lazyScreen(() => import('./onboardInfo/NewsScreen'), 'NewsScreen');

/** Newspapers and magazines come from one reader. */
const PressReaderScreen = NewsScreen;

const PhotosScreen = lazyScreen(() => import('./onboardInfo/PhotosScreen'), 'PhotosScreen');

/**
 * The local name differs from the export, so the string must stay `HomeScreenV2`.
 */
const HomeV2Screen = lazyScreen(() => import('./home/v2/HomeScreenV2'), 'HomeScreenV2');

const AnchorPageRoute = lazyScreen(() => import('./pages/AnchorPageRoute'), 'AnchorPageRoute');
const DeckPlansScreen = lazyScreen(() => import('./deckPlans/DeckPlansScreen'), 'DeckPlansScreen');
const ExpeditionScreen = lazyScreen(() => import('./expedition/ExpeditionScreen'), 'ExpeditionScreen');
const FaqScreen = lazyScreen(() => import('./faq/FaqScreen'), 'FaqScreen');
const FleetMapScreen = lazyScreen(() => import('./fleetMap/FleetMapScreen'), 'FleetMapScreen');
const GuideLoadingPage = lazyScreen(() => import('./guidedFeatures/GuideLoadingPage'), 'GuideLoadingPage');
const LifeOnboardScreen = lazyScreen(() => import('./lifeOnboard/LifeOnboardScreen'), 'LifeOnboardScreen');

/** Home V1 is not lazy, because it is the first screen of a signed-in guest. */
const HomeRoute = () => (useSelector(isHomePageV2) ? <HomeV2Screen /> : <HomeScreenV1 />);

/**
 * Unlike the other screens here, this one hands `lazyScreen` a third argument, the loader of the
 * purchase confirmation.
 */
const EventReservationScreen = lazyScreen(
  () => import('./events/EventReservationScreen'),
  'EventReservationScreen',
  loadPurchaseConfirmation,
);
const HappeningOnBoardScreen = lazyScreen(
  () => import('./events/HappeningOnBoardScreen'),
  'HappeningOnBoardScreen',
);
/**
 * Takes the place of both the programme and the itinerary list while `DAILY_PLANNER` is on.
 */
const ItineraryPlannerScreen = lazyScreen(
  () => import('./planner/ItineraryPlannerScreen'),
  'ItineraryPlannerScreen',
);
const MyItineraryScreen = lazyScreen(() => import('./itinerary/list/MyItineraryScreen'), 'MyItineraryScreen');

/**
 * Nested entries spell out the full path, including the parent's `/content/:root`. The redirect
 * carries both parameters over: `/content/a/guidedPages/5` leads to `/content/a/guide/5`.
 */
const CONTENT_ROUTES: readonly RouteEntry[] = [
  { path: '/content/:root/pages/:id', screen: AnchorPageRoute },
  { path: '/content/:root/guide/:id', screen: GuideLoadingPage },
  { path: '/content/:root/guidedPages/:id', redirectTo: '/content/:root/guide/:id' },
];

/**
 * Order and `exact` matter where paths overlap. The planner's `/events` has no `exact`, so it also
 * covers `/events/E1/reserve`, and the reservation route stands before it. The two `DAILY_PLANNER`
 * groups use opposite conditions on one flag, so `/events` and `/itinerary` have a screen either
 * way; a change to one group needs a look at the other. The home path is a prefix of all the
 * others and needs its `exact`. The photo entry's `featureState` is worked out once, when this
 * array is built.
 */
export const VOYAGE_ROUTES: readonly RouteEntry[] = [
  { path: '/content/:root', routes: CONTENT_ROUTES },
  { path: '/trekora', on: { featureFlag: 'IAATO' }, screen: ExpeditionScreen },
  {
    path: '/events/:eventID/reserve',
    on: { featureFlag: 'EVENT_TICKETING' },
    screen: EventReservationScreen,
  },
  { path: ['/events', '/itinerary'], on: { featureFlag: 'DAILY_PLANNER' }, screen: ItineraryPlannerScreen },
  { path: '/events', exact: true, off: { featureFlag: 'DAILY_PLANNER' }, screen: HappeningOnBoardScreen },
  { path: '/itinerary', exact: true, off: { featureFlag: 'DAILY_PLANNER' }, screen: MyItineraryScreen },
  { path: '/internetplans', screen: InternetPlansScreen },
  { path: '/deckplans', screen: DeckPlansScreen },
  {
    path: '/photos',
    on: { featureFlag: 'PHOTOS', featureState: FLEET_CODE === 'VOQ' ? [] : 'UNAUTHENTICATED' },
    screen: PhotosScreen,
  },
  { path: '/map', on: { featureFlag: 'CRUISE_MAP' }, screen: FleetMapScreen },
  { path: '/info-faqs', screen: FaqScreen },
  { path: '/info-about', screen: AboutScreen },
  { path: '/lifeonboard', screen: LifeOnboardScreen },
  { path: '/complimentary', screen: ComplimentaryPage },
  { path: '/pressreader', screen: PressReaderScreen },
  { path: '/news', screen: NewsScreen },
  { path: '/', exact: true, screen: HomeRoute },
];
