/*
 * Loads the party of the guest's next booking and reloads it when something makes the stored one
 * stale or shows that it is needed. One epic makes the request; the two others only watch for
 * other actions and answer with a forced load. Every load therefore shares one path, one check of
 * the reply and one waiting state. Members are checked before they are stored, not when they are
 * read.
 */
import { isAnyOf } from '@reduxjs/toolkit';
import { filter, map } from 'rxjs';
import {
  getPrecruisePartyAction,
  getPrecruisePartyFailure,
  getPrecruisePartySuccess,
  nextBookingChanged,
} from '~/core/actions/bookings';
import { cartActions } from '~/core/actions/cart';
import { fetchPurchasesAction, paymentOutcomeUnknown } from '~/core/actions/purchase';
import { loginSuccess } from '~/core/actions/session';
import { shorexBookingCancellationSuccess } from '~/core/actions/shorex';
import { path } from '~/core/api/path';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import { entriesOf } from '~/core/helpers/contentRecords';
import { recordsOf } from '~/core/helpers/records';
import { withTexts } from '~/core/helpers/shape';
import { FLEET_CODE } from '~/settings';
import { isBookingPartyKnown } from '~/state/account/people';
import { userIsPreCruise } from '~/state/featureState';
import type { PartyMember } from '~/state/types/party';
import { isWaitingFor } from '~/state/waiting';
import { nextBookingNumber } from '../requests';

/** The party is stored and the booking forms read it, so a broken field would take them down on every visit. */
const checkedMember = (member: PartyMember): PartyMember => ({
  ...withTexts(member, ['userID', 'title', 'firstName', 'lastName', 'ageCode', 'bookingNumber', 'corvelId']),
  ...('ssvPromoCodes' in member && { ssvPromoCodes: entriesOf(member.ssvPromoCodes) }),
});

/**
 * `nextBookingChanged` stands in both lists: it makes a running request for the former booking
 * outdated and starts one for the new booking.
 */
const getPrecruiseParty = createRequestEpic({
  name: 'getPrecruiseParty',
  triggeringActions: [loginSuccess, getPrecruisePartyAction, nextBookingChanged],
  outdatedBy: [nextBookingChanged],
  // The booking number comes from the state and not from the action, so the same path serves all
  // three triggers.
  apiPath: (_action, state) =>
    path`/guest/v1.0.0/companyCode/${FLEET_CODE}/bookingNumber/${nextBookingNumber(state)}`,
  options: { filter: (_action, state) => userIsPreCruise(state), throttle: { throttleUrlTime: true } },
  // `recordsOf` goes first, because `checkedMember` applies `in` to each member, which throws on a
  // value that is not an object.
  successActionCreator: (reply: readonly PartyMember[]) =>
    getPrecruisePartySuccess(recordsOf(reply).map(checkedMember)),
  failureActionCreator: error => getPrecruisePartyFailure(error),
  waitingIdentifier: getPrecruisePartyAction.type,
});

/** The party carries its credits, which a checkout spends and a cancellation gives back. */
const reloadCreditsEpic: AppEpic = action$ =>
  action$.pipe(
    filter(
      isAnyOf(cartActions.purchaseCartItemsSuccess, shorexBookingCancellationSuccess, paymentOutcomeUnknown),
    ),
    map(() => getPrecruisePartyAction({ force: true })),
  );

/**
 * Covers a load by any of the triggers, since the request epic waits under this one identifier for
 * all of them. The epic below relies on it to start no second load during a burst of purchase
 * fetches. After a failure the party is still unknown and nothing is loading, so the next fetch of
 * purchases tries again.
 */
const isLoadingParty = isWaitingFor(getPrecruisePartyAction.type);

/** Without the booking's party nobody knows whose the purchases are. */
const loadPartyOfPurchases: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(fetchPurchasesAction.match),
    filter(() => !isBookingPartyKnown(state$.value) && !isLoadingParty(state$.value)),
    map(() => getPrecruisePartyAction({ force: true })),
  );

/**
 * The last two only emit actions, which come back through the action stream for the first one to
 * pick up. Without `getPrecruiseParty` in the list they would load nothing.
 */
export const precruisePartyEpics = [getPrecruiseParty, reloadCreditsEpic, loadPartyOfPurchases];
