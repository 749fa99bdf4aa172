/*
 * Chains two requests that other epics carry out: it dispatches an action, waits for the reported
 * success and only then dispatches the next. A wait marker surrounds the whole chain, and a single
 * success or failure action reports its result unless a logout cuts it short.
 */
import {
  catchError,
  concat,
  endWith,
  filter,
  mergeMap,
  of,
  switchMap,
  take,
  takeUntil,
  throwError,
} from 'rxjs';
import { syncUserDataAction, syncUserDataFailure, syncUserDataSuccess } from '~/core/actions/account';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { epicError } from '~/core/actions/errors';
import {
  logout,
  syncUserDataAndVerifyTokenAction,
  syncUserDataAndVerifyTokenFailure,
  syncUserDataAndVerifyTokenSuccess,
  tokenVerifyFailure,
  tokenVerifySuccess,
  verifyToken,
} from '~/core/actions/session';
import type { ActionMatcher } from '~/core/epics/requestEpicConfig';
import type { AppEpic } from '~/core/epics/types';
import { logEpic } from '~/core/log';

const NAME = syncUserDataAndVerifyTokenAction.type;

/** Syncs the guest's data and then verifies the tokens, which depend on that data. */
export const syncUserDataAndVerifyToken: AppEpic = action$ => {
  /** Completes when another epic reports the success, and fails when it reports the failure. */
  const outcome = (success: ActionMatcher, failure: ActionMatcher, done: string) =>
    action$.pipe(
      filter(action => success.match(action) || failure.match(action)),
      take(1),
      mergeMap(action => {
        // Throwing the action skips the remaining steps and hands it to catchError below.
        if (failure.match(action)) return throwError(() => action);
        logEpic(done);
        // Emits nothing, so the outcome merely completes and concat moves on to the next step.
        return [];
      }),
    );

  // endWith has to come after takeUntil: a logout then completes the chain early and the wait
  // marker is still removed.
  const sequence = () =>
    concat(
      of(startWaitingFor(NAME), syncUserDataAction({ force: true })),
      outcome(syncUserDataSuccess, syncUserDataFailure, 'syncUserDataSuccess'),
      of(verifyToken({ force: true })),
      outcome(tokenVerifySuccess, tokenVerifyFailure, 'token verify success'),
      of(syncUserDataAndVerifyTokenSuccess()),
    ).pipe(
      catchError(error => {
        logEpic('token verify failure');
        return of(epicError(NAME, error), syncUserDataAndVerifyTokenFailure());
      }),
      takeUntil(action$.pipe(filter(logout.match))),
      endWith(doneWaitingFor(NAME)),
    );

  // A new trigger abandons the running chain and starts again from the sync. Errors are caught
  // inside the chain, so they do not end this outer stream.
  return action$.pipe(filter(syncUserDataAndVerifyTokenAction.match), switchMap(sequence));
};
