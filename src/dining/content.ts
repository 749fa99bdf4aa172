/** The content searches and field readers that the dining topics share. */

import { pageRoot } from '~/core/constants/content';
import type { ContentSearch } from '~/core/epics/types';
import { asText, entriesOf } from '~/core/helpers/contentRecords';
import { getShipName } from '~/data/ships';
import { shipCode } from '~/state/ship';
import type { ContentRecord } from '~/state/types/content';
import type { RootState } from '~/state/types/root';

export const asNumber = (field: unknown) => {
  const value = typeof field === 'string' ? Number.parseFloat(field) : field;
  return typeof value === 'number' && Number.isFinite(value) ? value : undefined;
};

/** The ship's content root, or the fleet's while no ship is known. */
export const shipRoot = (state: RootState) => shipCode(state) || pageRoot;

/** The search for the record that lists the ship's restaurants and lounges. */
export const shipLocationSearch = (state: RootState): ContentSearch => ({
  type: 'location',
  query: `name:${shipCode(state)}`,
});

/** The search for the location records of all ships that have a venue. */
export const shipsWithVenueSearch = (folder: 'dining' | 'lounges', id: string): ContentSearch => ({
  type: 'location',
  query: `(references(content/${pageRoot}/${folder}/${id}))`,
});

/** The sorted names of the ships behind these location records. Unknown ships are left out. */
export const shipNamesOf = (locations: readonly ContentRecord[]): readonly string[] =>
  [...new Set(entriesOf(locations).flatMap(({ name }) => getShipName(asText(name)) ?? []))].sort();
