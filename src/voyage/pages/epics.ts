/*
 * Turns actions into searches on the content server and the replies into success actions, which
 * the page reducer stores. One epic loads a single page on request; the other loads the pages
 * marked for preloading at start, on resume and when the active ship changes.
 */
import { applicationResume, applicationStart } from '~/core/actions/app';
import {
  fetchAnchorPage,
  fetchAnchorPageSuccess,
  fetchPreloadAnchorPagesAction,
  fetchPreloadAnchorPagesSuccess,
} from '~/core/actions/content';
import { updateActiveShip } from '~/core/actions/ship';
import { pageRoot } from '~/core/constants/content';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import { resultsOf, type SearchReply } from '~/core/helpers/contentRecords';
import { shipCode } from '~/state/ship';

const fetchAnchorPageEpic = createContentRequestEpic({
  name: 'fetchAnchorPage',
  triggeringActions: [fetchAnchorPage],
  // An empty id is passed on as it is, so the query never becomes a bare "id:".
  contentPath: ({ payload: { id, root } }, _state, { anchorSearch }) =>
    anchorSearch({ type: 'pages', query: id && `id:${id}`, root }),
  // A search without results gives undefined here, and the reducer then stores nothing.
  successActionCreator: (reply: SearchReply) => fetchAnchorPageSuccess(resultsOf(reply)[0]),
});

const fetchPreloadAnchorPages = createContentRequestEpic({
  name: 'fetchPreloadAnchorPages',
  triggeringActions: [applicationStart, applicationResume, updateActiveShip, fetchPreloadAnchorPagesAction],
  waitingIdentifier: fetchPreloadAnchorPagesAction.type,
  // The filter drops a missing ship code, so the root is either "a,b" or just "a", without a
  // trailing comma.
  contentPath: (_action, state, { anchorSearch }) =>
    anchorSearch({
      type: 'pages',
      query: 'data.preload:true',
      root: [pageRoot, shipCode(state)].filter(Boolean).join(','),
    }),
  successActionCreator: (reply: SearchReply) => fetchPreloadAnchorPagesSuccess(resultsOf(reply)),
});

export const pageEpics: readonly AppEpic[] = [fetchAnchorPageEpic, fetchPreloadAnchorPages];
