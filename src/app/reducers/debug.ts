/*
 * Collects what the debug widget needs: recent action types, uncaught errors, and whether the
 * widget is unlocked and switched on. A matched action returns early, so it never reaches the
 * action log at the end.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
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

/** A plain reducer, because it changes with every action, and Immer would make a draft each time. */
export const debug = (state = initialState, action: UnknownAction): DebugState => {
  // A start clears both logs and the unlocking, but the widget stays on if it was on.
  if (applicationStart.match(action)) return { ...initialState, isWidgetEnabled: state.isWidgetEnabled };
  if (toggleDebugWidget.match(action)) return { ...state, isWidgetEnabled: !state.isWidgetEnabled };
  if (incrementDebugEnableCount.match(action)) {
    const enableActionCount = state.enableActionCount + 1;
    return enableActionCount === TAPS_TO_ENABLE
      ? { ...state, canToggleWidget: true, enableActionCount: 0 }
      : { ...state, enableActionCount };
  }
  if (locationChanged.match(action)) return { ...state, enableActionCount: 0 };
  if (uncaughtError.match(action)) return { ...state, errorLog: [...state.errorLog, action.payload] };
  // `slice(-99)` leaves room for the new entry, so the log holds at most 100 and drops the oldest
  // first.
  return { ...state, actionLog: [...state.actionLog.slice(1 - KEPT_ACTIONS), action.type] };
};
