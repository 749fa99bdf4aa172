import { BookingDetails, type BookingDetailsProps } from './BookingDetails';
import { ConfirmationSheet, type ConfirmationSheetProps } from './ConfirmationSheet';

/** Confirms one booking. It fills the surrounding `PageBody`. */
export const BookingConfirmationCard = ({
  details,
  ...sheet
}: ConfirmationSheetProps & { details: BookingDetailsProps }) => (
  <ConfirmationSheet {...sheet}>
    <BookingDetails {...details} />
  </ConfirmationSheet>
);
