import type { Reducer } from '@reduxjs/toolkit';

/** A placeholder reducer that keeps its initial value, for a branch whose feature is not built yet. */
export const hold =
  <State>(initial: State): Reducer<State> =>
  (state = initial) =>
    state;
