/*
 * Confirms a venue order with its number and the place of pickup. The number comes from the
 * server's reply, which the checkout puts into the route's state, while the venue's name and
 * location come from the store. Without that state there is nothing to confirm, so the page stays
 * blank and the venue's menu serves as the fallback path.
 */
import { useSelector } from 'react-redux';
import { useRouteState } from '~/frame/routes/useRouteState';
import { messages } from '~/messages/messages';
import { venueRestaurant } from '~/state/ordering/ordering';
import type { RootState } from '~/state/types/root';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Text } from '~/widgets/Text';
import { OrderConfirmed } from '../OrderConfirmed';
import { orderNumber } from '../orders/orderEntries';
import { AT_YOUR_SERVICE_PATH, useVenueRoute } from '../paths';
import { useRequiredAtOpening } from '../useRequiredAtOpening';

export const VenueOrderConfirmationScreen = () => {
  const { venueId, menuPath } = useVenueRoute();
  const sent = useRequiredAtOpening(
    useRouteState('/content/:root/venues/:venueId/order/confirmation'),
    menuPath,
  );
  // Each selector returns a single field, so a new restaurant object with the same name and
  // location causes no render.
  const name = useSelector((state: RootState) => venueRestaurant(state, venueId).name);
  const location = useSelector((state: RootState) => venueRestaurant(state, venueId).location);
  usePageTitle(messages.orderConfirmation, name, messages.venues);
  // This return comes after the hooks, because React needs the same hooks in the same order at
  // each render.
  if (!sent) return null;

  const values = {
    orderNumber: <strong>{orderNumber(sent.response?.id)}</strong>,
    locationName: <strong>{name}</strong>,
    location: <strong>{location}</strong>,
  };
  return (
    <OrderConfirmed
      viewKind={BUTTON_KINDS.TERTIARY_CTA}
      moreKind={BUTTON_KINDS.SECONDARY_CTA}
      morePath={AT_YOUR_SERVICE_PATH}
    >
      <Text message={messages.orderPickupInstructions} values={values} />
    </OrderConfirmed>
  );
};
