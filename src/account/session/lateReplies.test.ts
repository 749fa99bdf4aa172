import { expect, test } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { syncUserDataAction, verifyMyCruiseConnectionAction } from '~/core/actions/account';
import { applicationResume, updateNetworkState } from '~/core/actions/app';
import { loginSuccess, logout, refreshToken, startLogin } from '~/core/actions/session';
import { updateActiveShip } from '~/core/actions/ship';
import { userInfoToken } from '~/state/account/account';

const SIGN_IN = '/authentication/v2.0.0/companyCode/QEL';
const ann = { token: 't1', principal: 'ANNS', details: { corvelId: 'C1', userName: 'ANNS' } };

test('late replies for the previous guest never reach the store', () => {
  const { dispatch, requests, request, read } = startStore({
    past: [updateNetworkState('SHIP'), updateActiveShip({ code: 'AV' }), loginSuccess(ann)],
  });
  for (const ask of [
    applicationResume(),
    loginSuccess(ann),
    syncUserDataAction(),
    refreshToken('ANNS'),
    verifyMyCruiseConnectionAction(),
  ]) {
    dispatch(ask);
  }
  const late = requests.filter(({ type }) => type !== 'getContentJson');
  expect(late.length).toBeGreaterThan(5);

  dispatch(logout());
  request(`${SIGN_IN}/t1`).reply(204);
  const empty = read(state => state.account);
  for (const { reply } of late) reply([ann]);
  expect(read(state => state.account)).toEqual(empty);

  dispatch(startLogin({ email: 'bob@example.com', password: 'x' }));
  for (const { reply } of late) reply([ann]);
  request(SIGN_IN).reply({ token: 't2' });
  expect(read(userInfoToken)).toBe('t2');
  expect(JSON.stringify(read(state => state.account))).not.toContain('ANNS');
});
