import {
  catchError,
  concat,
  defer,
  filter,
  finalize,
  mergeMap,
  Subject,
  takeUntil,
  tap,
  throwError,
} from 'rxjs';
import { logout } from '../actions/session';
import type { ActionMatcher, ActionOf, WriteEpicConfig } from './requestEpicConfig';
import { runRequest } from './runRequest';
import { matchesOneOf, resolvePath, whenReady } from './triggers';
import type { AppAction, AppEpic } from './types';
import { createWaitingNames } from './waitingNames';

/**
 * An epic for a request that books, orders, pays, saves or sends. While a write runs, a repeat with the same
 * `key` is ignored, so one tap sends one request and no reply is thrown away. There is no time window: a retry
 * or another item goes out at once.
 */
export const createWriteEpic =
  <Creator extends ActionMatcher, Reply = unknown>(config: WriteEpicConfig<Creator, Reply>): AppEpic =>
  (action$, state$, dependencies) => {
    type Action = ActionOf<Creator>;
    const { options = {} } = config;
    const isCancelling = matchesOneOf([...(config.cancellingActions ?? []), logout]);
    const cancelled$ = new Subject<AppAction>();
    const waitingNames = createWaitingNames();
    const running = new Map<string | undefined, symbol>();

    const send = (action: Action, onEnd: () => void) => {
      const waitingOn = config.waitingIdentifier ?? action.type;
      return concat(
        defer(() => [waitingNames.hold(waitingOn)]),
        defer(() =>
          runRequest(config, action, {
            state$,
            dependencies,
            apiPath: resolvePath(config, action, state$.value, dependencies),
            waitingOn,
            cancelled$,
            onSuccess: onEnd,
            onFailure: onEnd,
          }),
        ),
        defer(() => waitingNames.release(waitingOn)),
      );
    };

    const write = (action: Action) => {
      const key = config.key?.(action);
      if (running.has(key)) return [];
      const thisWrite = Symbol();
      running.set(key, thisWrite);
      // The key is freed before the outcome is emitted, because the outcome may trigger the next write.
      const freeKey = () => {
        if (running.get(key) === thisWrite) running.delete(key);
      };
      return whenReady(options, action, state$, dependencies).pipe(
        takeUntil(cancelled$),
        mergeMap(() => send(action, freeKey)),
        finalize(freeKey),
      );
    };

    return action$.pipe(
      tap(action => {
        if (isCancelling(action)) cancelled$.next(action);
      }),
      filter(matchesOneOf(config.triggeringActions)),
      tap(action => config.onStartEffect?.(action, state$.value, dependencies)),
      filter(action => options.filter?.(action, state$.value) !== false),
      mergeMap(write),
      catchError(error =>
        concat(
          waitingNames.releaseAll(),
          throwError(() => error),
        ),
      ),
    );
  };
