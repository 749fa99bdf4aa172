/** The promise's outcome, or a rejection with `reason` when it takes longer than `ms` milliseconds. */
export const withTimeout = <Value>(ms: number, promise: Promise<Value>, reason: unknown): Promise<Value> =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(reject, ms, reason);
    promise.then(resolve, reject).finally(() => clearTimeout(timer));
  });
