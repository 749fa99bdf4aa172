import type { CruiseState } from './types/cruise';
import type { RootState } from './types/root';

/** The guest's ship and voyage. */
export const cruise = (state: RootState): Partial<CruiseState> | undefined => state.cruise;
