/*
 * Checks the reminder, the submission and the amounts, mostly against a started store. Past
 * actions and a path set the scene, `request` picks a request to answer or fail by hand, and
 * `read` applies a selector to the current state. Timing matters in the submission tests: a
 * finalized choice waits for a running read and then for a short delay, so they advance fake
 * timers before they look at what was sent.
 */
import { describe, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { applicationResume, updateNetworkState } from '~/core/actions/app';
import { crewAppreciationSubmitActions } from '~/core/actions/crewAppreciation';
import { updateFeatureFlag } from '~/core/actions/flags';
import { homepageActions } from '~/core/actions/home';
import { crewAppreciationModalActions } from '~/core/actions/modals';
import { navigatePush } from '~/core/actions/navigation';
import { loginSuccess, logout, logoutComplete } from '~/core/actions/session';
import { updateCruiseItinerary, updateShipTime } from '~/core/actions/ship';
import { openErrorToast } from '~/core/actions/toasts';
import { crewAppreciationError } from '~/state/account/account';
import { crewAppreciationSelection, modalCrewAppreciationReminder } from '~/state/modals';
import { shipClockAt } from '~/state/testing';
import { isWaitingFor } from '~/state/waiting';
import { dailyRate, toAmountText, toContribution, validateContribution } from './contribution';
import { checkReminder, mayBeReminded } from './reminderRules';

const { getAppreciationSelection, setLastTimeLaunched, setReminderData } = crewAppreciationModalActions;
const { finalizeContribution, submitContribution } = crewAppreciationSubmitActions;
const SELECTION = '/guest/v1.0.0/crewAppreciationSelection/me';
const ADD = '/guest/v1.0.0/addCrewAppreciation';

/**
 * An answer that calls for the reminder; tests override single fields to switch it off.
 */
const undecided = { euResident: true, selectionMade: false, numberDaysOnShip: 7 };
/**
 * Meets the conditions of `mayBeReminded` about the flag, the session and the ship. The itinerary
 * gives 05-02 the index 1, the first day on which a reminder may come.
 */
const aboard = [
  updateNetworkState('SHIP'),
  loginSuccess({ token: 't', principal: 'me' }),
  updateFeatureFlag('CREW_APPRECIATION', true),
  updateCruiseItinerary(['2031-05-01', '2031-05-02', '2031-05-03'].map(date => ({ date }))),
];

// On 05-01 the day index is 0, and on 05-04 the day is not found, so neither is due. At 08:59 the
// hour is still 8, one short of the limit. After a first reminder only the date counts: 23:00 on
// the same day is not due, but 07:00 on the next day is, although it is before nine.
test.each([
  { now: '05-01T12:00', isDue: false },
  { now: '05-02T08:59', isDue: false },
  { now: '05-02T09:00', isDue: true },
  { now: '05-02T23:00', first: '05-02T09:00', isDue: false },
  { now: '05-03T07:00', first: '05-02T09:00', isDue: true },
  { now: '05-03T12:00', first: '05-02T09:00', selection: { selectionMade: true }, isDue: false },
  { now: '05-02T12:00', selection: { euResident: false }, isDue: false },
  { now: '05-02T12:00', path: '/crewAppreciation', isDue: false },
  { now: '05-04T12:00', isDue: false },
])('the reminder: %o', ({ now, first, selection, path, isDue }) => {
  // `first` gets a "Z" because `checkReminder` parses the last launch as UTC. Rows without it test
  // the first reminder.
  const past = [
    ...aboard,
    updateShipTime(shipClockAt(`2031-${now}`)),
    setReminderData({ ...undecided, ...selection }),
    ...(first ? [setLastTimeLaunched(`2031-${first}Z`)] : []),
  ];
  // Rounds with nothing to do leave `isDue` out, so the result is turned into a boolean before the
  // comparison.
  expect(Boolean(startStore({ past, path }).read(checkReminder).isDue)).toBe(isDue);
});

test('one submission goes out, and the reminder stays away even when the reload fails', () => {
  const { dispatch, request, requests, read, history } = startStore({ past: aboard });
  // No load of the form is running here, so the resume leads to a quiet reread, the first of the
  // two selection requests counted below.
  dispatch(applicationResume());
  request(SELECTION).reply(undecided);
  const contribution = toContribution({ crewAppreciation: 'custom', customAmount: '10.1' }, 17, 7);
  // Dispatched directly, this skips the waiting that `finalizeContribution` brings. The second
  // dispatch arrives while the first request is still open and must add no request.
  dispatch(submitContribution(contribution));
  dispatch(submitContribution(contribution));
  expect(
    requests.filter(({ path }) => path === ADD).map(({ options }) => JSON.parse(options.body ?? '')),
  ).toEqual([{ amount: 70.7, fidelioId: 'me', optingIn: true, usingCustomAmount: true }]);

  request(ADD).reply(204);
  expect(history.location).toMatchObject({ pathname: '/crewAppreciation/confirmation', state: contribution });
  // One request came from the resume, the other follows the successful submission.
  expect(requests.filter(({ path }) => path === SELECTION)).toHaveLength(2);
  // `selectionMade` was written to the store before this reload began, so its failure cannot bring
  // the reminder back.
  request(SELECTION).fail({ message: 'No Network' });
  expect(read(modalCrewAppreciationReminder)?.data.selectionMade).toBe(true);
});

describe('a choice that is finalized right after unlocking the phone', () => {
  const contribution = toContribution({ crewAppreciation: 'custom', customAmount: '10.1' }, 17, 7);
  // The resume starts a read, the choice is finalized while that read is open, and the guest then
  // leaves for another page. The returned store still has the read unanswered, so each test
  // decides how it ends.
  const finalize = () => {
    const app = startStore({ past: [...aboard, setReminderData(undecided)], path: '/crewAppreciation' });
    app.dispatch(applicationResume());
    app.dispatch(finalizeContribution(contribution));
    app.dispatch(navigatePush('/spa'));
    vi.advanceTimersByTime(5000);
    // Moves the clock past the 500 ms delay of `submitOnceRead` first, so a choice released by the
    // latest answer has had time to go out.
    const sent = () => {
      vi.advanceTimersByTime(500);
      return app.requests
        .filter(({ path }) => path === ADD)
        .map(({ options }) => JSON.parse(options.body ?? ''));
    };
    // Five seconds are ten times the delay, so it is the open read that holds the choice back.
    expect(sent()).toEqual([]);
    return { ...app, sent };
  };
  const isSubmitting = isWaitingFor(submitContribution.type);

  // In the second row nothing is sent, so no request can end the wait; `submitOnceRead` has to end
  // it itself, or the form would stay covered.
  test.each([
    { answer: 'nothing was chosen', selectionMade: false, charged: [70.7] },
    { answer: 'the guest has chosen on another phone', selectionMade: true, charged: [] },
  ])('after the guest has left, and the answer that $answer', ({ selectionMade, charged }) => {
    const { request, read, sent } = finalize();
    expect(read(isSubmitting)).toBe(true);
    request(SELECTION).reply({ ...undecided, selectionMade });
    expect(sent().map(({ amount }) => amount)).toEqual(charged);
    if (charged.length > 0) request(ADD).reply(204);
    expect(read(isSubmitting)).toBe(false);
  });

  // The form's own load cancels the reread and takes its place. The wait continues because
  // `isReadingSelection` watches both names.
  test('waits for the newer answer when the guest opens the form again', () => {
    const { dispatch, request, sent } = finalize();
    dispatch(getAppreciationSelection());
    expect(sent()).toEqual([]);
    request(SELECTION).reply({ ...undecided, selectionMade: true });
    expect(sent()).toEqual([]);
  });

  // Unlike a failed reread, a failed load of the form sets the error, and `isStillWanted` then
  // drops the choice.
  test('is not sent when the guest has opened the form again, which says that it failed', () => {
    const { dispatch, request, read, sent } = finalize();
    dispatch(getAppreciationSelection());
    request(SELECTION).fail({ message: 'Down', status: 500 });
    expect(sent()).toEqual([]);
    expect(read(isSubmitting)).toBe(false);
  });

  // The submission takes its `fidelioId` from the state at the time of sending. A choice that
  // survived the change of guest would therefore be booked for "other", which is why the check is
  // repeated after the new login.
  test.each([
    ['signs out', logout()],
    ['is followed by another', logoutComplete()],
  ])('is never sent for the next guest when the guest %s', (_end, end) => {
    const { dispatch, sent } = finalize();
    dispatch(end);
    expect(sent()).toEqual([]);
    dispatch(loginSuccess({ token: 't2', principal: 'other' }));
    expect(sent()).toEqual([]);
  });

  // The guest is on another page by now, so it is the running submission, not the path, that holds
  // the reminder back. The failure ends the wait and leaves `selectionMade` false, which allows
  // the reminder again.
  test('keeps the reminder away until it has failed, which a toast says', () => {
    const { actions, request, read, sent } = finalize();
    request(SELECTION).reply(undecided);
    expect(sent()).toHaveLength(1);
    expect(read(mayBeReminded)).toBe(false);
    request(ADD).fail({ message: 'No Network' });
    expect(read(mayBeReminded)).toBe(true);
    expect(actions.filter(openErrorToast.match)).toHaveLength(1);
  });
});

// No party is loaded, so the standard rate is read: "$17.00" becomes 17.
test('the daily rate is read as the editor has typed it', () => {
  const rates = { standardContribution: '$17.00', suiteContribution: '$19.00' };
  const content = {
    id: 'home',
    name: 'Home',
    data: { active: true, category: ['DEFAULT'], crewAppreciation: rates },
  };
  const past = [homepageActions.crewAppreciationActions.setContributions([content])];
  expect(startStore({ past }).read(dailyRate)).toBe(17);
});

// The answer says that nothing was chosen, which would raise the reminder on another page. Here
// the path is that of the form.
test("the form's own load does not call up the reminder", () => {
  const { dispatch, request, read } = startStore({ past: aboard, path: '/crewAppreciation' });
  dispatch(getAppreciationSelection());
  request(SELECTION).reply(undecided);
  expect(read(modalCrewAppreciationReminder)).toMatchObject({ isOpen: false, data: undecided });
});

// A reread after the resume is quiet: it neither covers the form nor replaces it with the error
// dialog when it fails.
test('a locked phone leaves the form as it was, and asks again once the ship is reached', () => {
  const { dispatch, request, read } = startStore({ past: aboard, path: '/crewAppreciation' });
  dispatch(getAppreciationSelection());
  request(SELECTION).reply(undecided);
  dispatch(applicationResume());
  expect(read(isWaitingFor(getAppreciationSelection.type))).toBe(false);
  request(SELECTION).fail({ message: 'Load failed' });
  expect(read(crewAppreciationError)).toBeFalsy();

  // Reaching the ship again after the failed read triggers the next one, without another resume.
  dispatch(updateNetworkState('OFFLINE'));
  dispatch(updateNetworkState('SHIP'));
  request(SELECTION).reply({ ...undecided, selectionMade: true });
  expect(read(crewAppreciationSelection)?.selectionMade).toBe(true);
});

test('a form that was still loading when the phone was locked loads again', () => {
  const { dispatch, request, read } = startStore({ past: aboard, path: '/crewAppreciation' });
  dispatch(getAppreciationSelection());
  // Picked before the resume, because the resume starts a second request for the same path.
  const cutRequest = request(SELECTION);
  dispatch(applicationResume());
  // The late failure of the replaced request must neither end the wait nor set the error; both
  // belong to the new load.
  cutRequest.fail({ message: 'Load failed' });
  expect(read(isWaitingFor(getAppreciationSelection.type))).toBe(true);
  request(SELECTION).reply(undecided);
  expect(read(isWaitingFor(getAppreciationSelection.type))).toBe(false);
  expect(read(crewAppreciationError)).toBeFalsy();
});

// A comma is read as a decimal point, so "1,250" counts as 1.25. "1,250.00" ends up with two
// points, is no number and is refused. With one day, the total equals the amount per person.
test.each([
  ['12,50', '12.50', 12.5],
  ['1,250', '1.250', 1.25],
  ['1,250.00', '1.250.00', 0],
  ['$ 7', '7', 7],
])('%s becomes %s as it is typed, and counts as %d', (typed, customAmount, amount) => {
  const values = { crewAppreciation: 'custom', customAmount: toAmountText(typed) } as const;
  expect(values.customAmount).toBe(customAmount);
  expect(toContribution(values, 17, 1).finalAmount).toBe(amount);
  expect(validateContribution(values)).toEqual(amount ? {} : { customAmount: expect.anything() });
});

// The same texts are ignored for "none", so a leftover custom amount does not block that choice.
test.each([undefined, '0', '.', '1.2.3'])('refuses %o as an amount', customAmount => {
  expect(validateContribution({ crewAppreciation: 'custom', customAmount })).toHaveProperty('customAmount');
  expect(validateContribution({ crewAppreciation: 'none', customAmount })).toEqual({});
});
