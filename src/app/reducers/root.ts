import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { chat } from '~/messaging/chat/reducer';
import type { CrewState } from '~/state/types/crew';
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
import { hold } from './hold';
import { intl } from './intl';
import { trimState } from './resets';
import { ship } from './ship';

const initialCrew: CrewState = {
  users: [],
  selectedUsers: { primaryUser: [], additionalUsers: [], principal: null },
  userSchedule: { guestExcursions: [], loaded: false },
  status: null,
  error: null,
};

const slices = combineReducers({
  account,
  app,
  chat,
  crew: hold(initialCrew),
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
