/*
 * Reads the cruise part of the state, which may be missing or only partly filled.
 */
import type { CruiseState } from './types/cruise';
import type { RootState } from './types/root';

/** The guest's ship and voyage. */
export const cruise = (state: RootState): Partial<CruiseState> | undefined => state.cruise;
export const isSurveyKitInitialized = (state: RootState) => cruise(state)?.medallia?.initialized === true;
