import { ACCOUNT_ROUTES } from '~/account/routes';
import { CHECKIN_ROUTES } from '~/checkin/routes';
import { DEVTOOLS_ROUTES } from '~/devtools/routes';
import { DINING_ROUTES } from '~/dining/routes';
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
  ...DEVTOOLS_ROUTES,
  { path: '*', screen: FallbackRoute },
];
