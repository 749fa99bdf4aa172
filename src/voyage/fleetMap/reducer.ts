/*
 * Collects what is known about the ships in one table, keyed by record name. Deck plans and
 * general facts arrive in separate actions, in either order, and both go through `merge`, so one
 * reply adds to what the other has stored.
 */
import { createReducer } from '@reduxjs/toolkit';
import { fetchDeckplansSuccess, fetchFleetShipDataSuccess } from '~/core/actions/decks';
import { resolveFile } from '~/core/helpers/contentRecords';
import type { ContentRecord, FileRef } from '~/state/types/content';
import type { FleetState, ShipFacts } from '~/state/types/fleet';
import { normalizeDeckplans } from '../deckPlans/normalizeDeckplans';

type ShipData = FleetState['shipData'];

/** Adds what each record says to the facts about its ship. */
const merge = (
  ships: ShipData,
  records: readonly ContentRecord[],
  factsOf: (record: ContentRecord) => ShipFacts,
): ShipData => {
  // A copy, because a reducer may change its draft or return a new value, but not both.
  const merged: Record<string, ShipFacts> = { ...ships };
  // Later records win field by field. A ship that has `deckplans` keeps them when its guest count
  // and length arrive.
  for (const record of records) merged[record.name] = { ...merged[record.name], ...factsOf(record) };
  return merged;
};

export const shipData = createReducer<ShipData>({}, builder =>
  builder
    .addCase(fetchDeckplansSuccess, (state, { deckplans }) =>
      merge(state, deckplans, record => ({ deckplans: normalizeDeckplans(record) })),
    )
    .addCase(fetchFleetShipDataSuccess, (state, { results }) =>
      merge(state, results, ({ data, files }) => {
        // The assertion checks nothing at run time. `image` is still a file reference here, and
        // the resolved one must follow the spread to replace it.
        const facts = data as Omit<ShipFacts, 'image'> & { image?: FileRef };
        return { ...facts, image: resolveFile(files, facts.image) };
      }),
    ),
);
