import { createSelectorCreator, lruMemoize, weakMapMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';

/**
 * The toolkit's `createSelector`, except that it keeps the last result only. The toolkit's own keeps one for
 * every input it has seen; with the ship's clock among them that would be one a minute for as long as the app
 * runs. A selector that is asked with several arguments in turn sets a larger `maxSize`.
 */
export const createSelector = createSelectorCreator({
  memoize: lruMemoize,
  argsMemoize: weakMapMemoize,
});

/**
 * For selectors that look at the ship's clock, as their last argument: while a new minute changes none of the
 * entries, the list or record stays the same value, and nothing that depends on it is computed again.
 */
export const STEADY_RESULT = { memoizeOptions: { resultEqualityCheck: shallowEqual } };

/** The same for selectors that take a date: one screen may show every day of a voyage. */
export const STEADY_RESULT_FOR_EACH_DAY = {
  memoizeOptions: { ...STEADY_RESULT.memoizeOptions, maxSize: 30 },
};
