import {
  concat,
  concatMap,
  defer,
  EMPTY,
  filter,
  finalize,
  first,
  map,
  merge,
  mergeMap,
  type Observable,
  of,
  share,
  takeUntil,
  takeWhile,
  tap,
} from 'rxjs';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { getOlciDataFailure, getOlciDataSuccess, reloadOlciData } from '~/core/actions/checkin';
import { formFailed } from '~/core/actions/forms';
import { olciModalActions } from '~/core/actions/modals';
import { logout } from '~/core/actions/session';
import { errorReply, isOutcomeUnknown, NO_NETWORK } from '~/core/api/failures';
import { asClient, JSON_CONTENT, jsonBody } from '~/core/api/requests';
import type { RequestFailure } from '~/core/api/types';
import type { FormName } from '~/core/constants/forms';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { flattenActions } from '~/core/epics/actionList';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import type { ActionMatcher, RequestType } from '~/core/epics/requestEpicConfig';
import type { AppAction, AppEpic } from '~/core/epics/types';
import { olciCheckin } from '~/state/checkin/checkin';
import { shownLocation } from '~/state/router';
import type { RootState } from '~/state/types/root';
import { canLoadDocument, guestAt, isLoadingDocument } from '../data/selectors';

export interface SaveAction extends AppAction {
  payload?: unknown;
  meta: { guestIndex: number };
}

/** One kind of save: its request, and what follows it. */
export interface Save<Action extends SaveAction = SaveAction> {
  name: string;
  trigger: ActionMatcher<Action>;
  type: RequestType;
  apiPath(action: NoInfer<Action>, state: RootState): string;
  body?(action: Action, state: RootState): object;
  /** 60 seconds when left out. */
  timeout?: number;
  /** Whether the document already shows the result, so that nothing is left to send. */
  isDone?(state: RootState, action: NoInfer<Action>): boolean;
  success(reply: unknown): AppAction;
  failure(error: unknown): AppAction;
  /** The navigation that follows a success. */
  next?(action: NoInfer<Action>): AppAction;
  /** The form that shows the error. */
  form?: FormName;
}

/** A queued save, with the guest that it is meant for and the page that it came from. */
interface Job {
  save: Save;
  action: SaveAction;
  guestId: string;
  pathname: string | undefined;
}

/** What the server has refused, and the version of the document that it was sent with. */
interface Refusal {
  error: RequestFailure;
  synchronizationID: unknown;
}

const isRefused = (error: RequestFailure) => error.status !== undefined && !isOutcomeUnknown(error);

/** An index can name another guest after a load, when the party or the next booking has changed. */
const guestIdOf = (state: RootState, { meta }: SaveAction) =>
  `${olciCheckin(state).bookingNumber} ${guestAt(state, meta.guestIndex)?.seqNumber}`;

/** A reply without the check-in record leaves the old one in the store. */
const bringsDocument = (action: AppAction) =>
  getOlciDataSuccess.match(action) && Boolean(action.olciData.checkin);

/** A late outcome must not move a guest who has gone on, nor touch a form that is now open for somebody else. */
const isStillOnPage = ({ pathname }: Job, state: RootState) => shownLocation(state)?.pathname === pathname;

const failureActions = (job: Job, error: RequestFailure, state: RootState) => {
  const form = isStillOnPage(job, state) ? job.save.form : undefined;
  return flattenActions([
    job.save.failure(error),
    olciModalActions.setModalErrorMessage({ error: errorReply(error) }),
    form && formFailed(form, error),
  ]);
};

/**
 * `triesAgain` decides whether a failure leads to a second try instead of the error dialog. The reload follows other
 * failures too, because the server may have acted.
 */
const writeEpicOf = (job: Job, triesAgain: (error: RequestFailure) => boolean) => {
  const { save } = job;
  return createWriteEpic({
    name: save.name,
    triggeringActions: [save.trigger],
    type: save.type,
    apiPath: save.apiPath,
    apiOptions: (action, state) => ({
      ...(save.body ? jsonBody('mobile', save.body(action, state)) : asClient('mobile', JSON_CONTENT)),
      timeout: save.timeout ?? TIME_CONSTANTS.ONE_MINUTE_MS,
    }),
    successActionCreator: (reply, state, action) => [
      save.success(reply),
      reloadOlciData(),
      isStillOnPage(job, state) && save.next?.(action),
    ],
    failureActionCreator: (error, state) =>
      !triesAgain(error) && [failureActions(job, error, state), reloadOlciData()],
  });
};

/**
 * Sends the saves one after the other. Most of them send the whole document, which would undo whatever it does not
 * hold yet. So each begins by loading it: the guest or another phone may have saved since, and the copy in storage lacks
 * the document numbers. If another phone has saved between the load and the save, the save is tried once more. A repeat
 * for the same guest is ignored until the save has ended.
 */
export const createSaveQueue =
  (saves: readonly Save[]): AppEpic =>
  (action$, state$, dependencies) => {
    const logout$ = action$.pipe(filter(logout.match));
    const jobs = new Map<string, Job>();
    const keyOf = ({ type, meta }: SaveAction) => `${type} ${meta.guestIndex}`;

    const accept = (action: AppAction): Job[] => {
      const save = saves.find(({ trigger }) => trigger.match(action));
      if (!save?.trigger.match(action)) return [];
      if (!guestAt(state$.value, action.meta.guestIndex) || jobs.has(keyOf(action))) return [];
      const job = {
        save,
        action,
        guestId: guestIdOf(state$.value, action),
        pathname: shownLocation(state$.value)?.pathname,
      };
      jobs.set(keyOf(action), job);
      return [job];
    };

    const fail = (job: Job, error: RequestFailure) => of(...failureActions(job, error, state$.value));

    const send = (job: Job, refusal?: Refusal): Observable<AppAction> => {
      const { save, action, guestId } = job;
      const { synchronizationID } = olciCheckin(state$.value);
      if (guestIdOf(state$.value, action) !== guestId) {
        return fail(job, { message: 'The guests of the booking have changed' });
      }
      // Nobody else has saved, so the server has refused the data itself.
      if (refusal && refusal.synchronizationID === synchronizationID) return fail(job, refusal.error);
      if (save.isDone?.(state$.value, action)) return EMPTY;

      let firstRefusal: Refusal | undefined;
      const triesAgain = (error: RequestFailure) => {
        if (refusal || save.type !== 'putJson' || !isRefused(error)) return false;
        firstRefusal = { error, synchronizationID };
        return true;
      };
      const write$ = writeEpicOf(job, triesAgain)(merge(logout$, of(action)), state$, dependencies);
      return concat(
        write$.pipe(takeWhile(emitted => !doneWaitingFor.match(emitted))),
        defer(() => (firstRefusal ? loadAndSend(job, firstRefusal) : EMPTY)),
      );
    };

    const loadAndSend = (job: Job, refusal?: Refusal): Observable<AppAction> => {
      if (!canLoadDocument(state$.value)) return fail(job, { message: 'There is no booking to check in' });
      const sent$ = action$.pipe(
        first(action => getOlciDataSuccess.match(action) || getOlciDataFailure.match(action)),
        takeUntil(logout$),
        mergeMap(outcome => {
          if (getOlciDataFailure.match(outcome)) {
            const error = outcome.error as RequestFailure;
            // The save was never sent, so a time-out leaves no doubt about its outcome.
            return fail(job, isOutcomeUnknown(error) ? { message: NO_NETWORK } : error);
          }
          return bringsDocument(outcome)
            ? send(job, refusal)
            : fail(job, { message: 'The reply holds no document' });
        }),
      );
      // A load that is running began after the last save, because each save ends with a reload. Only after a refusal it
      // may be too old.
      const isLoadUnderWay = !refusal && isLoadingDocument(state$.value);
      return merge(sent$, isLoadUnderWay ? EMPTY : of(reloadOlciData()));
    };

    const run = (job: Job) => {
      const key = keyOf(job.action);
      return concat(
        jobs.get(key) === job ? loadAndSend(job).pipe(finalize(() => jobs.delete(key))) : EMPTY,
        of(doneWaitingFor(job.action.type)),
      );
    };

    const accepted$ = action$.pipe(
      tap(action => {
        if (logout.match(action)) jobs.clear();
      }),
      mergeMap(accept),
      share(),
    );
    // The form is blocked as soon as its save is queued. Otherwise what the guest changes meanwhile would be lost.
    return merge(
      accepted$.pipe(map(({ action }) => startWaitingFor(action.type))),
      accepted$.pipe(concatMap(run)),
    ).pipe(finalize(() => jobs.clear()));
  };
