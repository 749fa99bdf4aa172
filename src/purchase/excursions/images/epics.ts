import { applicationStart, delayAction } from '~/core/actions/app';
import { shorexImagesActions } from '~/core/actions/shorex';
import { anchorSearch } from '~/core/epics/anchorSearch';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import type { AppAction } from '~/core/epics/types';
import { resultsOf, type SearchReply } from '~/core/helpers/contentRecords';

const {
  fetchShorexImageUrls,
  fetchShorexImageUrlsSuccess,
  fetchFallbackShorexImageUrls,
  fetchFallbackShorexImageUrlsSuccess,
} = shorexImagesActions;

interface PagedReply extends SearchReply {
  page?: { offset: number; pageSize: number; total: number };
}

const searchPictures = (query: string, offset?: number) =>
  anchorSearch({ type: 'shorexImage', query, offset, pagesize: 1000, hydrate: false });

/** Asks for the next page, if there is one. The delay lets the present request end first. */
const nextPage = ({ page }: PagedReply, askFor: (next: { offset: number; force: true }) => AppAction) =>
  page &&
  page.pageSize > 0 &&
  page.offset + page.pageSize < page.total &&
  delayAction({ action: askFor({ offset: page.offset + page.pageSize, force: true }) });

const fetchShorexImageUrlsEpic = createContentRequestEpic({
  name: 'fetchShorexImageUrls',
  triggeringActions: [fetchShorexImageUrls],
  // One day's search must not replace that of the whole voyage.
  key: ({ payload }) => payload.tourIds.join(),
  contentPath: ({ payload: { tourIds, offset } }) =>
    searchPictures(`(${tourIds.map(id => `name:${id}`).join(',')})`, offset),
  options: { filter: ({ payload }) => payload.tourIds.length > 0 },
  successActionCreator: (reply: PagedReply, _state, { payload: { tourIds } }) => [
    fetchShorexImageUrlsSuccess(resultsOf(reply)),
    nextPage(reply, next => fetchShorexImageUrls({ tourIds, ...next })),
  ],
});

const fetchShorexFallbackImageUrls = createContentRequestEpic({
  name: 'fetchShorexFallbackImageUrls',
  triggeringActions: [applicationStart, fetchFallbackShorexImageUrls],
  contentPath: action =>
    searchPictures(
      'data.fallback:true',
      fetchFallbackShorexImageUrls.match(action) ? action.payload?.offset : undefined,
    ),
  successActionCreator: (reply: PagedReply) => [
    fetchFallbackShorexImageUrlsSuccess({ results: resultsOf(reply), isFirstPage: !reply.page?.offset }),
    nextPage(reply, fetchFallbackShorexImageUrls),
  ],
  waitingIdentifier: fetchFallbackShorexImageUrls.type,
});

export const imageEpics = [fetchShorexImageUrlsEpic, fetchShorexFallbackImageUrls];
