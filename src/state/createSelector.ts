import { createSelectorCreator, lruMemoize, weakMapMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';

/**
 * Redux Toolkit's `createSelector`, but it caches only the last result. The default caches one for every input,
 * which with the ship's clock as an input would add one every minute. A selector that is called with several
 * arguments in turn sets a larger `maxSize`.
 */
export const createSelector = createSelectorCreator({
  memoize: lruMemoize,
  argsMemoize: weakMapMemoize,
});

/**
 * Pass this as the last argument to a selector that depends on the ship's clock. While the result's entries do not
 * change, it keeps its identity, so nothing that depends on it is recomputed every minute.
 */
export const STEADY_RESULT = { memoizeOptions: { resultEqualityCheck: shallowEqual } };

/** `STEADY_RESULT` for selectors that take a date, since one screen may show every day of a voyage. */
export const STEADY_RESULT_FOR_EACH_DAY = {
  memoizeOptions: { ...STEADY_RESULT.memoizeOptions, maxSize: 30 },
};
