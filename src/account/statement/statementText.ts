/** The texts that the statement on screen and its PDF share. */

import { shipOfBooking } from '~/core/helpers/bookings';
import { formatDate } from '~/core/helpers/dates';
import { toNumberOrZero } from '~/core/helpers/numbers';
import { joinTexts } from '~/core/helpers/text';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { StatementLine } from '~/state/types/account';
import type { CruiseBooking } from '~/state/types/booking';

export const chargeOf = ({ debit, credit }: StatementLine) => toNumberOrZero(debit) - toNumberOrZero(credit);

export const buyerOf = ({ buyerFirstName, buyerLastName }: StatementLine) =>
  joinTexts(' ', buyerFirstName, buyerLastName);

export const cruiseDates = ({ sailDate, disembarkationDate }: CruiseBooking) =>
  joinTexts(' - ', formatDate(sailDate), formatDate(disembarkationDate));

/** Ship and dates. A link may name a booking that the account does not list; then only its number is known. */
export const cruiseHeading = (booking: CruiseBooking) =>
  joinTexts(' | ', shipOfBooking(booking).name, cruiseDates(booking)) || (booking.bookingNumber ?? '');

const cashDeposits = messages.postCruiseStatementCashDepositsInfo;

/** The notes under a statement. A fleet without a text on cash deposits leaves out their heading too. */
export const DISCLAIMERS: readonly { title: Message; text?: Message }[] = [
  { title: messages.postCruiseStatementRefundInfoHeading },
  { title: messages.postCruiseStatementRefundHeading, text: messages.postCruiseStatementRefundInfo },
  {
    title: messages.postCruiseStatementCreditCardHoldsTitle,
    text: messages.postCruiseStatementCreditCardHoldsInfo,
  },
  ...(cashDeposits ? [{ title: messages.postCruiseStatementCashDepositsTitle, text: cashDeposits }] : []),
  { title: messages.postCruiseStatementContactUsTitle },
];
