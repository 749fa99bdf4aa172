import { createAction } from '@reduxjs/toolkit';
import type { PortInfo } from '~/state/types/itinerary';

/** Searches the content server for the port with this code. */
export const fetchPorts = createAction<string>('cruise/ports/fetchPorts');
/** `query` is the search, such as "id:NAS". It names the port when there are no results. */
export const portsDataSuccess = createAction<{ query: string; results: readonly Partial<PortInfo>[] }>(
  'ports/portsDataSuccess',
);
export const resetPorts = createAction('ports/reset');
