import { defer, merge, type Observable, of, retry, Subject, timer } from 'rxjs';
import { epicFailure } from '../actions/errors';
import { TIME_CONSTANTS } from '../constants/time';
import { logEpic } from '../log';
import type { AppAction, AppEpic } from './types';

/**
 * Restarts an epic that throws, and reports the error. For an epic that throws at once on every start, the
 * delay before the restart doubles each time.
 */
export const wrapEpic =
  (epic: AppEpic): AppEpic =>
  (action$, state$, dependencies) => {
    const failures$ = new Subject<AppAction>();
    let output$: Observable<AppAction> | undefined;
    let isStarting = false;
    let pause: number = TIME_CONSTANTS.ONE_SECOND_MS;

    const started$ = defer(() => {
      isStarting = true;
      output$ ??= epic(action$, state$, dependencies);
      return merge(
        output$,
        defer(() => {
          isStarting = false;
          pause = TIME_CONSTANTS.ONE_SECOND_MS;
          return [];
        }),
      );
    });

    const restart = (error: unknown) => {
      logEpic('Epic failed', error);
      failures$.next(epicFailure({ error }));
      if (!isStarting) return of(null);
      const wait$ = timer(pause);
      pause *= 2;
      return wait$;
    };

    return merge(failures$, started$.pipe(retry({ delay: restart })));
  };
