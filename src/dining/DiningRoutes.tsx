/*
 * Maps the paths of the dining section to their screens and requests the data that those screens
 * read. DiningRoutes renders the route table, while its effects dispatch loads into the store: the
 * general ones on each change of path, the party and the cart when the state of the guest calls
 * for them. The screens get no data from here as props.
 */
import { useEffect, useLayoutEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { getParty, getPreCruiseItineraryAction, getPrecruisePartyAction } from '~/core/actions/bookings';
import { cartActions } from '~/core/actions/cart';
import {
  diningAndDrinksActions,
  getWineList,
  refreshRestaurantAvailability,
  refreshRestaurants,
} from '~/core/actions/dining';
import { fetchOrderingStatus } from '~/core/actions/ordering';
import { refreshCruiseItinerary } from '~/core/actions/ship';
import { ProtectedRoute } from '~/frame/guards/ProtectedRoute';
import { RouteTable } from '~/frame/routes/RouteTable';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import { useLowerCasePath } from '~/frame/routes/useLowerCasePath';
import { userInfoPrincipal } from '~/state/account/account';
import { currentUser } from '~/state/account/guest';
import { isBookingPartyKnown } from '~/state/account/people';
import { appDiningAndDrinks } from '~/state/app';
import { cruiseRestaurantAvailability } from '~/state/dining/diningAvailability';
import { reservesDiningPreCruise } from '~/state/dining/diningScreens';
import { cruiseRestaurants } from '~/state/dining/restaurants';
import { userIsPreCruise } from '~/state/featureState';
import type { RootState } from '~/state/types/root';
import { cruiseItineraryFullShipOnly } from '~/state/voyage/itinerary';
import { DiningAndDrinksPage } from './catalog/DiningAndDrinksPage';
import { DiningCatalogScreen } from './catalog/DiningCatalogScreen';
import { DINING_AND_DRINKS_PATH } from './paths';
import { DiningReservationConfirmation } from './reservation/DiningReservationConfirmation';
import { PreCruiseReserveDiningScreen } from './reservation/PreCruiseReserveDiningScreen';
import { ReserveDiningScreen } from './reservation/ReserveDiningScreen';
import { RestaurantDetailScreen } from './restaurants/RestaurantDetailScreen';
import { WineDetailScreen } from './wine/WineDetailScreen';
import { WineListScreen } from './wine/WineListScreen';

/**
 * The choice is made in a component because a hook can only run during rendering, while ROUTES is
 * a constant built once. The form also changes if the selector's answer changes while it is open.
 */
const ReserveRoute = () =>
  useSelector(reservesDiningPreCruise) ? <PreCruiseReserveDiningScreen /> : <ReserveDiningScreen />;

/** Every screen answers under both names of the section. */
const below = (path: string) => [`${DINING_AND_DRINKS_PATH}/${path}`, `/dining/${path}`];

/**
 * The patterns overlap: ':restaurantKey' also fits "winelist", and '*' fits any path. The narrower
 * ones stand first, and a new route belongs above every pattern that would also fit it.
 */
const ROUTES: readonly RouteEntry[] = [
  { path: below('wineList/:wineId'), screen: WineDetailScreen },
  { path: below('winelist'), screen: WineListScreen },
  { path: below(':restaurantKey/reserve'), guard: ProtectedRoute, screen: ReserveRoute },
  { path: below(':restaurantKey/confirm'), guard: ProtectedRoute, screen: DiningReservationConfirmation },
  { path: below(':restaurantKey'), screen: RestaurantDetailScreen },
  { path: DINING_AND_DRINKS_PATH, screen: DiningAndDrinksPage },
  { path: '*', screen: DiningCatalogScreen },
];

/**
 * Undefined and an empty list or object both give force: true, and a single entry gives false.
 * Object.keys counts the items of an array too.
 */
const forceIfEmpty = (stored: object | undefined) => ({ force: Object.keys(stored ?? {}).length === 0 });

/** The dining section. It loads its data again on every navigation; the epics throttle the requests. */
export const DiningRoutes = () => {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const path = useLowerCasePath();
  const isPreCruise = useSelector(userIsPreCruise);
  // This selector and the next reduce objects to booleans, so the effects run again when a guest
  // or principal appears or goes, not whenever its record is replaced.
  const hasGuest = useSelector((state: RootState) => Boolean(currentUser(state)));
  const hasPrincipal = useSelector((state: RootState) => Boolean(userInfoPrincipal(state)));
  const hasBookingParty = useSelector(isBookingPartyKnown);

  // Before sailing and without a principal nothing is sent. When the principal arrives,
  // hasPrincipal changes, the effect runs again and the party is requested.
  useEffect(() => {
    // A guest with a principal is looked up in the ship's party, also before sailing.
    if (!hasGuest && (!isPreCruise || hasPrincipal)) dispatch(getParty());
  }, [dispatch, hasGuest, isPreCruise, hasPrincipal]);

  // These loads and the next ones start before the first paint, or a screen without data would flash its failure notice.
  useLayoutEffect(() => {
    // Once the party is stored, hasBookingParty turns true and the effect runs again without a
    // dispatch.
    if (isPreCruise && !hasBookingParty) dispatch(getPrecruisePartyAction());
  }, [dispatch, isPreCruise, hasBookingParty]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the path is what triggers the loads
  useLayoutEffect(() => {
    // Read at this moment instead of through selectors: as dependencies, these values would start
    // all the loads again whenever a reply changed them. The snapshot predates the dispatches
    // below, so each force flag tells what was stored when the navigation happened.
    const state = store.getState();
    dispatch(getPreCruiseItineraryAction());
    // The sittings aboard wait for the itinerary, whose first load may have failed.
    if (cruiseItineraryFullShipOnly(state).length === 0) dispatch(refreshCruiseItinerary());
    dispatch(diningAndDrinksActions.fetchDiningAndDrinks(forceIfEmpty(appDiningAndDrinks(state))));
    dispatch(refreshRestaurants(forceIfEmpty(cruiseRestaurants(state))));
    dispatch(refreshRestaurantAvailability(forceIfEmpty(cruiseRestaurantAvailability(state))));
    dispatch(fetchOrderingStatus());
    dispatch(getWineList());
  }, [dispatch, store, path]);

  // The same selector picks the form in ReserveRoute, so the cart is loaded for the guests who
  // would get the pre-cruise one. It is requested on mounting and when the answer turns true, not
  // on every navigation.
  const usesCart = useSelector(reservesDiningPreCruise);
  useEffect(() => {
    if (usesCart) dispatch(cartActions.getCart());
  }, [dispatch, usesCart]);

  return <RouteTable routes={ROUTES} />;
};
