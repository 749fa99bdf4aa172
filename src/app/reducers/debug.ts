import { createReducer } from '@reduxjs/toolkit';
import { applicationStart, locationChanged } from '~/core/actions/app';
import { incrementDebugEnableCount, toggleDebugWidget } from '~/core/actions/debug';
import { uncaughtError } from '~/core/actions/errors';
import type { DebugState } from '~/state/types/root';

const KEPT_ACTIONS = 100;
const TAPS_TO_ENABLE = 5;

const initialState: DebugState = {
  actionLog: [],
  canToggleWidget: false,
  enableActionCount: 0,
  errorLog: [],
  isWidgetEnabled: false,
};

export const debug = createReducer<DebugState>(initialState, builder =>
  builder
    .addCase(applicationStart, ({ isWidgetEnabled }) => ({ ...initialState, isWidgetEnabled }))
    .addCase(toggleDebugWidget, state => ({ ...state, isWidgetEnabled: !state.isWidgetEnabled }))
    .addCase(incrementDebugEnableCount, state => {
      const enableActionCount = state.enableActionCount + 1;
      return enableActionCount === TAPS_TO_ENABLE
        ? { ...state, canToggleWidget: true, enableActionCount: 0 }
        : { ...state, enableActionCount };
    })
    .addCase(locationChanged, state => ({ ...state, enableActionCount: 0 }))
    .addCase(uncaughtError, (state, { payload }) => ({ ...state, errorLog: [...state.errorLog, payload] }))
    .addDefaultCase((state, { type }) => ({
      ...state,
      actionLog: [...state.actionLog.slice(1 - KEPT_ACTIONS), type],
    })),
);
