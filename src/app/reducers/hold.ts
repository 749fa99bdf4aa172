import type { Reducer } from '@reduxjs/toolkit';

/** Keeps a branch of the tree at its initial value: the feature that will fill it is not built yet. */
export const hold =
  <State>(initial: State): Reducer<State> =>
  (state = initial) =>
    state;
