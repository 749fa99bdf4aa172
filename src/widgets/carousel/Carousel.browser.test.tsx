/*
 * Tests the carousel in a real browser, since swipes, scrolling and resizes need true layout. Two
 * small components hold the page index as a caller would: one has buttons as pages and dots below,
 * the other has texts with tables too wide for the screen. The assertions poll, because the pages
 * slide and are marked inert some time after the index changes.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { type Locator, page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { SanitizedHtml } from '../typography/SanitizedHtml';
import { Carousel } from './Carousel';
import { PaginationDots } from './PaginationDots';

const Tickets = () => {
  const [index, setIndex] = useState(0);
  return (
    <>
      <Carousel index={index} onIndexChange={setIndex}>
        {['Ann', 'Bo', 'Cleo'].map(name => (
          <button key={name} type="button" style={{ height: 200, width: '100%' }}>
            {name}
          </button>
        ))}
      </Carousel>
      <PaginationDots count={3} page={index + 1} onChange={dot => setIndex(dot - 1)} />
    </>
  );
};

const WIDE_TABLE = `<table><tr>${'<td>Departure</td>'.repeat(20)}</tr></table>`;

const Texts = () => {
  const [index, setIndex] = useState(0);
  return (
    <Carousel index={index} onIndexChange={setIndex}>
      {['One', 'Two', 'Three'].map(name => (
        <SanitizedHtml key={name} html={`<p>${name}</p>${WIDE_TABLE}`} />
      ))}
    </Carousel>
  );
};

const ticket = (name: string) => page.getByRole('button', { name, exact: true });

test('shows the page chosen by a dot or a swipe, and hides the others from the keyboard', async () => {
  showInApp(<Tickets />);
  await page.getByRole('button', { name: 'Ticket 2' }).click();
  await expect.element(ticket('Bo')).toBeInViewport({ ratio: 1 });
  await expect.element(page.getByText('Ann')).not.toBeInViewport();
  // The `inert` attribute is on the carousel's wrapper around the page, not on the button, so the
  // check looks upwards from the button.
  await expect.poll(() => page.getByText('Ann').element().closest('[inert]')).not.toBeNull();

  // The pointer moves from 300px to 20px, which is to the left, so the page after Bo comes into
  // view.
  await ticket('Bo').dropTo(page.getByRole('navigation'), {
    sourcePosition: { x: 300, y: 100 },
    targetPosition: { x: 20, y: 10 },
  });
  await expect.element(ticket('Cleo')).toBeInViewport({ ratio: 1 });
  await expect.element(page.getByRole('button', { name: 'Ticket 3' })).toHaveAttribute('aria-current');
});

test('leaves a swipe over a wide table to the table', async () => {
  showInApp(<Texts />);
  const table = page.getByRole('table').first();
  await expect.element(table).toBeInViewport();
  const swipe = (from: Locator) =>
    from.dropTo(page.getByText('One'), { sourcePosition: { x: 300, y: 5 }, targetPosition: { x: 20, y: 5 } });
  // The swipes wait until the table or an element around it has a `tabindex`.
  await expect.poll(() => table.element().closest('[tabindex]')).not.toBeNull();
  // Both swipes go left, but only the one that starts on the paragraph may count. The carousel
  // then stands one page on, at 'Two'.
  await swipe(table);
  await swipe(page.getByText('One'));
  await expect.element(page.getByText('Two')).toBeInViewport({ ratio: 1 });
});

test('stays on its page after a resize, although reduced motion gives every element a short transition', async () => {
  showInApp(
    <div data-testid="column" style={{ marginLeft: 40, width: 300 }}>
      <style>{'[data-testid=column] * { transition-duration: 0.01ms }'}</style>
      <Tickets />
    </div>,
  );
  await page.getByRole('button', { name: 'Ticket 2' }).click();
  const column = page.getByTestId('column').element();
  // Measured from the column's edge, so that its margin of 40px does not count.
  const offset = () =>
    Math.round(
      page.getByText('Bo').element().getBoundingClientRect().left - column.getBoundingClientRect().left,
    );
  // Rounding a tiny negative offset gives -0, which `toBe` tells apart from 0; `Math.abs` removes
  // the sign.
  await expect.poll(() => Math.abs(offset())).toBe(0);
  // At 300px the track is shifted by 300px to show the second page. With that shift kept at 200px,
  // Bo would stand 100px too far left.
  column.style.width = '200px';
  await expect.poll(() => Math.abs(offset())).toBe(0);
});
