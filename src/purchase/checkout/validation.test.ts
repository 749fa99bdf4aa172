/*
 * Checks the errors of the purchase form by changing a few fields of a valid one.
 */
import { expect, test } from 'vitest';
import { messages } from '~/messages/messages';
import { validatePurchaseForm } from './validation';

const valid = {
  fName: 'Dora',
  lName: 'Meyer',
  addressLine1: '12 Harbour Steps',
  city: 'Seattle',
  country: 'us',
  state: 'WA',
  zip: '98101',
  phoneNumber: '+12065550142',
  email: 'dora@example.com',
  termsOfUse: true,
};

// A state of one space counts as missing, and a digit makes a city invalid. The last row shows
// that unaccepted terms pass when promotions are on.
test.each([
  [{}, {}],
  [
    { state: ' ', city: 'District 9' },
    { state: messages.requiredField, city: messages.invalidCity },
  ],
  [
    { phoneNumber: '206 55', email: 'dora' },
    { phoneNumber: messages.invalidPhoneNumber, email: messages.invalidEmail },
  ],
  [{ termsOfUse: false }, { termsOfUse: messages.termsOfUseValidation }],
  [{ termsOfUse: false, promoFlagEnabled: true }, {}],
])('checks a purchase form with %o', (change, errors) => {
  // The whole result is compared, so an extra error on an untouched field fails too.
  expect(validatePurchaseForm({ ...valid, ...change })).toEqual(errors);
});
