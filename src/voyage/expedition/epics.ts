/*
 * Searches the content server for the IAATO documents and passes the results to the reducer
 * through fetchIaatoDocsSuccess.
 */
import { iaatoActions } from '~/core/actions/help';
import { EXPEDITION_ROOT } from '~/core/constants/content';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import { resultsOf, type SearchReply } from '~/core/helpers/contentRecords';
import { isFeatureOn } from '~/state/app';

const fetchIaatoDocsEpic = createContentRequestEpic({
  name: 'fetchIaatoDocs',
  triggeringActions: [iaatoActions.fetchIaatoDocs],
  options: {
    // With the feature off nothing is requested, and the document list keeps its initial empty
    // state.
    filter: (_action, state) => isFeatureOn('IAATO')(state),
    throttle: { throttleUrlTime: TIME_CONSTANTS.ONE_HOUR_MS },
  },
  // The query alone leaves out inactive records, as the reducer does not look at that field again.
  contentPath: (_action, _state, { anchorSearch }) =>
    anchorSearch({ type: 'iaato', query: 'data.active:true', root: EXPEDITION_ROOT }),
  successActionCreator: (reply: SearchReply) => iaatoActions.fetchIaatoDocsSuccess(resultsOf(reply)),
});

export const expeditionEpics: readonly AppEpic[] = [fetchIaatoDocsEpic];
