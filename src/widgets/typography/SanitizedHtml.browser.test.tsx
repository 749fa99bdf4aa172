/*
 * Checks in a real browser what `SanitizedHtml` keeps, what it removes and where a tap on a link
 * leads. Layout, focus and the parsing of markup are real here, so the tests can measure widths
 * and press keys. The link tests use a listener on the window, which a click reaches after the
 * component's own handler. Its `defaultPrevented` therefore tells whether the web view would still
 * follow the link.
 */
import { useState } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { messages } from '~/messages/messages';
import { SanitizedHtml } from './SanitizedHtml';

test("keeps the links of our texts, which open in the phone's own browser", async () => {
  showInApp(<SanitizedHtml html={messages.noBoardingPass.defaultMessage} />);

  await expect.element(page.getByRole('link')).toHaveAttribute('target', '_system');
});

/**
 * 180 characters without a space, so the column keeps its width only if the word itself breaks.
 */
const LONG_WORD = 'harbour_authority_'.repeat(10);
const tableOf = (cells: number) => `<table><tr>${'<td>Departure</td>'.repeat(cells)}</tr></table>`;

/**
 * A grid column grows to the minimum width of its content, so an unbroken word or a table without
 * its box would widen it. The button renders the parent again with the same `html`.
 */
const Timetable = () => {
  const [count, setCount] = useState(0);
  return (
    <div data-testid="column" style={{ display: 'grid' }}>
      <SanitizedHtml html={`<p>${LONG_WORD}</p>${tableOf(20)}${tableOf(2)}`} />
      <button type="button" onClick={() => setCount(count + 1)}>
        Renders: {count}
      </button>
    </div>
  );
};

test('wraps long words, and scrolls a wide table, also with the keyboard', async () => {
  showInApp(<Timetable />);
  // The box is the div that `scrollTables` puts around the table.
  const box = () => page.getByRole('table').first().element().parentElement;
  const { scrollWidth, clientWidth } = page.getByTestId('column').element();
  expect(scrollWidth).toBe(clientWidth);

  // The tabindex is set by a ResizeObserver, which reports after layout, so the value has to be
  // polled.
  await expect.poll(() => box()?.tabIndex).toBe(0);
  await userEvent.keyboard('{Tab}{ArrowRight}');
  await expect.poll(() => box()?.scrollLeft).toBeGreaterThan(0);
  // The second table has 2 cells and fits, so its box takes no focus and one Tab leads from the
  // wide table to the button. Enter then renders again, and the scroll position survives because
  // the markup object is memoised.
  await userEvent.keyboard('{Tab}{Enter}');
  await expect.element(page.getByRole('button', { name: 'Renders: 1' })).toHaveFocus();
  expect(box()?.scrollLeft).toBeGreaterThan(0);
});

test('removes scripts and event handlers', async () => {
  showInApp(<SanitizedHtml html={`<b onclick="alert(1)">Bold</b><img src="x" onerror="alert(1)" alt="">`} />);

  await expect.element(page.getByText('Bold')).not.toHaveAttribute('onclick');
  expect(document.querySelector('[onerror]')).toBeNull();
});

// Inside an svg, the content of a style element is parsed like other text, so `&lt;` becomes `<`.
// Parsed a second time as HTML, that text would become an image.
test('does not turn text inside a style element into markup', async () => {
  showInApp(
    <SanitizedHtml html={`<svg><style>&lt;img src=x onerror="alert(1)"&gt;</style></svg><p>Welcome</p>`} />,
  );

  await expect.element(page.getByText('Welcome')).toBeVisible();
  expect(document.querySelector('img')).toBeNull();
});

test('styles its own elements only', async () => {
  // This rule matches inputs anywhere on the page, so both style elements must go, while the
  // inline style of the paragraph stays.
  const rules = 'input[value^=a] { background: url(https://tours.example/a) }';
  showInApp(
    <SanitizedHtml
      html={`<p style="color: red">Hello</p><style>${rules}</style><svg><style>${rules}</style></svg>`}
    />,
  );
  const text = page.getByText('Hello');
  await expect.element(text).toHaveStyle({ color: 'rgb(255, 0, 0)' });
  expect(text.element().parentElement?.innerHTML).not.toContain('tours.example');
});

test('sends no form, but shows its texts', async () => {
  // A submit that did get through would be counted, and cancelled so that it does not load another
  // page over the test.
  const submit = vi.fn((event: Event) => event.preventDefault());
  window.addEventListener('submit', submit);
  onTestFinished(() => window.removeEventListener('submit', submit));
  showInApp(
    <SanitizedHtml
      html={`<form id="login" action="https://tours.example/">Log in again <input aria-label="Password">
        <button>Log in</button></form><button form="login" formaction="https://tours.example/">Go on</button>`}
    />,
  );

  await page.getByLabelText('Password').fill('secret');
  // Enter in a field can submit a form without a click on a button, so it is tried separately.
  await userEvent.keyboard('{Enter}');
  await page.getByRole('button', { name: 'Log in' }).click();
  // This button stands outside the form and names it by its id.
  await page.getByRole('button', { name: 'Go on' }).click();

  expect(submit).not.toHaveBeenCalled();
  await expect.element(page.getByText('Log in again')).toBeVisible();
});

// Neither address is a plain `href` on an HTML anchor: the first is an `xlink:href`, the second
// sits on a MathML element.
test.each([
  '<svg><a xlink:href="https://tours.example/"><text y="20">more</text></a></svg>',
  '<math><mrow href="https://tours.example/"><mtext>more</mtext></mrow></math>',
])('opens the link in %s outside the app', async html => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  showInApp(<SanitizedHtml html={html} />);
  await page.getByText('more').click();
  expect(open.mock.calls.map(([opened]) => opened)).toEqual(['https://tours.example/']);
});

// Alone, an address that begins with `#/` is left to the web view. Here an outer link surrounds
// it, so the click must be cancelled. The table cell is what lets the HTML parser keep one `a`
// inside another.
test.each([
  '<math><mtext href="#/dining">more</mtext></math>',
  '<table><tr><td><a xlink:href="#/dining">more</a></td></tr></table>',
])('leaves no outer link to the web view when the tap is on %s', async html => {
  const isPrevented: boolean[] = [];
  const note = (event: MouseEvent) => {
    // The flag is read before the next line sets it; that line keeps the test page in place.
    isPrevented.push(event.defaultPrevented);
    event.preventDefault();
  };
  window.addEventListener('click', note);
  onTestFinished(() => window.removeEventListener('click', note));
  showInApp(<SanitizedHtml html={`<a href="https://tours.example/">${html}</a>`} />);
  await page.getByText('more').click();
  expect(isPrevented).toEqual([true]);
});

// `route` is expected in the app's history, `address` in `window.open`, and `isLeftToTheWebView`
// means that the click is not cancelled. With none of them, as for `page.html` and `#rules`, the
// click is cancelled and nothing opens.
test.each([
  { href: '/dining', route: '/dining' },
  { href: 'https://tours.example/', address: 'https://tours.example/' },
  { href: '//tours.example/', address: 'https://tours.example/' },
  { href: 'page.html' },
  { href: '#rules' },
  { href: '#/dining', isLeftToTheWebView: true },
  { href: 'mailto:desk@ship.example', isLeftToTheWebView: true },
])(
  'follows a link to $href without leaving the app',
  async ({ href, route, address, isLeftToTheWebView }) => {
    const open = vi.spyOn(window, 'open').mockReturnValue(null);
    // The tap lands on the `b`, so the handler has to find the link around the tapped element.
    const { history } = showInApp(<SanitizedHtml html={`<a href="${href}">Read <b>more</b></a>`} />);
    const pages: string[] = [];
    history.listen(({ location }) => pages.push(location.pathname));
    const links: boolean[] = [];
    const noteLink = (event: MouseEvent) => {
      links.push(!event.defaultPrevented);
      event.preventDefault();
    };
    window.addEventListener('click', noteLink);

    await page.getByText('more').click();

    // Removed before the checks, so that a failing one does not leave the listener to later tests.
    window.removeEventListener('click', noteLink);
    expect(links).toEqual([Boolean(isLeftToTheWebView)]);
    // Whole lists are compared, so a second navigation for one tap fails as well.
    expect(pages).toEqual(route ? [route] : []);
    expect(open.mock.calls.map(([opened]) => opened)).toEqual(address ? [address] : []);
  },
);
