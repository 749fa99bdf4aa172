import { isAnyOf } from '@reduxjs/toolkit';
import {
  debounceTime,
  defaultIfEmpty,
  distinctUntilChanged,
  exhaustMap,
  filter,
  first,
  map,
  merge,
  startWith,
  takeUntil,
} from 'rxjs';
import { applicationResume, applicationStart, doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { crewAppreciationSubmitActions } from '~/core/actions/crewAppreciation';
import { crewAppreciationModalActions } from '~/core/actions/modals';
import { navigateReplace } from '~/core/actions/navigation';
import { logout, logoutComplete } from '~/core/actions/session';
import { path } from '~/core/api/path';
import { asClient, jsonBody } from '~/core/api/requests';
import type { RequestFailure } from '~/core/api/types';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import { reportFailure } from '~/core/epics/reportFailure';
import { isFailureOf, shipReachedAfter } from '~/core/epics/triggers';
import type { AppAction, AppEpic } from '~/core/epics/types';
import { isRecord } from '~/core/helpers/records';
import { logApp } from '~/core/log';
import { messages } from '~/messages/messages';
import { crewAppreciationError, userInfoPrincipal } from '~/state/account/account';
import { crewAppreciationSelection } from '~/state/modals';
import type { CrewAppreciationSelection } from '~/state/types/modals';
import type { RootState } from '~/state/types/root';
import { appWaitingV2, isWaitingFor } from '~/state/waiting';
import { isInCrewAppreciation } from './isInCrewAppreciation';

const { getAppreciationSelection, rereadSelection, setModalState, setReminder, setReminderData } =
  crewAppreciationModalActions;
const { finalizeContribution, submitContribution, submitContributionFailure } = crewAppreciationSubmitActions;

const SUBMIT_DELAY_MS = 500;

const showSorry = () => [submitContributionFailure(true), setModalState(true)];
const hasPrincipal = (_action: AppAction, state: RootState) => Boolean(userInfoPrincipal(state));

const SELECTION_REQUEST = 'getCrewAppreciationData';
const selectionRequest = {
  name: SELECTION_REQUEST,
  apiPath: (_action: AppAction, state: RootState) =>
    path`/guest/v1.0.0/crewAppreciationSelection/${userInfoPrincipal(state) ?? ''}`,
  apiOptions: asClient('ship', { headers: { 'Content-Type': 'application/json' } }),
  successActionCreator: (selection: CrewAppreciationSelection, state: RootState) => {
    if (!isRecord(selection)) throw new TypeError('The server has sent no selection');
    const needsReminder = selection.selectionMade === false && !isInCrewAppreciation(state);
    return [needsReminder && setReminder(true), setReminderData(selection)];
  },
  failureActionCreator: (error: RequestFailure, _state: RootState, action: AppAction) => {
    logApp('crewAppreciationData error', error.data);
    // The message replaces the form, so only the form's own load may show it.
    return getAppreciationSelection.match(action) && showSorry();
  },
  waitingIdentifier: getAppreciationSelection.type,
};

const getSelectionAtStart = createRequestEpic({
  ...selectionRequest,
  triggeringActions: [applicationStart, rereadSelection],
  quietTriggers: [rereadSelection],
  cancellingActions: [getAppreciationSelection],
  options: { filter: hasPrincipal },
});

/** The form must never offer a choice that was made already, so its load has no throttle. */
const getFreshSelection = createRequestEpic({
  ...selectionRequest,
  triggeringActions: [getAppreciationSelection],
  options: { filter: hasPrincipal, throttle: { time: 0 } },
});

/**
 * While this phone was locked, the guest may have chosen on another one. The Wi-Fi may join only after the resume. A form
 * that was still loading loads again, because the phone may have cut its request.
 */
const rereadAfterResume: AppEpic = (action$, state$) =>
  merge(
    action$.pipe(filter(applicationResume.match)),
    shipReachedAfter(action$, isFailureOf(SELECTION_REQUEST)),
  ).pipe(
    map(() =>
      isWaitingFor(getAppreciationSelection.type)(state$.value)
        ? getAppreciationSelection()
        : rereadSelection(),
    ),
  );

const isReadingSelection = (state: RootState) =>
  appWaitingV2(state, [getAppreciationSelection.type, rereadSelection.type]);

/** A guest who has opened the form again and reads that it failed must not be charged. */
const isStillWanted = (state: RootState) =>
  !crewAppreciationSelection(state)?.selectionMade && !crewAppreciationError(state);

/**
 * Sends the guest's choice, even after they have left the form. A running read may first say that they have chosen on
 * another phone. Meanwhile the form stays covered, because this waits under the name of the request that follows.
 */
const submitOnceRead: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(finalizeContribution.match),
    exhaustMap(({ payload }) =>
      state$.pipe(
        map(isReadingSelection),
        distinctUntilChanged(),
        debounceTime(SUBMIT_DELAY_MS),
        first(isReading => !isReading),
        // When another guest signs in without a sign-out, only `logoutComplete` comes.
        takeUntil(action$.pipe(filter(isAnyOf(logout, logoutComplete)))),
        filter(() => isStillWanted(state$.value)),
        map(() => submitContribution(payload)),
        defaultIfEmpty(doneWaitingFor(submitContribution.type)),
        startWith(startWaitingFor(submitContribution.type)),
      ),
    ),
  );

const submitCrewAppreciation = createWriteEpic({
  name: 'submitCrewAppreciation',
  triggeringActions: [submitContribution],
  type: 'postJson',
  apiPath: '/guest/v1.0.0/addCrewAppreciation',
  apiOptions: ({ payload: { finalAmount, optingIn, usingCustomAmount } }, state) =>
    jsonBody('ship', {
      amount: finalAmount,
      fidelioId: userInfoPrincipal(state),
      optingIn,
      usingCustomAmount,
    }),
  successActionCreator: (_reply, state, { payload }) => [
    navigateReplace({ pathname: '/crewAppreciation/confirmation', state: { ...payload } }),
    // The reminder has to stay away even if the following load fails.
    setReminderData({ ...crewAppreciationSelection(state), selectionMade: true }),
    getAppreciationSelection(),
  ],
  failureActionCreator: (error, state, { meta }) => [
    reportFailure(messages.crewAppreciationReminderMessage, state, meta.form, error),
    showSorry(),
  ],
});

export const crewAppreciationEpics: readonly AppEpic[] = [
  getSelectionAtStart,
  getFreshSelection,
  rereadAfterResume,
  submitOnceRead,
  submitCrewAppreciation,
];
