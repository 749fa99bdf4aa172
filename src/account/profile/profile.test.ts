/*
 * Tests the profile against a real store with stubbed requests: saving and loading the contact
 * record, validating its form, building its fields and adding up cruise credits. In most of the
 * saving tests a dispatch leads to a read of the current record, which the test answers by hand,
 * and only then to the write whose body is checked. The order of the replies is therefore part of
 * each scenario.
 */
import { expect, test } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { editContactInfo, fetchFcc, refreshContactInfo } from '~/core/actions/account';
import { barclaysApplicationActions } from '~/core/actions/cardOffer';
import { openErrorToast } from '~/core/actions/toasts';
import { messages } from '~/messages/messages';
import { userContactInfo } from '~/state/account/account';
import { areCreditsLoaded, creditBalances } from '~/state/account/credits';
import { annSignedIn } from '../testing/guest';
import { contactFields, emergencyContactFields } from './contactFields';
import { editValues } from './EditableFieldList';
import { FIELD_VIEW_EDIT } from './fieldViews';
import { validateContactInfo } from './validateContactInfo';

const CONTACT = '/registration/v2.0.0/companyCode/QEL/contact';
/**
 * The last segment is the token of the signed-in test guest.
 */
const SAVE = `${CONTACT}/token/t1`;
/**
 * Passes the validation as it stands, so each test needs to change only what it is about. It has
 * no addressLine2, which shows that the save sends '' for a missing value.
 */
const VALID = {
  email: 'ann@example.com',
  phoneNumber: '2065550142',
  addressLine1: '1 Pier',
  city: 'Seattle',
  state: 'WA',
  postalCode: '98101',
  country: 'us',
};

test.each([
  { email: 'other@example.com', logout: undefined, sent: '' },
  { email: 'other@example.com', logout: true, sent: 'other@example.com' },
  { email: 'ANN@example.com', logout: true, sent: '' },
])('$email with the confirmation $logout is sent as the new address "$sent"', ({ email, logout, sent }) => {
  const { dispatch, request, history } = startStore({ past: annSignedIn(), path: '/account/profile' });
  dispatch(editContactInfo({ ...VALID, email }, { logout }));
  // An answer without userInformation means there is no record to merge with, so the entered
  // values are written as they are.
  request(CONTACT).reply({});
  expect(JSON.parse(request(SAVE).options.body ?? '')).toMatchObject({
    email: 'ann@example.com',
    newEmailAddress: sent,
    addressLine2: '',
    countryCode: 'us',
  });
  // The way to '/logout' depends on the confirmation alone, so the third case goes there although
  // its address did not change.
  request(SAVE).reply({ emailAddress: email, userInformation: {} });
  expect(history.location.pathname).toBe(logout ? '/logout' : '/account/profile');
});

// Three dispatches make two writes: the second is dropped while the first is under way, and the
// third goes out because the refusal has ended the first.
test('a save is sent once, signs nobody out when refused, and may be repeated at once', () => {
  const { dispatch, request, requests, actions, history } = startStore({ past: annSignedIn() });
  const save = () => dispatch(editContactInfo(VALID, { logout: true }));
  save();
  save();
  request(CONTACT).reply({});
  request(SAVE).fail({ message: 'Refused', status: 400 });
  expect(actions).toContainEqual(openErrorToast(messages.cannotUpdateContactInfo));
  // The start page is still current, so the refused save did not lead to '/logout' despite the
  // confirmation.
  expect(history.location.pathname).toBe('/');
  save();
  request(CONTACT).reply({});
  expect(requests.filter(({ path }) => path === SAVE)).toHaveLength(2);
});

/**
 * What the form began with. A save compares the submitted values with these to learn what the
 * guest has changed.
 */
const OPENED = { ...VALID, addressLine2: 'Apt 4', title: 'mrs' };

// The guest changed the phone number and cleared the second address line, while the record got a
// new street, title, zip and country elsewhere. The write must carry both sets of changes. The
// cleared line matters most: '' has to replace the record's 'Apt 4' and not be taken for a missing
// value.
test('a save sends the current record with what the guest has changed', () => {
  const { dispatch, request } = startStore({ past: annSignedIn() });
  const change = { ...OPENED, phoneNumber: '(206) 555-0199', addressLine2: '' };
  dispatch(editContactInfo(change, { earlier: [OPENED] }));
  // The record calls the postal code zip, so the form's postalCode is taken out before the moved
  // record is built. The 'CA' and 'Dr.' given there must come back as 'ca' and 'dr'.
  const { postalCode, country, ...record } = OPENED;
  const moved = { ...record, addressLine1: '7 Quay Lane', title: 'Dr.', zip: '98109', country: 'CA' };
  request(CONTACT).reply({ emailAddress: VALID.email, userInformation: moved });
  expect(JSON.parse(request(SAVE).options.body ?? '')).toMatchObject({
    addressLine1: '7 Quay Lane',
    addressLine2: '',
    phoneNumber: '2065550199',
    postalCode: '98109',
    countryCode: 'ca',
    title: 'dr',
  });
});

// A 404 on the read counts as a guest without a record, and the save goes on. A timeout leaves the
// current record unknown, so nothing is written, since a write could undo changes made elsewhere.
test.each([
  ['has no record', { status: 404, message: 'Not Found' }, true],
  ['does not answer', { message: 'Timeout' }, false],
])('a save when the server %s (%j) is sent as entered: %s', (_what, error, isSent) => {
  const { dispatch, request, requests, actions } = startStore({ past: annSignedIn() });
  dispatch(editContactInfo(OPENED, { earlier: [OPENED] }));
  request(CONTACT).fail(error);
  const saves = requests.filter(({ path }) => path === SAVE);
  expect(saves.map(({ options }) => JSON.parse(options.body ?? '').addressLine1)).toEqual(
    isSent ? ['1 Pier'] : [],
  );
  // Comparing the type alone makes the check cover an error toast with any text.
  const { type } = openErrorToast(messages.cannotUpdateContactInfo);
  expect(actions.some(action => action.type === type)).toBe(!isSent);
});

// None of these answers carries userInformation, and each must lead to a write of the entered
// values rather than to an error.
test.each([null, 204, {}, { userInformation: null }])(
  'a save sends what was entered when the server has no record and answers %j',
  reply => {
    const { dispatch, request } = startStore({ past: annSignedIn() });
    dispatch(editContactInfo(OPENED, { earlier: [OPENED] }));
    request(CONTACT).reply(reply);
    expect(JSON.parse(request(SAVE).options.body ?? '').addressLine1).toBe('1 Pier');
  },
);

test('a record that was read before a save does not replace the saved one', () => {
  const { dispatch, request, read } = startStore({ past: annSignedIn() });
  dispatch(refreshContactInfo());
  // Kept in a variable because the save makes a second request to the same path, and this first
  // one must be answered last.
  const slowRead = request(CONTACT);
  dispatch(editContactInfo(VALID));
  request(CONTACT).reply({});
  request(SAVE).reply({ userInformation: { city: 'Salem' } });
  // The save has already succeeded with 'Salem', so this late answer is outdated and must not
  // bring 'Seattle' into the store.
  slowRead.reply({ userInformation: { city: 'Seattle' } });
  expect(read(userContactInfo)?.city).toBe('Salem');
});

test('a failed load keeps the stored contact and still releases the card offer', () => {
  const { dispatch, request, read, actions } = startStore({ past: annSignedIn() });
  const stored = read(userContactInfo);
  dispatch(refreshContactInfo());
  // A web page in place of the record has to count as a failed load.
  request(CONTACT).reply('<html>Welcome to the café</html>');
  // toBe compares identity, so the stored contact must be the same object and not merely an equal
  // one.
  expect(read(userContactInfo)).toBe(stored);
  expect(actions).toContainEqual(barclaysApplicationActions.setFetchedContact(true));
});

// A missing city and a blank one give different messages, and so do a missing e-mail address and a
// malformed one. The first row shows that VALID itself has no errors.
test.each([
  [{}, {}],
  [{ email: undefined }, { email: messages.errorEnterEmailAddress }],
  [{ email: 'ann@' }, { email: messages.invalidEmail }],
  [{ phoneNumber: '206 55' }, { phoneNumber: messages.invalidPhoneNumber }],
  [{ city: undefined }, { city: messages.cityValidation }],
  [{ city: '  ' }, { city: messages.invalidCity }],
  [{ state: ' ' }, { state: messages.stateValidation }],
])('the contact form with %o', (change, errors) => {
  expect(validateContactInfo({ ...VALID, ...change })).toEqual(errors);
});

// 'Mrs.' matches an offered title once the dot and the capital are gone. 'Rev.' matches none and
// is kept unchanged, so that editing does not lose it.
test.each([
  ['Mrs.', 'mrs'],
  ['Rev.', 'Rev.'],
])('the title %s goes into the contact form as %s', (title, value) => {
  expect(editValues(contactFields({ title }))).toMatchObject({ title: value });
});

// Each part of the name is judged by itself: in the last row 'ANN' is recased while 'McDonald'
// keeps its inner capital.
test.each([
  [{ firstName: 'ANN', lastName: 'LEE' }, 'Ann Lee'],
  [{ firstName: 'Anne-Marie', lastName: 'McDonald' }, 'Anne-Marie McDonald'],
  [{ firstName: 'ANN', lastName: 'McDonald' }, 'Ann McDonald'],
])('the name %o reads "%s"', (contact, name) => {
  // Relies on the combined name being the first entry of the list.
  expect(contactFields(contact)[0]?.content).toBe(name);
});

// A new editable field in contactFields fails here until AUTO_COMPLETE has an entry for its name.
test("a phone may fill in all of the guest's own details, and none of an emergency contact", () => {
  const own = contactFields().filter(({ view }) => view & FIELD_VIEW_EDIT);
  expect(own.filter(({ autoComplete }) => !autoComplete)).toEqual([]);
  expect(emergencyContactFields({}).filter(({ autoComplete }) => autoComplete)).toEqual([]);
});

test('credits count as loaded only after a reply, and active ones add up by currency', () => {
  const { dispatch, request, read } = startStore({ past: annSignedIn() });
  const load = () => {
    dispatch(fetchFcc());
    return request('/guest/v1.0.0/fcc/companyCode/QEL/corvelId/55');
  };
  // A failure must not look like an account without credits, so the loaded flag stays false while
  // the balance reads as zero.
  load().fail({ message: 'Bad Gateway', status: 502 });
  expect(read(areCreditsLoaded)).toBe(false);
  expect(read(creditBalances)).toEqual([['usd', 0]]);

  // USD comes to 150: credit 2 counts with its unused 100 and not its flat rate of 300, and
  // deposit 4 has nothing in unusedAmount and counts with its flat rate of 50. Credit 3 has status
  // 'U' and is left out, as is the onboard credit of 75. Credit 2 shows that status 'O' outweighs
  // the description 'Used', and credit 1 that 'ACTIVE' is enough without a status. The null entry
  // must be skipped.
  load().reply({
    futureCruiseCredits: [
      { number: '1', currency: 'CAD', unusedAmount: 20, statusDescription: 'ACTIVE' },
      {
        number: '2',
        currency: 'USD',
        unusedAmount: 100,
        flatRate: 300,
        status: 'O',
        statusDescription: 'Used',
      },
      { number: '3', currency: 'USD', unusedAmount: 900, status: 'U', statusDescription: 'Used' },
      null,
    ],
    futureCruiseDeposits: [{ number: '4', currency: 'USD', unusedAmount: 0, flatRate: 50, status: 'o' }],
    onboardCredits: [{ number: '5', currency: 'USD', flatRate: 75, status: 'O' }],
  });
  expect(read(areCreditsLoaded)).toBe(true);
  expect(read(creditBalances)).toEqual([
    ['CAD', 20],
    ['USD', 150],
  ]);
});
