/*
 * Builds the dress code actions with `defineAction`, so their dates and records sit beside `type`
 * and not under a `payload`.
 */
import type { ContentRecord } from '~/state/types/content';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

const withDate = (date: string) => ({ date });

/** Screens dispatch the first two actions. The fetch actions send the requests to the content server. */
export const updateDresscodeByDateAction = defineAction(ACTION_TYPES.UPDATE_DRESSCODE_BY_DATE, withDate);
/**
 * Carries no dates, unlike the range fetch below, which needs both a start and an end.
 */
export const updateDresscodeByDateRangeAction = defineAction(ACTION_TYPES.UPDATE_DRESSCODE_BY_DATERANGE);
export const fetchDresscodeByDateAction = defineAction(ACTION_TYPES.FETCH_DRESSCODE_BY_DATE, withDate);
export const fetchDresscodeByDateRangeAction = defineAction(
  ACTION_TYPES.FETCH_DRESSCODE_BY_DATERANGE,
  (start: string, end: string) => ({ start, end }),
);
/**
 * Holds only the records, so the action itself doesn't tell which date or range they answer.
 */
export const fetchDresscodeSuccess = defineAction(
  ACTION_TYPES.FETCH_DRESSCODE_SUCCESS,
  (dresscode: readonly ContentRecord[]) => ({ dresscode }),
);
