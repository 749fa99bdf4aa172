/*
 * Confirms a cart checkout by listing each priced item as a booking of its own. The items come
 * from the cart record in the route state, are put in order of their service date, and are shown
 * inside the common confirmation frame. The name in the caption comes from the store instead.
 */
import { useSelector } from 'react-redux';
import { compareBy } from '~/core/helpers/compareBy';
import { mediumDate, parseIsoUtc } from '~/core/helpers/dates';
import { formatServiceTime } from '~/core/helpers/shorexTexts';
import { formatFullName } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userInfoDetails } from '~/state/account/account';
import { currentUser } from '~/state/account/guest';
import type { CartDining } from '~/state/types/cart';
import type { CartPurchase } from '~/state/types/purchase';
import { pricedItems } from '../cart/pricedItems';
import { LabeledLine } from '../LabeledLine';
import { BookingDetails } from './BookingDetails';
import { ConfirmationSheet, type ConfirmationSheetProps } from './ConfirmationSheet';

/**
 * Names the guest of an item and, for a larger table, how many come along. A quantity of 3 gives
 * the name plus a message for 2 others; a quantity of 1, or none at all, gives the name alone.
 */
const guestsOf = ({ guestInfo = {}, quantity = 1 }: CartDining) => {
  // The title is stored as titleCode in the cart but is expected as title by the name formatter.
  const name = formatFullName({ ...guestInfo, title: guestInfo.titleCode });
  const others = quantity - 1;
  return others > 0
    ? `${name}, ${formatMessage(messages.guestQuantity, { quantity: others, guestCount: others })}`
    : name;
};

/** Confirms a checkout, with all that was in the cart, the earliest first. */
export function CartConfirmationCard({
  details,
  ...sheet
}: Omit<ConfirmationSheetProps, 'title'> & { details: CartPurchase }) {
  // The guest of the booking is preferred for the caption. The account steps in when there is
  // none, and an empty object keeps the formatter from getting undefined.
  const guest = useSelector(currentUser);
  const account = useSelector(userInfoDetails);
  const items = pricedItems(details.cartDetails).sort(
    compareBy(item => parseIsoUtc(item.serviceDate ?? '').toMillis()),
  );
  return (
    <ConfirmationSheet
      title={formatMessage(messages.excursionBookingConfirmed)}
      caption={<LabeledLine label={messages.guest}>{formatFullName(guest ?? account ?? {})}</LabeledLine>}
      {...sheet}
    >
      {items.map(item => (
        <BookingDetails
          key={item.cartItemId}
          title={item.name}
          date={mediumDate(item.serviceDate)}
          time={formatServiceTime(item.serviceDate)}
          guests={[guestsOf(item)]}
        />
      ))}
    </ConfirmationSheet>
  );
}
