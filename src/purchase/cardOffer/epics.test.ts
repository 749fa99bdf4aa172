import { expect, test } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { locationChanged, updateNetworkState } from '~/core/actions/app';
import { navigatePush } from '~/core/actions/navigation';
import { loginSuccess, logout } from '~/core/actions/session';
import type { Destination } from '~/core/routeStates';
import { barclaysReroute } from '~/state/voyage/home';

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
    dispatch(logout({ target: '/login', referrer: history.location }));
    request('/authentication/v2.0.0/companyCode/QEL/t').reply(204);
    dispatch(locationChanged(history.location));
    expect(read(barclaysReroute)).toEqual(reroute);
  },
);
