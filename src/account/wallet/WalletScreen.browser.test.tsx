import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { BoardingPassScreen } from '~/checkin/boardingPass/BoardingPassScreen';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { getBoardingPassAction, getBoardingPassSuccess } from '~/core/actions/bookings';
import { populateUserSchedule } from '~/core/actions/schedule';
import { getShorexTicket, getShorexTicketSuccess } from '~/core/actions/shorex';
import { RouteTable } from '~/frame/routes/RouteTable';
import { annSignedIn, bookingOf } from '../testing/guest';
import { ShorexTicketScreen } from './ShorexTicketScreen';
import { WalletScreen } from './WalletScreen';

const ROUTES = [
  { path: '/account/wallet/shorexticket/:shorexID', screen: ShorexTicketScreen },
  { path: '/account/boardingPass', screen: BoardingPassScreen },
  { path: '/account/wallet', screen: WalletScreen },
];

const REQUESTS = [getBoardingPassAction.type, getShorexTicket.type];

/** On the sail date the wallet holds passes and tickets. Their requests are running. */
const atTheGangway = [
  ...annSignedIn({
    network: 'SHIP',
    principal: '1001',
    bookings: [bookingOf('QX1', '20240304', '20240308')],
  }),
  populateUserSchedule([]),
  ...REQUESTS.map(startWaitingFor),
];

const passes = getBoardingPassSuccess(
  ['ANN', 'BEN'].map(firstName => ({ checkinComplete: true, firstName, bookingNumber: 'QX1' })),
);
const tickets = getShorexTicketSuccess([
  {
    idTourDprt: 8,
    tourName: 'Reef Dive',
    departDateString: '20240305',
    guests: [{ firstName: 'Ann' }, { firstName: 'Ben' }],
  },
]);

test.each([
  ['boarding passes', /2 Passes/],
  ['tickets', /Reef Dive/],
])('the stored %s of the whole party can be shown while the requests run', async (_what, tile) => {
  showInApp(<RouteTable routes={ROUTES} />, {
    path: '/account/wallet',
    past: [...atTheGangway, passes, tickets],
  });
  await page.getByRole('link', { name: tile }).click();
  await page.getByRole('button', { name: 'ticket 2' }).click();
  await expect.element(page.getByText('Ben')).toBeInViewport();
});

test.each([
  ['/account/wallet', /require online check-in/],
  ['/account/boardingPass', /require online check-in/],
  ['/account/wallet/shorexticket/8', /Could not retrieve/],
])('with nothing stored, %s says so only once the requests have ended', async (path, nothing) => {
  const { dispatch } = showInApp(<RouteTable routes={ROUTES} />, {
    path,
    past: [getBoardingPassSuccess([]), ...atTheGangway],
  });
  await expect.element(page.getByText(nothing)).not.toBeInTheDocument();
  for (const name of REQUESTS) dispatch(doneWaitingFor(name));
  await expect.element(page.getByText(nothing)).toBeVisible();
});
