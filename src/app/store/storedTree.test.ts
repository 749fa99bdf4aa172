/*
 * Exercises the two stages that a stored tree passes at start-up: the real migrations bring it up
 * to date, then mergeStoredState combines it with the state in the store. The stages are tested
 * separately, and the merge cases use small made-up trees.
 */
import { createMigrate } from 'redux-persist';
import { expect, test } from 'vitest';
import { mergeStoredState } from './mergeStoredState';
import { STATE_MIGRATIONS } from './migrations';

const migrate = createMigrate(STATE_MIGRATIONS, { debug: false });

test('an old tree takes only the steps that it lacks', async () => {
  const tree = { app: { homepage: { config: { a: 1 } } }, cruise: { ports: ['old'] } };
  // From version 5 to 7 only steps 6 and 7 run. Step 5, which empties cruise.ports, is skipped, so
  // 'old' survives.
  const migrated = await migrate({ ...tree, _persist: { version: 5, rehydrated: true } } as never, 7);
  expect(migrated).toMatchObject({
    cruise: { ports: ['old'] },
    app: {
      homepage: { config: { a: 1 }, offersCarousel: [] },
      modals: { appUpdate: { displayAlert: false } },
    },
  });
  // Without _persist the tree counts as version -1, so every step runs and step 5 empties the
  // ports.
  expect(await migrate(tree as never, 7)).toMatchObject({ cruise: { ports: [], eventActivities: [] } });
});

test.each([
  ['a missing member keeps its initial value', { a: 1, b: 2 }, { a: 3 }, { a: 3, b: 2 }],
  ['a stored list replaces the initial one whole', { list: [1, 2, 3] }, { list: [9] }, { list: [9] }],
  ['a record never takes the place of a list', { list: [1] }, { list: { a: 1 } }, { list: [1] }],
  ['a list never takes the place of a record', { map: { a: 1 } }, { map: [] }, { map: { a: 1 } }],
  ['what started empty takes anything', { value: null }, { value: { a: 1 } }, { value: { a: 1 } }],
])('%s', (_case, initial, stored, expected) => {
  // The same object serves as the state before and after the reducers, so nothing counts as
  // changed and stored values may win.
  const before = { app: initial } as never;
  expect(mergeStoredState({ app: stored }, before, before)).toEqual({ app: expected });
});

// The log is a different array after the reducers ran, so it is kept. isOn is false both times, so
// the stored true replaces it.
test('what the reducers changed meanwhile wins over the stored tree, and nothing else', () => {
  const before = { debug: { log: [], isOn: false } } as never;
  const reduced = { debug: { log: ['restored'], isOn: false } } as never;
  const merged = mergeStoredState({ debug: { log: ['old'], isOn: true } }, before, reduced);
  expect(merged).toEqual({ debug: { log: ['restored'], isOn: true } });
});
