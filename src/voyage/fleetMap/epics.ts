/*
 * Decides when the fleet status is requested. The two timers only emit `refreshMapAction`, so
 * their requests pass through `refreshMap` like those of the screen. A failure starts the retry
 * timer, which runs until a success or a pause of the app, while the half-hour timer runs between
 * its own start and stop actions. The content searches join the same list.
 */
import { isAnyOf } from '@reduxjs/toolkit';
import { exhaustMap, filter, interval, map, switchMap, takeUntil } from 'rxjs';
import { applicationPause, applicationStart } from '~/core/actions/app';
import {
  refreshMapAction,
  refreshMapFailure,
  refreshMapSuccess,
  startMapRefreshPolling,
  stopMapRefreshPolling,
} from '~/core/actions/fleetMap';
import { updateActiveShip } from '~/core/actions/ship';
import { NETWORK_STATES } from '~/core/constants/states';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import { network } from '~/state/app';
import type { RootState } from '~/state/types/root';
import { expeditionSearchEpics } from './expeditionSearches';

const { CLOUD, SHIP } = NETWORK_STATES;

/**
 * Any other network state counts as offline, both for waiting requests and for retries.
 */
const isConnected = (state: RootState) => network(state) === SHIP || network(state) === CLOUD;

/** Runs with the map switched off too: the home screens show the temperature from the same reply. */
const refreshMap = createRequestEpic({
  name: 'refreshMap',
  triggeringActions: [applicationStart, refreshMapAction, updateActiveShip],
  waitingIdentifier: WAITING_KEYS.REFRESH_MAP,
  options: { delayWhen: (_action, state) => isConnected(state) },
  // The request waits for a connection, so whatever is not CLOUD here is SHIP.
  apiPath: (_action, state) => `/${network(state) === CLOUD ? 'weather' : 'shipinfo'}/v1.0.0/fleetStatus`,
  // The clock is read here and in the failure below, so the reducer only stores the time it is
  // given.
  successActionCreator: reply => refreshMapSuccess(reply, Date.now()),
  failureActionCreator: error => refreshMapFailure(error, Date.now()),
});

/**
 * `switchMap` drops the running timer when another start arrives, so there is never more than one.
 * The first turn comes after thirty minutes; whoever starts the polling asks for the first
 * refresh.
 */
const pollMapEpic: AppEpic = action$ =>
  action$.pipe(
    filter(startMapRefreshPolling.match),
    switchMap(() =>
      interval(TIME_CONSTANTS.THIRTY_MINUTES_MS).pipe(
        takeUntil(action$.pipe(filter(stopMapRefreshPolling.match))),
      ),
    ),
    map(() => refreshMapAction()),
  );

/** One poll serves all failures. It skips its turns offline, where they would pile up and go out together. */
const retryMapEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(refreshMapFailure.match),
    exhaustMap(() =>
      interval(TIME_CONSTANTS.ONE_MINUTE_MS).pipe(
        takeUntil(action$.pipe(filter(isAnyOf(applicationPause, refreshMapSuccess)))),
      ),
    ),
    filter(() => isConnected(state$.value)),
    map(() => refreshMapAction()),
  );

/**
 * A further content search needs only an entry in `EXPEDITION_SEARCHES`. An epic with timing of
 * its own is added here.
 */
export const fleetMapEpics: readonly AppEpic[] = [
  refreshMap,
  pollMapEpic,
  retryMapEpic,
  ...expeditionSearchEpics,
];
