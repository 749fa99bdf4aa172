import { createSelectorCreator, lruMemoize, weakMapMemoize } from '@reduxjs/toolkit';

/**
 * The toolkit's `createSelector`, except that it keeps the last result only. The toolkit's own keeps one for
 * every input it has seen; with the ship's clock among them that would be one a minute for as long as the app
 * runs. A selector that is asked with several arguments in turn sets a larger `maxSize`.
 */
export const createSelector = createSelectorCreator({
  memoize: lruMemoize,
  argsMemoize: weakMapMemoize,
});
