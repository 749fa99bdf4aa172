/*
 * Starts the provider through a stubbed `window`, which works because `passkeyProvider` looks up
 * the global on each call.
 */
import { expect, test, vi } from 'vitest';
import { initPasskeyProvider, type PasskeyProvider } from './passkeyProvider';

test("hides the provider's tooltip for every login id error but an empty id", () => {
  const init = vi.fn<PasskeyProvider['init']>();
  vi.stubGlobal('window', { passkeyProvider: { init } });
  initPasskeyProvider();
  // The handler exists only inside the config passed to `init`, so it is taken from the recorded
  // call.
  const onLoginIdError = init.mock.lastCall?.[0].onLoginIdError;
  expect(onLoginIdError?.({ type: 'invalid' })).toEqual({ hideTooltip: true });
  expect(onLoginIdError?.({ type: 'empty' })).toBeUndefined();
});

test('a provider that fails to start does not stop the app', () => {
  const init = () => {
    throw new Error('Unknown application');
  };
  vi.stubGlobal('window', { passkeyProvider: { init } });
  expect(initPasskeyProvider).not.toThrow();
});
