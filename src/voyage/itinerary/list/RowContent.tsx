/*
 * Builds the text under an item's name in the guest's list, chosen by the item's kind.
 * `RowContent` switches on `item.type`, which also narrows the item, so a branch can read the
 * fields of its own kind. Excursions and gifts go to small components of their own, because their
 * hooks must not run conditionally inside the switch. Most other branches collect their texts into
 * `Lines`, where an entry without a value is handed over as a falsy one.
 */
import type { DateTime } from 'luxon';
import { useSelector } from 'react-redux';
import { formatFullName, titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { userCurrentParty } from '~/state/featureState';
import type { DatedScheduleItem, GiftItem, ShorexItem } from '~/state/types/schedule';
import { isForPerson } from '~/state/voyage/bookedGuests';
import { DiningEventHostLine, Lines, SpaGuestLine, usePartyLines } from '../activities/descriptions';
import { placeText } from '../placeTexts';

/**
 * A falsy value gives undefined instead of a label with nothing behind it. That covers a missing
 * value, an empty string and 0.
 */
const labelled = (label: Message, value: string | number | undefined) =>
  value ? `${titleCase(formatMessage(label))}: ${value}` : undefined;

const ShorexPartyLine = ({ excursion }: { excursion: ShorexItem<DateTime> }) => (
  <Lines of={usePartyLines(excursion)} />
);

const GiftDetails = ({ gift }: { gift: GiftItem }) => {
  // The selector returns a predicate, which is then tried on the members of the current party. The
  // first match wins; without one `recipient` is undefined and so is its line.
  const isBooked = useSelector(isForPerson);
  const recipient = useSelector(userCurrentParty).find(member => isBooked(member, gift.guestItemId));
  return (
    <Lines
      of={[
        labelled(messages.recipient, recipient && formatFullName(recipient)),
        labelled(messages.deliveryLocation, titleCase(gift.deliveryLocation ?? '')),
        labelled(messages.orderQuantity, 1),
      ]}
    />
  );
};

/** What a row of the guest's list says below the item's name. */
export const RowContent = ({ item }: { item: DatedScheduleItem }) => {
  switch (item.type) {
    case 'SHOREX':
      return <ShorexPartyLine excursion={item} />;
    case 'GIFT':
      return <GiftDetails gift={item} />;
    case 'SPA': {
      // The minutes are checked before formatting, because the formatted text would be truthy even
      // without a duration and `labelled` would then keep the line.
      const { duration, isForOthers } = item;
      return (
        <>
          {isForOthers && <SpaGuestLine event={item} />}
          <Lines
            of={[
              duration &&
                labelled(messages.duration, formatMessage(messages.durationValueMinutes, { duration })),
            ]}
          />
        </>
      );
    }
    case 'DINING_EVENT':
      return <DiningEventHostLine hostName={item.hostName} guestNames={item.guestNames} />;
    case 'DINING': {
      const guestCount = item.totalGuests;
      return (
        <Lines of={[guestCount && formatMessage(messages.diningReservationGuestCount, { guestCount })]} />
      );
    }
    case 'XDINING_EVENT': {
      // A missing guest list gives undefined and an empty one joins to an empty string, so
      // `labelled` drops the line in both cases.
      const names = item.guests?.map(({ firstName, lastName }) => formatFullName({ firstName, lastName }));
      return <Lines of={[item.location, labelled(messages.confirmed, names?.join(', '))]} />;
    }
    case 'XDINING':
      return item.info?.location;
    case 'EVENT':
      return placeText(item);
    default:
      return null;
  }
};
