import { createAction } from '@reduxjs/toolkit';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/** Five of these taps without a navigation between them unlock the debug widget. */
export const incrementDebugEnableCount = defineAction(ACTION_TYPES.INCREMENT_DEBUG_ENABLE_COUNT);
export const toggleDebugWidget = defineAction(ACTION_TYPES.TOGGLE_DEBUG_WIDGET);

/** The regions of the screen that the test panel names in its exception triggers. */
export const TEST_ERROR_LOCATIONS = {
  APP: 'APP',
  FOOTER: 'FOOTER',
  HEADER: 'HEADER',
  MAIN_CONTENT: 'MAIN_CONTENT',
} as const;
type TestErrorLocation = keyof typeof TEST_ERROR_LOCATIONS;

/** What the exception triggers dispatch. It shows in the action log and changes nothing. */
export const testActions = {
  createUiError: createAction<TestErrorLocation>('test/createUiError'),
  clearUiError: createAction<TestErrorLocation>('test/clearUiError'),
  createReducerError: createAction('test/createReducerError'),
  createEpicError: createAction('test/createEpicError'),
};
