/*
 * Dispatches actions and checks the reports that the analytics epics make of them. Error, sign-in
 * and screen tests run a store from startStore with a stubbed push plugin, and fail its requests
 * by hand where a failed request is the subject. The purchase tests run analyticsEpics through
 * startEpics on a small state and read an injected logEvent instead. The plugin stub is shared by
 * the whole file, so its mocks are reset after each test.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { applicationStart, locationChanged, updateNetworkState } from '~/core/actions/app';
import { getPartySuccess } from '~/core/actions/bookings';
import { diningReservationFailure, diningReservationSuccessOnShip } from '~/core/actions/dining';
import { caughtErrorBoundary, epicError, epicFailure } from '~/core/actions/errors';
import { addEventFailure } from '~/core/actions/events';
import { loginSuccess, logoutSuccess, simpleLoginAction, startLogin } from '~/core/actions/session';
import { shorexReservationSuccessOffShip } from '~/core/actions/shorex';
import { startEpics } from '~/core/epics/testing/startEpics';
import { startStore } from '../testing/startStore';
import { analyticsEpics } from './epics';

const SIGN_IN = '/authentication/v2.0.0/companyCode/QEL';

/**
 * The token has 40 characters so that it must be split: the sign-in test expects 36 of them in one
 * user property and the other 4 in the next.
 */
const push = {
  getToken: (done: (token: string) => void) => done('p'.repeat(40)),
  logEvent: vi.fn(),
  setCrashReportingUserId: vi.fn(),
  setScreenName: vi.fn(),
  setUserId: vi.fn(),
  setUserProperty: vi.fn(),
};
const phone = { device: { platform: 'iOS', version: '17.0' }, push } as object;
const past = [updateNetworkState('CLOUD')];

afterEach(() => {
  // Besides the recorded calls, this drops the throwing logEvent of the broken-plugin test, which
  // would otherwise break the reports of the tests after it.
  vi.resetAllMocks();
});

/**
 * Gives the parameters of the first report with this name. Without such a report it gives
 * undefined, which fails the toMatchObject checks.
 */
const reported = (event: string) => push.logEvent.mock.calls.find(([name]) => name === event)?.[1];

describe('the reports of errors', () => {
  test('name the request that failed, cut to size and without its secrets', () => {
    const { dispatch, request } = startStore({ past, phone });
    dispatch(startLogin({ email: 'ann@example.com', password: 'hunter22' }));
    // The message is longer than a parameter may be, and the reply repeats the password, so that a
    // leak through the reply is caught as well as one through the request.
    const data = { message: 'x'.repeat(200), token: 'hunter22' };
    request(SIGN_IN).fail({ message: 'Unauthorized', status: 401, data });
    const report = reported('HANDLED_EPIC_ERROR');
    // The last actions are listed newest first. The error action heads its own report because the
    // reducers have handled it before the epics see it.
    expect(report).toMatchObject({
      source: 'error/epicError-loginEpic',
      screen: '/',
      last10Actions: expect.stringMatching(/^error\/epicError, START_LOGIN, /),
      apiPath: SIGN_IN,
      apiType: 'postJson',
      waitingOn: 'LOGIN',
    });
    // Exactly 100 shows both that the message of 200 characters was cut and that no other value is
    // longer. A value that is not a text would have no length, turn the maximum into NaN and fail
    // the test.
    expect(Math.max(...Object.values(report as Record<string, string>).map(text => text.length))).toBe(100);
    // This looks through all calls, so the password may not appear in any other report either.
    expect(JSON.stringify(push.logEvent.mock.calls)).not.toContain('hunter22');
  });

  test('name a failed keycard sign-in without the number of the keycard', () => {
    const { dispatch, request } = startStore({ past, phone });
    // The expected action is compared as a whole text, so a key or secret left in it would fail
    // the test.
    dispatch(simpleLoginAction({ form: 'SIMPLE_LOGIN_VERIFY_DETAILS', key: '7042010010', secret: '7042:x' }));
    request(SIGN_IN).fail({ message: 'Unauthorized', status: 401 });
    expect(reported('HANDLED_EPIC_ERROR')).toMatchObject({
      source: 'error/epicError-simpleLogin',
      action: '{"type":"login/simple"}',
    });
  });

  test('say what kind of exception it was', () => {
    const { dispatch } = startStore({ past, phone });
    // A SyntaxError can quote the text that was being parsed, here a name. Its reports must
    // therefore keep only the kind of error, while the TypeError below keeps its message.
    const quoting = new SyntaxError('Unexpected token in "Ann Lee"');
    dispatch(epicError('getTides', new TypeError('Failed to fetch')));
    dispatch(addEventFailure(quoting));
    dispatch(diningReservationFailure({ error: quoting }));
    dispatch(caughtErrorBoundary({ error: quoting, info: {} }));
    expect(reported('HANDLED_EPIC_ERROR')).toMatchObject({ error: 'TypeError: Failed to fetch' });
    expect(reported('USER_ADD_EVENT_FAILURE')).toMatchObject({ ERROR_MESSAGE: 'SyntaxError' });
    expect(JSON.stringify(push.logEvent.mock.calls)).not.toContain('Ann Lee');
  });

  test('end when the plugin itself is broken', () => {
    // It recovers in time, so that reports without an end fail the test in place of freezing it.
    push.logEvent.mockImplementation(() => {
      // The current call is already counted here, so calls 1 to 19 throw and the 20th returns.
      if (push.logEvent.mock.calls.length < 20) throw new Error('The plugin is broken');
    });
    const { dispatch } = startStore({ past, phone });
    dispatch(logoutSuccess());
    // A single call means that the failure of a report is not reported in its turn.
    expect(push.logEvent).toHaveBeenCalledTimes(1);
  });

  test('name an epic or a screen that broke', () => {
    const { dispatch } = startStore({ past, phone });
    // Only the value after "token=" is masked. The rest of the message stays readable in both
    // reports.
    const error = new Error('Cannot read token=t1');
    dispatch(epicFailure({ error }));
    dispatch(caughtErrorBoundary({ error, info: { componentStack: 'at Home' } }));
    expect(reported('UNHANDLED_EPIC_ERROR')).toMatchObject({
      source: 'error/epicFailure',
      error: 'Error: Cannot read token=***',
    });
    expect(reported('ERROR_BOUNDARY')).toMatchObject({
      message: 'Cannot read token=***',
      componentStack: 'at Home',
    });
  });
});

test('a sign-in tells who the guest is, and by what means', async () => {
  const { dispatch } = startStore({ past, phone });
  const user = { principal: '1001', shipCode: 'AV', details: { corvelId: 'C1' } };
  dispatch(loginSuccess(user, false, true));
  dispatch(getPartySuccess([{ userID: '1001', firstName: 'Ann', lastName: 'Lee', age: 55 }]));
  dispatch(logoutSuccess());
  // No time passes, but pending promises settle. The push token arrives through a promise, so its
  // two properties would be missing without this wait.
  await vi.advanceTimersByTimeAsync(0);
  expect(push.logEvent.mock.calls.map(([name]) => name)).toEqual(['OWNID_LOGIN_SUCCESS', 'USER_LOGOUT']);
  expect(push.setUserId).toHaveBeenCalledWith('C1');
  // Turning the calls into an object makes their order irrelevant and keeps the last value of each
  // property. The age of 55 arrives as a text.
  expect(Object.fromEntries(push.setUserProperty.mock.calls)).toEqual({
    AGE: '55',
    FIDELIO_ID: '1001',
    FIREBASE_TOKEN_0: 'p'.repeat(36),
    FIREBASE_TOKEN_1: 'pppp',
    SHIP_CODE: 'AV',
    SHIP_NAME: 'ms Averyn',
  });
});

test('a conversation counts as one screen, whoever it is with', () => {
  const { dispatch, history } = startStore({ past, phone });
  dispatch(applicationStart());
  for (const path of ['/chat/conversation/7', '/']) {
    history.push(path);
    // The screen name follows this action and not the history itself, so the test dispatches it
    // after each move.
    dispatch(locationChanged(history.location));
  }
  // The first name comes from the start of the app. The id 7 is dropped from the conversation's
  // path, and "/" is reported as "/home".
  expect(push.setScreenName.mock.calls).toEqual([['/landing'], ['/chat/conversation'], ['/home']]);
});

describe('a table for two', () => {
  const reserve = (pricing?: number) => {
    // The meal is written in lower case here and in capitals in the submission, and its price must
    // be found all the same.
    const meals = [{ meal: 'dinner', pricing }];
    const logEvent = vi.fn();
    const { dispatch } = startEpics(analyticsEpics, {
      state: {
        app: { dining: { lastReservationSubmission: { restaurantCode: 'PG', mealPeriod: 'DINNER' } } },
        cruise: { restaurants: { PG: { display: true, meals } } },
      },
      dependencies: { logEvent },
    });
    return { dispatch, logEvent };
  };

  // Two guests at 25 make 50. Without a price the value is null and not 0, which would report a
  // free meal.
  test.each([
    [25, 50],
    [undefined, null],
  ])('at %s for each guest is worth %s', (pricing, value) => {
    const { dispatch, logEvent } = reserve(pricing);
    dispatch(diningReservationSuccessOnShip({ selectedGuests: ['1001', '1002'], mealPeriod: 'DINNER' }));
    expect(logEvent).toHaveBeenCalledWith(
      'ecommerce_purchase',
      expect.objectContaining({ quantity: 2, value, TYPE: 'RESERVE_DINING_SUCCESS' }),
    );
  });

  test('that fails tells why', () => {
    const { dispatch, logEvent } = reserve();
    // The second status and the key come from the body of the reply, the first status from the
    // failure itself.
    const data = { secondaryStatusCode: 'R10036', mdcKey: 'K1' };
    dispatch(diningReservationFailure({ error: { message: 'Conflict', status: 409, data } }));
    expect(logEvent).toHaveBeenCalledWith(
      'ecommerce_purchase_failure',
      expect.objectContaining({
        ERROR_MESSAGE: 'Conflict',
        HTTP_STATUS: 409,
        HTTP_SECOND_STATUS: 'R10036',
        MDC_KEY: 'K1',
        TYPE: 'RESERVE_DINING_FAILURE',
      }),
    );
  });
});

test("a confirmed excursion is not reported with another booking's price", () => {
  const logEvent = vi.fn();
  const { dispatch } = startEpics(analyticsEpics, {
    state: { app: { shorex: { reservations: { pendingReservation: { departureID: 7, totalPrice: 54 } } } } },
    dependencies: { logEvent },
  });
  // The pending booking is for departure 7. The confirmation of 8 comes first and must report
  // nothing, and that of '7' must match although one id is a text and the other a number.
  for (const departureID of ['8', '7']) dispatch(shorexReservationSuccessOffShip({ departureID }));
  expect(logEvent.mock.calls).toMatchObject([['ecommerce_purchase', { transaction_id: '7', value: 54 }]]);
});
