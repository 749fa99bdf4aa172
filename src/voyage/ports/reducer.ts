import { createReducer } from '@reduxjs/toolkit';
import { portsDataSuccess, resetPorts } from '~/core/actions/ports';
import type { PortInfo } from '~/state/types/itinerary';

/** One record for each port that was searched. A port without a page has empty `data` and is not searched again. */
export const ports = createReducer<readonly PortInfo[]>([], builder =>
  builder
    .addCase(portsDataSuccess, (state, { payload: { query, results } }) => {
      const port = { id: query.slice(query.indexOf(':') + 1), data: results[0]?.data ?? {} };
      return [...state.filter(({ id }) => id !== port.id), port];
    })
    .addCase(resetPorts, () => []),
);
