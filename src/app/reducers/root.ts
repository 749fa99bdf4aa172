/*
 * Merges the reducers of all branches into one root reducer and puts a reset step before them.
 * Each action goes through `trimState` first, and the slices then reduce the state that it
 * returns, so a slice sees the trimmed state and not the one before it.
 */
import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { crew } from '~/account/crew/reducer';
import { chat } from '~/messaging/chat/reducer';
import type { RootState } from '~/state/types/root';
import { fleetMapReducer } from '~/voyage/fleetMap/mapReducer';
import { shipData } from '~/voyage/fleetMap/reducer';
import { routerReducer } from '../store/history';
import { account } from './account';
import { app } from './app';
import { cruise } from './cruise';
import { debug } from './debug';
import { device } from './device';
import { form } from './form';
import { intl } from './intl';
import { trimState } from './resets';
import { ship } from './ship';

/**
 * These keys are the branches of `RootState`. The fleet map's two reducers share the one branch
 * `fleet`.
 */
const slices = combineReducers({
  account,
  app,
  chat,
  crew,
  cruise,
  debug,
  device,
  fleet: combineReducers({ map: fleetMapReducer, shipData }),
  form,
  intl,
  ship,
  router: routerReducer,
});

/** On a reset action the state is trimmed first, and then every slice reducer sees the action too. */
export const rootReducer = (state: RootState | undefined, action: UnknownAction): RootState =>
  slices(trimState(state, action), action);
