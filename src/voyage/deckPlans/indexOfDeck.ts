import type { DeckPlans } from '~/state/types/fleet';

/** The index of the deck that a link names, or -1. The whole number must match: "1" does not find "Deck 10". */
export const indexOfDeck = ({ decks = [] }: DeckPlans, deck: string) =>
  decks.findIndex(({ name = '' }) =>
    name
      .split(`Deck ${deck}`)
      .slice(1)
      .some(rest => !/^\d/.test(rest)),
  );
