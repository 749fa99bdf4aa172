import { NO_ITEMS } from './empty';
import type { DebugState, RootState } from './types/root';

const debug = (state: RootState): Partial<DebugState> | undefined => state.debug;

/** Whether the about screen offers the debug widget. */
export const canToggleDebugWidget = (state: RootState) => debug(state)?.canToggleWidget ?? false;
export const isDebugWidgetEnabled = (state: RootState) => debug(state)?.isWidgetEnabled ?? false;
/** The types of the latest actions. */
export const debugActionLog = (state: RootState) => debug(state)?.actionLog ?? NO_ITEMS;
