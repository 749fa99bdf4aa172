/*
 * Examples of the two ways to style a table. `TableRow` brings its own line and cell padding, so
 * it works in a plain `table`, while `BorderedTable` styles the ordinary rows and cells inside it.
 */
import { BorderedTable } from './BorderedTable';
import { TableRow } from './TableRow';

export const Rows = () => (
  <table>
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
        <td>$149.00</td>
      </TableRow>
      <TableRow>
        <td>13 May</td>
        <td>Refund</td>
        <td>-$20.00</td>
      </TableRow>
    </tbody>
  </table>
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
