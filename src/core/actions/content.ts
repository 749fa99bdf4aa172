/*
 * Defines the actions that request content records and deliver them: anchor pages, the homepage
 * configuration and its tiles, and the At Your Service configuration. The homepage actions carry
 * named fields on the action itself; the others carry a `payload`.
 */
import { createAction } from '@reduxjs/toolkit';
import type { ContentRecord } from '~/state/types/content';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/**
 * The arguments run root first, then id. Both are strings, so the compiler does not notice a swap:
 * `('a', 'b')` gives `{ id: 'b', root: 'a' }`.
 */
export const fetchAnchorPage = createAction('cms/fetchAnchorPage', (root: string, id: string) => ({
  payload: { id, root },
}));
/** Without a record when there is no such page. */
export const fetchAnchorPageSuccess = createAction<ContentRecord | undefined>('/cms/fetchAnchorPageSuccess');
/** The pages that a guest may need without a network. */
export const fetchPreloadAnchorPagesAction = createAction('cms/fetchPreloadAnchorPages');
export const fetchPreloadAnchorPagesSuccess = createAction<readonly ContentRecord[]>(
  'cms/fetchPreloadAnchorPagesSuccess',
);

export const fetchHomepageConfig = defineAction(ACTION_TYPES.FETCH_HOMEPAGE_CONFIG);
export const fetchHomepageConfigSuccess = defineAction(
  ACTION_TYPES.FETCH_HOMEPAGE_CONFIG_SUCCESS,
  (config: readonly ContentRecord[]) => ({ config }),
);
export const updateHomeTiles = defineAction(
  ACTION_TYPES.UPDATE_HOME_TILES,
  (tiles: readonly ContentRecord[]) => ({ tiles }),
);

/**
 * The payload may be missing altogether, so read it as `payload?.force`.
 */
export const fetchAtYourServiceConfigAction = createAction<{ force?: boolean } | undefined>(
  'atYourService/fetchAtYourServiceConfig',
);
export const fetchAtYourServiceConfigSuccess = createAction<readonly ContentRecord[]>(
  'atYourService/fetchAtYourServiceConfigSuccess',
);
