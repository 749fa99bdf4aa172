/*
 * Finds the restaurant that the route names and shows it in one of two layouts, or a page that
 * says it is loading or unavailable. The outer component deals with a missing or covered
 * restaurant and, for a guest without a cruise, starts the search for its ships. The inner one is
 * mounted only once there is a restaurant, and turns store state into the props that both layouts
 * share.
 */
import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { updateShipsForRestaurant } from '~/core/actions/dining';
import { navigatePush } from '~/core/actions/navigation';
import { hasXDining } from '~/state/dining/diningAvailability';
import {
  diningPurchasePreCruiseEnabled,
  isRestaurantBookable,
  isRestaurantDataLoading,
  restaurantOrderLink,
  userHasCruise,
} from '~/state/dining/diningScreens';
import { cruiseShipsForRestaurant } from '~/state/dining/restaurants';
import { userIsSailing } from '~/state/featureState';
import type { Restaurant } from '~/state/types/dining';
import type { RootState } from '~/state/types/root';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { useIsCovered } from '~/widgets/hooks/useSettled';
import { UnavailablePage } from '~/widgets/page/pageParts';
import { restaurantPath } from '../paths';
import { useRouteRestaurant } from '../useRouteRestaurant';
import { ClassicRestaurantLayout } from './ClassicRestaurantLayout';
import { VenueDetailLayout } from './VenueDetailLayout';

/**
 * A component of its own, because its selectors need a restaurant and hooks cannot follow the
 * early return of the screen.
 */
const RestaurantDetail = ({ restaurant }: { restaurant: Restaurant }) => {
  const dispatch = useDispatch();
  const { restaurantKey, isDiningRoom, showLocation } = restaurant;
  const hasCruise = useSelector(userHasCruise);
  const isSailing = useSelector(userIsSailing);
  const isXDining = useSelector(hasXDining);
  const isBookable = useSelector((state: RootState) => isRestaurantBookable(state, restaurant));
  const orderLink = useSelector((state: RootState) => restaurantOrderLink(state, restaurant));
  // Undefined until the store has ships for this restaurant's key.
  const ships = useSelector(cruiseShipsForRestaurant)?.[restaurantKey];
  // Both layouts must accept the same props, since the flag alone picks between them.
  const Layout = useSelector(diningPurchasePreCruiseEnabled) ? VenueDetailLayout : ClassicRestaurantLayout;
  // Returns a handler instead of navigating at once. Where a restaurant is not bookable or has no
  // order link, the layout gets undefined, which is how the buttons know to stay away.
  const opens = (path: string) => () => dispatch(navigatePush(path));

  return (
    <Layout
      restaurant={restaurant}
      hasCruise={hasCruise}
      showLocation={hasCruise && showLocation}
      showReservationInfo={Boolean(isDiningRoom) && isSailing && !isXDining}
      ships={hasCruise ? undefined : ships}
      onReserve={isBookable ? opens(`${restaurantPath(restaurantKey)}/reserve`) : undefined}
      onOrder={orderLink ? opens(orderLink) : undefined}
    />
  );
};

export const RestaurantDetailScreen = () => {
  const dispatch = useDispatch();
  const { restaurant, isLoading: isMissingAndLoading } = useRouteRestaurant();
  const isCovered = useIsCovered(isRestaurantDataLoading, restaurant?.restaurantKey);
  const hasCruise = useSelector(userHasCruise);
  usePageTitle(restaurant?.name, restaurant?.cuisine);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a reload of the same restaurant needs no new search
  useLayoutEffect(() => {
    // A layout effect runs before the browser paints, so the search is under way before the guest
    // sees the page. With a cruise no ships are listed, and none are sought.
    if (!restaurant || hasCruise) return;
    dispatch(updateShipsForRestaurant(restaurant.restaurantKey, restaurant.additionalLocationCodes ?? []));
  }, [dispatch, restaurant?.restaurantKey, hasCruise]);

  // A covered page hides even a restaurant that is already there. When nothing is loading and none
  // was found, as for /dining/nowhere, the page says that it is unavailable.
  if (!restaurant || isCovered) return <UnavailablePage isLoading={isCovered || isMissingAndLoading} />;
  return <RestaurantDetail restaurant={restaurant} />;
};
