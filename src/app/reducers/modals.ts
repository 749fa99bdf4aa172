/*
 * Holds the open or closed state of the app's modals, one branch for each. Plain modals share a
 * small reducer factory, while the update alert, the crew appreciation and the check-in error
 * carry data of their own and have their own reducers. All of them are combined into one `modals`
 * branch at the end.
 */
import type { ActionCreatorWithPayload } from '@reduxjs/toolkit';
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import {
  appUpdateActions,
  barclaysModalActions,
  crewAppreciationModalActions,
  drawerModalActions,
  homePortInfoModalActions,
  itineraryPortInfoModalActions,
  olciModalActions,
  venueHoursModalActions,
  wifiModalActions,
} from '~/core/actions/modals';
import { messages } from '~/messages/messages';
import type { ModalSwitch, ModalsState } from '~/state/types/modals';

/**
 * Makes a separate reducer for each set of actions. It listens to that set's own `setModalState`,
 * so opening one modal leaves the others as they are.
 */
const switchedBy = ({ setModalState }: { setModalState: ActionCreatorWithPayload<boolean> }) =>
  createReducer<ModalSwitch>({ isOpen: false }, builder =>
    builder.addCase(setModalState, (_state, { payload }) => ({ isOpen: payload })),
  );

/** Asks for an update at most once a day, however often one is found. */
const appUpdate = createReducer<ModalsState['appUpdate']>(
  { lastAlertDate: null, displayAlert: false },
  builder =>
    builder
      .addCase(appUpdateActions.promptAppUpdate, (state, { payload }) => {
        // Year, month and day in this order compare correctly as text: '20250601' is greater than
        // '20250531'. A second find on the same day returns the old state, so an alert that was
        // hidden stays hidden until the next day.
        const today = payload.toFormat('yyyyMMdd');
        const isNewDay = !state.lastAlertDate || today > state.lastAlertDate;
        return isNewDay ? { lastAlertDate: today, displayAlert: true } : state;
      })
      .addCase(appUpdateActions.hideAlert, state => ({ ...state, displayAlert: false })),
);

const noAppreciation: ModalsState['crewAppreciation'] = {
  isOpen: false,
  reminder: { isOpen: false, data: {}, lastTimeLaunched: null },
};

/**
 * The reminder is nested, so its cases copy both levels. Without the inner copy, opening the
 * reminder would lose its data and the time of its last launch.
 */
const crewAppreciation = createReducer(noAppreciation, builder =>
  builder
    .addCase(crewAppreciationModalActions.setModalState, (state, { payload }) => ({
      ...state,
      isOpen: payload,
    }))
    .addCase(crewAppreciationModalActions.setReminder, (state, { payload }) => ({
      ...state,
      reminder: { ...state.reminder, isOpen: payload },
    }))
    .addCase(crewAppreciationModalActions.setReminderData, (state, { payload }) => ({
      ...state,
      reminder: { ...state.reminder, data: payload },
    }))
    .addCase(crewAppreciationModalActions.setLastTimeLaunched, (state, { payload }) => ({
      ...state,
      reminder: { ...state.reminder, lastTimeLaunched: payload },
    }))
    .addCase(crewAppreciationModalActions.reset, () => noAppreciation),
);

const noCheckInError: ModalsState['olci'] = { error: { message: {} }, isOpen: false };

const olci = createReducer(noCheckInError, builder =>
  builder
    .addCase(olciModalActions.setModalState, (state, { payload }) => ({ ...state, isOpen: payload }))
    .addCase(olciModalActions.setModalErrorMessage, (_state, { payload: { error } }) => {
      // The error is recognised by its text, so the comparison depends on the default wording of
      // `exceptionOccurred`. Any other text, or no error at all, gives `OlciSyncError`. Either way
      // the modal opens in the same step.
      const isKnown = error?.message === messages.exceptionOccurred.defaultMessage;
      const message = isKnown ? messages.yourDetailsWereNotSaved : messages.OlciSyncError;
      return { error: { message }, isOpen: true };
    })
    .addCase(olciModalActions.resetModalState, () => noCheckInError),
);

export const modals = combineReducers({
  appUpdate,
  crewAppreciation,
  barclays: switchedBy(barclaysModalActions),
  drawerModal: switchedBy(drawerModalActions),
  homePortInfo: switchedBy(homePortInfoModalActions),
  itineraryPortInfo: switchedBy(itineraryPortInfoModalActions),
  olci,
  venueHours: switchedBy(venueHoursModalActions),
  wifi: switchedBy(wifiModalActions),
});
