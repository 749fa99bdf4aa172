/*
 * Runs the V2 home in a browser to check its port card and deal carousel, and renders the HTML
 * copy component by itself. The ship's clock decides which day's card and which deals are shown,
 * so the tests move it with `shipClock`; the carousel test also fakes the interval timer.
 */
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { homepageActions } from '~/core/actions/home';
import { fetchPorts } from '~/core/actions/ports';
import { updateCruiseItinerary, updateShipTime } from '~/core/actions/ship';
import { shipClockAt } from '~/state/testing';
import { HtmlCopy } from './cruise101/HtmlCopy';
import { HomeScreenV2 } from './HomeScreenV2';

const shipClock = (time: string) => updateShipTime(shipClockAt(time));
const morning = shipClock('2025-05-13T09:00');

test('a port whose search fails is asked for once, although the card comes and goes', async () => {
  // The ship's clock says 13 May, the second entry, hence "Day 2" in the heading.
  const itinerary = updateCruiseItinerary([
    { date: '2025-05-12' },
    { date: '2025-05-13', portCode: 'ATS', atSea: true, allAboardTime: '16:30' },
  ]);
  const { dispatch, actions } = showInApp(<HomeScreenV2 />, { past: [morning, itinerary] });
  const heading = page.getByRole('heading', { name: 'Day 2 - At Sea' });
  // Waiting for the ports takes the card away and the end of the wait brings it back, with no port
  // data having arrived. The later clock tick gives the card one more chance to ask again.
  dispatch(startWaitingFor(fetchPorts.type));
  expect(heading.query()).toBeNull();
  dispatch(doneWaitingFor(fetchPorts.type));
  dispatch(shipClock('2025-05-13T09:01'));

  await expect.element(heading).toBeVisible();
  await expect.element(page.getByText('Tuesday, May 13, 2025')).toBeVisible();
  await expect.element(page.getByText('All Aboard: 4:30 PM')).toBeVisible();
  // Comparing the whole list proves both the port code and that there was a single request.
  expect(actions.filter(fetchPorts.match)).toEqual([fetchPorts('ATS')]);
});

test('the deals wait while one has the focus, play until a tab is tapped, and stay within the list when one expires', async () => {
  // Only the interval functions are faked, so five seconds of play need no real waiting.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  // The third deal ends a day before the others, so moving the ship's clock to 14 May leaves two.
  const sectionContent = ['2025-05-14', '2025-05-14', '2025-05-13'].map(endDate => ({
    image: { ref: 'gone' },
    altText: 'Deal',
    startDate: '2025-05-13',
    endDate,
    urlLink: 'javascript:alert(1)',
  }));
  const deals = homepageActions.offerCarouselActions.setCarouselOffers([
    { id: 'a', name: 'a', data: { sectionContent } },
  ]);
  // Starting away from '/' makes the last check meaningful: the path can only become '/' through
  // the click on the deal's link.
  const { dispatch, history } = showInApp(<HomeScreenV2 />, { path: '/start', past: [morning, deals] });
  const expectSlide = (number: number) =>
    expect
      .element(page.getByRole('tab', { selected: true }))
      .toHaveAccessibleName(`deal-carousel slide ${number}`);

  const deal = page.getByRole('tabpanel', { name: '1 of 3' }).getByRole('link').element() as HTMLElement;
  // The focused link holds the first slide through a full interval. Tabbing away then lets the
  // next tick advance.
  deal.focus();
  vi.advanceTimersByTime(5000);
  await userEvent.keyboard('{Tab}');
  // Not polled, because polling moves the fake clock on.
  expect(page.getByRole('tab', { name: 'slide 1' }).element().ariaSelected).toBe('true');
  // The final 1 shows that the deals wrap round after the last.
  for (const number of [2, 3, 1]) {
    vi.advanceTimersByTime(5000);
    await expectSlide(number);
  }
  // The tap pauses the deals, so five more seconds leave slide 2 in place. The button is called
  // "play" only while paused, so finding it by that name checks the pause as well.
  await page.getByRole('tab', { name: 'slide 2' }).click();
  vi.advanceTimersByTime(5000);
  await page.getByRole('button', { name: 'play', exact: true }).click();
  await expectSlide(2);
  vi.advanceTimersByTime(5000);
  await expectSlide(3);

  // Slide 3 is showing when its deal expires. One tab must still be selected, which would fail if
  // the index pointed past the two that remain.
  dispatch(shipClock('2025-05-14T00:00'));
  expect(page.getByRole('tab', { selected: true }).elements()).toHaveLength(1);
  await page.getByRole('tab', { name: 'slide 1' }).click();
  // The deal's link has a script as its address, and following it must lead to the home path.
  await page.getByRole('tabpanel', { name: '1 of 2' }).getByRole('link').click();
  expect(history.location.pathname).toBe('/');
});

test('copy keeps paragraphs and bold text, the text of other elements, and nothing of scripts and styles', () => {
  const html =
    '<p>Pack <strong>light</strong></p><style>p{}</style><script>run()</script><!-- x --><ul><li><a href="/">Hat</a></li></ul>';
  showInApp(
    <div data-testid="copy">
      <HtmlCopy content={html} />
    </div>,
  );
  const copy = page.getByTestId('copy').element();
  expect(copy.textContent).toBe('Pack lightHat');
  // The list and the link are gone as elements, although the word inside them is kept.
  expect([...copy.querySelectorAll(':scope > div *')].map(({ localName }) => localName)).toEqual([
    'p',
    'strong',
  ]);
});
