/*
 * Mounts the contacts screen on the ship's network and counts the contact loads it starts while
 * the network state changes.
 */
import { expect, test } from 'vitest';
import { showInApp } from '~/app/testing/showInApp';
import { updateNetworkState } from '~/core/actions/app';
import { startGetContacts } from '~/core/actions/chat';
import { ContactsScreen } from './contacts/ContactsScreen';

test('a chat screen loads again after each check that finds the ship, to catch up', () => {
  const { actions, dispatch } = showInApp(<ContactsScreen />, { past: [updateNetworkState('SHIP')] });
  const loads = (['PENDING', 'SHIP', 'PENDING', 'CLOUD'] as const).map(network => {
    dispatch(updateNetworkState(network));
    return actions.filter(startGetContacts.match).length;
  });
  // Opening the screen gives the first load. PENDING adds none, SHIP makes it 2, and the last two
  // changes add none.
  expect(loads).toEqual([1, 2, 2, 2]);
});
