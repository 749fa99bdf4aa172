import { createAction, createAsyncThunk, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit';
import type { DateTime } from 'luxon';
import type { CrewAppreciationSelection } from '~/state/types/modals';

type Dispatchable = UnknownAction | ThunkAction<unknown, unknown, unknown, UnknownAction>;

/** Sets the state of a dialog that is opened by code other than the screen that renders it. */
const setModalState = <Modal extends string>(modal: Modal) =>
  createAction<boolean, `${Modal}/setModalState`>(`${modal}/setModalState`);

export const barclaysModalActions = { setModalState: setModalState('barclays') };
export const wifiModalActions = { setModalState: setModalState('modalWiFi') };
export const venueHoursModalActions = { setModalState: setModalState('venueHours') };
export const homePortInfoModalActions = { setModalState: setModalState('homePortInfo') };
export const itineraryPortInfoModalActions = { setModalState: setModalState('itineraryPortInfo') };

export const drawerModalActions = {
  setModalState: setModalState('drawerModal'),
  /** Dispatches the actions in their order, each after the one before has finished. */
  resolveDrawerModal: createAsyncThunk(
    'drawerModal/resolve',
    async ({ actions = [] }: { actions?: readonly Dispatchable[] }, { dispatch }) => {
      for (const action of actions) await dispatch(action);
    },
  ),
};

export const appUpdateActions = {
  /** An app update was found. The payload is the current time. */
  promptAppUpdate: createAction<DateTime>('appUpdate/promptAppUpdate'),
  hideAlert: createAction('appUpdate/hideAlert'),
};

export const crewAppreciationModalActions = {
  setModalState: setModalState('crewAppreciation'),
  setReminder: createAction<boolean>('crewAppreciation/setReminder'),
  setReminderData: createAction<CrewAppreciationSelection>('crewAppreciation/setReminderData'),
  setLastTimeLaunched: createAction<string>('crewAppreciation/setLastTimeLaunched'),
  reset: createAction('crewAppreciation/reset'),
  /** Asks the server what the guest has chosen. */
  getAppreciationSelection: createAction('getAppreciationSelection'),
  /** Asks again while the form stays as it is. */
  rereadSelection: createAction('crewAppreciation/rereadSelection'),
};

export const olciModalActions = {
  setModalState: setModalState('modalOLCI'),
  /** A check-in form could not be saved. */
  setModalErrorMessage: createAction<{ error?: { message?: string } }>('modalOLCI/setModalErrorMessage'),
  resetModalState: createAction('modalOLCI/resetModalState'),
};
