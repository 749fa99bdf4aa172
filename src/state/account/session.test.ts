/*
 * Checks the sign-in level, roles, token expiry and the search for the signed-in guest. Each state
 * holds nothing but a partial user session, so the cases also show what the selectors return when
 * fields are absent.
 */
import { expect, test } from 'vitest';
import { stateWith } from '../testing';
import type { UserSession } from '../types/account';
import { currentUser, userEmbarkation } from './guest';
import { hasRoleSelector, hasRouteAccess, myCruiseTokenExpired, userAuthType } from './session';

const signedInAs = (user: Partial<UserSession>) => stateWith({ account: { user } });

// An empty token counts as signed out, for which the level itself is false. The keycard role
// lowers a valid sign-in to the simple level, which opens routes except those that require a full
// login.
test.each([
  { user: {}, kind: false, open: false, full: false },
  { user: { token: '' }, kind: false, open: false, full: false },
  { user: { token: 't' }, kind: 'AUTHENTICATED_FULL', open: true, full: true },
  {
    user: { token: 't', roles: ['KEYCARD_GUEST_LOGGED_IN'] },
    kind: 'AUTHENTICATED_SIMPLE',
    open: true,
    full: false,
  },
])('returns the sign-in level of $user', ({ user, kind, open, full }) => {
  const state = signedInAs(user);
  expect(userAuthType(state)).toBe(kind);
  expect(hasRouteAccess(state)).toBe(open);
  expect(hasRouteAccess(state, true)).toBe(full);
});

test('finds a role given alone, in an array or in nested arrays', () => {
  const state = signedInAs({ roles: ['CREW_IT'] });
  expect(hasRoleSelector(state, 'GUEST', ['CREW', ['CREW_IT']])).toBe(true);
  expect(hasRoleSelector(state, 'GUEST', ['CREW', ['CREW_ADMIN']])).toBe(false);
  // Asking for no role at all grants nothing.
  expect(hasRoleSelector(state)).toBe(false);
});

// An unreadable time becomes NaN, and NaN is not less than the present time, so the token does not
// count as expired.
test('treats an unreadable expiry of the cruise token as valid, and a missing one as expired', () => {
  expect(myCruiseTokenExpired(signedInAs({ myCruiseTokenExpiration: 'soon' }))).toBe(false);
  expect(myCruiseTokenExpired(signedInAs({ myCruiseTokenExpiration: '2020-01-01T00:00:00' }))).toBe(true);
  expect(myCruiseTokenExpired(signedInAs({}))).toBe(true);
});

const ann = { userID: 'p1', firstName: 'Ann', lastName: 'Lee', corvelId: '7' };
const bob = { userID: 'p2', firstName: 'Bob', lastName: 'Lee', corvelId: '8' };
/**
 * The text '0' is truthy, so it gets past the check for a missing number and must be rejected by
 * the comparison.
 */
const cara = { userID: 'p3', firstName: 'Cara', lastName: 'Lee', corvelId: '0' };

// Rows without a guest expect undefined, meaning that a search found nobody; null means there was
// nothing to search by. With a principal only the ship's party is searched, so Bob in the other
// party is not found.
test.each([
  { case: 'by principal', user: { principal: 'p2', party: [ann, bob] }, guest: bob },
  { case: 'by principal in the voyage party only', user: { principal: 'p2', partyPrecruise: [bob] } },
  { case: 'by loyalty number', user: { details: { corvelId: '8' }, partyPrecruise: [ann, bob] }, guest: bob },
  { case: 'with a loyalty number of 0', user: { corvelId: '0', partyPrecruise: [cara] } },
  { case: 'neither known', user: { party: [ann] }, guest: null },
])('finds the signed-in guest in the party: $case', ({ user, guest }) => {
  const state = signedInAs(user);
  expect(currentUser(state)).toBe(guest);
  // The embarkation selector must pass on null and undefined unchanged, so that callers can still
  // tell the two apart.
  if (!guest) expect(userEmbarkation(state)).toBe(guest);
});
