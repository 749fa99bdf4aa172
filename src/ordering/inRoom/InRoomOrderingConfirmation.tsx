/*
 * Confirms a stateroom request with a text chosen by the kinds that were sent. The flags arrive in
 * the route's state. Without them the page stays blank, and the hub serves as the fallback path.
 */
import type { AmenityKinds } from '~/core/actions/ordering';
import { useRouteState } from '~/frame/routes/useRouteState';
import { messages } from '~/messages/messages';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Text } from '~/widgets/Text';
import { OrderConfirmed } from '../OrderConfirmed';
import { AT_YOUR_SERVICE_PATH, IN_ROOM_CONFIRMATION_PATH, IN_ROOM_PATH } from '../paths';
import { useRequiredAtOpening } from '../useRequiredAtOpening';

/**
 * Pickup and delivery together have a text of their own, so the pair is tested before delivery
 * alone. A service request counts only when both others are unset: pickup with service reads as
 * pickup. With no flag set the result is undefined.
 */
const messageFor = ({ pickupBool, deliveryBool, serviceRequestBool }: AmenityKinds) => {
  if (pickupBool)
    return deliveryBool ? messages.orderingConfirmationDeliveryPickup : messages.orderingConfirmationPickup;
  if (deliveryBool) return messages.orderingConfirmationDelivery;
  return serviceRequestBool ? messages.orderingConfirmationServiceRequest : undefined;
};

export const InRoomOrderingConfirmation = () => {
  const sent = useRequiredAtOpening(useRouteState(IN_ROOM_CONFIRMATION_PATH), AT_YOUR_SERVICE_PATH);
  usePageTitle(messages.orderConfirmationHeader, messages.justForYou);
  if (!sent) return null;

  return (
    <OrderConfirmed viewKind={BUTTON_KINDS.PRIMARY_CTA} moreKind={BUTTON_KINDS.LOGIN} morePath={IN_ROOM_PATH}>
      <Text message={messageFor(sent)} />
    </OrderConfirmed>
  );
};
