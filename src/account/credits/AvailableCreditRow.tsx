/*
 * Turns one stored credit into the props of FutureCruiseCreditRow. The kind decides which amount
 * is shown and which lines stand under it: a credit has a book-by date, a deposit has an onboard
 * credit, and every kind has a sail-by date. Lines that don't apply are passed as false, which the
 * row leaves out.
 */
import type { DateTime } from 'luxon';
import { formatPrice, toNumberOrZero } from '~/core/helpers/numbers';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { CruiseCredit } from '~/state/types/account';
import { styled } from '~/theme/styled';
import { Text } from '~/widgets/Text';
import { formatWithCurrency } from './CreditsSummaryPanel';
import { FutureCruiseCreditRow } from './FutureCruiseCreditRow';

export type FccKind = 'CREDIT' | 'DEPOSIT' | 'ONBOARD_CREDITS';

const Verb = styled('b')({ textTransform: 'uppercase' });

/**
 * A missing date and an invalid luxon date both show the "not applicable" text, because toFormat
 * on an invalid date would print luxon's own error text to the guest.
 */
const FccDateLine = ({ verb, date }: { verb: Message; date?: DateTime }) => (
  <Text
    message={messages.cruiseCreditsDepositsVerbByDate}
    values={{
      verb: <Verb>{formatMessage(verb)}</Verb>,
      date: date?.isValid ? date.toFormat('MMMM d, yyyy') : formatMessage(messages.notApplicableShort),
    }}
  />
);

const FccOnboardCreditLine = ({ amount, currency }: { amount: number; currency?: string }) => (
  <Text
    message={messages.cruiseCreditsDepositsVerbOnboardCredit}
    values={{
      verb: <Verb>{formatMessage(messages.cruiseCreditsDepositsOnboardCreditVerb)}</Verb>,
      amount: formatWithCurrency(amount, currency),
    }}
  />
);

export const AvailableCreditRow = ({ credit, kind }: { credit: CruiseCredit<DateTime>; kind: FccKind }) => {
  const { currency } = credit;
  // A CREDIT can be partly spent, so its unusedAmount counts; the other kinds show their flatRate.
  const amount = formatPrice(
    toNumberOrZero(kind === 'CREDIT' ? credit.unusedAmount : credit.flatRate),
    currency,
  );
  // False for other kinds and 0 for a deposit without a percentage, and both lead to the plain
  // amount below. A deposit with percent 10 goes through the discount message, which receives the
  // formatted amount and the 10.
  const percent = kind === 'DEPOSIT' && toNumberOrZero(credit.percent);
  return (
    <FutureCruiseCreditRow
      id={`#${credit.number ?? ''}`}
      detail={{
        type: 'AVAILABLE',
        bookBy: kind === 'CREDIT' && (
          <FccDateLine verb={messages.cruiseCreditsDepositsBookVerb} date={credit.dateBookByExpiration} />
        ),
        sailBy: (
          <FccDateLine verb={messages.cruiseCreditsDepositsSailVerb} date={credit.dateSailByExpiration} />
        ),
        onboardCredit: kind === 'DEPOSIT' && (
          <FccOnboardCreditLine amount={toNumberOrZero(credit.onboardCreditMax)} currency={currency} />
        ),
      }}
      transaction={{
        currency,
        amount: percent
          ? formatMessage(messages.cruiseDepositsAmountWithDiscount, { amount, percent })
          : amount,
      }}
    />
  );
};
