/*
 * Picks one of two reservation forms by a feature flag and supplies it with the route, the
 * restaurant, the party and the state of the prices. The party is requested on opening and on a
 * pull to refresh, if it is needed. One feature state gets the booking dialog instead, and a page
 * for an unavailable item stands in while no restaurant is found or remembered.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getParty } from '~/core/actions/bookings';
import { rereadRestaurants } from '~/core/actions/dining';
import { AddBookingModal } from '~/frame/dialogs/AddBookingModal';
import { messages } from '~/messages/messages';
import { useFreshPrices } from '~/purchase/useFreshPrices';
import { peopleAboard } from '~/state/account/people';
import { isFeatureOn } from '~/state/app';
import { userFeatureState } from '~/state/featureState';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { usePullRefresh } from '~/widgets/hooks/usePullRefresh';
import { UnavailablePage } from '~/widgets/page/pageParts';
import { useRouteRestaurant } from '../useRouteRestaurant';
import { ReserveDiningDayPickerForm } from './ReserveDiningDayPickerForm';
import { ReserveDiningForm } from './ReserveDiningForm';

/** A newer list may lack the restaurant, which must not close the form that the guest is filling in. */
const useKeptRestaurant = ({ route, restaurant }: ReturnType<typeof useRouteRestaurant>) => {
  const key = route.params?.restaurantKey;
  const [kept, setKept] = useState({ key, restaurant });
  // Setting state during a render makes React render again at once; the comparison with the kept
  // restaurant stops this from repeating.
  if (restaurant && restaurant !== kept.restaurant) setKept({ key, restaurant });
  // The key check keeps a restaurant remembered for one route from appearing under another.
  return restaurant ?? (kept.key === key ? kept.restaurant : undefined);
};

/** Reserves a table during the voyage, in one of two forms. */
export const ReserveDiningScreen = () => {
  const dispatch = useDispatch();
  const found = useRouteRestaurant();
  const { route, isLoading } = found;
  const restaurant = useKeptRestaurant(found);
  const featureState = useSelector(userFeatureState);
  const party = useSelector(peopleAboard);
  const ReservationForm = useSelector(isFeatureOn('DINING_UI_UPDATE'))
    ? ReserveDiningDayPickerForm
    : ReserveDiningForm;
  usePageTitle(messages.reserveNow, restaurant?.name);

  // Once one person is known, neither opening the page nor pulling to refresh requests the party.
  const needsParty = party.length === 0 && featureState !== 'OFF_SHIP_AUTH';
  const loadParty = () => needsParty && dispatch(getParty());
  useOnOpen(loadParty);
  usePullRefresh('loadParty', loadParty);
  const isReadingPrices = useFreshPrices(() => dispatch(rereadRestaurants()), rereadRestaurants.type);

  // The early returns come after the hooks, because React needs the same hooks in the same order
  // on each render.
  if (featureState === 'ON_SHIP_NO_MATCH') return <AddBookingModal />;
  if (!restaurant) return <UnavailablePage isLoading={isLoading} />;
  // A different restaurant key mounts a new form, which drops the local choices made for the
  // previous restaurant.
  return (
    <ReservationForm
      key={restaurant.restaurantKey}
      route={route}
      restaurant={restaurant}
      party={party}
      isReadingPrices={isReadingPrices}
    />
  );
};
