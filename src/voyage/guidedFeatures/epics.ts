import { isAnyOf } from '@reduxjs/toolkit';
import { concat, filter, map, mergeMap, timer } from 'rxjs';
import { applicationResume, applicationStart, doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { guidedFeatureActions } from '~/core/actions/guidedFeatures';
import { loginSuccess } from '~/core/actions/session';
import { updateShipTime } from '~/core/actions/ship';
import { GUIDED_FEATURE_STATUSES } from '~/core/constants/guidedFeatures';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import { resultsOf, type SearchReply } from '~/core/helpers/contentRecords';
import { logEpic } from '~/core/log';
import { activeGuidedFeature, appGuidedFeatures } from '~/state/app';
import { type DueGuide, guidesDueToday, isDueToday } from './guidesDueToday';

const { OPENED, SCHEDULED } = GUIDED_FEATURE_STATUSES;
const { guidedFeatureClearActive, guidedFeatureSetActive } = guidedFeatureActions.activeActions;
const { fetchGuidedPages, fetchGuidedPagesSuccess } = guidedFeatureActions.featureActions;
const {
  fetchGuidedFeatureSchedule,
  fetchGuidedFeatureScheduleSuccess,
  scheduleAllGuidedFeatures,
  setScheduledFeatureStatus,
} = guidedFeatureActions.scheduleActions;

const fetchGuidedFeatures = createContentRequestEpic({
  name: 'fetchGuidedFeatures',
  triggeringActions: [applicationResume, applicationStart, fetchGuidedPages],
  waitingIdentifier: fetchGuidedPages.type,
  contentPath: (_action, _state, { anchorSearch }) => anchorSearch({ type: 'guidedPages' }),
  successActionCreator: (reply: SearchReply) => fetchGuidedPagesSuccess(resultsOf(reply)),
});

const fetchGuidedFeaturesSchedule = createContentRequestEpic({
  name: 'fetchGuidedFeaturesSchedule',
  triggeringActions: [
    applicationResume,
    applicationStart,
    fetchGuidedPagesSuccess,
    fetchGuidedFeatureSchedule,
  ],
  waitingIdentifier: fetchGuidedFeatureSchedule.type,
  contentPath: (_action, _state, { anchorSearch }) =>
    anchorSearch({ type: 'guidedFeaturesSchedule', query: 'data.active:true' }),
  successActionCreator: (reply: SearchReply) => fetchGuidedFeatureScheduleSuccess(resultsOf(reply)),
});

/** The guest's booking and the ship's time often arrive after the schedule, so they start a run too. */
const startsRun = isAnyOf(
  applicationResume,
  applicationStart,
  fetchGuidedFeatureScheduleSuccess,
  scheduleAllGuidedFeatures,
  loginSuccess,
  updateShipTime,
);

/**
 * Every run arms its own timers. The first one to fire opens the guide; the others find it no longer scheduled. A timer
 * stands still while the phone sleeps, and may fire on a later day.
 */
const scheduleGuidedFeature: AppEpic = (action$, state$) => {
  const arm = ({ scheduleId, featureId, label, delay }: DueGuide) => {
    logEpic('schedule', label);
    return concat(
      [
        startWaitingFor(scheduleAllGuidedFeatures.type),
        setScheduledFeatureStatus(scheduleId, SCHEDULED),
        doneWaitingFor(scheduleAllGuidedFeatures.type),
      ],
      timer(delay).pipe(
        filter(
          () =>
            appGuidedFeatures(state$.value)?.schedule[scheduleId]?.status === SCHEDULED &&
            isDueToday(state$.value, scheduleId),
        ),
        mergeMap(() => {
          logEpic('Trigger feature', label);
          return [
            guidedFeatureSetActive(featureId, scheduleId),
            setScheduledFeatureStatus(scheduleId, OPENED),
          ];
        }),
      ),
    );
  };

  return action$.pipe(
    filter(startsRun),
    mergeMap(action =>
      guidesDueToday(state$.value, scheduleAllGuidedFeatures.match(action) ? action.payload : undefined),
    ),
    mergeMap(arm),
  );
};

/**
 * Closes a scheduled guide that opened on an earlier day, perhaps while nobody looked at the phone. It is not closed at
 * midnight, because the guest may be reading it.
 */
const closeGuideOfEarlierDay: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(isAnyOf(applicationResume, applicationStart)),
    filter(() => {
      const scheduleId = activeGuidedFeature(state$.value)?.scheduleId;
      return scheduleId !== undefined && !isDueToday(state$.value, scheduleId);
    }),
    map(() => guidedFeatureClearActive()),
  );

export const guidedFeatureEpics: readonly AppEpic[] = [
  fetchGuidedFeatures,
  fetchGuidedFeaturesSchedule,
  scheduleGuidedFeature,
  closeGuideOfEarlierDay,
];
