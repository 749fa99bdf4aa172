import { fetchAnchorPage, fetchAnchorPageSuccess } from '~/core/actions/content';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import type { ContentRecord } from '~/state/types/content';

interface SearchReply {
  results?: readonly ContentRecord[];
}

const fetchAnchorPageEpic = createContentRequestEpic({
  name: 'fetchAnchorPage',
  triggeringActions: [fetchAnchorPage],
  contentPath: ({ payload: { id, root } }, _state, { anchorSearch }) =>
    anchorSearch({ type: 'pages', query: id && `id:${id}`, root }),
  successActionCreator: ({ results }: SearchReply) => fetchAnchorPageSuccess(results?.[0]),
});

export const pageEpics: readonly AppEpic[] = [fetchAnchorPageEpic];
