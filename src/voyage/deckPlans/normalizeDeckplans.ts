/*
 * Converts a deck plan record into the form kept in the state, replacing each file reference with
 * what `resolveFile` finds among the record's own files.
 */
import { entriesOf, resolveFile } from '~/core/helpers/contentRecords';
import type { ContentRecord, FileRef } from '~/state/types/content';
import type { DeckPlans } from '~/state/types/fleet';

interface DeckPlanData {
  decks?: readonly { name?: string; image?: FileRef }[];
  deckplan?: FileRef;
  'accessible-routes'?: FileRef;
  'routes-text'?: FileRef;
  /**
   * Holds a deck number rather than a position: the reducer compares it with the number in each
   * deck's name.
   */
  defaultDeckIndex?: number;
}

export const normalizeDeckplans = ({ data, files }: ContentRecord): DeckPlans => {
  const plan = data as DeckPlanData;
  return {
    accessibleRoutes: resolveFile(files, plan['accessible-routes']),
    decks: entriesOf(plan.decks).map(({ name, image }) => ({ name, image: resolveFile(files, image) })),
    deckplan: resolveFile(files, plan.deckplan),
    defaultDeckIndex: plan.defaultDeckIndex ?? 0,
    routesText: resolveFile(files, plan['routes-text']),
  };
};
