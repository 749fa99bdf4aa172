import { createAction } from '@reduxjs/toolkit';
import type { ContentRecord } from '~/state/types/content';

/** The descriptions of the fleet's lounges. */
export const loungesActions = {
  fetchLoungesAction: createAction('lounges/fetchLoungesAction'),
  fetchLoungesActionSuccess: createAction<readonly ContentRecord[]>('lounges/fetchLoungesActionSuccess'),
};

/** Where a lounge lies on this ship, and which ships have it. The update actions carry the lounge's id. */
export const cruiseLoungesActions = {
  updateLoungesAction: createAction<string>('cruise/lounges/updateLoungesAction'),
  populateLoungesAction: createAction<ContentRecord | undefined>('cruise/lounges/populateLoungesAction'),
  updateShipsForLoungeAction: createAction<string>('cruise/lounges/updateShipsForLoungeAction'),
};

export const shipsForLoungeActions = {
  populateShipsForLoungeAction: createAction<{ lounge: string; data: readonly ContentRecord[] }>(
    'cruise/shipsForLounge/populateShipsForLoungeAction',
  ),
};
