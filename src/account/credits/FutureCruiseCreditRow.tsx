/*
 * Lays out one credit, whether still usable or already redeemed: the number and an optional note
 * on top, the details and the amounts below. The type of the detail decides which lines can
 * appear. Parts that are empty or false leave no element behind, so callers can pass conditions
 * directly.
 */
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { Icons } from '~/widgets/icons/Icons';
import { Body2, Body3 } from '~/widgets/typography/Typography';

/**
 * The first column takes the free space and the second fits its content. The id names no area
 * itself: with the others placed, it falls into the first free cell, which is the top left one,
 * even when there is no info.
 */
const Row = styled('li')({
  display: 'grid',
  gridTemplate: '"id info" "detail transaction" / 1fr auto',
  gap: '0.25rem 1rem',
  padding: '0.75rem 0',
});

const Info = styled(Body3)({
  gridArea: 'info',
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'flex-end',
  gap: '0.25rem',
});

const Detail = styled('div')({ gridArea: 'detail' });

const Transaction = styled('div')({
  gridArea: 'transaction',
  justifySelf: 'end',
  maxWidth: '7rem',
  textAlign: 'right',
  textTransform: 'uppercase',
});

interface FutureCruiseCreditRowProps {
  id: string;
  info?: string;
  /** The terms of a credit that can still be used, or where and when it was redeemed. */
  detail:
    | { type: 'AVAILABLE'; bookBy?: ReactNode; sailBy?: ReactNode; onboardCredit?: ReactNode }
    | { type: 'HISTORY'; cruiseName?: ReactNode; redeemedOn?: ReactNode };
  /**
   * These are finished texts; only the currency is printed separately, above the amount. A pending
   * amount takes over the bold type from the amount.
   */
  transaction: { currency?: string; amount: string; pending?: string; balance?: string };
}

/**
 * Skips the Body3 for a missing or false child, which would otherwise leave an empty line.
 */
const Line = ({ children }: { children: ReactNode }) => children && <Body3>{children}</Body3>;

export const FutureCruiseCreditRow = ({ id, info, detail, transaction }: FutureCruiseCreditRowProps) => (
  <Row>
    <Body3>{id}</Body3>
    {info && (
      <Info>
        {info}
        <Icons.Faq width={16} />
      </Info>
    )}
    {detail.type === 'AVAILABLE' ? (
      <Detail>
        <Line>{detail.bookBy}</Line>
        <Line>{detail.sailBy}</Line>
        <Line>{detail.onboardCredit}</Line>
      </Detail>
    ) : (
      <Detail>
        <Line>{detail.cruiseName}</Line>
        <Line>{detail.redeemedOn}</Line>
      </Detail>
    )}
    <Transaction>
      <Line>{transaction.currency}</Line>
      <Body2 bold={!transaction.pending}>{transaction.amount}</Body2>
      {transaction.pending && <Body2 bold>{transaction.pending}</Body2>}
      <Line>{transaction.balance}</Line>
    </Transaction>
  </Row>
);
