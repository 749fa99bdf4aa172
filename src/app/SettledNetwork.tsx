import type { Store } from '@reduxjs/toolkit';
import { type ReactNode, useMemo } from 'react';
import { Provider, useStore } from 'react-redux';
import { withSettledNetwork } from '~/state/featureState';
import type { RootState } from '~/state/types/root';

const withSettledState = (store: Store<RootState>): Store<RootState> => ({
  ...store,
  getState: () => withSettledNetwork(store.getState()),
});

/**
 * Gives its children the store with the last settled network while the network is checked. Epics and thunks read the
 * actual one.
 */
export const SettledNetwork = ({ children }: { children: ReactNode }) => {
  const store = useStore<RootState>();
  return <Provider store={useMemo(() => withSettledState(store), [store])}>{children}</Provider>;
};
