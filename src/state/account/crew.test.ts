/*
 * Checks how crew selectors look up guests of the selected party by user id, including ids that
 * the party lacks.
 */
import { expect, test } from 'vitest';
import { stateWith } from '../testing';
import { crewAugmentedGuestExcursions, crewPrimaryUserDetails } from './crew';

const ann = { userID: '1', firstName: 'Ann', lastName: 'Lee' };
const bob = { userID: '2', firstName: 'Bob' };

test('returns the guest whom the crew member is helping', () => {
  const guest = (principal: string | null) =>
    crewPrimaryUserDetails(stateWith({ crew: { selectedUsers: { primaryUser: [ann, bob], principal } } }));
  // An id outside the party gives undefined, whereas no chosen guest gives null without a search.
  expect([guest('2'), guest('3'), guest(null)]).toEqual([bob, undefined, null]);
});

test('names the guests of the booked excursions', () => {
  // Guest 9 is not in the party: the entry must stay in the list, only without a name.
  const guestExcursions = ['2', '9'].map(userID => ({ userID, booked: 1, waiting: 0, excursions: [] }));
  const state = stateWith({
    crew: { selectedUsers: { primaryUser: [ann, bob] }, userSchedule: { guestExcursions } },
  });
  expect(crewAugmentedGuestExcursions(state).map(({ name }) => name)).toEqual(['Bob', undefined]);
});
