/*
 * Runs the client's creation against a fake phone without a connection, all in one test because
 * the module keeps its client between calls.
 */
import { expect, test, vi } from 'vitest';
import type { PhoneBridge } from '../phone/bridge';
import { createNetworkApi, getNetworkApi } from './networkApi';

test('is created once, follows the phone’s connection and announces the very first change', () => {
  expect(getNetworkApi).toThrow('The network api object is not created yet');

  const inject = vi.fn();
  const phone: PhoneBridge = { isReady: true, connection: { type: 'none' }, cookies: { inject } };
  const document = new EventTarget();
  vi.stubGlobal('window', { phone });
  vi.stubGlobal('document', document);
  // The probe that `online` starts never gets an answer, so `PENDING` stays the last state.
  vi.stubGlobal('fetch', () => new Promise(() => {}));
  const states: string[] = [];
  const getters = { getShipCode: () => null, getNetworkState: () => null, getToken: () => undefined };
  const api = createNetworkApi({ ...getters, onNetworkChanged: state => states.push(state) });
  document.dispatchEvent(new Event('online'));

  // `OFFLINE` shows that the handler was attached before the first report; `PENDING` comes from
  // the event.
  expect(states).toEqual(['OFFLINE', 'PENDING']);
  expect(inject.mock.calls).toEqual([
    ['https://ship.qelmara.example/qel-ds-ship/api'],
    ['https://cloud.qelmara.example/ds-public/api'],
  ]);
  expect(getNetworkApi()).toBe(api);
  expect(() => createNetworkApi({ ...getters, onNetworkChanged: () => {} })).toThrow(
    'The network api object has already been created',
  );
});
