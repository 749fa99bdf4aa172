import { ofType } from 'redux-observable';
import { filter, map, switchMap, takeUntil, timer } from 'rxjs';
import { applicationResume, applicationStart } from '~/core/actions/app';
import { loginSuccess, logoutSuccess } from '~/core/actions/session';
import {
  incrementShipTime,
  refreshShip,
  refreshShipTime,
  type ShipIdentity,
  stopUpdatingShipTime,
  updateActiveShip,
  updateShipTime,
} from '~/core/actions/ship';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import { phoneMinute, timeSinceMinute } from '~/core/helpers/dates';
import { shipTime, shipTimeMillis, shipTimeObject } from '~/state/ship';
import type { ShipTime } from '~/state/types/root';

const refreshShipIdentity = createRequestEpic({
  name: 'refreshShipIdentity',
  triggeringActions: [applicationStart, loginSuccess, logoutSuccess, refreshShip],
  apiPath: '/shipinfo/v1.0.0/ship',
  successActionCreator: ({ code, name }: ShipIdentity) =>
    typeof code === 'string' &&
    code !== '' &&
    updateActiveShip({ code, name: typeof name === 'string' ? name : undefined }),
  waitingIdentifier: WAITING_KEYS.SHIP_IDENTITY_REFRESH,
});

/**
 * Throws, and so fails the request, unless the reply adds up to a date. A null offset counts as zero. The phone's
 * time is kept with it, so that the clock can continue from this reply after a restart.
 */
const checkedShipTime = (time: ShipTime): ShipTime => {
  const { shipTimeMillis: millis, shipTimeZoneOffset: offset } = time;
  const holdsNumbers =
    typeof millis === 'number' && millis > 0 && (typeof offset === 'number' || offset === null);
  if (holdsNumbers && !Number.isNaN(new Date(millis + (offset ?? 0)).getTime()))
    return { ...time, reply: { shipTimeMillis: millis, phoneMinute: phoneMinute() } };
  throw new Error('The reply holds no usable ship time');
};

const refreshShipTimeEpic = createRequestEpic({
  name: 'refreshShipTimeEpic',
  triggeringActions: [updateActiveShip, refreshShipTime],
  apiPath: '/shipinfo/v1.0.0/shipDateTime',
  successActionCreator: (time: ShipTime, state, _action, _dependencies, startedAt) => {
    const update = updateShipTime(checkedShipTime(time));
    if (Date.now() - startedAt <= TIME_CONSTANTS.ONE_MINUTE_MS) return update;
    // The phone has slept since the request, so the answer may be hours old. A running clock has counted those hours.
    // On a first start there is none, and an old time is better than none.
    return [shipTime(state) === null && update, refreshShipTime()];
  },
  waitingIdentifier: WAITING_KEYS.SHIPTIME_REFRESH,
});

/** Requests the ship's time again 15 minutes after each reply. */
const refreshShipTimeTimerEpic: AppEpic = action$ =>
  action$.pipe(
    ofType(updateShipTime.type),
    switchMap(() =>
      timer(TIME_CONSTANTS.FIFTEEN_MINUTES_MS).pipe(
        takeUntil(action$.pipe(filter(stopUpdatingShipTime.match))),
      ),
    ),
    map(() => refreshShipTime()),
  );

const untilNextMinute = () => TIME_CONSTANTS.ONE_MINUTE_MS - (Date.now() % TIME_CONSTANTS.ONE_MINUTE_MS);

/**
 * From the start on and between two replies, the ship's clock advances with the phone's minutes. After the phone has
 * slept, the timer would fire in the middle of them, so it starts anew.
 */
const shipClockTickEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofType(applicationStart.type, applicationResume.type, updateShipTime.type),
    switchMap(() => timer(untilNextMinute(), TIME_CONSTANTS.ONE_MINUTE_MS)),
    filter(() => Boolean(shipTimeMillis(state$.value))),
    map(() => incrementShipTime(timeSinceMinute(shipTimeObject(state$.value)?.phoneMinute))),
  );

export const shipEpics: readonly AppEpic[] = [
  refreshShipIdentity,
  refreshShipTimeEpic,
  refreshShipTimeTimerEpic,
  shipClockTickEpic,
];
