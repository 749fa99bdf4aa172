import type { Done, Failed } from './bridge';

/**
 * A promise of what a plugin answers. Without the plugin it rejects with `unavailable`, always the same
 * value, so that callers can tell "not possible here" from a failure.
 */
export const askPlugin = <Plugin, Answer>(
  plugin: Plugin | undefined,
  unavailable: Error,
  ask: (plugin: Plugin, done: Done<Answer>, failed: Failed) => void,
): Promise<Answer> =>
  new Promise((resolve, reject) => {
    if (plugin) ask(plugin, resolve, reject);
    // Not before the caller listens: the browser would trace the error back to the loading of the app, and
    // read all of its code again for that.
    else queueMicrotask(() => reject(unavailable));
  });
