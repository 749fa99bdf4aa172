/*
 * Sums up the guest's credits above the lists: one balance per currency, a few fixed notes, and a
 * button that opens a web page for finding a cruise. The balances come from the store, while the
 * parent says whether they have arrived. The currency formatter is shared with the credit rows, so
 * that both write amounts alike.
 */
import { useSelector } from 'react-redux';
import { formatPrice } from '~/core/helpers/numbers';
import { openExternalUrl } from '~/core/phone/browser';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { creditBalances } from '~/state/account/credits';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { TextPlaceholder } from '~/widgets/info/TextPlaceholder';
import { Text } from '~/widgets/Text';
import { Body1, Body3 } from '~/widgets/typography/Typography';

/**
 * Stacks its parts on narrow screens and puts them in a row from the tablet query on. The doubled
 * && raises the specificity of the button rule, so that it wins over the button's own single-class
 * styles.
 */
const Panel = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  gap: '1rem',
  marginTop: '1rem',
  [`@media ${theme.devices.tablet}`]: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    '&& > button': { width: 'auto', minWidth: 0, margin: 0, padding: '0 1.5rem' },
  },
});

const BalanceBox = styled('div')({
  flexShrink: 0,
  padding: '1rem',
  background: theme.white,
  border: `1px solid ${theme.gray}`,
  borderRadius: '4px',
});

const Details = styled('ul')({ flexShrink: 0, listStyle: '"- " inside', margin: 0, padding: 0 });

/**
 * Holds message descriptors, not texts, so each is translated when it renders. Their ids serve as
 * list keys and must differ.
 */
const DETAILS = [
  messages.cruiseDepositsSummaryDetail1,
  messages.cruiseDepositsSummaryDetail2,
  messages.cruiseDepositsSummaryDetail3,
];

/** Formats an amount as "USD $250.00". */
export const formatWithCurrency = (amount: number, currency?: string) =>
  formatMessage(messages.cruiseDepositsSummaryBalanceAvailable, {
    currency,
    amount: formatPrice(amount, currency),
  });

export const CreditsSummaryPanel = ({ isLoading }: { isLoading: boolean }) => {
  // Pairs of currency and total. The currency is also the React key, so each may occur only once;
  // with no pairs the box shows just its label.
  const balances = useSelector(creditBalances);
  return (
    <Panel>
      <BalanceBox>
        <Body3>
          <Text message={messages.cruiseDepositsSummaryBalanceAvailableLabel} />
        </Body3>
        {isLoading ? (
          <TextPlaceholder />
        ) : (
          balances.map(([currency, total]) => (
            <Body1 key={currency} bold color="secondary" textTransform="uppercase">
              {formatWithCurrency(total, currency)}
            </Body1>
          ))
        )}
      </BalanceBox>
      <Details>
        {DETAILS.map(detail => (
          <Body3 key={detail.id} component="li">
            <Text message={detail} />
          </Body3>
        ))}
      </Details>
      <Button
        kind={BUTTON_KINDS.PRIMARY_CTA}
        type="button"
        onClick={() => openExternalUrl(formatMessage(messages.cruiseDepositsSummaryFindCruiseURL))}
      >
        <Text message={messages.cruiseDepositsSummaryButtonLabel} />
      </Button>
    </Panel>
  );
};
