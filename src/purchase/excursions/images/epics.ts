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

/**
 * Asks for the next page, if there is one. The delay lets the present request end first. A cache that ignores the
 * offset answers with an earlier page than the requested one. Going on from there would never end.
 */
const nextPage = (
  { page }: PagedReply,
  requested: number | undefined,
  askFor: (next: { offset: number; force: true }) => AppAction,
) => {
  // Of numbers that come as text, the sum would never reach the total.
  const offset = Number(page?.offset);
  const next = offset + Number(page?.pageSize);
  const hasNext = next > offset && next < Number(page?.total);
  return (
    hasNext && offset >= (requested ?? 0) && delayAction({ action: askFor({ offset: next, force: true }) })
  );
};

const fetchShorexImageUrlsEpic = createContentRequestEpic({
  name: 'fetchShorexImageUrls',
  triggeringActions: [fetchShorexImageUrls],
  // One day's search must not replace that of the whole voyage.
  key: ({ payload }) => payload.tourIds.join(),
  contentPath: ({ payload: { tourIds, offset } }) =>
    searchPictures(`(${tourIds.map(id => `name:${id}`).join(',')})`, offset),
  options: { filter: ({ payload }) => payload.tourIds.length > 0 },
  successActionCreator: (reply: PagedReply, _state, { payload: { tourIds, offset } }) => [
    fetchShorexImageUrlsSuccess(resultsOf(reply)),
    nextPage(reply, offset, next => fetchShorexImageUrls({ tourIds, ...next })),
  ],
});

const fallbackOffset = (action: AppAction) =>
  fetchFallbackShorexImageUrls.match(action) ? action.payload?.offset : undefined;

const fetchShorexFallbackImageUrls = createContentRequestEpic({
  name: 'fetchShorexFallbackImageUrls',
  triggeringActions: [applicationStart, fetchFallbackShorexImageUrls],
  contentPath: action => searchPictures('data.fallback:true', fallbackOffset(action)),
  successActionCreator: (reply: PagedReply, _state, action) => [
    fetchFallbackShorexImageUrlsSuccess({
      results: resultsOf(reply),
      isFirstPage: !Number(reply.page?.offset),
    }),
    nextPage(reply, fallbackOffset(action), fetchFallbackShorexImageUrls),
  ],
  waitingIdentifier: fetchFallbackShorexImageUrls.type,
});

export const imageEpics = [fetchShorexImageUrlsEpic, fetchShorexFallbackImageUrls];
