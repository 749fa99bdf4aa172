/*
 * Checks the wrappers around the native plugins against fake phones on a stubbed `window`, whose
 * plugins answer their callbacks at once. Wrappers look plugins up at call time, so a test can
 * install another phone halfway through. The highest notification id is module state that outlives
 * a test, so ids are compared with a starting value and not with fixed numbers.
 */
import { describe, expect, test, vi } from 'vitest';
import { BARCODE_SCANNER_UNAVAILABLE_ERROR, scanBarcode } from './barcodeScanner';
import type { Done, PhoneBridge } from './bridge';
import { BRIGHTNESS_UNAVAILABLE_ERROR, setBrightness } from './brightness';
import { whenDeviceReady } from './device';
import {
  BIOMETRICS_UNAVAILABLE_ERROR,
  didFingerprintDatabaseChange,
  isAvailable,
  saveKey,
  verifyKey,
} from './keychain';
import {
  getScheduledNotifications,
  nextNotificationId,
  scheduleLocalNotification,
  updateBadge,
} from './localNotifications';

/** Installs a fake phone with only the plugins that the test needs. */
const carryPhone = (phone: { [Name in keyof PhoneBridge]?: Partial<PhoneBridge[Name]> }) =>
  vi.stubGlobal('window', { phone: { isReady: true, ...phone } });

// No phone is installed here, so each lookup gives undefined. `toBe` compares identity: a wrapper
// that built a new error per call would fail.
test('rejects with the same error every time that a plugin is missing', async () => {
  await expect(isAvailable()).rejects.toBe(BIOMETRICS_UNAVAILABLE_ERROR);
  await expect(setBrightness(1)).rejects.toBe(BRIGHTNESS_UNAVAILABLE_ERROR);
  await expect(scanBarcode()).rejects.toBe(BARCODE_SCANNER_UNAVAILABLE_ERROR);
});

describe('the keychain', () => {
  test('gives back what was saved under the key', async () => {
    const saved = new Map<string, string>();
    carryPhone({
      keychain: {
        save: (key, text, done) => {
          saved.set(key, text);
          done();
        },
        verify: (key, _message, done) => done(saved.get(key) ?? ''),
      },
    });
    await saveKey('k', 'secret');
    await expect(verifyKey('k', 'Sign in')).resolves.toBe('secret');
  });

  // The plugin reports success with a boolean, and the wrapper turns false into a rejection
  // without a reason. Both outcomes carry undefined, so only `resolves` and `rejects` tell them
  // apart.
  test('resolves only when the enrolled biometrics have changed', async () => {
    const answer = (hasChanged: boolean) =>
      carryPhone({
        keychain: {
          didFingerprintDatabaseChange: (done: Done<boolean>) => done(hasChanged),
        },
      });
    answer(true);
    await expect(didFingerprintDatabaseChange()).resolves.toBeUndefined();
    answer(false);
    await expect(didFingerprintDatabaseChange()).rejects.toBeUndefined();
  });
});

test('scans with the caller’s options merged over the defaults', async () => {
  const scan = vi.fn((_options, done) => done({ cancelled: false, text: '77' }));
  carryPhone({ barcodeScanner: { scan } });
  await expect(scanBarcode()).resolves.toEqual({ cancelled: false, text: '77' });
  await scanBarcode({ formats: ['ITF'], torchOn: false });
  const options = scan.mock.calls.map(([options]) => options);
  expect(options[0]).toMatchObject({ formats: 'CODE_128,ITF', orientation: 'portrait', torchOn: true });
  // The caller's list replaces the default formats instead of joining them, while the orientation,
  // which the caller leaves out, keeps its default.
  expect(options[1]).toMatchObject({ formats: 'ITF', orientation: 'portrait', torchOn: false });
});

test('never gives a notification an id that the phone already holds', async () => {
  // Earlier tests may have taken ids already.
  const taken = nextNotificationId();
  // The entry without an id becomes NaN in `reserveNotificationIds` and must be filtered out
  // there, or `Math.max` would return NaN for every later id.
  const all = [{ id: taken + 3 }, { id: taken + 7 }, {}];
  const schedule = vi.fn();
  carryPhone({
    localNotifications: {
      hasPermission: (done: Done<boolean>) => done(true),
      getAll: (done: Done<readonly object[]>) => done(all),
      schedule,
    },
  });
  // Called for its side effect: listing reserves the ids found, the highest being `taken + 7`, so
  // the next two are `taken + 8` and `taken + 9`.
  await getScheduledNotifications();
  expect([nextNotificationId(), nextNotificationId()]).toEqual([taken + 8, taken + 9]);
  scheduleLocalNotification({ id: taken + 40, foreground: false });
  expect(nextNotificationId()).toBe(taken + 41);
  // The caller asked for `foreground: false`, but the defaults are spread last and win.
  expect(schedule).toHaveBeenCalledWith({ id: taken + 40, foreground: true });
});

test('clears the badge at zero', () => {
  const badge = { set: vi.fn(), clear: vi.fn() };
  carryPhone({ badge });
  updateBadge(3);
  updateBadge(0);
  expect(badge.set.mock.calls).toEqual([[3]]);
  expect(badge.clear).toHaveBeenCalledTimes(1);
});

test('runs at once when the device is ready, later when it is not yet, never in a browser', () => {
  // A bare event target is enough, since `whenDeviceReady` only adds a listener to it.
  const document = new EventTarget();
  vi.stubGlobal('document', document);
  const handler = vi.fn();
  // Needs a `window` without a phone, so stubs from earlier tests must be gone by now. This
  // handler is dropped, not queued, which is why the event below gives one call and not two.
  whenDeviceReady(handler);
  carryPhone({ isReady: false });
  whenDeviceReady(handler);
  expect(handler).not.toHaveBeenCalled();
  document.dispatchEvent(new Event('deviceready'));
  expect(handler).toHaveBeenCalledTimes(1);
  carryPhone({});
  whenDeviceReady(handler);
  expect(handler).toHaveBeenCalledTimes(2);
});
