/*
 * Checks how the state is gathered, trimmed, written and read back, against an in-memory local
 * storage whose text lives in `entries` and which `isFull` makes refuse writes. Before each test
 * the timers are faked, the storage is emptied and the module registry is reset, so each test has
 * to call `load` for a module that remembers nothing. A test then passes whole trees to
 * `storeState`, lets the gathering time pass by running the timers, and looks at `readStoredState`
 * or at the number of entries. `tree` is the common input, and `stored` is what may be left of it.
 */
import { beforeEach, expect, test, vi } from 'vitest';

const entries = new Map<string, string>();
let isFull = false;

beforeEach(async () => {
  // The gathering delay of one second passes only when a test runs the timers, so a test can look
  // at the storage before and after a write.
  vi.useFakeTimers();
  // The module keeps the pending tree, the timer, the JSON last written and the number of saving
  // steps in variables. Without a reset they would leak into the next test: the one with the full
  // storage ends with all four saving steps in use.
  vi.resetModules();
  entries.clear();
  isFull = false;
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => entries.get(key) ?? null,
    removeItem: (key: string) => entries.delete(key),
    setItem: (key: string, text: string) => {
      // Refuses a write of any size, so one attempt to store goes through all four saving steps,
      // five calls in total, before it gives up.
      if (isFull) throw new Error('QuotaExceededError');
      entries.set(key, text);
    },
  });
});

/**
 * Imports on demand, because a static import would bind one instance of the module for all tests
 * and defeat the reset.
 */
const load = () => import('./storedState');

/**
 * Mixes what may be stored with what may not: a card number, a password, running requests, form
 * flags, and forms whose values must not be kept.
 */
const tree = {
  account: { user: { token: 't1' }, olci: { form: { creditCardNumber: '4111' } } },
  app: { waiting: ['LOGIN'], lastVersion: '1' },
  form: {
    LOGIN: {
      initial: { email: 'ann@example.com' },
      values: { email: 'ann@example.com', password: 'secret', enableBiometrics: true },
      submitFailed: true,
      error: {},
    },
    FEEDBACK: { initial: { contactUser: true }, values: { feedback: 'Good soup', contactUser: true } },
    SIMPLE_LOGIN_VERIFY_DETAILS: { values: { resBoardCC: '7042010010', cabinNumber: '7042' } },
    OLCI_GUEST_INFO: { values: { firstName: 'Ann' } },
    A_FORM_THAT_IS_NOT_LISTED: { values: { firstName: 'Ann' } },
  },
};
/**
 * The login form keeps only its e-mail address, and loses its initial values and flags. The
 * feedback form keeps its initial values too, since it would otherwise replace the draft with
 * them. The other three forms are gone altogether.
 */
const stored = {
  account: { user: { token: 't1' }, olci: { form: {} } },
  app: { lastVersion: '1' },
  form: { LOGIN: { values: { email: 'ann@example.com' } }, FEEDBACK: tree.form.FEEDBACK },
};

test('batches writes, and keeps secrets and running requests out of them', async () => {
  const { readStoredState, storeState } = await load();
  // This tree is never written: the next call replaces it while the timer that this one started
  // keeps running.
  storeState({ ...tree, app: {} });
  storeState(tree);
  // Nothing may reach the storage before the gathering time is over.
  expect(entries.size).toBe(0);
  vi.runAllTimers();
  expect(readStoredState()).toEqual(stored);
});

test('reads the format of earlier versions, and drops their secrets', async () => {
  // Builds the older format, in which each slice is a JSON string inside the JSON. Nothing is
  // trimmed here, so the secrets can only disappear while reading, where each slice goes through
  // the same omissions as before a write.
  const members = Object.entries(tree).map(([name, slice]) => [name, JSON.stringify(slice)]);
  entries.set('persist:root', JSON.stringify(Object.fromEntries(members)));
  expect((await load()).readStoredState()).toEqual(stored);
});

test('keeps running when the storage is full, and writes again once there is space', async () => {
  const { flushStoredState, readStoredState, storeState } = await load();
  isFull = true;
  storeState(tree);
  // The write fails here, and the tree stays pending, but no new timer is set. Another change or a
  // flush has to start the next attempt.
  vi.runAllTimers();
  expect(readStoredState()).toBeUndefined();
  isFull = false;
  flushStoredState();
  // The saving steps stay in force after the failure, yet nothing is missing, because this tree
  // has no cruise, fleet or chat slice for them to make smaller.
  expect(readStoredState()).toEqual(stored);
});

test('a purge also drops what was waiting to be written, and the next change writes everything', async () => {
  const { purgeStoredState, readStoredState, storeState } = await load();
  storeState(tree);
  vi.runAllTimers();
  // Leaves version 2 pending, with its timer running, at the moment of the purge.
  storeState({ ...tree, app: { lastVersion: '2' } });
  purgeStoredState();
  vi.runAllTimers();
  expect(readStoredState()).toBeUndefined();
  // The router is incidental, so this change alone would normally cause no write. It does here
  // because the purge has also forgotten what was last written, so that every lasting branch
  // counts as changed.
  storeState({ ...tree, router: { location: '/events' } });
  vi.runAllTimers();
  expect(readStoredState()).toMatchObject(stored);
});

// Each row changes only incidental branches: the page title and router, a form, or the ship's time
// and the debug slice. The ship's code is a lasting branch and therefore stays the same in the
// last row.
test.each([
  ['another page', { router: { location: '/events' }, app: { lastVersion: '1', pageTitle: 'Events' } }],
  ['a letter', { form: { LOGIN: { values: { email: 'ann@example.org' } } } }],
  ['a minute', { ship: { code: 'AV', time: { shipTimeMillis: 60_000 } }, debug: { actionLog: ['TICK'] } }],
])('%s is written with the next other change, or when the app is left', async (_what, change) => {
  const { flushStoredState, readStoredState, storeState } = await load();
  const before = { ...tree, ship: { code: 'AV', time: { shipTimeMillis: 0 } } };
  const after = { ...before, ...change };
  const storing = (state: object) => {
    storeState({ ...state });
    vi.runAllTimers();
    return readStoredState();
  };
  const first = storing(before);
  // The timer has run, but no lasting branch differs, so the entry is still the first one and the
  // change stays pending.
  expect(storing(after)).toEqual(first);
  // A flush counts as leaving the app and writes the pending tree even though only incidental
  // branches have changed.
  flushStoredState();
  const left = readStoredState();
  expect(left).toMatchObject(change);

  // The new cart is a lasting change, so this write puts the incidental values of `before` back
  // into the storage. The next write can then show that those of `after` go along when the cart
  // changes again.
  storing({ ...before, cruise: { cart: ['a tour'] } });
  expect(storing({ ...after, cruise: { cart: [] } })).toEqual({ ...left, cruise: { cart: [] } });
});

test('data that has loaded again unchanged is not written again', async () => {
  const { storeState } = await load();
  storeState(tree);
  vi.runAllTimers();
  // Empties the storage behind the module's back. The module still remembers the JSON that it
  // wrote, so any entry that appears from now on must come from a second write.
  entries.clear();
  // The clone consists of new objects, so the JSON remembered for the old ones is not found and is
  // made again. Only the comparison of the texts can tell that nothing has changed.
  storeState(structuredClone(tree));
  vi.runAllTimers();
  expect(entries.size).toBe(0);
});

test('unreadable stored state is ignored', async () => {
  // The JSON breaks off after the first key, so parsing throws. The reader has to catch that and
  // answer as if nothing were stored.
  entries.set('persist:root', '{"app":');
  expect((await load()).readStoredState()).toBeUndefined();
});
