/*
 * Reads the network and feature state as if a running connection check made the network pending.
 * The ordinary selectors run on a changed copy, so the stored state keeps its real network.
 */
import { NETWORK_STATES } from '~/core/constants/states';
import { isCheckingNetwork, network } from './app';
import { userFeatureState } from './featureState';
import type { RootState } from './types/root';

/** What epics see, for the developer tools among the screens. */
const withActualNetwork = (state: RootState): RootState =>
  isCheckingNetwork(state) ? { ...state, app: { ...state.app, network: NETWORK_STATES.PENDING } } : state;
export const actualNetwork = (state: RootState) => network(withActualNetwork(state));
export const actualFeatureState = (state: RootState) => userFeatureState(withActualNetwork(state));
