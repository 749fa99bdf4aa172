/*
 * Opens a lounge path in the browser and follows the page from its loading state to the lounge or
 * to the notice that it is unavailable.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { cruiseLoungesActions, loungesActions } from '~/core/actions/lounges';
import { LoungeRoutes } from './LoungeRoutes';

const { fetchLoungesAction, fetchLoungesActionSuccess } = loungesActions;

// No lounge is called "constructor", but every plain object inherits a property of that name. The
// lookup by id must treat it as unknown, just like "closed".
test.each([
  { id: 'fern', shows: 'The Fern', shipSearches: 1 },
  { id: 'closed', shows: 'This feature is currently unavailable.', shipSearches: 0 },
  { id: 'constructor', shows: 'This feature is currently unavailable.', shipSearches: 0 },
])('the lounge $id loads, then shows "$shows"', async ({ id, shows, shipSearches }) => {
  const { dispatch, actions } = showInApp(<LoungeRoutes />, {
    path: `/content/main/lounges/${id}`,
    past: [startWaitingFor(fetchLoungesAction.type)],
  });
  await expect.element(page.getByRole('alert')).toHaveTextContent(/loading/i);
  expect(document.body.textContent).not.toContain(shows);

  dispatch(fetchLoungesActionSuccess([{ id: 'fern', name: 'The Fern', data: {} }]));
  dispatch(doneWaitingFor(fetchLoungesAction.type));
  await expect.element(page.getByText(shows)).toBeVisible();
  // The search for ships goes out once for a known lounge and not at all for an id that names
  // none.
  expect(actions.filter(cruiseLoungesActions.updateShipsForLoungeAction.match)).toHaveLength(shipSearches);
});
