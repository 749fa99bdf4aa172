import { useSelector } from 'react-redux';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { isRestaurantListLoading } from '~/state/dining/diningScreens';
import { cruiseSelectedRestaurant } from '~/state/dining/restaurants';
import type { Restaurant } from '~/state/types/dining';
import type { RootState } from '~/state/types/root';

/** The restaurant that the route names by its key or by a code. `isLoading` says that it may still arrive. */
export const useRouteRestaurant = () => {
  const route = useScreenRoute();
  const found = useSelector((state: RootState) => cruiseSelectedRestaurant(state, route));
  const restaurant = found.restaurantKey ? (found as Restaurant) : undefined;
  const isLoading = useSelector((state: RootState) => !restaurant && isRestaurantListLoading(state));
  return { route, restaurant, isLoading };
};
