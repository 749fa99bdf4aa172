import type { MigrationManifest, PersistedState } from 'redux-persist';
import { isRecord } from '~/core/helpers/records';

/** Returns a copy of the state with the value set at the path. Missing objects along the path are created. */
const setIn = (tree: unknown, [key, ...rest]: readonly string[], value: unknown): unknown => {
  if (key === undefined) return value;
  const record = isRecord(tree) ? tree : {};
  return { ...record, [key]: setIn(record[key], rest, value) };
};

/** Creates a migration that sets the values at the given paths. */
const setting = (values: Readonly<Record<string, unknown>>) => (state: PersistedState) =>
  Object.entries(values).reduce<unknown>(
    (tree, [path, value]) => setIn(tree, path.split('.'), value),
    state,
  ) as PersistedState;

const closed = { isOpen: false };

/** The redux-persist migrations, by the version that each one produces. Never change a released migration. */
export const STATE_MIGRATIONS: MigrationManifest = {
  0: state => state,
  1: setting({ 'account.schedule.DINING_EVENT': [], 'cruise.spa.selectedAvailability': {} }),
  2: setting({
    'app.modals.wifi': closed,
    'app.modals.ocli': { error: { message: {} }, isOpen: false, formName: '' },
  }),
  3: setting({
    'app.eventActivities': { filterType: 'SHOW_ALL', status: {} },
    'cruise.eventActivities': [],
  }),
  4: setting({ 'app.modals.drawerModal': closed, 'app.dailyPlanner': {} }),
  5: setting({ 'cruise.ports': [] }),
  6: setting({ 'app.homepage.offersCarousel': [], 'app.homepage.overflowCarousel': [] }),
  7: setting({
    'app.homepage.copyBlock': {},
    'app.homepage.cruise101': [],
    'app.modals.venueHours': closed,
    'app.modals.homePortInfo': closed,
    'app.modals.itineraryPortInfo': closed,
    'app.modals.appUpdate': { lastAlertDate: null, displayAlert: false },
  }),
};
