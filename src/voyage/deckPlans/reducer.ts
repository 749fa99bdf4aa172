/*
 * Keeps the position of the current deck, set either directly by a selection or by finding the
 * default deck in newly loaded plans.
 */
import { createReducer } from '@reduxjs/toolkit';
import { deckplanDeckSelection, deckplanDeckSetDefaultSelection } from '~/core/actions/decks';
import type { AppState } from '~/state/types/app';

/**
 * "Lido Deck 1" gives 1. A name without a number gives NaN, which equals nothing, so it cannot
 * match a default. If no deck matches, position 0 is used.
 */
const deckNumber = (name = '') => Number(/deck (\d+)/i.exec(name)?.[1] ?? Number.NaN);

export const deckplans = createReducer<AppState['deckplans']>({ currentDeck: 0 }, builder =>
  builder
    .addCase(deckplanDeckSelection, (_state, { selectedDeckIndex }) => ({
      currentDeck: Number(selectedDeckIndex),
    }))
    .addCase(
      deckplanDeckSetDefaultSelection,
      (_state, { deckplans: { decks = [], defaultDeckIndex } = {} }) => ({
        currentDeck: Math.max(
          0,
          decks.findIndex(({ name }) => deckNumber(name) === defaultDeckIndex),
        ),
      }),
    ),
);
