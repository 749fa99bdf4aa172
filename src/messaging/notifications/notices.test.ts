/*
 * Tests which notices the phone shows for the outcome of a booking, when unread chat messages are
 * announced, and how the badge follows their number. Each test starts a phone with a prepared
 * past, plays actions, and checks what the phone shows rather than which actions were sent.
 */
import { expect, test, vi } from 'vitest';
import { updateNetworkState } from '~/core/actions/app';
import { getAllConversationsSuccess, startChatNotification } from '~/core/actions/chat';
import { updateUnreadMessageCount } from '~/core/actions/chatSocket';
import {
  diningReservationFailure,
  diningReservationSuccessOnShip,
  populateRestaurants,
} from '~/core/actions/dining';
import { addNotificationDestination } from '~/core/actions/notifications';
import { logoutComplete } from '~/core/actions/session';
import { shorexReservationFailure, shorexReservationSuccessOnShip } from '~/core/actions/shorex';
import { messages } from '~/messages/messages';
import { userNotifications } from '~/state/account/account';
import { startOnPhone } from './testing/phoneWithReminders';

const refusal = (secondaryStatusCode: number) => ({ status: 400, data: { secondaryStatusCode } });
const noTable = (code: number) => diningReservationFailure({ error: refusal(code), restaurantCode: 'GRILL' });
const noTour = shorexReservationFailure({ departureID: 81, error: refusal(1) });
/**
 * The past already holds a failure with another code. The notice for code 30001 therefore shows
 * the right text only if it takes the latest of the collected errors, not the first.
 */
const past = [
  populateRestaurants(
    [{ id: 'GRILL', name: 'Copper Grill', data: { title: 'Copper Grill', name: 'Copper Grill' } }],
    true,
  ),
  noTable(10400),
];

test.each([
  [
    diningReservationSuccessOnShip({ restaurantCode: 'GRILL' } as never),
    ['Reservation Confirmed', 'Your dining reservation at Copper Grill is confirmed!', '/dining/GRILL'],
  ],
  [noTable(30001), ['Reservation Failed', messages.diningMealSlotFullError.defaultMessage, '/dining/GRILL']],
  [shorexReservationSuccessOnShip(), ['Booking Confirmed', 'Your tour is confirmed!', '/shorex']],
  [noTour, ['Booking Failed', messages.excursionBookingGenericError.defaultMessage, '/shorex/81']],
])('ashore $type gives a notice', async (action, [title, text, destination]) => {
  // CLOUD puts the guest ashore, where failures give a notice as well as confirmations.
  const { play, shownNotifications, read } = startOnPhone({ past: [...past, updateNetworkState('CLOUD')] });
  await play(action);
  expect(shownNotifications()).toMatchObject([{ title, text, destination }]);
  // The state must hold the same route as the notification, stored under its id.
  expect(Object.values(read(userNotifications) ?? {})).toEqual([destination]);
});

test('on board only confirmations show, under an id that no stored destination has', async () => {
  const { play, shownNotifications } = startOnPhone({ past: [addNotificationDestination(70_000, '/spa')] });
  // Both failures are played before the confirmation, so a single notice in the result proves that
  // they stayed silent.
  await play(noTable(30001), noTour, shorexReservationSuccessOnShip(81));
  expect(shownNotifications().map(({ id, title }) => [id > 70_000, title])).toEqual([
    [true, 'Booking Confirmed'],
  ]);
});

test('announces only more unread messages than before, and the badge follows them until the sign-out', async () => {
  const { play, setClock, shownNotifications, badgeCount, plugin } = startOnPhone();
  const clear = vi.spyOn(plugin, 'clear');
  const unread = (count: number) =>
    play(updateUnreadMessageCount({ unreadMap: { c1: count } } as never), startChatNotification());

  // 3 is announced. The fall to 2 is not above that, so it moves only the badge and leaves the
  // notice standing.
  await unread(3);
  await unread(2);
  expect(clear).not.toHaveBeenCalled();
  expect(shownNotifications()).toMatchObject([{ text: 'You have 3 new messages.', destination: '/chat' }]);
  expect(badgeCount()).toBe(2);
  // The list must match in length too, so the notice about 4 messages has taken the place of the
  // one about 3.
  await unread(4);
  expect(shownNotifications()).toMatchObject([{ text: 'You have 4 new messages.' }]);

  await play(getAllConversationsSuccess({ convoList: [], userMap: {}, unreadCountMap: { c1: 1 } }));
  expect(badgeCount()).toBe(1);
  // Ashore the badge keeps its number at first and drops to 0 by the later of the two times. It
  // returns to 1 with the ship's network and without a new load, so the count itself was kept.
  await play(updateNetworkState('CLOUD'));
  await setClock('2031-05-08T23:59');
  expect(badgeCount()).toBe(1);
  await setClock('2031-06-01T00:00');
  expect(badgeCount()).toBe(0);
  await play(updateNetworkState('SHIP'));
  expect(badgeCount()).toBe(1);

  // The count was still 1, so the sign-out has to clear the badge as well as the notice.
  await play(logoutComplete());
  expect([badgeCount(), shownNotifications()]).toEqual([0, []]);
});
