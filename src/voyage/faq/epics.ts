/*
 * Searches the content server for the FAQ when the screen asks for it or the active ship changes,
 * and passes the groups to the reducer.
 */
import { faqActions } from '~/core/actions/help';
import { updateActiveShip } from '~/core/actions/ship';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import type { SearchReply } from '~/core/helpers/contentRecords';
import { resultsWithShape, texts } from '~/core/helpers/shape';

/**
 * Lists the fields that the screen renders as text: the category title, the question and the
 * answer.
 */
const FAQ_GROUP = { categories: [{ title: 'text', items: [texts('question', 'answer')] }] } as const;

const refreshFAQsEpic = createContentRequestEpic({
  name: 'refreshFAQs',
  triggeringActions: [faqActions.fetchFaq, updateActiveShip],
  waitingIdentifier: faqActions.fetchFaq.type,
  contentPath: (_action, _state, { anchorSearch }) => anchorSearch({ type: 'faq', orderby: 'order' }),
  successActionCreator: (reply: SearchReply) =>
    faqActions.fetchFaqSuccess(resultsWithShape(reply, FAQ_GROUP)),
});

export const faqEpics: readonly AppEpic[] = [refreshFAQsEpic];
