import type { Done, Failed } from './bridge';

/**
 * Turns a plugin's callbacks into a promise. Without the plugin it rejects with the constant `unavailable`, so that
 * callers can tell a missing plugin from a failure.
 */
export const askPlugin = <Plugin, Answer>(
  plugin: Plugin | undefined,
  unavailable: Error,
  ask: (plugin: Plugin, done: Done<Answer>, failed: Failed) => void,
): Promise<Answer> =>
  new Promise((resolve, reject) => {
    if (plugin) ask(plugin, resolve, reject);
    // Rejects only after the caller has attached its handler. For an unhandled rejection the browser builds a stack
    // trace, and parses the whole bundle again to do so.
    else queueMicrotask(() => reject(unavailable));
  });
