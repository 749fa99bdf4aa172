/*
 * Compares the fleet code kept in storage with that of this build and, if they differ, resets the
 * store and then purges what was persisted. The new code is written only after the purge, so a
 * purge that fails is tried again at the next start.
 */
import type { Store } from '@reduxjs/toolkit';
import type { Persistor } from 'redux-persist';
import { resetState, updateVersion } from '~/core/actions/app';
import { logApp } from '~/core/log';
import { JsonStorage } from '~/core/storage';
import { FLEET_CODE } from '~/settings';
import type { RootState } from '~/state/types/root';

const ENTRY = 'brand';

const purge = async (store: Store<RootState>, persistor: Persistor) => {
  const { lastVersion } = store.getState().app;
  store.dispatch(resetState());
  // The version was read before the reset and is put back, so the store still holds it afterwards.
  if (lastVersion) store.dispatch(updateVersion(lastVersion));
  await persistor.purge();
};

/** Purges the stored state if a build for another fleet has written it. */
export const checkFleet = async (store: Store<RootState>, persistor: Persistor) => {
  try {
    const storedFleet = JsonStorage.read(ENTRY);
    if (storedFleet === FLEET_CODE) return;
    // Any value that is not a string purges nothing. The code is then just written.
    if (typeof storedFleet === 'string') {
      logApp('Brand changed (%s to %s), purging persisted state', storedFleet, FLEET_CODE);
      await purge(store, persistor);
    }
    JsonStorage.write(ENTRY, FLEET_CODE);
  } catch (error) {
    logApp('The fleet could not be stored', error);
  }
};
