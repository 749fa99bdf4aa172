/*
 * Checks that the config's version is the highest migration key.
 */
import { expect, test, vi } from 'vitest';
import { persistConfig } from './persistence';

vi.mock('~/app/store/migrations', () => ({
  STATE_MIGRATIONS: {
    // Compared as text, "9" would beat "10". As numbers the maximum is 10, so step 10 runs on
    // version 9.
    9: () => ({ lastStep: 9 }),
    10: () => ({ lastStep: 10 }),
  },
}));

test('the newest migration runs on a phone that lacks it', async () => {
  const stored = { _persist: { version: 9, rehydrated: true } };
  expect(await persistConfig.migrate?.(stored, persistConfig.version ?? 0)).toEqual({ lastStep: 10 });
});
