import type { StateObservable } from 'redux-observable';
import {
  catchError,
  concat,
  defer,
  filter,
  map,
  mergeMap,
  type Observable,
  of,
  takeUntil,
  tap,
  timeout,
} from 'rxjs';
import type { RootState } from '~/state/types/root';
import { epicError } from '../actions/errors';
import type { RequestFailure } from '../api/types';
import { TIME_CONSTANTS } from '../constants/time';
import { NO_CONTENT } from '../helpers/records';
import { logTelemetry } from '../log';
import { flattenActions } from './actionList';
import type { RequestConfig } from './requestEpicConfig';
import type { AppAction, EpicDependencies } from './types';

const NOT_FOUND = 404;

export interface RequestContext {
  state$: StateObservable<RootState>;
  dependencies: EpicDependencies;
  apiPath: string;
  /** The request's name on the waiting list, for the error report. */
  waitingOn: string;
  /** Emits when the request must be cancelled. */
  cancelled$: Observable<unknown>;
  onSuccess(): void;
  onFailure(): void;
}

/** Runs one request and emits all its actions, from start to completion. */
export const runRequest = <Action extends AppAction, Reply>(
  config: RequestConfig<Action, Reply>,
  action: Action,
  { state$, dependencies, apiPath, waitingOn, cancelled$, onSuccess, onFailure }: RequestContext,
): Observable<AppAction> => {
  const { name, type = 'getJson', apiOptions, emptyReply } = config;
  const controller = new AbortController();
  const startedAt = Date.now();
  const options =
    typeof apiOptions === 'function' ? apiOptions(action, state$.value, dependencies) : apiOptions;
  const timeoutMs = options?.timeout || TIME_CONSTANTS.THIRTY_SECONDS_MS;
  let hasEnded = false;
  const end = () => {
    hasEnded = true;
  };

  const succeed = (reply: Reply) => {
    const emitted = flattenActions(
      config.successActionCreator(reply, state$.value, action, dependencies, startedAt),
    );
    onSuccess();
    return emitted;
  };
  const fail = (error: RequestFailure) => [
    epicError(name, { action, apiPath, apiType: type, error, waitingOn }),
    ...flattenActions(config.failureActionCreator?.(error, state$.value, action, dependencies)),
  ];
  const abort = () => {
    logTelemetry('Aborting', action, apiPath);
    controller.abort({ reason: 'Epic was cancelled', action, path: apiPath });
  };

  const startActions = flattenActions(config.onStartActionCreator?.(action, state$.value, dependencies));
  const endActions = flattenActions(config.onCompleteActionCreator?.(action, state$.value, dependencies));
  const reply$ = dependencies[type]<Reply>(apiPath, { ...options, timeout: timeoutMs, controller }).pipe(
    timeout({ first: timeoutMs }),
  );
  const replyOrEmpty$ =
    emptyReply === undefined
      ? reply$
      : reply$.pipe(
          map(reply => (reply === NO_CONTENT ? emptyReply : reply)),
          catchError(error => {
            if (error.status !== NOT_FOUND) throw error;
            return of(emptyReply);
          }),
        );

  return concat(
    startActions,
    replyOrEmpty$.pipe(
      map(succeed),
      catchError(error => {
        onFailure();
        return of(fail(error));
      }),
      // A newer request replaces this one by unsubscribing. The browser would hold a read back while the former one runs.
      // What changes something on the server is left to run.
      tap({ next: end, unsubscribe: () => hasEnded || !type.startsWith('get') || abort() }),
      takeUntil(
        cancelled$.pipe(
          filter(() => !hasEnded),
          tap(end),
          tap(abort),
        ),
      ),
      mergeMap(emitted => emitted),
      tap(emitted => config.onCompleteEffect?.(emitted, action, state$.value, dependencies)),
    ),
    // The completion actions are skipped if the reply was dropped because its guest has signed out.
    defer(() => (hasEnded ? endActions : [])),
  );
};
