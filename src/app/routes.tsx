import { ACCOUNT_ROUTES } from '~/account/routes';
import { CHECKIN_ROUTES } from '~/checkin/routes';
import { DINING_ROUTES } from '~/dining/routes';
import { FeatureFlagRoute } from '~/frame/guards/FeatureFlagRoute';
import { NotBuiltScreen } from '~/frame/NotBuiltScreen';
import { FallbackRoute } from '~/frame/routes/FallbackRoute';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import { MESSAGING_ROUTES } from '~/messaging/routes';
import { ORDERING_ROUTES } from '~/ordering/routes';
import { PURCHASE_ROUTES } from '~/purchase/routes';
import { VOYAGE_ROUTES } from '~/voyage/routes';

/**
 * The order of the features' route tables. The first entry that exists and matches decides, even when its guard
 * then refuses. Dining and ordering come before the voyage, whose "/content/:root" would otherwise take the
 * lounges and the venues.
 */
export const ROUTES: readonly RouteEntry[] = [
  ...ACCOUNT_ROUTES,
  ...MESSAGING_ROUTES,
  ...CHECKIN_ROUTES,
  ...DINING_ROUTES,
  ...ORDERING_ROUTES,
  ...PURCHASE_ROUTES,
  ...VOYAGE_ROUTES,
  { path: '/testhooks', guard: FeatureFlagRoute, screen: NotBuiltScreen },
  { path: '*', screen: FallbackRoute },
];
