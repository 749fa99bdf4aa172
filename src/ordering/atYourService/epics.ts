/*
 * Requests the hub's layout for the current ship when the app starts or resumes, when the ship is
 * updated or when a screen asks for it, and passes the records found in the reply to the success
 * action.
 */
import { applicationResume, applicationStart } from '~/core/actions/app';
import { fetchAtYourServiceConfigAction, fetchAtYourServiceConfigSuccess } from '~/core/actions/content';
import { updateActiveShip } from '~/core/actions/ship';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import { shipCodeIsKnown } from '~/core/epics/triggers';
import { resultsOf, type SearchReply } from '~/core/helpers/contentRecords';
import { shipCode } from '~/state/ship';

export const fetchAtYourServiceConfig = createContentRequestEpic({
  name: 'fetchAtYourServiceConfig',
  triggeringActions: [applicationStart, applicationResume, fetchAtYourServiceConfigAction, updateActiveShip],
  // The ship's code goes into the query in lower case, so AB gives id:ab. With no code the text
  // would read id:undefined, hence the wait on shipCodeIsKnown.
  contentPath: (_action, state, { anchorSearch }) =>
    anchorSearch({ type: 'atYourService', query: `id:${shipCode(state)?.toLowerCase()},data.active:true` }),
  options: { delayWhen: shipCodeIsKnown },
  successActionCreator: (reply: SearchReply) => fetchAtYourServiceConfigSuccess(resultsOf(reply)),
  waitingIdentifier: fetchAtYourServiceConfigAction.type,
});
