/*
 * Runs the survey kit's epics inside the phone test app, with a fake kit or with a kit that counts
 * as started. The first half covers the start of the kit, its errors and its token. The second
 * half plays schedules and compares two results for the same tour: the pending phone notification
 * and the inbox message.
 */
import { expect, test, vi } from 'vitest';
import { getParty } from '~/core/actions/bookings';
import { epicError } from '~/core/actions/errors';
import { updateFeatureFlag } from '~/core/actions/flags';
import { updateCruiseItinerary } from '~/core/actions/ship';
import { surveyKitActions } from '~/core/actions/surveyKit';
import type { AppAction } from '~/core/epics/types';
import type { SurveyKitPlugin } from '~/core/phone/bridge';
import { isSurveyKitInitialized } from '~/state/cruise';
import { appInboxMessages } from '~/state/messaging/inbox';
import { GUEST, partyOf, scheduleOf, startOnPhone, tour } from '../notifications/testing/phoneWithReminders';

const { initializeMedallia, initializeMedalliaSuccess, setLogLevel } = surveyKitActions;
/**
 * Contains 1003 on purpose. A refusal that quotes this token must not be taken for the error code
 * of a kit that runs already.
 */
const TOKEN = 'secret.1003.android';
const setFlag = (isOn: boolean) => updateFeatureFlag('MEDALLIA_SHOREX_SURVEY', isOn);

const startKit = (initialize: SurveyKitPlugin['initialize'], isOn = true) => {
  const surveyKit = {
    logLevels: { OFF: 0, DEBUG: 2 },
    initialize: vi.fn(initialize),
    setLogLevel: vi.fn(),
    setCustomParameters: vi.fn(),
    showForm: vi.fn(),
  };
  const app = startOnPhone({ phone: { surveyKit, device: { platform: 'Android' } }, past: [setFlag(isOn)] });
  // Both platforms have a token, so the test also shows that the Android one is picked.
  window.config = { medallia: { iosToken: 'other', androidToken: TOKEN } };
  return { ...app, surveyKit };
};

// The refusal reads "Bad key" plus the token. Once the token is masked, no 1003 is left in it, so
// it counts as a failure. The error with errorCode 1003 counts as a success and raises no
// epicError.
test.each<[string, SurveyKitPlugin['initialize'], boolean]>([
  ['succeeds', (token, done) => done({ key: token }), true],
  ['runs already', (_token, _done, failed) => failed({ errorCode: 1003 }), true],
  ['refuses the token', (token, _done, failed) => failed(new Error(`Bad key ${token}`)), false],
])('a kit that %s', async (_case, initialize, isInitialized) => {
  const { play, read, actions, surveyKit } = startKit(initialize);
  await play(initializeMedallia());
  expect(surveyKit.initialize.mock.calls[0]?.[0]).toBe(TOKEN);
  expect(read(isSurveyKitInitialized)).toBe(isInitialized);
  expect(actions.some(epicError.match)).toBe(!isInitialized);
  expect(JSON.stringify(actions)).not.toContain(TOKEN);
});

// The first start has a token but no flag, the second has the flag but an empty configuration.
// DEBUG reaches the kit as 2, its value in logLevels.
test('the kit starts only with the flag and a token, and takes a log level by its value', async () => {
  const { play, surveyKit } = startKit(() => {}, false);
  await play(initializeMedallia());
  window.config = {};
  await play(setFlag(true), initializeMedallia(), setLogLevel('DEBUG'));
  expect(surveyKit.initialize).not.toHaveBeenCalled();
  expect(surveyKit.setLogLevel).toHaveBeenCalledWith(2);
});

/**
 * The success action in the past stands in for a real start, so no kit is needed here.
 */
const startSurveys = async (...past: AppAction[]) => {
  const app = startOnPhone({ past: [setFlag(true), initializeMedalliaSuccess('ok'), ...past] });
  await app.setClock();
  return {
    ...app,
    notices: () =>
      app
        .pendingNotifications()
        .flatMap(({ destination, dueInMinutes }) =>
          destination === '/shorex/81/survey' ? dueInMinutes : [],
        ),
    // Cuts hours and minutes out of an ISO time, so '2031-05-04T14:45' gives '14:45'.
    inbox: () => app.read(appInboxMessages).map(({ deliverTime }) => deliverTime?.slice(11, 16)),
  };
};

const portCallsUntil = (...departures: string[]) =>
  updateCruiseItinerary(departures.map(departureTime => ({ date: '2031-05-04', departureTime })));
const portCall = portCallsUntil('17:00');

// Each row gives the tour's fields, earlier actions, the minutes until the notification and the
// inbox time. The minutes fit a clock at 06:00: 525 is 14:45 and 660 is 17:00. Without a usable
// start time the latest departure of that day counts, or the end of the day if there is none or
// the ship leaves after midnight. With the flag off the message remains and only the notification
// is gone.
test.each<[string, object, AppAction[], number[], string[]]>([
  ['with a duration', {}, [], [525], ['14:45']],
  ['without a time', { timeDprt: '' }, [portCall], [660], ['17:00']],
  ['at leisure', { timeDprt: '00:07', duration: 9 }, [portCall], [660], ['17:00']],
  [
    'at leisure in a port that the ship leaves after midnight',
    { timeDprt: '00:07' },
    [portCallsUntil('02:30')],
    [1080],
    ['23:59'],
  ],
  [
    'at leisure on a day with two ports',
    { timeDprt: '00:07' },
    [portCallsUntil('10:00', '17:00')],
    [660],
    ['17:00'],
  ],
  ['without a time or a port call', { timeDprt: '' }, [], [1080], ['23:59']],
  ['without a duration', { duration: undefined }, [], [], []],
  ['on the last day', { dateDprt: '2031-05-08' }, [], [], []],
  ['of a minor', {}, [partyOf({ age: 17 })], [], []],
  ['with the flag off', {}, [setFlag(false)], [], ['14:45']],
  ['with a failed kit', {}, [surveyKitActions.initializeMedalliaFailure('no')], [], []],
])('the survey of a tour %s', async (_case, fields, past, minutes, times) => {
  const { play, notices, inbox } = await startSurveys(...past);
  await play(scheduleOf(tour(fields)));
  expect([notices(), inbox()]).toEqual([minutes, times]);
});

test('a survey waits for a late party, and only its notice moves with the tour', async () => {
  const { play, notices, inbox, request } = await startSurveys(partyOf({ userID: 'other' }));
  await play(getParty(), scheduleOf(tour()));
  request(`/guest/v1.0.0/user/${GUEST}/party`).reply([{ userID: GUEST }]);
  await play();
  expect(notices()).toEqual([525]);
  // The tour moves by an hour and the notification with it, from 525 to 585 minutes. The inbox
  // keeps the time of the first message.
  await play(scheduleOf(tour({ timeDprt: '12:00' })));
  expect([notices(), inbox()]).toEqual([[585], ['14:45']]);
});
