/*
 * Looks up dress codes by date in the app slice; when none is found for the selected day, the
 * result is null.
 */
import { app, appItinerary } from '../app';
import type { RootState } from '../types/root';

export const appDresscode = (state: RootState) => app(state)?.dresscode;
export const appDresscodeByDate = (state: RootState, date: string) => appDresscode(state)?.[date];

/** The dress code of the selected day. */
export const todaysDressCode = (state: RootState) =>
  appDresscodeByDate(state, appItinerary(state)?.selectedDate ?? '') ?? null;
