import { expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateNetworkState } from '~/core/actions/app';
import {
  crewGetPartySuccess,
  crewLoadGuestSchedule,
  crewLoadUsers,
  crewLoginSuccess,
  getGuestParty,
  guestPasswordResetAction,
} from '~/core/actions/crew';
import { changeFormField, destroyForm } from '~/core/actions/forms';
import { FORM_NAMES } from '~/core/constants/forms';
import { userInfoParty } from '~/state/account/account';
import {
  areGuestExcursionsLoaded,
  crewAugmentedGuestExcursions,
  crewGuestListFailed,
  crewGuestOptions,
  crewPrimaryUserDetails,
} from '~/state/account/crew';

const SIGN_IN = crewLoginSuccess({ token: 't1', principal: '9001', roles: ['CREW'] });

const startCrew = () => {
  const store = startStore({ past: [updateNetworkState('SHIP'), SIGN_IN] });
  const requestFor = (guest: string, what: string) => {
    const request = store.requests.findLast(({ path }) =>
      path.startsWith(`/guest/v1.0.0/user/${guest}/${what}`),
    );
    if (!request) throw new Error(`Nobody has asked for the ${what} of ${guest}`);
    return request;
  };
  return {
    ...store,
    choose(guest: string) {
      vi.advanceTimersByTime(100);
      store.dispatch(getGuestParty(guest));
    },
    answerParty: (guest: string) =>
      requestFor(guest, 'party').reply([{ userID: guest, firstName: guest, lastName: 'Lee' }]),
    answerSchedule: (
      guest: string,
      groups: readonly object[] = [{ type: 'SHOREX', data: [{ name: 'Reef', bookedUsers: [guest] }] }],
    ) => requestFor(guest, 'schedule').reply([{ schedule: groups }]),
    listedNames: () => store.read(crewAugmentedGuestExcursions).map(({ name }) => name),
  };
};

test('the guest list leaves out the crew, is sorted by last name, and can be loaded again after a failure', () => {
  const { dispatch, request, read } = startStore({ past: [updateNetworkState('SHIP')] });
  dispatch(SIGN_IN);
  request('/crew/v1.0.0/users').fail({ message: 'Bad Gateway', status: 502 });
  expect(read(crewGuestListFailed)).toBe(true);
  vi.advanceTimersByTime(100);
  dispatch(crewLoadUsers());
  request('/crew/v1.0.0/users').reply([
    { userID: '2', firstName: 'Al', lastName: 'Novak', cabin: '3020' },
    { userID: '9', firstName: 'Cora', lastName: 'Finch', crewId: null },
    { userID: '1', firstName: 'Zoe', lastName: 'Lee', cabin: '7042' },
  ]);
  expect(read(crewGuestOptions).map(({ label }) => label)).toEqual(['Zoe Lee (7042)', 'Al Novak (3020)']);
  expect(read(crewGuestListFailed)).toBe(false);
});

test("a guest who is chosen again has excursions again, and the crew member's own party stays", () => {
  const { choose, answerParty, answerSchedule, listedNames, read } = startCrew();
  for (const guest of ['Ann', 'Ben', 'Ann']) {
    choose(guest);
    answerParty(guest);
    expect(listedNames()).toEqual([]);
    answerSchedule(guest);
    expect(listedNames()).toEqual([`${guest} Lee`]);
  }
  expect(read(userInfoParty)).toEqual([]);
});

test('only the last choice shows, however late the others are answered', () => {
  const { choose, answerParty, answerSchedule, listedNames, read, dispatch } = startCrew();
  choose('Ann');
  answerParty('Ann');
  choose('Ben');
  choose('Carl');
  answerParty('Carl');
  answerSchedule('Carl');
  answerParty('Ben');
  answerSchedule('Ann');
  expect(listedNames()).toEqual(['Carl Lee']);

  choose('Ben');
  dispatch(crewGetPartySuccess([], null));
  answerParty('Ben');
  expect(read(crewPrimaryUserDetails)).toBeNull();
});

test('the excursions of the chosen guest stay while they are read again, which another choice ends', () => {
  const { choose, answerParty, answerSchedule, listedNames, dispatch, read } = startCrew();
  choose('Ann');
  answerParty('Ann');
  expect(read(areGuestExcursionsLoaded)).toBe(false);
  answerSchedule('Ann');
  dispatch(crewLoadGuestSchedule('Ann'));
  expect(listedNames()).toEqual(['Ann Lee']);
  answerSchedule('Ann', []);
  expect(listedNames()).toEqual([]);

  dispatch(crewLoadGuestSchedule('Ann'));
  dispatch(crewGetPartySuccess([], null));
  answerSchedule('Ann');
  expect(read(areGuestExcursionsLoaded)).toBe(false);
});

test("a day's first group of excursions is counted by booked and waiting", () => {
  const { choose, answerParty, answerSchedule, read } = startCrew();
  choose('Ann');
  answerParty('Ann');
  answerSchedule('Ann', [
    { type: 'SPA', data: [{ bookedUsers: ['Ann'] }] },
    { type: 'SHOREX', data: [{ bookedUsers: ['Ann'] }, { bookedUsers: ['Ann'] }, { waitingUsers: ['Ann'] }] },
    { type: 'SHOREX', data: [{ bookedUsers: ['Ann'] }] },
  ]);
  expect(read(crewAugmentedGuestExcursions)).toMatchObject([
    { booked: 2, waiting: 1, excursions: { length: 3 } },
  ]);
});

const FORM = FORM_NAMES.CREW_GUEST_PASSWORD_RESET;
const type = (email: string) => changeFormField(FORM, 'email', email);

test.each([
  { meanwhile: 'nothing', changes: [], isShown: true },
  { meanwhile: 'another letter case and a space', changes: [type('Ann@Example.com ')], isShown: true },
  { meanwhile: "another guest's address", changes: [type('ben@example.com')], isShown: false },
  { meanwhile: 'leaving the screen', changes: [destroyForm(FORM)], isShown: false },
])('a reset code or its failure shows only with its address, after $meanwhile', ({ changes, isShown }) => {
  const { dispatch, request, read } = startStore({ past: [updateNetworkState('SHIP'), SIGN_IN] });
  const askForCode = () => {
    dispatch(type('ann@example.com'));
    dispatch(guestPasswordResetAction('ann@example.com'));
    for (const change of changes) dispatch(change);
    return request('/crew/v1.0.0/companyCode/QEL/user/resetPassword');
  };
  askForCode().fail({ message: 'Not Found', status: 404 });
  expect(Boolean(read(({ form }) => form[FORM]?.error))).toBe(isShown);
  askForCode().reply({ data: { confirmationResetCode: '2468' } });
  expect(read(({ form }) => form[FORM]?.values?.confirmation?.resetCode)).toBe(isShown ? '2468' : undefined);
});
