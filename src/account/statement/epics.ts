/*
 * Turns the actions that ask for a statement into requests, and their replies into actions that
 * store a statement or an error. The current statement is found by the user's principal, a past
 * one by booking and loyalty number. For past statements two epics share one condition: either the
 * request is sent, or an error answers it. Results for a past cruise carry its booking number,
 * which lets the screen tell whose reply it is holding.
 */
import { filter, map, mergeMap } from 'rxjs';
import {
  clearInvoice,
  loadInvoice,
  loadPastInvoice,
  statementError,
  updateInvoice,
} from '~/core/actions/account';
import { path } from '~/core/api/path';
import { asClient, JSON_CONTENT } from '~/core/api/requests';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { networkIsChecked, whenReady } from '~/core/epics/triggers';
import type { AppEpic } from '~/core/epics/types';
import { recordOf, recordsOf } from '~/core/helpers/records';
import { withTexts } from '~/core/helpers/shape';
import { userInfoPrincipal } from '~/state/account/account';
import { isOnCloud } from '~/state/app';
import type { Statement } from '~/state/types/account';
import type { RootState } from '~/state/types/root';

/**
 * Replies are brought into shape before they reach the store, so a reply of { balanceDue: 2 } is
 * stored with transactions: []. The spread comes first so that the checked list replaces the raw
 * one.
 */
const checked = (reply: Statement): Statement => ({
  ...reply,
  transactions: recordsOf(recordOf(reply).transactions ?? []).map(line =>
    withTexts(line, ['date', 'location', 'buyerFirstName', 'buyerLastName']),
  ),
});

/**
 * Both requests stop at clearInvoice, so a reply that comes after the guest has left cannot fill
 * the store again.
 */
const statementRequest = { cancellingActions: [clearInvoice], apiOptions: asClient('ship', JSON_CONTENT) };

/** This is a read, although the ship's endpoint takes a POST. */
export const getUserStatement = createRequestEpic({
  ...statementRequest,
  name: 'getUserStatement',
  triggeringActions: [loadInvoice],
  type: 'postJson',
  apiPath: (_action, state) => path`/guest/v1.0.0/user/${userInfoPrincipal(state) ?? ''}/invoice`,
  options: {
    // The path contains the principal, so this condition holds only once the state has one that is
    // not empty.
    delayWhen: (_action, state) => Boolean(userInfoPrincipal(state)),
    throttle: { throttleUrlTime: true },
  },
  // No booking number is passed on here, which keeps the current statement from matching a request
  // for a past one.
  successActionCreator: (reply: Statement) => updateInvoice(checked(reply)),
  failureActionCreator: error => statementError(error),
});

/** Only the cloud has final statements, and it finds them by booking and loyalty number. */
const canRequestPast = ({ payload }: ReturnType<typeof loadPastInvoice>, state: RootState) =>
  isOnCloud(state) && Boolean(payload.bookingId && payload.corvelId);

export const getPastUserStatement = createRequestEpic({
  ...statementRequest,
  name: 'getPastUserStatement',
  triggeringActions: [loadPastInvoice],
  apiPath: ({ payload }) => path`/guest/v1.0.0/fms/finalStatement/${payload.bookingId}/${payload.corvelId}`,
  options: { filter: canRequestPast, throttle: { throttleUrlTime: true } },
  successActionCreator: (reply: Statement, _state, { payload }) =>
    updateInvoice(checked(reply), payload.bookingId),
  // The error carries the booking number too. Without it, the screen would not recognise the
  // failure as its own and would go on showing the loader.
  failureActionCreator: (error, _state, { payload }) => statementError(error, payload.bookingId),
});

/** Answers a request that cannot be sent, so that the screen does not wait for ever. */
export const pastStatementUnavailable: AppEpic = (action$, state$, dependencies) =>
  action$.pipe(
    filter(loadPastInvoice.match),
    mergeMap(action => whenReady({ delayWhen: networkIsChecked }, action, state$, dependencies)),
    filter(action => !canRequestPast(action, state$.value)),
    map(({ payload }) => statementError({ message: 'The statement cannot be requested' }, payload.bookingId)),
  );
