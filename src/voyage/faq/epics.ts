import { faqActions } from '~/core/actions/help';
import { updateActiveShip } from '~/core/actions/ship';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import { resultsOf, type SearchReply } from '~/core/helpers/contentRecords';

const refreshFAQsEpic = createContentRequestEpic({
  name: 'refreshFAQs',
  triggeringActions: [faqActions.fetchFaq, updateActiveShip],
  waitingIdentifier: faqActions.fetchFaq.type,
  contentPath: (_action, _state, { anchorSearch }) => anchorSearch({ type: 'faq', orderby: 'order' }),
  successActionCreator: (reply: SearchReply) => faqActions.fetchFaqSuccess(resultsOf(reply)),
});

export const faqEpics: readonly AppEpic[] = [refreshFAQsEpic];
