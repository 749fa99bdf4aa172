/*
 * Defines the action that reports a named event, with optional properties, to analytics.
 */
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

export const analyticsLogEvent = defineAction(
  ACTION_TYPES.ANALYTICS_LOG_EVENT,
  (name: string, properties?: Record<string, unknown>) => ({ name, properties }),
);
