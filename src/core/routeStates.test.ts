import { expect, test } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { routeStateAt } from '~/state/router';
import { navigatePush } from './actions/navigation';

test('a state reaches only the path that takes it', () => {
  const { dispatch, read } = startStore();
  dispatch(navigatePush({ pathname: '/registration/onboard/step/0', state: { forceInitialize: true } }));
  expect(read(state => routeStateAt(state, '/registration/onboard/step/:step'))).toEqual({
    forceInitialize: true,
  });
  // The state is still in the store, yet another path's pattern must not reveal it.
  expect(read(state => routeStateAt(state, '/login'))).toBeUndefined();

  // @ts-expect-error The path is misspelt.
  navigatePush({ pathname: '/forgotPasword/reset', state: { fromResetCode: true } });
  // @ts-expect-error The path takes another state.
  navigatePush({ pathname: '/forgotPassword/reset', state: { wrong: 1 } });
});
