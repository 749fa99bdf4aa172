/*
 * Runs the real epic dependencies against a stubbed `fetch` and without the phone's plugins. It
 * covers the file lookup, message formatting and the fallbacks for missing phone features.
 */
import { firstValueFrom } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { messages } from '~/messages/messages';
import type { RootState } from '~/state/types/root';
import { createNetworkApi } from '../api/networkApi';
import { createEpicDependencies } from './dependencies';

/**
 * This can come before `createNetworkApi` because the dependencies look up the network API only
 * when they are used.
 */
const dependencies = createEpicDependencies();

test('gives the address of a file only if the server has it', async () => {
  createNetworkApi({
    getShipCode: () => 'AV',
    getNetworkState: () => 'SHIP',
    getToken: () => 't1',
    onNetworkChanged: () => {},
  });
  const send = vi.fn(async (address: string, _request: RequestInit) =>
    Response.json(null, { status: address.includes('missing') ? 404 : 200 }),
  );
  vi.stubGlobal('fetch', send);
  const find = (path: string) => firstValueFrom(dependencies.getVerifiedContentURL('menu', path));

  const found = await find('/menu.pdf');
  expect(found.fileUrl).toMatch(/\/content\/menu\.pdf\?shipCode=AV/);
  await expect(find('/missing.pdf')).resolves.toEqual({ key: 'menu', fileUrl: null });
  // The exact match proves that the token 't1' is not sent along with the file check.
  expect(send.mock.calls.at(-1)?.[1].headers).toEqual({ 'x-mobile-app': 'ship' });

  // A rejected `fetch` must end like a 404, with a null address and not with an error in the
  // stream.
  send.mockRejectedValue(new Error('refused'));
  await expect(find('/menu.pdf')).resolves.toEqual({ key: 'menu', fileUrl: null });
});

test('formats messages even while the store holds none', () => {
  const intl = dependencies.getIntl({ intl: {} } as RootState);
  expect(intl.formatMessage(messages.ok)).toBe('OK');
});

test('reports the phone’s features as unavailable in a browser', async () => {
  await expect(firstValueFrom(dependencies.getTwentyFourHourSetting())).resolves.toBe(false);
  await expect(firstValueFrom(dependencies.biometrics.hasKey('k'))).rejects.toThrow('biometrics unavailable');
});
