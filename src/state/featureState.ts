import { weakMapMemoize } from '@reduxjs/toolkit';
import {
  CRUISE_STATUS,
  FEATURE_STATES,
  type FeatureState,
  NETWORK_STATES,
  ON_CRUISE_STATES,
} from '~/core/constants/states';
import { isSameDay } from '~/core/helpers/dates';
import { hasConnectedToShip, userInfoPartyPrecruise, userInfoPrincipal } from './account/account';
import { nextUpcomingBooking } from './account/bookings';
import { userEmbarkation } from './account/guest';
import { peopleAboard } from './account/people';
import { invalidAuthTokenDetected, userIsAuthenticated } from './account/session';
import { isOnCloud, isOnShipNetwork, network } from './app';
import { createSelector } from './createSelector';
import { shipDate } from './ship';
import type { AppState } from './types/app';
import type { RootState } from './types/root';

/** Whether the voyage is under way for this guest: always on the ship's network, else by the guest's dates. */
export const userIsSailing = createSelector(
  [network, shipDate, userEmbarkation],
  (networkState, today, embarkation) => {
    if (networkState === NETWORK_STATES.SHIP) return true;
    const { embarkDate, disembarkDate } = embarkation ?? {};
    if (!today || !embarkDate || !disembarkDate) return false;
    return embarkDate.startOf('day') <= today && today <= disembarkDate;
  },
);

export const userIsLastDayOfCruise = createSelector(
  [userIsSailing, shipDate, userEmbarkation],
  (isSailing, today, embarkation) => isSailing && isSameDay(embarkation?.disembarkDate, today),
);

const whereabouts = (state: RootState) => ({
  aboard: isOnShipNetwork(state),
  ashore: isOnCloud(state),
  /** The ship knows the guest. */
  matched: Boolean(userInfoPrincipal(state)),
  sailing: userIsSailing(state),
  hasBeenAboard: hasConnectedToShip(state) ?? false,
  signedIn: userIsAuthenticated(state),
  tokenRefused: invalidAuthTokenDetected(state),
});

type Whereabouts = ReturnType<typeof whereabouts>;

/** The first matching rule wins. */
const FEATURE_STATE_RULES: readonly (readonly [FeatureState, (guest: Whereabouts) => boolean])[] = [
  ['PRE_BOARDING', guest => guest.ashore && guest.matched && guest.sailing && !guest.hasBeenAboard],
  ['ON_SHIP_NO_MATCH', guest => guest.aboard && !guest.matched && guest.signedIn && !guest.tokenRefused],
  ['ON_SHIP_AUTH', guest => guest.aboard && guest.matched],
  ['ON_SHIP_UNAUTH', guest => guest.aboard],
  ['NO_NETWORK_AUTH', guest => !guest.ashore && guest.matched],
  ['OFF_SHIP_AUTH', guest => guest.matched && guest.sailing],
  ['AUTHENTICATED', guest => guest.signedIn],
];

/**
 * The guest's feature state: whether they are signed in, and where they are. Screens, route guards and epics decide
 * by it.
 */
export const userFeatureState = (state: RootState): FeatureState => {
  const guest = whereabouts(state);
  return FEATURE_STATE_RULES.find(([, holds]) => holds(guest))?.[0] ?? FEATURE_STATES.UNAUTHENTICATED;
};

/** Memoized on its own, because selectors take the slice as an input while other slices change. */
const settledApp = weakMapMemoize(
  (app: AppState): AppState => ({ ...app, network: app.settledNetwork, isCheckingNetwork: true }),
);
const settledState = weakMapMemoize(
  (state: RootState): RootState => ({ ...state, app: settledApp(state.app) }),
);

/**
 * The state that screens see: while the network is checked, the last settled network stands in for PENDING, so that
 * an open screen does not change or vanish.
 */
export const withSettledNetwork = (state: RootState): RootState =>
  network(state) === NETWORK_STATES.PENDING ? settledState(state) : state;

/** For epics that go by the last settled network. Screens need no such selector. */
export const settledNetwork = (state: RootState) => network(withSettledNetwork(state));
export const settledFeatureState = (state: RootState) => userFeatureState(withSettledNetwork(state));
export const settledIsSailing = (state: RootState) => userIsSailing(withSettledNetwork(state));

/** Aboard, and not signed in to an account that the ship cannot match. */
export const isOnShip = (state: RootState) =>
  ['ON_SHIP_AUTH', 'ON_SHIP_UNAUTH'].includes(userFeatureState(state));

export const appCruiseStatus = (state: RootState) => {
  if (ON_CRUISE_STATES.includes(userFeatureState(state))) return CRUISE_STATUS.ON_CRUISE;
  return nextUpcomingBooking(state) ? CRUISE_STATUS.PRE_CRUISE : CRUISE_STATUS.NO_CRUISE;
};

/** Whether a signed-in guest has an upcoming cruise. */
export const userIsPreCruise = (state: RootState) =>
  userFeatureState(state) === FEATURE_STATES.AUTHENTICATED && nextUpcomingBooking(state) !== null;

/**
 * After a sign-in ashore, a guest on the voyage counts as pre-cruise until the party has loaded. What is on sale before
 * sailing must not replace what the ship offers meanwhile.
 */
export const isOnBookedVoyage = (state: RootState) =>
  Boolean(userInfoPrincipal(state) && nextUpcomingBooking(state)?.currentCruise);

export const settledIsPreCruise = (state: RootState) => userIsPreCruise(withSettledNetwork(state));

/** The people whom screens list: before the cruise those of the booking, then those on board. */
export const userCurrentParty = (state: RootState) =>
  userIsPreCruise(state) ? userInfoPartyPrecruise(state) : peopleAboard(state);
