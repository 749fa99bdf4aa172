import type { Middleware } from '@reduxjs/toolkit';
import { logEvent } from '~/core/analytics/report';
import { ANALYTICS_EVENTS } from '~/core/constants/analytics';
import { logStore } from '~/core/log';

export const actionLogMiddleware: Middleware = store => next => action => {
  if ((action as { type?: unknown } | undefined)?.type) logStore('dispatching', action);
  else logStore('no action type!');
  const result = next(action);
  logStore('next state', store.getState());
  return result;
};

/**
 * Catches an exception of a reducer. The state stays unchanged, the epics still get the action, and the error
 * is thrown again later as an uncaught one.
 */
export const crashReportingMiddleware: Middleware = () => next => action => {
  try {
    return next(action);
  } catch (error) {
    logStore('Caught an exception from action', { action, error });
    logEvent(ANALYTICS_EVENTS.CAUGHT_REDUX_EXCEPTION, { action, error });
    setTimeout(() => {
      throw error;
    });
    return undefined;
  }
};
