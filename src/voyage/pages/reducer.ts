/*
 * Turns raw records of the content server into pages with known text fields and merges them into
 * one map. Single, preloaded and guided pages all go through the same conversion and the same
 * keys, so a later reply replaces an earlier page of the same root and id. Starting the app and
 * completing a logout put the offline guide back without removing the other pages.
 */
import { createReducer } from '@reduxjs/toolkit';
import { applicationStart } from '~/core/actions/app';
import { fetchAnchorPageSuccess, fetchPreloadAnchorPagesSuccess } from '~/core/actions/content';
import { guidedFeatureActions } from '~/core/actions/guidedFeatures';
import { logoutComplete } from '~/core/actions/session';
import { asText, resolveFile } from '~/core/helpers/contentRecords';
import { pageCollectionKey } from '~/core/helpers/paths';
import type { AppState } from '~/state/types/app';
import type { ContentLink, ContentPage, ContentRecord, FileRef } from '~/state/types/content';
import { OFFLINE_GUIDED_PAGES } from '../guidedFeatures/offlineGuide';
import { pagesOfGuide } from '../guidedFeatures/reducer';

/**
 * The content is edited outside the app, so its values stay unknown until asText, toLink or
 * resolveFile has checked them.
 */
interface PageData {
  headline?: unknown;
  subhead?: unknown;
  template?: unknown;
  body?: unknown;
  link?: { text?: unknown; url?: unknown; action?: unknown };
  image?: { img?: FileRef; alt?: unknown };
}

type Pages = AppState['pageCollection'];

/**
 * A url that is neither a string nor absent rejects the whole link. A missing url is accepted,
 * since a link may carry an action instead.
 */
const toLink = (link: PageData['link']): ContentLink | undefined => {
  if (!link || (link.url != null && typeof link.url !== 'string')) return undefined;
  const [text, url, action] = [link.text, link.url, link.action].map(asText);
  const isComplete = Boolean(text && url);
  // An action wins over a url when both are present. With the text "Menu" and no action, "/menu"
  // is internal and "https:" addresses are external; without a text, or with neither target, the
  // type is empty.
  const type = text && action ? 'action' : isComplete ? (url?.startsWith('/') ? 'internal' : 'external') : '';
  return { text, url, action, type };
};

/**
 * The link and image keys are left out entirely when there is nothing to show, so a reader can
 * test for their presence.
 */
const toPage = ({ id, root, data, files }: ContentRecord): ContentPage => {
  const page = (data ?? {}) as PageData;
  const link = toLink(page.link);
  const src = resolveFile(files, page.image?.img);
  return {
    id,
    root,
    headline: asText(page.headline),
    subhead: asText(page.subhead),
    template: asText(page.template),
    body: asText(page.body),
    ...(link && { link }),
    ...(src && { image: { alt: asText(page.image?.alt), src } }),
  };
};

/**
 * An empty reply returns the same map, so nothing that depends on it is updated needlessly.
 */
const store = (pages: Pages, records: readonly ContentRecord[]): Pages =>
  records.length === 0
    ? pages
    : {
        ...pages,
        ...Object.fromEntries(
          records.map(record => [pageCollectionKey(record.root, record.id), toPage(record)]),
        ),
      };

/**
 * The guide is spread last, so its pages replace stored ones with the same keys.
 */
const withOfflineGuide = (pages: Pages): Pages => ({ ...pages, ...OFFLINE_GUIDED_PAGES });

/** Pages of the content server by root and id. The Wi-Fi guide is always there: it must work offline. */
export const pageCollection = createReducer<Pages>({}, builder =>
  builder
    .addCase(fetchAnchorPageSuccess, (state, { payload }) => store(state, payload ? [payload] : []))
    .addCase(fetchPreloadAnchorPagesSuccess, (state, { payload }) => store(state, payload))
    .addCase(guidedFeatureActions.featureActions.fetchGuidedPagesSuccess, (state, { payload }) =>
      store(
        state,
        payload.flatMap(pagesOfGuide).map(({ page }) => page),
      ),
    )
    .addCase(applicationStart, withOfflineGuide)
    .addCase(logoutComplete, withOfflineGuide),
);
