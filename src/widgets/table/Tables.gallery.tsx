import { BorderedTable } from './BorderedTable';
import { StatementAmount } from './StatementAmount';
import { StatementTable } from './StatementTable';
import { TableRow } from './TableRow';

export const Statement = () => (
  <StatementTable>
    <thead>
      <TableRow>
        <th>Date</th>
        <th>Item</th>
        <th>Amount</th>
      </TableRow>
    </thead>
    <tbody>
      <TableRow>
        <td>12 May</td>
        <td>Spa, hot stone massage</td>
        <td>
          <StatementAmount>$149.00</StatementAmount>
        </td>
      </TableRow>
      <TableRow>
        <td>13 May</td>
        <td>Refund</td>
        <td>
          <StatementAmount refund>-$20.00</StatementAmount>
        </td>
      </TableRow>
    </tbody>
  </StatementTable>
);

export const Bordered = () => (
  <BorderedTable>
    <tbody>
      <tr>
        <th>Network</th>
        <td>SHIP</td>
      </tr>
      <tr>
        <th>Port</th>
        <td>BGO</td>
      </tr>
    </tbody>
  </BorderedTable>
);
