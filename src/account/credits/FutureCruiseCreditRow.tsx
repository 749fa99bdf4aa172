import type { DateTime } from 'luxon';
import { formatPrice, toNumberOrZero } from '~/core/helpers/numbers';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { CruiseCredit } from '~/state/types/account';
import { styled } from '~/theme/styled';
import { Text } from '~/widgets/Text';
import { Body2, Body3 } from '~/widgets/typography/Typography';
import { formatWithCurrency } from './CreditsSummaryPanel';

export type FccKind = 'CREDIT' | 'DEPOSIT' | 'ONBOARD_CREDITS';

const Row = styled('li')({
  display: 'grid',
  gridTemplateColumns: '1fr auto',
  gap: '0.25rem 1rem',
  padding: '0.75rem 0',
});

const Id = styled(Body3)({ gridColumn: '1 / -1' });

const Transaction = styled('div')({ maxWidth: '7rem', textAlign: 'right', textTransform: 'uppercase' });

const Verb = styled('b')({ textTransform: 'uppercase' });

const DetailLine = ({
  message,
  verb,
  ...values
}: {
  message: Message;
  verb: Message;
  date?: string;
  amount?: string;
}) => (
  <Body3>
    <Text message={message} values={{ verb: <Verb>{formatMessage(verb)}</Verb>, ...values }} />
  </Body3>
);

const FccDateLine = ({ verb, date }: { verb: Message; date?: DateTime }) => (
  <DetailLine
    message={messages.cruiseCreditsDepositsVerbByDate}
    verb={verb}
    date={date?.isValid ? date.toFormat('MMMM d, yyyy') : formatMessage(messages.notApplicableShort)}
  />
);

export const FutureCruiseCreditRow = ({
  credit,
  kind,
}: {
  credit: CruiseCredit<DateTime>;
  kind: FccKind;
}) => {
  const { currency, percent } = credit;
  const amount = formatPrice(
    toNumberOrZero(kind === 'CREDIT' ? credit.unusedAmount : credit.flatRate),
    currency,
  );
  return (
    <Row>
      <Id>#{credit.number}</Id>
      <div>
        {kind === 'CREDIT' && (
          <FccDateLine verb={messages.cruiseCreditsDepositsBookVerb} date={credit.dateBookByExpiration} />
        )}
        <FccDateLine verb={messages.cruiseCreditsDepositsSailVerb} date={credit.dateSailByExpiration} />
        {kind === 'DEPOSIT' && (
          <DetailLine
            message={messages.cruiseCreditsDepositsVerbOnboardCredit}
            verb={messages.cruiseCreditsDepositsOnboardCreditVerb}
            amount={formatWithCurrency(toNumberOrZero(credit.onboardCreditMax), currency)}
          />
        )}
      </div>
      <Transaction>
        <Body3>{currency}</Body3>
        <Body2 bold>
          {kind === 'DEPOSIT' && percent
            ? formatMessage(messages.cruiseDepositsAmountWithDiscount, { amount, percent })
            : amount}
        </Body2>
      </Transaction>
    </Row>
  );
};
