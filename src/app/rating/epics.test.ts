/*
 * Plays each past into a started store, once per platform, then dispatches a booking and moves a
 * fake clock to see whether the guest is asked. Both native calls are mocks, so the test can tell
 * which prompt appeared and when. The recorded dates are compared too, since they decide about the
 * next prompt.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { addPromptDate, updateNetworkState, userRatedAction } from '~/core/actions/app';
import { loginSuccess } from '~/core/actions/session';
import { updateShipTime } from '~/core/actions/ship';
import { eventReservationSuccess } from '~/core/actions/tickets';
import type { AppAction } from '~/core/epics/types';
import { startStore } from '../testing/startStore';

const NOW = Date.parse('2025-06-01T12:00:00Z');
const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const hasBeenAboard = loginSuccess({ shipCode: 'AV' });
const past = [
  updateNetworkState('CLOUD'),
  hasBeenAboard,
  updateShipTime({ shipTimeMillis: NOW, shipTimeZoneOffset: 0 }),
];
/**
 * Give the ages oldest first: the latest prompt is read from the end of the list, so 90, 9 and 2
 * days must arrive in that order.
 */
const askedBefore = (...ages: number[]) => ages.map(age => addPromptDate(NOW - age));
/**
 * Compares by identity, so it needs the very object that `past` holds. An equal copy would remove
 * nothing.
 */
const without = (left: AppAction) => past.filter(action => action !== left);

beforeEach(() => void vi.useFakeTimers({ now: NOW }));
test.each([
  ['after the first booking', past, true, true],
  ['half a day after the last time', [...past, ...askedBefore(12 * HOUR)], false, false],
  ['for the fourth time in a year', [...past, ...askedBefore(90 * DAY, 9 * DAY, 2 * DAY)], true, false],
  [
    'when one of three was over a year ago',
    [...past, ...askedBefore(366 * DAY, 9 * DAY, 2 * DAY)],
    true,
    true,
  ],
  ['who has rated the app', [...past, userRatedAction()], true, false],
  ['on the ship’s network', [...past, updateNetworkState('SHIP')], true, false],
  ['who has never been aboard', without(hasBeenAboard), false, false],
  ['before the ship has told its time', past.slice(0, 2), false, false],
])('asks a guest %s: on iOS %s, on Android %s', (_case, before, onApple, onAndroid) => {
  for (const [platform, isAsked] of [
    ['iOS', onApple],
    ['Android', onAndroid],
  ] as const) {
    const [requestReview, promptNow] = [vi.fn(), vi.fn()];
    const { dispatch, read } = startStore({
      past: before,
      phone: {
        device: { platform, version: '17.0' },
        review: { requestReview },
        rating: { configure: vi.fn(), promptNow },
      },
    });
    const datesBefore = read(state => state.app.rating.promptDates);
    dispatch(eventReservationSuccess('7', []));
    // The prompt is due four seconds after the booking: silence at 3999 ms, a call at 4000 ms.
    vi.advanceTimersByTime(3999);
    expect(requestReview.mock.calls.length + promptNow.mock.calls.length).toBe(0);
    vi.advanceTimersByTime(1);
    const prompt = platform === 'iOS' ? requestReview : promptNow;
    expect(prompt).toHaveBeenCalledTimes(isAsked ? 1 : 0);
    // The new date is the ship's time in the state, which still reads NOW although the fake clock
    // is four seconds further.
    expect(read(state => state.app.rating.promptDates)).toEqual([...datesBefore, ...(isAsked ? [NOW] : [])]);
  }
});
