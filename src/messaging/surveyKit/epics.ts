/*
 * Starts the survey kit, passes log levels to it and announces surveys in the inbox. A start is
 * tried when the feature flags arrive, when the app resumes and on request, and it ends in a
 * success or failure action. Independently of that, changes to schedule, party or prebooking
 * notifications rebuild the survey messages from the current state. These go out as if they had
 * been fetched, through the inbox's own success action.
 */
import { isAnyOf } from '@reduxjs/toolkit';
import { ofType } from 'redux-observable';
import { catchError, EMPTY, filter, from, ignoreElements, map, mergeMap, switchMap, tap } from 'rxjs';
import { applicationResume } from '~/core/actions/app';
import { getPartySuccess } from '~/core/actions/bookings';
import { epicError } from '~/core/actions/errors';
import { loadFeatureFlagsSuccess } from '~/core/actions/flags';
import { messagesActions } from '~/core/actions/inbox';
import { refreshPrebookingNotificationsSuccess } from '~/core/actions/notifications';
import { populateUserSchedule } from '~/core/actions/schedule';
import { surveyKitActions } from '~/core/actions/surveyKit';
import { INBOX_TYPE_MESSAGE } from '~/core/constants/inbox';
import type { AppAction, AppEpic, Formatter } from '~/core/epics/types';
import { logApp } from '~/core/log';
import { isInsideBridge } from '~/core/phone/device';
import {
  hasSurveyKit,
  initializeSurveyKit,
  setSurveyKitLogLevel,
  surveyKitToken,
} from '~/core/phone/surveyKit';
import { messages } from '~/messages/messages';
import { isFeatureOn } from '~/state/app';
import { isSurveyKitInitialized } from '~/state/cruise';
import type { InboxMessage } from '~/state/types/inbox';
import { userShorex } from '~/state/voyage/schedule';
import type { Reminder } from '../notifications/reminders';
import { buildMedalliaSurveyNotification } from '../notifications/shorexReminders';

const { initializeMedallia, initializeMedalliaFailure, initializeMedalliaSuccess, setLogLevel } =
  surveyKitActions;

/**
 * A string, because it is searched for in the serialized error, whatever shape that has.
 */
const ALREADY_INITIALIZED = '1003';

/** The kit may quote its token, and its answers are logged, stored and reported. */
const withoutToken = (answer: unknown, token: string): unknown => {
  // An Error would serialize to an empty object, so its message is taken instead. An undefined
  // answer has no JSON text and is returned as undefined. The token must not be empty, which the
  // epic checks before it starts the kit.
  const text = JSON.stringify(answer instanceof Error ? answer.message : answer);
  return text && JSON.parse(text.replaceAll(token, '***'));
};

/**
 * Expects an error whose token is already masked, because a token that happens to contain 1003
 * would otherwise turn a refusal into a success.
 */
const afterFailure = (error: unknown, action: AppAction): AppAction[] => {
  logApp('Failed to initialize medallia', error);
  if (JSON.stringify(error)?.includes(ALREADY_INITIALIZED)) {
    logApp('Medallia already initialized. Returning success.');
    return [initializeMedalliaSuccess(error)];
  }
  return [
    epicError('initializeMedalliaEpic', { action, error, description: 'Failed to initialize Medallia' }),
    initializeMedalliaFailure(error),
  ];
};

/**
 * A kit that is already initialized is started again on each trigger, and its 1003 answer then
 * counts as success. With switchMap a new trigger drops the answer of an attempt that is still
 * running, though the call to the kit itself goes on.
 */
const initializeMedalliaEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(isAnyOf(loadFeatureFlagsSuccess, applicationResume, initializeMedallia)),
    switchMap(action => {
      const isEnabled = isFeatureOn('MEDALLIA_SHOREX_SURVEY')(state$.value);
      const token = surveyKitToken();
      // Logs whether there is a token, not the token itself.
      logApp('survey kit', {
        isEnabled,
        isInsideBridge: isInsideBridge(),
        hasKit: hasSurveyKit(),
        isConfigured: Boolean(token),
        initialized: isSurveyKitInitialized(state$.value),
      });
      if (!isEnabled || !hasSurveyKit() || !token) return EMPTY;
      // The error is caught inside the inner stream. Caught outside, one failed start would end
      // the epic, and a later resume could not try again.
      return from(initializeSurveyKit(token)).pipe(
        tap(() => logApp('Medallia Initialized')),
        map(result => initializeMedalliaSuccess(withoutToken(result, token))),
        catchError(error => afterFailure(withoutToken(error, token), action)),
      );
    }),
  );

/**
 * Emits nothing: if the action passed through, it would be dispatched again and the epic would
 * loop.
 */
const setMedalliaLogLevel: AppEpic = action$ =>
  action$.pipe(
    filter(setLogLevel.match),
    filter(hasSurveyKit),
    tap(({ payload: level }) => {
      logApp('set Medallia debugging log level', level);
      setSurveyKitLogLevel(level);
    }),
    ignoreElements(),
  );

/**
 * The id comes from the tour's departure, so rebuilding the messages gives a tour the same id
 * again.
 */
const toInboxMessage = ({ title, data }: Reminder, { formatMessage }: Formatter): InboxMessage => ({
  id: String(data.idTourDprt),
  type: INBOX_TYPE_MESSAGE,
  title,
  name: data.name,
  body: formatMessage(messages.medalliaInboxMessage, { title: data.name }),
  created: data.notifyTime,
  deliverTime: data.notifyTime,
  link: { url: data.destination, text: formatMessage(messages.medaliaSurveyButton) },
  shorex: true,
});

/** Puts a message for each tour into the inbox, which shows it once the tour is over. */
const updateMedalliaMessagesOnScheduleRefresh: AppEpic = (action$, state$, { getIntl }) =>
  action$.pipe(
    ofType(
      populateUserSchedule.type,
      // At a sign-in the guest's party record may arrive after the schedule.
      getPartySuccess.type,
      refreshPrebookingNotificationsSuccess.type,
      'TEST_POPULATE_USER_SCHEDULE',
    ),
    filter(isInsideBridge),
    mergeMap(() => {
      const formatter = getIntl(state$.value);
      // The builder returns nothing for a tour that gets no survey, and flatMap drops it. If no
      // tour is left, no action is sent.
      const surveys = userShorex(state$.value)
        .map(buildMedalliaSurveyNotification(state$.value, formatter))
        .flatMap(notice => (notice ? toInboxMessage(notice, formatter) : []));
      return surveys.length > 0 ? [messagesActions.fetchMessagesSuccess(surveys)] : [];
    }),
  );

export const surveyKitEpics: readonly AppEpic[] = [
  initializeMedalliaEpic,
  setMedalliaLogLevel,
  updateMedalliaMessagesOnScheduleRefresh,
];
