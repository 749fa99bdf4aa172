/*
 * Checks `JsonStorage` against a local storage backed by a map, which the test also reads and
 * fills directly.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { JsonStorage } from './storage';

const entries = new Map<string, string>();

beforeEach(() =>
  vi.stubGlobal('localStorage', {
    // Null for a missing key, as in a browser; `read` tells missing from corrupt by it.
    getItem: (key: string) => entries.get(key) ?? null,
    setItem: (key: string, text: string) => entries.set(key, text),
    removeItem: (key: string) => entries.delete(key),
  }),
);

test('reads back what it wrote, and does not throw on a missing or corrupt entry', () => {
  JsonStorage.write('brand', 'QEL');
  expect(JsonStorage.read('brand')).toBe('QEL');
  JsonStorage.write('brand', undefined);
  expect(entries.has('brand')).toBe(false);
  expect(JsonStorage.read('brand')).toBeNull();
  // JSON cut off midway makes the parser throw.
  entries.set('kiosk', '{"kioskMode');
  expect(JsonStorage.read('kiosk')).toEqual({});
});
