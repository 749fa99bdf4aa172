import type { Store, UnknownAction } from '@reduxjs/toolkit';
import { createMigrate, type PersistConfig, type Persistor, persistStore } from 'redux-persist';
import { flushStoredState, purgeStoredState, readStoredState, storeState } from '~/core/storedState';
import type { RootState } from '~/state/types/root';
import { mergeStoredState } from './mergeStoredState';
import { STATE_MIGRATIONS } from './migrations';

/** `core/storedState` reads and writes the stored state as a whole, and batches the writes. */
const storage = {
  getItem: async () => readStoredState(),
  setItem: async (_key: string, tree: Readonly<Record<string, unknown>>) => storeState(tree),
  removeItem: async () => purgeStoredState(),
};

export const persistConfig: PersistConfig<RootState> = {
  key: 'root',
  storage,
  getStoredState: storage.getItem as PersistConfig<RootState>['getStoredState'],
  serialize: false,
  blacklist: ['intl'],
  version: Math.max(...Object.keys(STATE_MIGRATIONS).map(Number)),
  migrate: createMigrate(STATE_MIGRATIONS, { debug: false }),
  stateReconciler: mergeStoredState,
};

/** Writes pending changes at once, because the page may be closed at any moment. */
export const flushState = (persistor: Persistor) => {
  persistor.flush();
  flushStoredState();
};

/** Resolves when the stored state has been read, migrated and merged in. */
export const startPersistence = (store: Store<RootState, UnknownAction>): Promise<Persistor> =>
  new Promise(resolve => {
    const persistor = persistStore(store, null, () => resolve(persistor));
    document.addEventListener('visibilitychange', () => {
      if (document.visibilityState === 'hidden') flushState(persistor);
    });
    window.addEventListener('pagehide', () => flushState(persistor));
  });
