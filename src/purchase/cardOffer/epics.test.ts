/*
 * Runs the store through navigation, sign-out and waking up to check the life of a remembered
 * offer: what stores it, which pages keep it and how much idle time drops it. Each test reads the
 * result from `barclaysReroute`.
 */
import { expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { applicationResume, applicationStart, locationChanged, updateNetworkState } from '~/core/actions/app';
import { barclaysRerouteActions } from '~/core/actions/cardOffer';
import { navigatePush } from '~/core/actions/navigation';
import { loginSuccess, logout } from '~/core/actions/session';
import type { Destination } from '~/core/routeStates';
import { barclaysReroute } from '~/state/voyage/home';

// The first row names its offer in the path, the second in the navigation state. A bare
// "/barclays-card" has no segment after the first, so its offer is null, yet the redirect is still
// remembered.
test.each<[string, Destination, object]>([
  ["a department's offer", '/barclays-card/spa', { redirect: true, offer: 'spa' }],
  [
    'an offer from a deep link',
    { pathname: '/barclays-card', state: { offer: 'photo' } },
    { redirect: true, offer: 'photo' },
  ],
  ['the offer of no department', '/barclays-card', { redirect: true, offer: null }],
  ['another page', '/spa/massage', { redirect: false, offer: null }],
])(
  'what is remembered for a keycard guest who signs out on %s, to use a password',
  (_case, page, reroute) => {
    const { dispatch, history, read, request } = startStore({
      past: [updateNetworkState('SHIP'), loginSuccess({ token: 't', roles: ['KEYCARD_GUEST_LOGGED_IN'] })],
    });
    dispatch(navigatePush(page));
    // The card page travels along as `referrer`. The epic looks at it only on the location change
    // that is dispatched below.
    dispatch(logout({ target: '/login', referrer: history.location }));
    request('/authentication/v2.0.0/companyCode/QEL/t').reply(204);
    dispatch(locationChanged(history.location));
    expect(read(barclaysReroute)).toEqual(reroute);
  },
);

const agreed = barclaysRerouteActions.setRedirect({ offer: 'spa', redirect: true });

// The pages for signing in, for the legal texts and for bookings keep the offer. The card page
// itself drops it, because the guest has arrived.
test.each([
  ['/login/simple/scan', true],
  ['/forgotPassword/resetCode', true],
  ['/registration/step/1', true],
  ['/termsOfUse', true],
  ['/content/jex/pages/privacypolicy', true],
  ['/account/bookings', true],
  ['/account/bookings/missing/connect', true],
  ['/', false],
  ['/landing', false],
  ['/account/profile', false],
  ['/barclays-card/spa', false],
])('a guest who has agreed to go on is still taken to the offer after visiting %s: %s', (path, isKept) => {
  // Each path is reached in two ways, by navigating in a running app and by starting the app on
  // it, since the epic listens to both.
  const visited = startStore({ past: [agreed] });
  visited.dispatch(navigatePush(path));
  visited.dispatch(locationChanged(visited.history.location));
  const started = startStore({ past: [agreed], path });
  started.dispatch(applicationStart());
  for (const { read } of [visited, started]) expect(read(barclaysReroute)?.redirect).toBe(isKept);
});

test.each(['opens the next page', 'wakes the phone'])(
  'a guest who %s after an hour is not taken to the offer',
  how => {
    const { dispatch, history, read } = startStore();
    const visit = (page: Destination) => {
      dispatch(navigatePush(page));
      dispatch(locationChanged(history.location));
    };
    visit('/barclays-card/spa');
    // Visiting the card page has stored nothing yet; this page does, because its `referrer` is the
    // card page.
    visit({ pathname: '/account/bookings/missing', state: { referrer: history.location } });
    // The waits are not added up, because each step starts the hour anew: 59 minutes after the
    // first visit keep the offer, and 60 more after that step drop it.
    for (const [minutes, isKept] of [
      [59, true],
      [60, false],
    ] as const) {
      vi.advanceTimersByTime(minutes * 60_000);
      // Waking up leaves the location as it was, so the old `referrer` is still there and must not
      // store the offer again.
      if (how === 'wakes the phone') dispatch(applicationResume());
      else visit('/account/bookings');
      expect(read(barclaysReroute)?.redirect).toBe(isKept);
    }
  },
);
