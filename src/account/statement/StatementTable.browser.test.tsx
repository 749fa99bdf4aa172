/*
 * Measures the statement table in a real browser, because wrapping, clamping and column widths
 * exist only after layout. One test checks that long words do not push the amounts off a narrow
 * screen, the other that an ordinary name is not cut off.
 */
import { expect, onTestFinished, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { ThemeRoot } from '~/theme/ThemeRoot';
import { PagePadding } from '~/widgets/page/PagePadding';
import { StatementTable } from './StatementTable';

test.each([
  ['Coffee Bar', 'Wolfeschlegelstein'],
  ['Entertainment', 'Wolfeschlegelsteinhausenberger'],
])('on a narrow phone, %s and %s leave the amounts on the screen', async (location, buyerLastName) => {
  await page.viewport(360, 740);
  // The viewport outlives a test, so it is set back even if the test fails.
  onTestFinished(() => page.viewport(375, 812));
  const line = { date: '2031-06-02', location, buyerFirstName: 'Ann', buyerLastName, debit: 1234.5 };
  showInApp(
    <PagePadding>
      <StatementTable statement={{ transactions: [line], balanceDue: 1234.5 }} />
    </PagePadding>,
  );
  // The amounts are in the last column.
  expect(page.getByRole('table').element().getBoundingClientRect().right).toBeLessThanOrEqual(360 - 24);
});

test.each(['VOQ', 'JEX'] as const)('in the narrower type of %s, a name that fits is whole', async fleet => {
  await page.viewport(320, 640);
  onTestFinished(() => page.viewport(375, 812));
  const line = { date: '2031-06-02', location: 'Coffee Bar', buyerFirstName: 'Ann', debit: 1234.5 };
  showInApp(
    <ThemeRoot mode={fleet}>
      <PagePadding>
        <StatementTable statement={{ transactions: [{ ...line, buyerLastName: 'Montgomery' }] }} />
      </PagePadding>
    </ThemeRoot>,
  );
  // Widths measured before the web fonts arrive would belong to a fallback font.
  await document.fonts.ready;
  const name = page.getByText('Ann Montgomery').element();
  // Text hidden by the line clamp still counts in scrollHeight but not in clientHeight, so equal
  // heights mean that nothing is cut off.
  expect(name.scrollHeight).toBe(name.clientHeight);
});
