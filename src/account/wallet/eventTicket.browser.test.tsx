/*
 * Checks in a browser how event tickets reach the guest: from the wallet tile to the ticket
 * dialog, by the address of a ticket the guest does not hold, and while the schedule or the
 * programme is missing. Each test starts from a list of past actions that signs in a guest aboard
 * with a party of three. The programme and the schedule are separate actions, so a case can leave
 * one out and dispatch it later as the reply.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { getPartySuccess } from '~/core/actions/bookings';
import { refreshAllEventsSuccess } from '~/core/actions/events';
import {
  bookingOutcomeUnknown,
  populateUserSchedule,
  scheduleReadSuccess,
  throttledScheduleRefresh,
} from '~/core/actions/schedule';
import { getShorexTicketSuccess } from '~/core/actions/shorex';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { RouteTable } from '~/frame/routes/RouteTable';
import type { ShipEvent } from '~/state/types/events';
import { code128Image } from '~/widgets/barcode/code128Image';
import { annSignedIn, bookingOf } from '../testing/guest';
import { EventTicketScreen } from './EventTicketScreen';
import { WalletScreen } from './WalletScreen';

const ROUTES = [
  { path: '/account/wallet/eventticket/:eventID', screen: EventTicketScreen },
  { path: '/account/wallet', screen: WalletScreen },
];

const EVENT = {
  id: 'E1',
  title: 'Magic Hour',
  startTime: '2024-03-05T20:00:00',
  endTime: '2024-03-05T21:15:00',
};
/**
 * The id is a number, while the route parameter :eventID arrives as text, so the screen has to
 * match the two across types. The users are the userIDs of the party in `aboard`, and the
 * inventoryIds appear on the ticket as its seating.
 */
const TICKET = {
  id: 77,
  title: EVENT.title,
  startTime: EVENT.startTime,
  users: ['1001', '1002', '1003'],
  inventoryIds: [4, 5],
  event: EVENT,
};

/**
 * The booking runs from 1 to 8 March 2024, so the event on 5 March falls within the voyage. Each
 * member has a different cabin and card number, which shows whose data a ticket carries.
 */
const aboard = [
  ...annSignedIn({
    network: 'SHIP',
    principal: '1001',
    bookings: [bookingOf('QX1', '20240301', '20240308')],
  }),
  getPartySuccess([
    { userID: '1001', firstName: 'Ann', lastName: 'Lee', cabin: '7042', onBoardCC: '7042010010' },
    { userID: '1002', firstName: 'Ben', lastName: 'Lee', cabin: '7044', onBoardCC: '7044010020' },
    { userID: '1003', firstName: 'Cleo', lastName: 'Lee', cabin: '7046', onBoardCC: '7046010030' },
  ]),
];
const programme = refreshAllEventsSuccess([EVENT as ShipEvent]);
const schedule = populateUserSchedule([{ schedule: [{ type: 'XDINING_EVENT', data: [TICKET] }] }]);
const past = [...aboard, programme, schedule];

test('an event ticket with a number for its id opens from the wallet, with the barcode of its guest', async () => {
  showInApp(<RouteTable routes={ROUTES} />, { path: '/account/wallet', past });
  await page.getByText('Tuesday, Mar 5, 2024, 8:00 PM - 9:15 PM').click();
  const tickets = page.getByRole('dialog', { name: 'Tue Mar 5, 2024, Magic Hour, events tickets' });
  const ticket = tickets.getByRole('article').filter({ hasText: 'Ben Lee' });
  // Labels and values join without a space: "Seating" with "4, 5", then "Stateroom" with "7044".
  // That is Ben's cabin, not the 7042 of the signed-in guest.
  await expect.element(ticket).toHaveTextContent('Seating4, 5Stateroom7044');
  // Ben is second in the ticket's users, so his barcode is number 2, and it must encode his own
  // card number.
  const barcode = ticket.getByRole('img', { name: 'Ticket 2 barcode' });
  await expect.element(barcode).toHaveAttribute('src', code128Image('7044010020')?.src);
});

test('a ticket that the guest does not hold says so', async () => {
  // The only ticket in the schedule has the id 77, so 78 finds none.
  showInApp(<RouteTable routes={ROUTES} />, { path: '/account/wallet/eventticket/78', past });
  await expect.element(page.getByText('Could not retrieve ticket data')).toBeVisible();
});

// Each row gives a name, the actions already loaded and the reply that fills the gap. In the
// second row both parts are loaded, but the unknown outcome of a booking puts the schedule in
// doubt. Its reply has a time two minutes ahead, because the table is built before the test runs.
test.each([
  ['the schedule has never loaded', [programme], schedule],
  [
    'the schedule may lack a booking',
    [programme, schedule, bookingOutcomeUnknown()],
    scheduleReadSuccess(Date.now() + TIME_CONSTANTS.TWO_MINUTES_MS),
  ],
  ['the programme has never loaded', [schedule], programme],
])(
  'the wallet asks for what is missing when %s, and keeps the other tickets',
  async (_why, loaded, reply) => {
    const tour = getShorexTicketSuccess([
      { idTourDprt: 8, tourName: 'Reef Dive', departDateString: '20240305' },
    ]);
    const { actions, dispatch } = showInApp(<WalletScreen />, { past: [...aboard, ...loaded, tour] });
    // Counts anew at each call. The mount accounts for the first request and the Try Again button
    // for the second.
    const asked = () => actions.filter(throttledScheduleRefresh.match).length;
    expect(asked()).toBe(1);
    await expect.element(page.getByText('Reef Dive')).toBeVisible();
    await page.getByRole('button', { name: 'Try Again' }).click();
    expect(asked()).toBe(2);

    // The reply alone must bring the ticket and remove the notice, without a new mount.
    dispatch(reply);
    await expect.element(page.getByText('Magic Hour')).toBeVisible();
    await expect.element(page.getByRole('alert')).not.toBeInTheDocument();
  },
);
