import { useLayoutEffect } from 'react';
import { ProtectedRoute } from '~/frame/guards/ProtectedRoute';
import { RouteTable } from '~/frame/routes/RouteTable';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import { useLowerCasePath } from '~/frame/routes/useLowerCasePath';
import { labels } from '~/messages/labels';
import { useThunkDispatch } from '~/widgets/hooks/useThunkDispatch';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { Body1 } from '~/widgets/typography/Typography';
import { VenueOrderConfirmationScreen } from './checkout/VenueOrderConfirmationScreen';
import { VenueOrderSummaryScreen } from './checkout/VenueOrderSummaryScreen';
import { VenueItemScreen } from './menu/VenueItemScreen';
import { VenueMenuScreen } from './menu/VenueMenuScreen';
import { YOUR_ORDERS_PATH } from './paths';
import { refreshVenues } from './venues/openStatus';

const VENUE = '/content/:root/venues/:venueId';

const VenueRootPage = () => (
  <PagePadding>
    <Body1>
      <Text message={labels.venueRootPage} />
    </Body1>
  </PagePadding>
);

/** The order's routes come first, or "order" would be taken for an item id. */
const ROUTES: readonly RouteEntry[] = [
  { path: `${VENUE}/order/confirmation`, guard: ProtectedRoute, screen: VenueOrderConfirmationScreen },
  { path: `${VENUE}/order/status`, guard: ProtectedRoute, redirectTo: YOUR_ORDERS_PATH },
  { path: `${VENUE}/order`, guard: ProtectedRoute, screen: VenueOrderSummaryScreen },
  { path: `${VENUE}/:itemId`, screen: VenueItemScreen },
  { path: VENUE, screen: VenueMenuScreen },
  { path: '*', screen: VenueRootPage },
];

export const VenueOrderingRoutes = () => {
  const dispatch = useThunkDispatch();
  const path = useLowerCasePath();

  // The load starts before the first paint, or a menu without data would flash its failure notice.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the path is what triggers the load
  useLayoutEffect(() => {
    dispatch(refreshVenues());
  }, [dispatch, path]);

  // The screens prepare the basket when they open, so each item and each venue gets a screen of its own.
  return <RouteTable key={path} routes={ROUTES} />;
};
