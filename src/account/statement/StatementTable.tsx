/*
 * Draws a statement as a table, with one row per transaction and the balances in the footer. The
 * buyer column and the non-refundable balance are optional, and the column list decides both the
 * header cells and how far the footer labels span. All amounts pass through one component, which
 * colours negative ones as refunds. Much of the styling serves narrow phones, where the amounts in
 * the last column must stay visible.
 */
import { formatDate } from '~/core/helpers/dates';
import { formatMoney, toNumberOrZero } from '~/core/helpers/numbers';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Statement } from '~/state/types/account';
import { byFleet } from '~/theme/fleetChoice';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { TableRow } from '~/widgets/table/TableRow';
import { Body2, Body3, PageTitle, ScreenReaderOnly } from '~/widgets/typography/Typography';
import { buyerOf, chargeOf } from './statementText';

const Scroller = styled('div')({ overflowX: 'auto' });

/**
 * The second cell is the location with or without the buyer column, so its rule holds in both
 * layouts. Footer rows have a single td, which that rule does not touch.
 */
const Table = styled('table')({
  width: '100%',
  borderCollapse: 'collapse',
  '&& th, && td': { paddingLeft: 0, paddingRight: '0.5rem' },
  '&& tr > :last-child': { paddingRight: 0, textAlign: 'right', whiteSpace: 'nowrap' },
  '& td:first-of-type': { whiteSpace: 'nowrap' },
  // Beside a long name, a long word breaks rather than push the amounts off the screen.
  '& td:nth-of-type(2)': { minWidth: '60px', overflowWrap: 'anywhere' },
});

/**
 * Names wrap to at most two lines, and the rest is clipped. With a root size of 16px, a 360px
 * screen gives a minimum of 64.8px (18vw, less than 72px) and, for QEL, a maximum of 360 - 256 =
 * 104px.
 */
const TwoLines = styled(Body3)({
  minWidth: 'min(4.5rem, 18vw)',
  // This leaves room for the other columns, which are wider in the type of QEL.
  maxWidth: `calc(100vw - ${byFleet({ QEL: '16rem', VOQ: '15.25rem', JEX: '15.25rem' })})`,
  overflowWrap: 'break-word',
  display: '-webkit-box',
  WebkitBoxOrient: 'vertical',
  WebkitLineClamp: 2,
  overflow: 'hidden',
});

const Amount = styled('span')<{ $refund: boolean }>(({ $refund }) => ({
  position: 'relative',
  color: $refund ? theme.statementRefund : theme.textColorBody,
  fontVariantNumeric: 'lining-nums tabular-nums',
}));

/**
 * Transaction rows show no currency sign, so a hidden one is added for screen readers. With a
 * prefix the sign is already in the visible text, and a second one would be read out twice.
 */
const StatementAmount = ({ amount, prefix = '' }: { amount: number; prefix?: string }) => (
  <Amount $refund={amount < 0}>
    {!prefix && <ScreenReaderOnly component="span">$</ScreenReaderOnly>}
    {formatMoney(amount, prefix)}
  </Amount>
);

interface StatementTableProps {
  statement: Statement;
  includeBuyer?: boolean;
  showNonrefundableBalance?: boolean;
}

/**
 * The buyer column is shown unless the caller turns it off, while the non-refundable balance is
 * left out unless the caller asks for it.
 */
export const StatementTable = ({
  statement,
  includeBuyer = true,
  showNonrefundableBalance,
}: StatementTableProps) => {
  // The footer label spans all columns but the last: three of four with the buyer, two of three
  // without. A new column needs its cell in the body rows at the same position.
  const columns = [
    messages.date,
    messages.location,
    ...(includeBuyer ? [messages.guest] : []),
    messages.charge,
  ];
  // The non-refundable balance is negated, so 50 becomes -50 and takes the refund colour. A
  // balance that is missing counts as zero.
  const totals = [
    { label: messages.balanceDueUSD, amount: toNumberOrZero(statement.balanceDue) },
    ...(showNonrefundableBalance
      ? [
          {
            label: messages.nonRefundableBalanceDueUSD,
            amount: -toNumberOrZero(statement.nonRefundableBalance),
          },
        ]
      : []),
  ];
  return (
    <Scroller>
      <Table>
        <thead>
          <TableRow>
            {columns.map(column => (
              <PageTitle key={column.id} component="th" scope="col">
                {formatMessage(column)}
              </PageTitle>
            ))}
          </TableRow>
        </thead>
        <tbody>
          {statement.transactions?.map((line, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: Lines have no id, and two may be alike.
            <TableRow key={index}>
              <Body3 component="td">{formatDate(line.date, 'LLL d')}</Body3>
              <Body3 component="td">{line.location}</Body3>
              {includeBuyer && (
                <td>
                  <TwoLines>{buyerOf(line)}</TwoLines>
                </td>
              )}
              <Body3 component="td">
                <StatementAmount amount={chargeOf(line)} />
              </Body3>
            </TableRow>
          ))}
        </tbody>
        <tfoot>
          {totals.map(({ label, amount }) => (
            <TableRow key={label.id}>
              <Body2 component="th" scope="row" colSpan={columns.length - 1} bold>
                {formatMessage(label)}:
              </Body2>
              <Body2 component="td" bold>
                <StatementAmount amount={amount} prefix="$" />
              </Body2>
            </TableRow>
          ))}
        </tfoot>
      </Table>
    </Scroller>
  );
};
