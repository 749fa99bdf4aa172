import { isAnyOf } from '@reduxjs/toolkit';
import {
  catchError,
  concat,
  defer,
  EMPTY,
  filter,
  groupBy,
  merge,
  mergeMap,
  type Observable,
  Subject,
  startWith,
  switchMap,
  tap,
  throttle,
  throwError,
  timer,
} from 'rxjs';
import {
  resetState,
  resetStateBookingsUpdate,
  resetStateKeepAuth,
  waitForNetworkCheck,
} from '../actions/app';
import { logout, logoutComplete } from '../actions/session';
import { TIME_CONSTANTS } from '../constants/time';
import { createRecentPaths } from './recentPaths';
import type { ActionMatcher, ActionOf, RequestEpicConfig } from './requestEpicConfig';
import { runRequest } from './runRequest';
import { matchesOneOf, networkIsChecked, resolvePath, whenReady } from './triggers';
import type { AppAction, AppEpic } from './types';
import { createWaitingNames } from './waitingNames';

/** These actions clear the store, so what earlier requests loaded has to be requested again. */
const emptiesStore = isAnyOf(resetState, resetStateKeepAuth, resetStateBookingsUpdate, logoutComplete);

/**
 * Creates an epic for a read; use `createWriteEpic` for a write. It handles throttling, the waiting list,
 * cancellation and the error report. A newer request replaces the running one.
 */
export const createRequestEpic =
  <Creator extends ActionMatcher, Reply = unknown>(config: RequestEpicConfig<Creator, Reply>): AppEpic =>
  (action$, state$, dependencies) => {
    type Action = ActionOf<Creator>;
    const { options = {} } = config;
    const {
      time,
      leading = true,
      trailing = false,
      throttleUrlTime,
      keepsAfterFailure,
      endsAfterSuccess,
    } = options.throttle ?? {};

    const isTrigger = matchesOneOf(config.triggeringActions);
    const outdatedBy = config.outdatedBy ?? [];
    const isOutdating = matchesOneOf(outdatedBy);
    const isCancelling = matchesOneOf([
      ...(config.cancellingActions ?? []),
      ...outdatedBy,
      ...(isTrigger(logout()) ? [] : [logout]),
    ]);

    /**
     * Emits every action just before the pipeline below handles it, so that an action never cancels its own
     * request.
     */
    const seen$ = new Subject<AppAction>();
    const recentPaths = createRecentPaths(throttleUrlTime);
    const waitingNames = createWaitingNames();

    const pathOf = (action: Action) => resolvePath(config, action, state$.value, dependencies);

    /** An action that still waits may have no path yet, for example while the ship code is unknown. */
    const isFresh = (action: Action) =>
      options.delayWhen?.(action, state$.value, dependencies) !== false &&
      recentPaths.isFresh(action, () => pathOf(action));

    const isWanted = (action: Action) => options.filter?.(action, state$.value) !== false && !isFresh(action);

    const isQuiet = matchesOneOf(config.quietTriggers ?? []);
    const nameOf = (action: Action) => (!isQuiet(action) && config.waitingIdentifier) || action.type;
    const waitingForCheck$ = new Subject<AppAction>();

    /**
     * A filter often depends on the network, so it judges an action only when no check is running. Of the actions that
     * wait for the end of a check, the newest wanted one passes.
     */
    const wanted = (trigger$: Observable<Action>) => {
      if (!options.filter) return trigger$.pipe(filter(isWanted));
      let waiting: Action[] = [];
      const checked$ = state$.pipe(
        filter(state => waiting.length > 0 && networkIsChecked(null, state)),
        mergeMap(() => {
          const judged = waiting;
          waiting = [];
          return judged.filter(isWanted).slice(-1);
        }),
      );
      const judged$ = trigger$.pipe(
        filter(action => {
          if (networkIsChecked(action, state$.value)) return isWanted(action);
          waiting.push(action);
          waitingForCheck$.next(waitForNetworkCheck(nameOf(action)));
          return false;
        }),
      );
      return merge(checked$, judged$);
    };

    const throttleMs = throttleUrlTime ? 0 : (time ?? TIME_CONSTANTS.FIVE_SECONDS_MS);
    /**
     * On an iPhone, a quick reply can come before the timer of an empty window, and must let the next request through.
     * With `trailing` that request waits for the timer, because it would replace this one before its reply is used.
     */
    const endsWithReply = throttleMs === 0 && !trailing;
    /** A sign-out ends the current throttle window, and drops the actions that still wait. */
    const throttled = (trigger$: Observable<Action>, throttleEnds$: Observable<void>) => {
      const openWindow = () => {
        const end = Date.now() + throttleMs;
        // While the phone sleeps, its timers stand still and its clock goes on.
        const isOver = () => throttleMs > 0 && Date.now() >= end;
        return merge(
          timer(throttleMs),
          seen$.pipe(filter(action => isOutdating(action) || isOver())),
          keepsAfterFailure ? EMPTY : throttleEnds$,
        );
      };
      return seen$.pipe(
        filter(logoutComplete.match),
        startWith(null),
        switchMap(() => {
          const wanted$ = wanted(trigger$);
          return time === 0 ? wanted$ : wanted$.pipe(throttle(openWindow, { leading, trailing }));
        }),
      );
    };

    const delayed = (action: Action) => whenReady(options, action, state$, dependencies);

    const newestWins = (trigger$: Observable<Action>, throttleEnds$: Subject<void>) => {
      let running: string[] = [];
      return trigger$.pipe(
        switchMap(action => {
          const waitingOn = nameOf(action);
          const superseded = running;
          running = [waitingOn];
          return concat(
            defer(() => [waitingNames.hold(waitingOn), ...superseded.flatMap(waitingNames.release)]),
            defer(() => {
              const path = pathOf(action);
              return runRequest(config, action, {
                state$,
                dependencies,
                apiPath: path,
                waitingOn,
                cancelled$: seen$.pipe(filter(isCancelling)),
                onSuccess: () => {
                  const isOutdated = endsAfterSuccess?.(state$.value);
                  if (!isOutdated) recentPaths.remember(path);
                  if (isOutdated || endsWithReply) throttleEnds$.next();
                },
                onFailure: () => throttleEnds$.next(),
              });
            }),
            defer(() => {
              running = [];
              return waitingNames.release(waitingOn);
            }),
          );
        }),
      );
    };

    const request$ = action$.pipe(
      tap(action => {
        if (emptiesStore(action) || isOutdating(action)) recentPaths.forget();
        seen$.next(action);
      }),
      filter(isTrigger),
      tap(action => config.onStartEffect?.(action, state$.value, dependencies)),
      groupBy(action => config.key?.(action)),
      mergeMap(sameKey$ => {
        const throttleEnds$ = new Subject<void>();
        return newestWins(throttled(sameKey$, throttleEnds$).pipe(mergeMap(delayed)), throttleEnds$);
      }),
      catchError(error =>
        concat(
          waitingNames.releaseAll(),
          throwError(() => error),
        ),
      ),
    );
    return merge(waitingForCheck$, request$);
  };
