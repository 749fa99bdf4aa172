import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/** Five of these taps without a navigation between them unlock the debug widget. */
export const incrementDebugEnableCount = defineAction(ACTION_TYPES.INCREMENT_DEBUG_ENABLE_COUNT);
export const toggleDebugWidget = defineAction(ACTION_TYPES.TOGGLE_DEBUG_WIDGET);
