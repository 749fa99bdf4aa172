import { createAction } from '@reduxjs/toolkit';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/** A request of the named epic failed. */
export const epicError = createAction('error/epicError', (epic: string, error: unknown) => ({
  payload: { epic, error },
}));
/** An epic threw and is being restarted. */
export const epicFailure = createAction<{ error: unknown }>('error/epicFailure');
/** A screen failed to render. `info` holds React's component stack. */
export const caughtErrorBoundary = createAction<{ error: unknown; info: unknown }>(
  'error/caughtErrorBoundary',
);
export const uncaughtError = createAction<unknown>('error/uncaughtError');

export const getJsonError = defineAction(ACTION_TYPES.GET_JSON_ERROR, (error: unknown, apiPath?: string) => ({
  apiPath,
  error,
}));
/** The main content area has nothing to show but an error. */
export const mainContentError = defineAction(ACTION_TYPES.MAIN_CONTENT_ERROR);
