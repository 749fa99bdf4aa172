/*
 * Checks what the store shows after replies that are empty or odd: a 204 without a body, a 404, or
 * fields that are null or left out. Each request test starts a store from past actions, dispatches
 * an action that asks for something, answers the request at its path by hand and reads the outcome
 * through selectors. The last tests need no request and put the odd data straight into the past
 * actions. Whether an empty reply means "none" or "failed" differs from one request to another,
 * and the tables record which.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { describe, expect, test } from 'vitest';
import { annSignedIn, bookingOf } from '~/account/testing/guest';
import { fetchFcc } from '~/core/actions/account';
import { updateNetworkState } from '~/core/actions/app';
import { getBoardingPassAction, getBoardingPassSuccess, getPartySuccess } from '~/core/actions/bookings';
import { cartActions } from '~/core/actions/cart';
import * as chat from '~/core/actions/chat';
import { fetchAnchorPageSuccess } from '~/core/actions/content';
import { fetchPurchasesAction } from '~/core/actions/purchase';
import { populatePreCruiseSchedule, populateUserSchedule } from '~/core/actions/schedule';
import { loginSuccess } from '~/core/actions/session';

import { boardingPasses } from '~/state/account/account';
import { areCreditsLoaded } from '~/state/account/credits';
import { areBoardingPassesUnknown } from '~/state/account/wallet';
import { chatMode, contacts } from '~/state/messaging/chat';
import { convoListWithName } from '~/state/messaging/conversations';
import type { RootState } from '~/state/types/root';
import { userDiningEvent, userScheduleInput } from '~/state/voyage/schedule';
import { isScheduleMissing } from '~/voyage/itinerary/useVoyageDayLoad';
import { dayRecord } from '~/voyage/testing/voyageDay';
import { startStore } from './testing/startStore';

const notFound = { message: 'Not Found', status: 404 };
/**
 * The booking number is part of the request paths below, so the two must change together.
 */
const atHome = annSignedIn({ bookings: [bookingOf('QX1', '20240520', '20240527')] });

/**
 * Something that a guest may have none of. The store is filled from `past`, then `ask` is
 * dispatched and the request at `path` is answered. `shown` returns a pair, whether the data is
 * still missing and the list itself, which has to end as [false, []].
 */
interface Read {
  past?: readonly UnknownAction[];
  ask: UnknownAction;
  path: string;
  shown(state: RootState): unknown;
}

/**
 * The purchases and the cart start with an old item, so the empty list at the end shows that the
 * reply has cleared it.
 */
const READS: Readonly<Record<string, Read>> = {
  purchases: {
    past: [populatePreCruiseSchedule({ userSchedule: [dayRecord({ SPA: [{ id: 'S1' }] })] })],
    ask: fetchPurchasesAction(),
    path: '/shopping/v1.0.0/companyCode/QEL/purchases/bookingNumber/QX1',
    shown: state => [isScheduleMissing(state), userScheduleInput(state)?.SPA],
  },
  cart: {
    past: [cartActions.getCartSuccess({ guestSpaItems: [{ cartItemId: 'spa' }], nonGlacenTotal: 90 })],
    ask: cartActions.getCart(),
    path: '/shopping/v1.0.0/companyCode/QEL/cart/bookingNumber/QX1',
    // Being current is the good state here, while a missing schedule is the bad one, so this flag
    // is negated to let one expected pair fit every entry.
    shown: state => [!state.cruise.cart.isCurrent, state.cruise.cart.details.guestSpaItems],
  },
  credits: {
    ask: fetchFcc(),
    path: '/guest/v1.0.0/fcc/companyCode/QEL/corvelId/55',
    shown: state => [!areCreditsLoaded(state), state.account.futureCruiseCreditDeposit.onboardCredits],
  },
};

describe.each(Object.entries(READS))('a guest without %s', (_what, { past = [], ask, path, shown }) => {
  test.each([204, 404])('is told so after a %i', status => {
    const { dispatch, request, read } = startStore({ past: [...atHome, ...past] });
    dispatch(ask);
    // A 204 arrives as a success without a body and a 404 as a failure, yet both have to end in
    // the same state.
    if (status === 204) request(path).reply(204);
    else request(path).fail(notFound);
    expect(read(shown)).toEqual([false, []]);
  });
});

test.each([204, 404])('after a %i there are no boarding passes yet, and the stored ones stay', status => {
  const passes = [{ checkinComplete: true, firstName: 'ANN' }];
  // With no stored pass, the empty list must count as known. With one, the reply must not wipe it.
  for (const stored of [[], passes]) {
    const { dispatch, request, read } = startStore({ past: [...atHome, getBoardingPassSuccess(stored)] });
    dispatch(getBoardingPassAction('QX1'));
    const sent = request('/checkin/v1.0.0/boardingPass/companyCode/QEL/booking/QX1/country/US');
    if (status === 204) sent.reply(204);
    else sent.fail(notFound);
    expect([read(areBoardingPassesUnknown), read(boardingPasses)]).toEqual([false, stored]);
  }
});

describe('the chat', () => {
  const CHAT = '/chat/v1.0.0';
  const aboard = [updateNetworkState('SHIP'), loginSuccess({ token: 't', principal: 'me' })];
  const ben = { fidelioId: 'ben', name: 'Ben | Ray' };
  const withBen = {
    convoList: [{ id: 'c1', participants: ['me', 'ben'] }],
    unreadCountMap: {},
    userMap: { ben: { name: 'Ben | Ray', handle: null } },
  };
  // Ben and one conversation with him are there from the start, so an empty list afterwards is the
  // work of the reply.
  const start = () =>
    startStore({
      past: [...aboard, chat.getContactsSuccess([ben]), chat.getAllConversationsSuccess(withBen as never)],
    });

  test('registers a guest at the first 404; the next one means that there are no contacts', () => {
    const { dispatch, request, read } = startStore({ past: aboard });
    dispatch(chat.startGetContacts());
    request(`${CHAT}/fidelioId/me/contacts`).fail(notFound);
    // Null means that the contacts are still unknown. An empty list here would tell the guest too
    // early that there are none.
    expect(read(contacts)).toBeNull();
    request(`${CHAT}/register`).reply({});
    request(`${CHAT}/fidelioId/me/contacts`).fail(notFound);
    expect(read(contacts)).toEqual([]);
  });

  // A number is answered as a bare status and an object as a body.
  test.each([[{}], [{ convoList: null }], [204]])('takes the list %j for an empty one', reply => {
    const { dispatch, request, read } = start();
    dispatch(chat.startGetAllConversations());
    request(`${CHAT}/fidelioId/me/conversations`).reply(reply);
    expect(read(convoListWithName)).toEqual([]);
    expect(read(state => state.chat.failed.conversations)).toBe(false);
  });

  // Messages of null and a 204 both stand for a conversation without messages, but a body that
  // lacks the field counts as a failure. The list of conversations above is more lenient and takes
  // {} for an empty one.
  test.each([
    [{ messages: null }, false],
    [204, false],
    [{}, true],
  ])('with the messages %j, a conversation has failed: %s', (reply, hasFailed) => {
    const { dispatch, request, read } = start();
    dispatch(chat.setActiveConversation('c1'));
    dispatch(chat.startGetAllMessagesInCurrentConversation());
    request(`${CHAT}/fidelioId/me/conversations`).reply(withBen);
    request(`${CHAT}/messagesIn/conversationId/c1/recipientId/me`).reply(reply);
    expect(read(state => state.chat.failed.paging)).toBe(hasFailed);
  });

  // The empty array is the exception here: it marks the deletion as failed and the conversation
  // stays. A 204 or a body without a list removes it.
  test.each([
    [{}, false],
    [{ convoList: null }, false],
    [204, false],
    [{ convoList: [] }, true],
  ])('answered with %j, a deletion has failed: %s', (reply, hasFailed) => {
    const { dispatch, request, read } = start();
    dispatch(chat.startLeaveConversation('c1'));
    request(`${CHAT}/conversationId/c1/recipientId/me/remove`).reply(reply);
    expect(read(state => state.chat.failed.leave)).toBe(hasFailed);
    expect(read(convoListWithName)).toHaveLength(hasFailed ? 1 : 0);
  });

  test('stays with the contacts that are left when a deletion is answered with 204', () => {
    const { dispatch, request, read } = start();
    // With Ben alone, removing him and clearing the whole list would look the same, so a second
    // contact has to remain.
    dispatch(chat.getContactsSuccess([ben, { ...ben, fidelioId: 'eve' }]));
    dispatch(chat.startDeleteContact('ben'));
    request(`${CHAT}/fidelioId/me/contacts/ben`).reply(204);
    expect(read(contacts)?.map(({ fidelioId }) => fidelioId)).toEqual(['eve']);
  });

  test.each([204, 404])('a search answered with %i has found nobody', status => {
    const { dispatch, request, read, actions } = start();
    dispatch(chat.startSearchChatUsers('zoe'));
    if (status === 204) request(`${CHAT}/users?match=zoe`).reply(204);
    else request(`${CHAT}/users?match=zoe`).fail(notFound);
    expect(read(chatMode)).toBe('search_failure');
    // The mode is called a failure even when nobody was found, so the absence of the failure
    // action is what tells this from a real error.
    expect(actions.some(chat.searchUsersFailure.match)).toBe(false);
  });
});

/**
 * Without ids this is one day with an empty spa list, which is not the same as a schedule without
 * days.
 */
const dayWith = (...ids: string[]) => [dayRecord({ SPA: ids.map(id => ({ id })) })];

// After the title, each row holds the schedule that loads or null, the purchases that arrive after
// it, the spa ids shown and whether the schedule still counts as missing.
test.each([
  ['leave a loaded schedule alone', dayWith('S1'), dayWith('P1'), ['S1'], false],
  ['leave it alone when there are none', dayWith('S1'), [], ['S1'], false],
  ['show until one has loaded, and count as incomplete', null, dayWith('P1'), ['P1'], true],
  ['do not make it empty', null, [], [], true],
  ['do not make it empty with a day without bookings', null, dayWith(), [], true],
])('purchases that arrive when the guest is known to be on the voyage %s', (...row) => {
  const [, loaded, bought, shown, isMissing] = row;
  const booking = bookingOf('QX1', '20240301', '20240310');
  const { dispatch, request, read } = startStore({
    past: annSignedIn({ bookings: [booking], principal: '1' }),
  });
  // The order matters: the purchases are asked for before the party is known, and answered only
  // after the schedule may have loaded. If S1 has loaded by then, P1 is ignored. If nothing has,
  // P1 is shown, but the schedule still counts as missing.
  dispatch(fetchPurchasesAction());
  const me = { userID: '1', firstName: 'Ann', lastName: 'Lee' };
  const voyage = { estimatedEmbarkationDate: '20240301', estimatedDisembarkationDate: '20240310' };
  dispatch(getPartySuccess([{ ...me, ...voyage }]));
  if (loaded) dispatch(populateUserSchedule(loaded));
  request(READS.purchases?.path ?? '').reply({ userSchedule: bought });
  const ids = read(userScheduleInput)?.SPA?.map(({ id }) => id);
  // In the last two rows the ids are empty, just as for a loaded schedule without bookings, so
  // only the flag shows that the schedule has yet to load.
  expect([ids, read(isScheduleMissing)]).toEqual([shown, isMissing]);
});

const hostedMeal = (...guestItemId: string[]) =>
  dayRecord({ DINING_EVENT: [{ id: 'M1', time: '18:30', guestItemId }] });

// The party has the guest id as the string "1001". The first row puts it on the meal with ":500"
// after it, and the second gives it as a number among the guests, with no id on the meal. Neither
// is strictly equal to the string, so a plain comparison would lose the meal.
test.each([
  ['"1001:500"', populateUserSchedule([hostedMeal('1001:500')])],
  ['a number', populatePreCruiseSchedule({ userSchedule: [hostedMeal()], guests: [{ id: 1001 }] })],
])('a hosted meal is in the itinerary when the guest id is %s', (_id, schedule) => {
  const party = getPartySuccess([{ userID: '1001', firstName: 'Ann', lastName: 'Lee' }]);
  expect(startStore({ past: [party, schedule] }).read(userDiningEvent)).toHaveLength(1);
});

test('a page keeps its button when the link has the address null', () => {
  // The address is present but null, and must not outweigh the action that gives the link its
  // type.
  const link = { text: 'Open Wi-Fi Settings', action: 'WIFI', url: null };
  const { read } = startStore({ past: [fetchAnchorPageSuccess({ id: 'wifi', data: { link } } as never)] });
  expect(read(state => state.app.pageCollection.wifi?.link)).toMatchObject({ type: 'action' });
});
