/*
 * Mounts AppListeners in a real browser and checks how the app reacts to events from outside its
 * screens. Such events are notification taps, changes of network or user, sign-ins and navigation.
 * The tests send them through the document, a stubbed phone or the store, and then read the
 * history, the dispatched actions or the page. The list of actions also holds those of the start,
 * so tests that count only later ones empty it first.
 */
import { expect, test, vi } from 'vitest';
import { locationChanged, updateNetworkState } from '~/core/actions/app';
import { getPartySuccess } from '~/core/actions/bookings';
import { updateFeatureFlag } from '~/core/actions/flags';
import { navigatePush } from '~/core/actions/navigation';
import { addNotificationDestination } from '~/core/actions/notifications';
import {
  getPostLoginEnrollment,
  ownIdLogInSuccess,
  postLoginEnrollmentSuccess,
} from '~/core/actions/passkey';
import { loginSuccess } from '~/core/actions/session';
import { updateShipTime } from '~/core/actions/ship';
import type { AppAction } from '~/core/epics/types';
import type { LocalNotification, PhoneBridge } from '~/core/phone/bridge';
import { userNotifications } from '~/state/account/account';
import { shipClockAt } from '~/state/testing';
import { showInApp } from '../testing/showInApp';
import { AppListeners } from './AppListeners';

/**
 * The app begins on /landing, so a test can tell a move to the home page "/" from no move at all.
 */
const listen = (past?: readonly AppAction[]) =>
  showInApp(history => <AppListeners history={history} />, { past, path: '/landing' });

const signedIn = loginSuccess({ token: 't' });
const ashore = updateNetworkState('CLOUD');
const aboard = updateNetworkState('SHIP');

// The data may be a record or its JSON text. An unknown destination leads to the home page,
// whereas a missing or unreadable one leaves the guest on the current page.
test.each<[string, string, unknown]>([
  ['/inbox/7', 'a record', { data: { destination: '/inbox/7' } }],
  ['/inbox/7', 'a text', { data: '{"destination":"/inbox/7"}' }],
  ['/', 'a destination that the app does not know', { data: { destination: 'inbox' } }],
  ['/landing', 'no destination', { data: {} }],
  ['/landing', 'nothing readable', { data: '{' }],
  ['/landing', 'nothing', null],
])('a tapped push message opens %s, once, with %s', (path, _data, message) => {
  const { history, actions } = listen();
  actions.length = 0;
  const detail = JSON.stringify(message);
  document.dispatchEvent(new CustomEvent('notificationTapped', { detail }));
  expect(history.location.pathname).toBe(path);
  // Counting the moves shows that one tap does not navigate twice. On /landing there must be none,
  // not even one to the same page.
  expect(actions.filter(locationChanged.match)).toHaveLength(path === '/landing' ? 0 : 1);
});

/** Stubs a phone on which the test can tap notifications. */
const carryPhone = (launchDetails?: { id: number }) => {
  // The stub keeps the handlers that the app registers, and a test calls them to play a tap or a
  // message.
  const taps: ((notification: LocalNotification) => void)[] = [];
  const readShipMessage: ((message: { link?: string }) => void)[] = [];
  const setServerOffset = vi.fn<(offset: number) => void>();
  vi.stubGlobal('phone', {
    isReady: true,
    localNotifications: {
      // Permission is granted at once, within the call.
      hasPermission: (done: (isAllowed: boolean) => void) => done(true),
      on: (_event: 'click', handler: (typeof taps)[0]) => taps.push(handler),
      launchDetails,
    },
    shipMessages: {
      onMessage: (handler: (typeof readShipMessage)[0]) => readShipMessage.push(handler),
      setServerOffset,
    },
  } as unknown as PhoneBridge);
  return { taps, readShipMessage, setServerOffset };
};

test('taps on reminders and on messages from the ship open their pages', async () => {
  const { taps, readShipMessage, setServerOffset } = carryPhone();
  const { history } = listen();
  // The click handler is not registered at once, so the test waits for it. A length of 1 also
  // shows that it is registered only once.
  await vi.waitFor(() => expect(taps).toHaveLength(1));
  taps[0]?.({ data: '{"destination":"/itinerary"}' });
  expect(history.location.pathname).toBe('/itinerary');
  // A reminder without a destination opens the home page, unlike a push message without one, which
  // changes nothing.
  taps[0]?.({ data: {} });
  expect(history.location.pathname).toBe('/');
  readShipMessage[0]?.({ link: '/chat' });
  expect(history.location.pathname).toBe('/chat');
  // The clock offset is passed to the phone once, as 0, and the taps do not send it again.
  expect(setServerOffset.mock.calls).toEqual([[0]]);
});

test('a reminder that has started the app leads on from the first screen, once', async () => {
  carryPhone({ id: 7 });
  // The id of the launch notification, 7, leads to the destination that was stored for it earlier.
  const { history, read } = listen([addNotificationDestination(7, '/spa')]);
  await vi.waitFor(() => expect(history.location.pathname).toBe('/spa'));
  // The stored destination is used up, so the same reminder cannot lead there a second time.
  expect(read(userNotifications)).toEqual({});
  // Going back reaches /landing, so the reminder's page was put on top of the first screen and did
  // not replace it. The browser goes back asynchronously, hence the wait.
  history.back();
  await vi.waitFor(() => expect(history.location.pathname).toBe('/landing'));
});

/**
 * These are in the order in which the app dispatches them. The cases below expect the first one,
 * two or three of them.
 */
const CHANGES = ['UPDATE_FEATURE_STATE', 'REFRESH_SHIP', 'PRECRUISE_TO_ON_SHIP_NO_MATCH'];
/**
 * Unlike signedIn, this guest has a principal, which is what makes the guest known to the ship in
 * the cases below.
 */
const matched = loginSuccess({ token: 't', principal: 'p' });
/**
 * The ship's clock shows 4 May, in the middle of a cruise from 1 to 8 May.
 */
const underWay = [
  getPartySuccess([
    {
      userID: 'p',
      firstName: 'Ann',
      lastName: 'Lee',
      estimatedEmbarkationDate: '2030-05-01',
      estimatedDisembarkationDate: '2030-05-08',
    },
  ]),
  updateShipTime(shipClockAt('2030-05-04T12:00')),
];

// Each case gives the earlier actions, the change to dispatch and the types expected after it.
// Without a change, the actions of the start itself are checked.
test.each<[string, readonly AppAction[], AppAction | undefined, readonly string[]]>([
  ['a start without a guest', [ashore], undefined, CHANGES.slice(0, 1)],
  ['a start with a guest', [ashore, signedIn], undefined, CHANGES.slice(0, 2)],
  ['boarding as a guest whom the ship does not know', [ashore, signedIn], aboard, CHANGES],
  ['boarding as a known guest', [ashore, matched], aboard, CHANGES.slice(0, 2)],
  ['going ashore', [aboard, matched, ...underWay], ashore, CHANGES.slice(0, 1)],
  ['losing the network', [aboard, matched], updateNetworkState('OFFLINE'), CHANGES.slice(0, 1)],
])('the app looks around after %s', (_case, past, change, expected) => {
  const { actions, dispatch } = listen(past);
  if (change) {
    // Forgets the actions of the start, so that only the effects of the change are compared.
    actions.length = 0;
    dispatch(change);
  }
  // The comparison covers order and number too, so a type dispatched twice would fail.
  expect(actions.map(({ type }) => type).filter(type => CHANGES.includes(type))).toEqual(expected);
});

test('offers a passkey once after a sign-in by password', () => {
  const enrollCredential = vi.fn(async () => ({ data: {} }));
  vi.stubGlobal('passkeyProvider', { enrollCredential });
  const { actions, dispatch } = listen([updateFeatureFlag('OWNID', true)]);
  dispatch(signedIn);
  // The network change after the sign-in must not ask for a second enrollment.
  dispatch(ashore);
  dispatch(postLoginEnrollmentSuccess({ email: 'ann@example.com', token: 'e' }));
  // A second success with another token must not open the passkey dialog again, so only the token
  // 'e' is used.
  dispatch(postLoginEnrollmentSuccess({ email: 'ann@example.com', token: 'e2' }));
  expect(actions.filter(getPostLoginEnrollment.match)).toEqual([getPostLoginEnrollment('t')]);
  expect(enrollCredential.mock.calls).toEqual([['ann@example.com', 'e']]);
});

// In the second case the feature is on and the guest is signed in, so the earlier use of a passkey
// alone must prevent the offer.
test.each<[string, readonly AppAction[]]>([
  ['the feature is off', [signedIn]],
  ['the guest has used one', [updateFeatureFlag('OWNID', true), signedIn, ownIdLogInSuccess()]],
])('offers no passkey when %s', (_case, past) => {
  expect(listen(past).actions.filter(getPostLoginEnrollment.match)).toEqual([]);
});

test('each page begins at its top, but for a change within the page', () => {
  const { dispatch, actions } = showInApp(history => (
    <>
      <p id="pagetitle" tabIndex={-1} />
      <div id="scroll-container" style={{ height: 10, overflow: 'auto' }}>
        <p style={{ height: 100 }} />
      </div>
      <AppListeners history={history} />
    </>
  ));
  // The content is 100 pixels high in a box of 10, so it can be scrolled to 50.
  const content = document.getElementById('scroll-container');
  content?.scrollTo(0, 50);
  dispatch(navigatePush({ pathname: '/spa', state: { ignoreScrollToTop: true } }));
  expect(content?.scrollTop).toBe(50);
  // An empty id means that the title has not received the focus. It could take it, because its
  // tabIndex of -1 allows focus from code.
  expect(document.activeElement?.id).toBe('');
  // The path is the same as before, so it is the missing ignoreScrollToTop, and not a new address,
  // that makes the page begin at its top.
  dispatch(navigatePush('/spa'));
  expect(content?.scrollTop).toBe(0);
  expect(document.activeElement?.id).toBe('pagetitle');
  // Both moves count, so the first one did take place and merely left the scroll position and the
  // focus alone.
  expect(actions.filter(locationChanged.match)).toHaveLength(2);
});
