/*
 * Handles a submitted feedback form with two epics that share one trigger and divide it by network
 * state. Offline, the form gets an error and no request is made; otherwise the feedback is posted
 * to the ship. Both rely on isOffline with opposite sense, so a change to that test must keep them
 * complementary, or a submit could be answered twice or not at all.
 */
import { filter, map } from 'rxjs';
import { feedbackSubmit, feedbackSubmitFailure, feedbackSubmitSuccess } from '~/core/actions/feedback';
import { destroyForm, formFailed } from '~/core/actions/forms';
import { asClient } from '~/core/api/requests';
import { FORM_NAMES } from '~/core/constants/forms';
import { NETWORK_STATES } from '~/core/constants/states';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import { reportFailure } from '~/core/epics/reportFailure';
import type { AppEpic } from '~/core/epics/types';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { FLEET_CODE } from '~/settings';
import { network } from '~/state/app';
import { shipCode } from '~/state/ship';
import type { RootState } from '~/state/types/root';

const isOffline = (state: RootState) => network(state) === NETWORK_STATES.OFFLINE;

const refuseOfflineFeedback: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(action => feedbackSubmit.match(action) && isOffline(state$.value)),
    map(() => formFailed(FORM_NAMES.FEEDBACK, messages.feedbackNoNetworkError)),
  );

const sendFeedbackEpic = createWriteEpic({
  name: 'sendFeedbackEpic',
  triggeringActions: [feedbackSubmit],
  type: 'postJson',
  apiPath: `/comms/v1.0.0/email/companyCode/${FLEET_CODE}`,
  // The mail data has no field of its own for the wish to be contacted, so that note is put in
  // front of the feedback text. The form's suite is sent under the name stateroom.
  apiOptions: ({ contactUser, feedback, name, suite }, state) => {
    const note = formatMessage(contactUser ? messages.contactGuest : messages.doNotContactGuest);
    const templateData = { name, stateroom: suite, feedback: `${note} ${feedback}` };
    return asClient('ship', {
      body: JSON.stringify({ templateName: 'feedback', shipCode: shipCode(state), templateData }),
      timeout: TIME_CONSTANTS.ONE_MINUTE_MS,
    });
  },
  options: { filter: (_action, state) => !isOffline(state) },
  // The success flag replaces the form with the thanks, and destroying the form leaves nothing of
  // the sent text for a further feedback.
  successActionCreator: () => [feedbackSubmitSuccess(), destroyForm(FORM_NAMES.FEEDBACK)],
  failureActionCreator: (_error, state) => [
    reportFailure(messages.feedbackSubmissionError, state, FORM_NAMES.FEEDBACK),
    feedbackSubmitFailure(),
  ],
  waitingIdentifier: WAITING_KEYS.SUBMITTING_FEEDBACK,
});

export const feedbackEpics: readonly AppEpic[] = [refuseOfflineFeedback, sendFeedbackEpic];
