/*
 * Puts a started store on the simulator's phone with fake timers, and builds the actions and
 * bookings that tests play on it. The bookings carry the same guest id as the sign-in and the
 * party record, so they belong to the signed-in guest unless a test overrides that. A test calls
 * startOnPhone first, then awaits play or setClock before it looks at the notifications.
 */
import { vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateNetworkState } from '~/core/actions/app';
import { getPartySuccess } from '~/core/actions/bookings';
import { populateUserSchedule } from '~/core/actions/schedule';
import { loginSuccess } from '~/core/actions/session';
import { updateShipTime } from '~/core/actions/ship';
import type { AppAction } from '~/core/epics/types';
import type { PhoneBridge } from '~/core/phone/bridge';
import { shipClockAt } from '~/state/testing';
import { createNotifications } from '../../../../simulator/phone/notifications';

export const GUEST = '1001';
export const BOOKING = { bookingNumber: 'QX1', sailDate: '20310501', disembarkationDate: '20310508' };

export const signIn = (bookings = [BOOKING]) =>
  loginSuccess({ token: 't1', principal: GUEST, details: { bookings } });

export const partyOf = (fields: object) =>
  getPartySuccess([{ userID: GUEST, firstName: 'Ann', lastName: 'Lee', ...fields }]);

export const table = (fields: object = {}) => ({
  type: 'DINING',
  id: 'D1',
  name: 'Copper Grill',
  date: '2031-05-04',
  time: '19:30',
  mealPeriod: 'DINNER',
  totalGuests: 2,
  passengers: [GUEST],
  ...fields,
});

/**
 * The duration is in hours. With these defaults the tour reminder is due at 09:30 and the survey
 * notice at 14:45.
 */
export const tour = (fields: object = {}) => ({
  type: 'SHOREX',
  idTourDprt: 81,
  name: 'Turtle Cove',
  dateDprt: '2031-05-04',
  timeDprt: '11:00',
  duration: 3.5,
  bookedUsers: [GUEST],
  ...fields,
});

/**
 * Each item gets a group of its own, even when two share a type.
 */
export const scheduleOf = (...items: { type: string }[]) =>
  populateUserSchedule([{ schedule: items.map(item => ({ type: item.type, data: [item] })) }]);

interface Options {
  past?: readonly AppAction[];
  phone?: Partial<PhoneBridge>;
  /** The phone's clock. */
  now?: string;
}

/** Starts the store on the simulator's phone. The guest is on board, and the stored clock shows 06:00 on 4 May. */
export const startOnPhone = ({ past = [], phone, now = '2031-05-04T04:00Z' }: Options = {}) => {
  // The fake time has to be in place before the store starts, so that nothing reads the real
  // clock.
  vi.useFakeTimers({ now: Date.parse(now) });
  const { controls, ...plugins } = createNotifications(undefined, undefined, phone?.device?.platform);
  // Overrides come last in both lists: a test's plugin replaces the simulator's, and its past
  // actions follow the default ones.
  const app = startStore({
    phone: { ...plugins, ...phone },
    past: [
      updateNetworkState('SHIP'),
      signIn(),
      partyOf({ age: 50, estimatedDisembarkationDate: '2031-05-08' }),
      updateShipTime(shipClockAt('2031-05-04T06:00')),
      ...past,
    ],
  });
  /** Dispatches the actions, and lets the phone answer. */
  const play = async (...actions: AppAction[]) => {
    // Each dispatch gets a copy, so an action that a test plays twice arrives as two objects.
    for (const action of actions) app.dispatch({ ...action });
    // This also lets pending promises settle. It moves the fake clock by 100 ms, far less than the
    // 30 seconds after which a run times out.
    await vi.advanceTimersByTimeAsync(100);
  };
  return {
    ...app,
    ...controls,
    plugin: plugins.localNotifications,
    play,
    setClock: (time = '2031-05-04T06:00') => play(updateShipTime(shipClockAt(time))),
    /** The pending notifications as "hours:minutes from now, text". */
    pending: () =>
      controls
        .pendingNotifications()
        .map(
          ({ dueInMinutes: due, text }) =>
            `${Math.floor(due / 60)}:${`${due % 60}`.padStart(2, '0')} ${text}`,
        ),
  };
};
