/*
 * Lists the facts of one booking: title, date, time, place, price, guests and seats. Optional
 * lines vanish when their value is missing, while the guest count is taken from the list of names.
 */
import { messages } from '~/messages/messages';
import { Price } from '~/widgets/info/Price';
import { PlainList } from '~/widgets/lists/PlainList';
import { Stack } from '~/widgets/page/pageParts';
import { Body1, Body2 } from '~/widgets/typography/Typography';
import { LabeledLine } from '../LabeledLine';

export interface BookingDetailsProps {
  title?: string;
  /**
   * Date and time are shown as given, so the caller must format them.
   */
  date: string;
  time: string;
  location?: string;
  /**
   * Zero is a real price and is shown. The line is left out when the price is missing or negative.
   */
  totalPrice?: number;
  /**
   * Each entry counts as one in the guest line, even if its text stands for several people.
   */
  guests: readonly string[];
  /** The ship has yet to confirm the booking. */
  pending?: boolean;
  /**
   * An empty list hides the line, just as a missing one does.
   */
  seats?: readonly (string | number)[];
}

export const BookingDetails = ({
  title,
  date,
  time,
  location,
  totalPrice,
  guests,
  pending,
  seats,
}: BookingDetailsProps) => (
  <Stack $gap="0.25rem">
    <Body1 component="h2" bold margin="0">
      {title}
    </Body1>
    <LabeledLine label={messages.date}>{date}</LabeledLine>
    <LabeledLine label={messages.time}>{time}</LabeledLine>
    {location && <LabeledLine label={messages.location}>{location}</LabeledLine>}
    {typeof totalPrice === 'number' && totalPrice >= 0 && (
      <LabeledLine label={messages.totalPrice}>
        <Price price={totalPrice} />
      </LabeledLine>
    )}
    <LabeledLine
      label={pending ? messages.requestedGuests : messages.bookedGuests}
      values={{ count: guests.length }}
    />
    <PlainList>
      {guests.map((name, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two guests may share a name, and the list never changes.
        <Body2 key={index} component="li" margin="0">
          {name}
        </Body2>
      ))}
    </PlainList>
    {seats && seats.length > 0 && (
      <LabeledLine label={messages.seats} values={{ count: seats.length }}>
        {seats.join(', ')}
      </LabeledLine>
    )}
  </Stack>
);
