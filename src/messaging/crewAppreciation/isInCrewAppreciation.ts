import { currentLocation } from '~/state/router';
import type { RootState } from '~/state/types/root';

/** A guest who is choosing, or reads the confirmation, needs no reminder. */
export const isInCrewAppreciation = (state: RootState) =>
  currentLocation(state).toLowerCase().startsWith('/crewappreciation');
