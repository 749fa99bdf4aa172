import type { StateObservable } from 'redux-observable';
import {
  catchError,
  defer,
  delayWhen,
  filter,
  map,
  merge,
  type Observable,
  of,
  take,
  takeUntil,
  tap,
} from 'rxjs';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { logout } from '~/core/actions/session';
import type { ActionMatcher } from '~/core/epics/requestEpicConfig';
import { matchesOneOf } from '~/core/epics/triggers';
import type { AppEpic, SendRequest } from '~/core/epics/types';
import { wrapEpic } from '~/core/epics/wrapEpic';
import { isRecord } from '~/core/helpers/records';
import { userInfoPrincipal, userInfoToken } from '~/state/account/account';
import type { RootState } from '~/state/types/root';

interface Turn {
  epic: AppEpic;
  triggers: readonly ActionMatcher[];
  /** The epic starts no request while one with such a waiting name runs. */
  waitsFor: readonly string[];
  /** Its triggers are dropped while a request with such a waiting name runs. */
  dropsWhile?: readonly string[];
  /** Its triggers wait until this returns true, too. */
  delayWhen?: (action: null, state: RootState) => boolean;
}

/**
 * A data sync is too slow for a renewal to wait for it. If the token has been renewed meanwhile, the late answer must
 * neither restore the former token and principal, nor refuse the new token.
 */
const forHeldToken =
  (send: SendRequest, state$: StateObservable<RootState>, free$: Observable<unknown>): SendRequest =>
  <Reply>(...request: Parameters<SendRequest>) => {
    const sentWith = userInfoToken(state$.value);
    const isLate = () => userInfoToken(state$.value) !== sentWith;
    return send<Reply>(...request).pipe(
      map(reply =>
        isLate() && isRecord(reply)
          ? { ...reply, token: userInfoToken(state$.value), principal: userInfoPrincipal(state$.value) }
          : reply,
      ),
      // The refusal may arrive before the answer of the renewal that has caused it.
      catchError(error =>
        free$.pipe(
          map(() => {
            throw isLate() ? new Error(error.message) : error;
          }),
        ),
      ),
    );
  };

/**
 * Combines epics whose requests wait for each other. A trigger waits before its epic sees it, so that the epic judges it
 * by the state of its turn. The store's waiting list does not tell what runs, because each `applicationStart` clears it.
 */
export const takeTurns =
  (turns: readonly Turn[]): AppEpic =>
  (action$, state$, dependencies) => {
    const running = new Set<string>();
    const isRunning = (names: readonly string[] = []) => names.some(name => running.has(name));
    const inTurn = ({ epic, triggers, waitsFor, dropsWhile, delayWhen: isReady }: Turn) => {
      const isTrigger = matchesOneOf(triggers);
      const isFree = () => isReady?.(null, state$.value) !== false && !isRunning(waitsFor);
      const signOut$ = action$.pipe(filter(logout.match));
      const free$ = defer(() =>
        isFree() ? of(null) : action$.pipe(filter(isFree), take(1), takeUntil(signOut$)),
      );
      const inTurn$ = action$.pipe(
        delayWhen(action => (isTrigger(action) ? free$ : of(null))),
        filter(action => !(isTrigger(action) && isRunning(dropsWhile))),
      );
      const putJson = forHeldToken(dependencies.putJson, state$, free$);
      return wrapEpic(epic)(inTurn$, state$, { ...dependencies, putJson }).pipe(
        tap(action => {
          if (startWaitingFor.match(action)) running.add(action.name);
          if (doneWaitingFor.match(action)) running.delete(action.name);
        }),
      );
    };
    return merge(...turns.map(inTurn));
  };
