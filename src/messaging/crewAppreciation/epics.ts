import { filter, map, merge } from 'rxjs';
import { applicationResume, applicationStart } from '~/core/actions/app';
import { crewAppreciationSubmitActions } from '~/core/actions/crewAppreciation';
import { formFailed } from '~/core/actions/forms';
import { crewAppreciationModalActions } from '~/core/actions/modals';
import { navigateReplace } from '~/core/actions/navigation';
import { path } from '~/core/api/path';
import { asClient, jsonBody } from '~/core/api/requests';
import type { RequestFailure } from '~/core/api/types';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import { isFailureOf, shipReachedAfter } from '~/core/epics/triggers';
import type { AppAction, AppEpic } from '~/core/epics/types';
import { isRecord } from '~/core/helpers/records';
import { logApp } from '~/core/log';
import { userInfoPrincipal } from '~/state/account/account';
import { crewAppreciationSelection } from '~/state/modals';
import type { CrewAppreciationSelection } from '~/state/types/modals';
import type { RootState } from '~/state/types/root';
import { isWaitingFor } from '~/state/waiting';
import { isInCrewAppreciation } from './isInCrewAppreciation';

const { getAppreciationSelection, rereadSelection, setModalState, setReminder, setReminderData } =
  crewAppreciationModalActions;
const { submitContribution, submitContributionFailure } = crewAppreciationSubmitActions;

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
  failureActionCreator: (error, _state, { meta }) => [formFailed(meta.form, error), showSorry()],
});

export const crewAppreciationEpics: readonly AppEpic[] = [
  getSelectionAtStart,
  getFreshSelection,
  rereadAfterResume,
  submitCrewAppreciation,
];
