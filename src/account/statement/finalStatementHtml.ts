/*
 * Builds the final statement as one HTML string: headings, a table of transactions with the
 * balance as its last row, then the disclaimers and a contact line. It shares its texts and the
 * rules for buyer and charge with the statement on the screen. Nothing is fetched or stored, so
 * the result follows from the arguments, the messages and the fleet's data.
 */
import { formatMoney, toNumberOrZero } from '~/core/helpers/numbers';
import { plainName } from '~/core/helpers/text';
import { fleet } from '~/data/fleet';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Statement, UserDetails } from '~/state/types/account';
import type { CruiseBooking } from '~/state/types/booking';
import { buyerOf, chargeOf, cruiseHeading, DISCLAIMERS } from './statementText';

/**
 * Null and undefined become empty text. All characters are replaced in a single pass, so '<'
 * becomes '&#60;' and the ampersand of that result is not escaped again.
 */
const escapeHtml = (text: unknown) =>
  String(text ?? '').replace(/[&<>"']/g, character => `&#${character.charCodeAt(0)};`);

/** Every value enters the document through this function, which escapes it. */
const element = (tag: string, text: unknown, attributes = '') =>
  `<${tag}${attributes}>${escapeHtml(text)}</${tag}>`;

const row = (cells: readonly unknown[], index: number) =>
  `<tr style="background-color: ${index % 2 === 0 ? 'lightGrey' : 'white'}">${cells.map(cell => element('td', cell)).join('')}</tr>`;

/** The document that the phone turns into the PDF of a final statement. */
export const finalStatementHtml = (booking: CruiseBooking, statement: Statement, guest: UserDetails = {}) => {
  const headings = [formatMessage(messages.finalOnboardStatement), cruiseHeading(booking), plainName(guest)];
  const lines = (statement.transactions ?? []).map(line => [
    line.date,
    line.location,
    buyerOf(line),
    formatMoney(chargeOf(line)),
  ]);
  // The two empty cells keep the balance in the fourth column, under the charges. A negative
  // balance is written as '$-5.00', whereas a charge of -15 appears as '(15.00)'.
  const total = [
    '',
    '',
    `${formatMessage(messages.balanceDueUSD)}:`,
    `$${toNumberOrZero(statement.balanceDue).toFixed(2)}`,
  ];
  return [
    '<html><meta charset="utf-8">',
    ...headings.map(heading => element('h4', heading, ' align="center"')),
    '<table align="center" border="0" cellspacing="0" cellpadding="4">',
    `<tr>${['Date', 'Location', 'Guest', 'Charge'].map(name => element('th', name)).join('')}</tr>`,
    ...[...lines, total].map(row),
    '</table>',
    ...DISCLAIMERS.map(
      ({ title, text }) =>
        element('h3', formatMessage(title)) + (text ? element('p', formatMessage(text)) : ''),
    ),
    element(
      'p',
      formatMessage(messages.postCruiseStatementQuestions, {
        onboardBillingEmail: fleet.emails.onboardBilling,
      }),
    ),
    '</html>',
  ].join('\n');
};
