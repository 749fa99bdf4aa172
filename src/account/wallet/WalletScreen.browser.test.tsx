/*
 * Tests the wallet and related account screens in a real browser, each starting from a list of
 * past actions. The first cases hold stored data against running requests: what is stored must
 * show during a request, and the message that nothing is there must wait for its end. The later
 * cases record the dispatched actions and check what waking the phone or pulling a page down asks
 * for.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { BoardingPassScreen } from '~/checkin/boardingPass/BoardingPassScreen';
import { loadInvoice, refreshUserData } from '~/core/actions/account';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { getBoardingPassAction, getBoardingPassSuccess, getParty } from '~/core/actions/bookings';
import { fetchAnchorPage } from '~/core/actions/content';
import { populateUserSchedule, throttledScheduleRefresh } from '~/core/actions/schedule';
import { getShorexTicket, getShorexTicketSuccess } from '~/core/actions/shorex';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { PageLayout } from '~/frame/PageLayout';
import { PageTitle } from '~/frame/PageTitle';
import { RouteTable } from '~/frame/routes/RouteTable';
import { swipe } from '~/frame/testing/swipe';
import { code128Image } from '~/widgets/barcode/code128Image';
import { BookingsScreen } from '../bookings/BookingsScreen';
import { CurrentStatementScreen } from '../statement/CurrentStatementScreen';
import { StatementScreen } from '../statement/StatementScreen';
import { annSignedIn, bookingOf } from '../testing/guest';
import { ShorexTicketScreen } from './ShorexTicketScreen';
import { WalletScreen } from './WalletScreen';

const ROUTES = [
  { path: '/account/wallet/shorexticket/:shorexID', screen: ShorexTicketScreen },
  { path: '/account/boardingPass', screen: BoardingPassScreen },
  { path: '/account/wallet', screen: WalletScreen },
];

/**
 * The action types double as the keys of the waits, so the same strings start a wait in the setup
 * and end it in a test.
 */
const REQUESTS = [getBoardingPassAction.type, getShorexTicket.type];

/** On the sail date the wallet holds passes and tickets. */
const onSailDate = annSignedIn({
  network: 'SHIP',
  principal: '1001',
  bookings: [bookingOf('QX1', '20240304', '20240308')],
});
/** The requests for them are running. */
const atTheGangway = [...onSailDate, populateUserSchedule([]), ...REQUESTS.map(startWaitingFor)];

/**
 * Two passes of one booking, which the wallet offers together on a tile that reads "2 Passes".
 */
const passes = getBoardingPassSuccess(
  ['ANN', 'BEN'].map(firstName => ({ checkinComplete: true, firstName, bookingNumber: 'QX1' })),
);
/**
 * The id 8 is the one in the path /account/wallet/shorexticket/8. Each guest has a different
 * barcode number, so a mixed-up card can be noticed.
 */
const tickets = getShorexTicketSuccess([
  {
    idTourDprt: 8,
    tourName: 'Reef Dive',
    departDateString: '20240305',
    meetingTimeString: '0845',
    departTimeString: '0930',
    guests: [
      { firstName: 'Ann', resBoardCC: '7042010010' },
      { firstName: 'Ben', resBoardCC: '7042010020' },
      { firstName: 'Cleo', resBoardCC: '7042010030' },
    ],
  },
]);

// Both rows take the same steps: open the tile, turn to page 2, find Ben. That covers the passes
// and the tickets with one test.
test.each([
  ['boarding passes', /2 Passes/],
  ['tickets', /Reef Dive/],
])('the stored %s of the whole party can be shown while the requests run', async (_what, tile) => {
  // No step of this test ends the waits, so the screens have to show the stored data with both
  // requests still marked as running.
  showInApp(<RouteTable routes={ROUTES} />, {
    path: '/account/wallet',
    past: [...atTheGangway, passes, tickets],
  });
  await page.getByRole('link', { name: tile }).click();
  await page.getByRole('button', { name: 'ticket 2' }).click();
  // Finding the text alone would not prove that the page has turned, because a card can be in the
  // document while it lies outside the view.
  await expect.element(page.getByText('Ben')).toBeInViewport();
});

test('a tour ticket has both times, and the barcode of its guest', async () => {
  showInApp(<RouteTable routes={ROUTES} />, {
    path: '/account/wallet/shorexticket/8',
    past: [...onSailDate, tickets],
  });
  // Each card is an article, so the filter limits the following checks to Ben's card.
  const ticket = page.getByRole('article').filter({ hasText: 'Ben' });
  // Labels and values follow each other without spaces in the text content. The stored "0845" must
  // appear as "8:45 AM", and "0930" as "9:30 AM".
  await expect.element(ticket).toHaveTextContent('meeting time8:45 AMDeparture Time9:30 AM');
  const barcode = ticket.getByRole('img', { name: 'Ticket 2 barcode' });
  // The expected image is made from Ben's own number, so the barcode of another guest would fail
  // here.
  await expect.element(barcode).toHaveAttribute('src', code128Image('7042010020')?.src);
});

test.each([
  ['/account/wallet', /require online check-in/],
  ['/account/boardingPass', /require online check-in/],
  ['/account/wallet/shorexticket/8', /Could not retrieve/],
])('with nothing stored, %s says so only once the requests have ended', async (path, nothing) => {
  // The empty list of passes comes before the waits start, so both requests still count as running
  // when the screen appears.
  const { dispatch } = showInApp(<RouteTable routes={ROUTES} />, {
    path,
    past: [getBoardingPassSuccess([]), ...atTheGangway],
  });
  await expect.element(page.getByText(nothing)).not.toBeInTheDocument();
  // Only the waits end and no data is added, so the store stays empty and the message becomes the
  // right answer.
  for (const name of REQUESTS) dispatch(doneWaitingFor(name));
  await expect.element(page.getByText(nothing)).toBeVisible();
});

const TOURS = getShorexTicket.type;
const SCHEDULE = WAITING_KEYS.GET_USER_SCHEDULE;

// Both orders are tested, because the placeholder has to last until the later request ends,
// whichever that is.
test.each([
  { first: TOURS, last: SCHEDULE },
  { first: SCHEDULE, last: TOURS },
])('one placeholder stands below the stored tickets while $first and $last run', ({ first, last }) => {
  const { dispatch } = showInApp(<WalletScreen />, {
    past: [...onSailDate, passes, tickets, startWaitingFor(first), startWaitingFor(last)],
  });
  // The schedule is stored before its wait ends, as the screen would otherwise be done waiting
  // with no schedule at hand. The tours are already stored, so just their wait has to end.
  const finish = (request: string) => {
    if (request === SCHEDULE) dispatch(populateUserSchedule([]));
    dispatch(doneWaitingFor(request));
  };
  const topOf = (element: Element) => element.getBoundingClientRect().top;
  // Returns one entry for each placeholder, so a single comparison checks both number and place:
  // [true] is one placeholder below the ticket, [true, true] would be two, and [] is none.
  const areBelowTickets = () => {
    const ticket = page.getByRole('link', { name: /Reef Dive/ }).element();
    const placeholders = page.getByRole('progressbar').elements();
    return placeholders.map(placeholder => topOf(placeholder) > topOf(ticket));
  };
  expect(areBelowTickets()).toEqual([true]);
  finish(first);
  expect(areBelowTickets()).toEqual([true]);
  finish(last);
  expect(areBelowTickets()).toEqual([]);
});

// Each row stores one kind of data and leaves out the other, so that a single "Try Again" button
// is on the page. The click needs exactly one match.
test.each([
  { missing: 'passes', stored: populateUserSchedule([]), request: getBoardingPassAction.type },
  { missing: 'event tickets', stored: passes, request: SCHEDULE },
])('"Try Again" for the $missing returns the focus to the page title', async ({ stored, request }) => {
  const { dispatch } = showInApp(
    <>
      <PageTitle />
      <WalletScreen />
    </>,
    { past: [...onSailDate, stored] },
  );
  const tryAgain = page.getByRole('button', { name: 'Try Again' });
  await tryAgain.click();
  // The start of the wait is dispatched by hand, so the test does not depend on the click having
  // set it. The button that had the focus then goes away.
  dispatch(startWaitingFor(request));
  await expect.element(tryAgain).not.toBeInTheDocument();
  // When a focused element is removed, the browser drops the focus to the body unless code moves
  // it. PageTitle is rendered above so that there is a title to receive it.
  expect(document.activeElement?.id).toBe('pagetitle');
});

test.each([
  { what: 'ticket', content: <ShorexTicketScreen />, read: getShorexTicket },
  { what: 'statement', content: <CurrentStatementScreen />, read: loadInvoice },
])('a $what that stays open while the phone sleeps is read again', ({ content, read }) => {
  const { actions } = showInApp(content, { past: [...onSailDate, tickets] });
  // Emptying the array in place keeps the reference that the app writes to, and drops the actions
  // sent when the screen opened.
  actions.length = 0;
  document.dispatchEvent(new Event('resume'));
  // Comparing the full list of types also rules out a second read for the same event.
  expect(actions.map(({ type }) => type)).toEqual([read.type]);
});

// The expected actions are compared with their payloads, so the booking number QX1 and the force
// flags have to match too.
test.each([
  {
    path: '/account/wallet',
    content: <WalletScreen />,
    reads: [getBoardingPassAction('QX1'), getShorexTicket(), throttledScheduleRefresh({ force: false })],
  },
  {
    path: '/account/statement',
    content: <StatementScreen />,
    reads: [getParty(), loadInvoice({ force: true })],
  },
  { path: '/account/bookings', content: <BookingsScreen />, reads: [refreshUserData()] },
])('pulling $path down loads what it shows', ({ path, content, reads }) => {
  const { actions } = showInApp(<PageLayout header={null} content={content} footer={null} />, {
    path,
    past: onSailDate,
  });
  actions.length = 0;
  swipe(100, 200);
  // Other actions may be sent as well; each expected read just has to be among them, in any order.
  for (const read of reads) expect(actions).toContainEqual(read);
});

test('pulling the past statements down does not ask the ship for the current one', () => {
  // Unlike onSailDate, this setup names no network, and its booking ends on 8 February, before the
  // March cruise used above.
  const past = annSignedIn({ principal: '1001', bookings: [bookingOf('QX1', '20240204', '20240208')] });
  const { actions } = showInApp(<PageLayout header={null} content={<StatementScreen />} footer={null} />, {
    past,
  });
  actions.length = 0;
  swipe(100, 200);
  // The exact list proves that neither getParty nor loadInvoice is sent, which the pull in the
  // statement case above does expect.
  expect(actions.map(({ type }) => type)).toEqual([fetchAnchorPage.type]);
});
