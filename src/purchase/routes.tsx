/*
 * Maps the paths for excursions, spa, checkout and the card offer to their screens. Most screens
 * are split off through `lazyScreen` and a dynamic import, so their code is not part of this
 * module. The excursion and spa tables are nested into `PURCHASE_ROUTES`, the one value exported.
 * In each table longer paths stand before the shorter ones they extend, so that matching by prefix
 * could not hide a more specific screen.
 */
import { ON_CRUISE_STATES } from '~/core/constants/states';
import { ProtectedRoute } from '~/frame/guards/ProtectedRoute';
import { lazyScreen } from '~/frame/routes/lazyScreen';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import { ExcursionSurveyScreen } from '~/messaging/routes';
import type { ConfirmationRouteState, PurchaseRouteState } from '~/state/types/purchase';
import type { ShorexCancellation } from '~/state/types/shorex';
import { loadPurchaseConfirmation } from './confirmation/loadPurchaseConfirmation';

/**
 * Merges into the shared `RouteStates` interface, which ties each path to the type of the state
 * passed with it. A key has to equal the path in the route table to the letter, parameter names
 * included. Declaring the same key elsewhere with another type is a compile error.
 */
declare module '~/core/routeStates' {
  interface RouteStates {
    /** `date` is the ISO date under which the tour is stored. */
    '/shorex/:departureID': { date: string };
    '/shorex/:departureID/book': { date: string; departTime?: string };
    '/crew/shorex/:departureID/book': { date: string; departTime?: string };
    '/shorex/:departureID/cancel/confirmation': ShorexCancellation;
    '/purchase': PurchaseRouteState;
    '/purchase/confirm': ConfirmationRouteState;
    /** The screen opens only for a guest who has confirmed that they want to cancel. */
    '/shorex/:departureID/cancel': { validCancel: boolean };
    /** The department key that a link names. */
    '/barclays-card': { offer: string };
  }
}

/**
 * The loader has a name because it is used twice: for the confirmation itself and as the third
 * argument of the cancellation screen that comes before it. Both uses import the same module,
 * which is evaluated once.
 */
const loadRefundConfirmation = () => import('./excursions/cancellation/ShorexRefundConfirmation');
const ShorexRefundConfirmation = lazyScreen(loadRefundConfirmation, 'ShorexRefundConfirmation');
const ShorexCancellationScreen = lazyScreen(
  () => import('./excursions/cancellation/ShorexCancellationScreen'),
  'ShorexCancellationScreen',
  loadRefundConfirmation,
);
/**
 * Shared in the same way between the booking confirmation and `ShorexBookNow`.
 */
const loadBookingConfirmation = () => import('./excursions/booking/ShorexBookingConfirmation');
const ShorexBookingConfirmation = lazyScreen(loadBookingConfirmation, 'ShorexBookingConfirmation');
const ShorexBookNow = lazyScreen(
  () => import('./excursions/booking/ShorexBookNow'),
  'ShorexBookNow',
  loadBookingConfirmation,
);
const ShorexDetailScreen = lazyScreen(
  () => import('./excursions/detail/ShorexDetailScreen'),
  'ShorexDetailScreen',
);
const ShorexLanding = lazyScreen(() => import('./excursions/catalog/ShorexLanding'), 'ShorexLanding');
const PositiveSurprisesScreen = lazyScreen(
  () => import('./offers/PositiveSurprisesScreen'),
  'PositiveSurprisesScreen',
);
const CardOfferReturnScreen = lazyScreen(
  () => import('./cardOffer/CardOfferReturnScreen'),
  'CardOfferReturnScreen',
);
const CardOfferScreen = lazyScreen(() => import('./cardOffer/CardOfferScreen'), 'CardOfferScreen');

/**
 * Cancelling, booking, their confirmations and the survey sit behind `ProtectedRoute`; the list of
 * excursions and the details of one carry no guard.
 */
const SHOREX_ROUTES: readonly RouteEntry[] = [
  {
    path: '/shorex/:departureID/cancel/confirmation',
    guard: ProtectedRoute,
    screen: ShorexRefundConfirmation,
  },
  { path: '/shorex/:departureID/cancel', guard: ProtectedRoute, screen: ShorexCancellationScreen },
  { path: '/shorex/:departureID/survey', guard: ProtectedRoute, screen: ExcursionSurveyScreen },
  { path: '/shorex/:departureID/confirm', guard: ProtectedRoute, screen: ShorexBookingConfirmation },
  { path: '/shorex/:departureID/book', guard: ProtectedRoute, screen: ShorexBookNow },
  { path: '/shorex/:departureID', screen: ShorexDetailScreen },
  { path: '/shorex', screen: ShorexLanding },
];

/**
 * Only booking a treatment is guarded here. The screens are created inside the table, which is
 * evaluated once, so each keeps its component identity between renders.
 */
const SPA_ROUTES: readonly RouteEntry[] = [
  {
    path: '/spa/drdravik/services/menu',
    screen: lazyScreen(() => import('./spa/catalog/SpaWellnessMenuPage'), 'SpaWellnessMenuPage'),
  },
  {
    path: '/spa/:serviceGroup/:treatmentID/book',
    guard: ProtectedRoute,
    screen: lazyScreen(() => import('./spa/booking/SpaBookingRoute'), 'SpaBookingRoute'),
  },
  {
    path: '/spa/:serviceGroup/:treatmentID',
    screen: lazyScreen(() => import('./spa/detail/SpaTreatmentDetailScreen'), 'SpaTreatmentDetailScreen'),
  },
  {
    path: '/spa/:serviceGroup',
    screen: lazyScreen(() => import('./spa/catalog/SpaTreatmentsScreen'), 'SpaTreatmentsScreen'),
  },
  { path: '/spa', screen: lazyScreen(() => import('./spa/catalog/SpaCatalogScreen'), 'SpaCatalogScreen') },
];

const PurchaseConfirmation = lazyScreen(loadPurchaseConfirmation, 'PurchaseConfirmation');

/**
 * The requested name differs from the file's name: the `PurchaseScreen` module is asked for
 * `CheckoutRoute`, so renaming one does not rename the other.
 */
const CheckoutRoute = lazyScreen(
  () => import('./checkout/PurchaseScreen'),
  'CheckoutRoute',
  loadPurchaseConfirmation,
);

/**
 * Nested entries repeat the full path instead of continuing that of their group, so a change to
 * `/spa` or `/shorex` has to be made in both places. The card offer is limited by `on` to the
 * cruise states and to `UNAUTHENTICATED`, while its redirect entry has no such condition.
 */
export const PURCHASE_ROUTES: readonly RouteEntry[] = [
  { path: '/shorex', routes: SHOREX_ROUTES },
  { path: '/spa', routes: SPA_ROUTES },
  { path: '/purchase/confirm', guard: ProtectedRoute, screen: PurchaseConfirmation },
  { path: '/purchase', screen: CheckoutRoute },
  { path: '/positivesurprises/:messageId', screen: PositiveSurprisesScreen },
  { path: '/barclays-card/redirect', screen: CardOfferReturnScreen },
  {
    path: '/barclays-card',
    on: { featureState: [...ON_CRUISE_STATES, 'UNAUTHENTICATED'] },
    screen: CardOfferScreen,
  },
];
