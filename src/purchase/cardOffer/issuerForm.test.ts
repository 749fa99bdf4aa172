/*
 * Checks that an offer id becomes an address only in its plain form and with a server set, and
 * that unknown departments fall back to the app's offer.
 */
import { expect, test } from 'vitest';
import { getCardOfferId } from './departments';
import { issuerAddress } from './issuerForm';

const ISSUER = 'https://issuer.example/apply';
const offerId = getCardOfferId('spa');

test.each([
  [offerId, ISSUER, `${ISSUER}/${offerId}`],
  [offerId, '', undefined],
  [`../${offerId}`, ISSUER, undefined],
  [`${offerId}/../..`, ISSUER, undefined],
  ['/evil.example', '', undefined],
])('the offer "%s" under "%s" is posted to %s', (offer, server, address) => {
  expect(issuerAddress(offer, server)).toBe(address);
});

// "constructor" is inherited by ordinary objects, so a bare lookup would find it.
test.each([null, 'unknown', 'constructor'])("the department %s gets the app's own offer", key => {
  expect(getCardOfferId(key)).toBe(getCardOfferId('helmcastapp'));
  expect(getCardOfferId(key)).not.toBe(offerId);
});
