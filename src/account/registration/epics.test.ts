/*
 * Checks the registration flow from dispatched action to request, reply and resulting state. Most
 * tests start a store with earlier actions already applied, dispatch one more, answer the captured
 * request by hand and then read selectors, form state or location. The last test runs a single
 * epic against a hand-made state and looks at the actions it emits. The order matters: a request
 * has to be dispatched before it can be looked up and answered.
 */
import { expect, test } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateNetworkState } from '~/core/actions/app';
import { barclaysRerouteActions } from '~/core/actions/cardOffer';
import { changeFormField } from '~/core/actions/forms';
import { navigatePush } from '~/core/actions/navigation';
import {
  getSecretQuestions,
  keycardScan,
  registerUserAction,
  registerUserMultiAuthAction,
  updateSecretQuestions,
} from '~/core/actions/registration';
import { startEpics } from '~/core/epics/testing/startEpics';
import { messages } from '~/messages/messages';
import { registrationFidelioId, secretQuestionOptions } from '~/state/account/accountForms';
import { userIsAuthenticated } from '~/state/account/session';
import { registerUser } from './epics';

const REGISTER = '/registration/v2.0.0/companyCode/QEL';
const questions = [
  { questionId: '1', question: 'First pet?' },
  { questionId: '2', question: 'Place of birth?' },
];
/**
 * The codes refer to the questionId values above, which is how the expected question texts are
 * found.
 */
const answers = {
  secretQuestionCode: '1',
  secretAnswer: 'Rex',
  secretQuestion2Code: '2',
  secretAnswer2: 'Seattle',
};
/**
 * The spaces and capitals are deliberate: the tests expect the trimmed, lower-case address. There
 * is no name, birth date or country here, so the keycard test can use this as it is.
 */
const account = { username: ' Ann@Example.com ', password: 'SetSail7!', termsOfUse: true, ...answers };
const values = {
  ...account,
  firstName: 'Ann',
  lastName: 'Lee',
  year: '1970',
  month: '03',
  day: '05',
  countryCode: 'us',
  postalCode: '98101',
  marketingOptIn: true,
};
/**
 * The network comes first and the questions second; a later test cuts the list after the first
 * entry to get a store without questions.
 */
const past = [updateNetworkState('CLOUD'), updateSecretQuestions(questions)];
const ann = { token: 't1', details: { userName: 'ann@example.com' } };

test('a new guest is signed in at once, and nothing of the form is left', () => {
  // The earlier change gives the form some state, so that its absence at the end proves it was
  // removed.
  const { dispatch, request, read, history } = startStore({
    past: [...past, changeFormField('REGISTRATION', 'firstName', 'Ann')],
  });
  history.push('/registration/step/1');
  dispatch(registerUserAction('REGISTRATION', values));
  const { options, reply } = request(REGISTER);
  expect(options.headers).toEqual({ 'Client-Id': 'mobile', 'Content-Type': 'application/json' });
  // The whole body is compared, so an extra field would fail the test. Year '1970', month '03' and
  // day '05' become '19700305', 'us' becomes 'US', and an opt-in of true is sent as an opt-out of
  // false. Question codes '1' and '2' go out together with their texts.
  expect(JSON.parse(options.body ?? '')).toEqual({
    acceptedTerms: true,
    birthDate: '19700305',
    countryCode: 'US',
    firstName: 'Ann',
    lastName: 'Lee',
    marketingOptOut: false,
    password: 'SetSail7!',
    postalCode: '98101',
    secretQuestion: 'First pet?',
    secretQuestion2: 'Place of birth?',
    ...answers,
    userName: 'ann@example.com',
    type: 'MOBILE',
    brand: 'QEL',
  });
  reply(ann);
  expect(read(userIsAuthenticated)).toBe(true);
  expect(read(state => state.form.REGISTRATION)).toBeUndefined();
  expect(history.location.pathname).toBe('/');
});

test('a scanned keycard stands in for name, birth date and address', () => {
  const { dispatch, request, read, history } = startStore({ past });
  dispatch(keycardScan('70/42'));
  // The slash in the card text has to be encoded as %2F, or '70/42' would split into two path
  // segments.
  request('/guest/v1.0.0/user/id/70%2F42').reply({ id: '1001' });
  expect(read(registrationFidelioId)).toBe('1001');
  expect(history.location.pathname).toBe('/registration/onboard/step/0');

  // The id is not among the values passed here; it has to come from the state that the scan left
  // behind.
  dispatch(registerUserAction('REGISTRATION', { ...account, cabinNumber: '7042' }));
  const body = JSON.parse(request(REGISTER).options.body ?? '');
  // Without year, month and day the birth date is sent as null, while the country is left out
  // altogether.
  expect(body).toMatchObject({ fidelioId: '1001', cabinNumber: '7042', birthDate: null });
  expect(body).not.toHaveProperty('countryCode');
  request(REGISTER).reply(ann);
  // The id goes once the account exists, so a later registration does not start with this guest's
  // keycard.
  expect(read(registrationFidelioId)).toBeNull();
});

// A failed lookup still leads to the form, with the error stored on it, so the guest can go on by
// hand.
test('an unknown keycard opens the full form', () => {
  const { dispatch, request, read, history } = startStore({ past });
  dispatch(keycardScan('x'));
  request('/guest/v1.0.0/user/id/x').fail({ message: 'Not Found', status: 404 });
  expect(history.location.pathname).toBe('/registration/onboard/step/0');
  expect(read(state => state.form.REGISTRATION)).toMatchObject({ error: messages.keycardScanError });
});

// Each row holds a title, extra values, the field that must be sent and the one that must not. The
// first row carries both a password and ownIdData, so it shows that the passkey wins.
test.each([
  ['a passkey takes the place of the password', { ownIdData: { proof: 'p1' } }, 'ownIdData', 'password'],
  ['a password still does without one', {}, 'password', 'ownIdData'],
])('where passkeys are on, %s', (_case, passkey, sent, leftOut) => {
  const { dispatch, request, read } = startStore({ past });
  dispatch(registerUserMultiAuthAction('REGISTRATION', { ...values, ...passkey }));
  const body = JSON.parse(request(`${REGISTER}/multiAuth`).options.body ?? '');
  expect(body).toHaveProperty(sent);
  expect(body).not.toHaveProperty(leftOut);
  request(`${REGISTER}/multiAuth`).reply(ann);
  // The expected value is worked out from the row: true where ownIdData was given, false for the
  // password alone.
  expect(read(state => state.account.ownid.promptEnrollment.ownIdLogInSuccess)).toBe('ownIdData' in passkey);
});

// With these codes a 401 does not count as a refused registration: the form is dropped and the
// guest goes to the login page, with the tidied address filled in and a message to explain.
test.each(['PORTA-5151', 'PORTA-5001', 'PORTA-5014'])(
  '%s: the account is there, and its guest has to sign in',
  secondaryStatusCode => {
    const { dispatch, request, read, history } = startStore({ past });
    dispatch(registerUserAction('REGISTRATION', values));
    request(REGISTER).fail({ message: 'Unauthorized', status: 401, data: { secondaryStatusCode } });
    expect(history.location).toMatchObject({
      pathname: '/login',
      state: { emailAddress: 'ann@example.com', error: messages.loginToComplete },
    });
    expect(read(state => state.form.REGISTRATION)).toBeUndefined();
  },
);

test('any other refusal shows on the form, which keeps its values', () => {
  const { dispatch, request, read } = startStore({
    past: [...past, changeFormField('REGISTRATION', 'firstName', 'Ann')],
  });
  dispatch(registerUserAction('REGISTRATION', values));
  // The code differs from the three above, so this takes the ordinary error path.
  const refusal = { message: 'Conflict', status: 409, data: { secondaryStatusCode: 'PORTA-5016' } };
  request(REGISTER).fail(refusal);
  // The refusal is stored as it came. The first name in the form stems from the earlier field
  // change, not from the values handed to the action.
  expect(read(state => state.form.REGISTRATION)).toMatchObject({
    error: refusal,
    values: { firstName: 'Ann' },
  });
  expect(read(userIsAuthenticated)).toBe(false);
});

test('a failed load of the security questions shows only when none are stored', () => {
  // Starts a new store on each call, so the two cases cannot affect one another.
  const ask = (held: typeof past) => {
    const { dispatch, request, read } = startStore({ past: held });
    dispatch(getSecretQuestions());
    request(`${REGISTER}/mycruise/questions`).fail({ message: 'Oops', status: 500 });
    return read(state => state.form.REGISTRATION);
  };
  // Cutting the list to its first entry leaves the network state but no questions, so the failure
  // has to be shown.
  expect(ask(past.slice(0, 1))).toMatchObject({ error: messages.somethingWentWrongWaitFiveMinutes });
  // With questions in hand the guest can carry on, so the form gets no error and its state is not
  // even created.
  expect(ask(past)).toBeUndefined();

  const { dispatch, request, read } = startStore();
  dispatch(getSecretQuestions());
  request(`${REGISTER}/mycruise/questions`).reply(questions);
  // A loaded question turns into a select option, with questionId as the value and the question
  // text as the label.
  expect(read(secretQuestionOptions)).toContainEqual({ label: 'First pet?', value: '1' });
});

test('a guest who registered for the card offer returns to it', () => {
  // The stubbed authSuccessProcessor adds no actions of its own, which leaves the reroute as the
  // thing under test.
  const { dispatch, requests, emitted } = startEpics([registerUser], {
    state: { app: { barclays: { reroute: { redirect: true, offer: 'gold/1' } } } },
    dependencies: { authSuccessProcessor: () => () => [] },
  });
  dispatch(registerUserAction('REGISTRATION', values));
  requests[0]?.reply(ann);
  // The offer 'gold/1' must stay one path segment, hence the %2F. The reset belongs to it, so that
  // the reroute is used once. Neither check looks at the order of the two actions.
  expect(emitted).toContainEqual(navigatePush('/barclays-card/gold%2F1'));
  expect(emitted).toContainEqual(barclaysRerouteActions.reset());
});
