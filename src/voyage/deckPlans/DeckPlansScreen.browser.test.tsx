/*
 * Mounts the deck plans screen in a browser with a prepared store and checks what a guest sees.
 * The label of the deck select names the deck on display and its value is the position in the
 * list, so the two together tell a matching deck from a fallback.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import {
  deckplanDeckSelection,
  fetchDeckplans,
  fetchDeckplansSuccess,
  fetchFleetShipData,
  fetchFleetShipDataSuccess,
} from '~/core/actions/decks';
import { updateActiveShip } from '~/core/actions/ship';
import { pageTitle } from '~/state/app';
import { DeckPlansScreen } from './DeckPlansScreen';

const ship = (name: string, displayName: string) => ({
  id: name,
  name,
  data: { displayName, fullName: `ms ${displayName}` },
});
/**
 * The order matters: the positions 0 to 3 are the values expected from the select.
 */
const decks = ['Deck 11', 'Deck 10', 'Deck 3', 'Lido Deck 1'].map(name => ({ name }));

/**
 * The default of 3 means the deck with that number, "Deck 3" at position 2, and not position 3,
 * which is "Lido Deck 1".
 */
const plansWith = (listed: typeof decks) =>
  fetchDeckplansSuccess([{ id: 'av', name: 'AV', data: { decks: listed, defaultDeckIndex: 3 } }]);

/**
 * The plans come last so that a test can leave them out by taking the first two actions.
 */
const stored = [
  updateActiveShip({ code: 'AV' }),
  fetchFleetShipDataSuccess([ship('AV', 'Averyn'), ship('GA', 'Galdrin')]),
  plansWith(decks),
];

// Deck 1 must not match "Deck 11" or "Deck 10". Deck 99 does not exist, so the first deck is shown
// with nothing selected.
test.each([
  ['', 'Deck 3', '2'],
  ['?deck=1', 'Lido Deck 1', '3'],
  ['?deck=10', 'Deck 10', '1'],
  ['?deck=99', 'Deck 11', ''],
])('"/deckplans%s" shows %s', async (query, name, selected) => {
  showInApp(<DeckPlansScreen />, { path: `/deckplans${query}`, past: stored });
  await expect.element(page.getByRole('combobox', { name, exact: true })).toHaveValue(selected);
  await expect.element(page.getByText('No image available')).toBeVisible();
});

test.each(['', '?deck=1'])(
  'at "/deckplans%s", the deck that the guest has chosen stays while the plans load again',
  query => {
    const { dispatch } = showInApp(<DeckPlansScreen />, { path: `/deckplans${query}`, past: stored });
    const shown = () => page.getByRole('combobox').last().element().ariaLabel;
    // Position 1 is "Deck 10", which is neither the default nor the linked deck, so a reset by the
    // loads that follow would be noticed.
    dispatch(deckplanDeckSelection(1));
    for (const load of stored) dispatch(load);
    expect(shown()).toBe('Deck 10');
  },
);

test.each([
  ['', 'Deck 3'],
  ['?deck=10', 'Deck 10'],
])('"/deckplans%s" shows %s when the plans arrive late, and when they have another deck', (query, name) => {
  const { dispatch } = showInApp(<DeckPlansScreen />, {
    path: `/deckplans${query}`,
    past: stored.slice(0, 2),
  });
  // The second list puts a deck in front, which moves "Deck 3" from position 2 to 3. A position
  // kept from the first list would then show the wrong deck.
  for (const listed of [decks, [{ name: 'Deck 12' }, ...decks]]) {
    dispatch(plansWith(listed));
    expect(page.getByRole('combobox', { name, exact: true }).query()).not.toBeNull();
  }
});

test('a ship without plans says so, and shows no other ship’s', async () => {
  const { read } = showInApp(<DeckPlansScreen />, { past: stored });
  const ships = page.getByRole('combobox', { name: 'Ship' });
  await expect.element(ships).toHaveDisplayValue('★ ms Averyn');
  expect(read(pageTitle)).toBe('Deck Plans For Averyn, Deck 3');
  await ships.selectOptions('GA');
  await expect.element(page.getByText('no deck plans for this ship')).toBeVisible();
  // Only the ship select is left; the deck select of the other ship must be gone.
  expect(page.getByRole('combobox').elements()).toHaveLength(1);
});

test('with nothing stored the screen requests the plans, and stops loading after a failure', async () => {
  const { dispatch, actions } = showInApp(<DeckPlansScreen />);
  expect(actions).toEqual(expect.arrayContaining([fetchDeckplans(true), fetchFleetShipData(true)]));
  dispatch(startWaitingFor(fetchDeckplans.type));
  expect(page.getByText('unable to load').query()).toBeNull();
  dispatch(doneWaitingFor(fetchDeckplans.type));
  await page.getByRole('button', { name: 'Try Again' }).click();
  // One request comes from opening the screen and one from the retry.
  expect(actions.filter(fetchDeckplans.match)).toHaveLength(2);
});
