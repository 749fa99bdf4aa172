import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Restaurant } from '~/state/types/dining';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';

/** What both layouts of the restaurant screen are given. */
export interface RestaurantLayoutProps {
  restaurant: Restaurant;
  hasCruise: boolean;
  /** Undefined where the editors have not decided: the classic layout then shows the location, the other does not. */
  showLocation: boolean | undefined;
  /** Tells how to reserve by telephone, for a dining room that the app cannot book. */
  showReservationInfo: boolean;
  /** Undefined for a guest with a cruise. */
  ships: readonly string[] | undefined;
  /** Undefined while the restaurant takes no reservations, or no orders. */
  onReserve: (() => void) | undefined;
  onOrder: (() => void) | undefined;
}

export const ReserveButton = ({ restaurant, onReserve }: RestaurantLayoutProps) =>
  onReserve && (
    <Button
      type="button"
      kind={BUTTON_KINDS.PRIMARY_CTA}
      aria-label={`${formatMessage(messages.reserveNow)}: ${restaurant.name ?? ''}`}
      onClick={onReserve}
    >
      <Text message={messages.reserveNow} />
    </Button>
  );

export const OrderButton = ({ onOrder }: RestaurantLayoutProps) =>
  onOrder && (
    <Button type="button" kind={BUTTON_KINDS.PRIMARY_CTA} onClick={onOrder}>
      <Text message={messages.orderNow} />
    </Button>
  );

export const PhoneInfo = () => (
  <Body2 italic>
    <Text message={messages.phoneInfoForReservations} />
  </Body2>
);
