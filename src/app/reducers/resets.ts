import type { UnknownAction } from '@reduxjs/toolkit';
import { initialRegistration } from '~/account/registration/reducer';
import { resetState, resetStateBookingsUpdate, resetStateKeepAuth } from '~/core/actions/app';
import { logoutComplete } from '~/core/actions/session';
import { updateActiveShip } from '~/core/actions/ship';
import type { RootState } from '~/state/types/root';
import { NO_SHIP } from './ship';

/** A partial state. The reducers fill the missing branches with their initial values. */
type TrimmedState = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

/** What survives a sign-out: the state that belongs to the device, not to the guest. */
const afterLogout = ({ app, device, fleet, router, ship }: RootState): TrimmedState => ({
  app: {
    featureFlags: app.featureFlags,
    guestActionConfig: app.guestActionConfig,
    homepageConfig: app.homepageConfig,
    lastVersion: app.lastVersion,
    network: app.network,
    rating: app.rating,
    rawFeatureFlags: app.rawFeatureFlags,
    settledNetwork: app.settledNetwork,
    registration: { ...initialRegistration, secretQuestions: app.registration.secretQuestions },
    shorex: { images: app.shorex.images } as RootState['app']['shorex'],
  },
  device: { biometrics: device.biometrics },
  fleet: { shipData: fleet.shipData },
  // The visited paths contain the guest's booking ids, so they are dropped.
  router: { ...router, previousLocations: [] },
  ship: { time: ship.time },
});

/**
 * What survives an app update: a guest who updates at sea keeps the sign-in, the tickets, the schedule and the home.
 * The built-in flags would send a crew member out of the app, at every start.
 */
const afterUpdate = ({ account, app, ship }: RootState): TrimmedState => ({
  account,
  app: {
    homepageConfig: app.homepageConfig,
    lastVersion: app.lastVersion,
    rawFeatureFlags: app.rawFeatureFlags,
    settledNetwork: app.settledNetwork,
    shorex: { shorexTicket: app.shorex.shorexTicket } as RootState['app']['shorex'],
  },
  ship,
});

const afterChangeOfShip = ({ cruise: _cruise, ship, ...state }: RootState): TrimmedState => ({
  ...state,
  ship: { time: ship.time },
});

const nothing = (): TrimmedState => ({});

/** The active ship is confirmed at every start and resume, which is no change. */
const changesShip = ({ ship }: RootState, action: UnknownAction) =>
  updateActiveShip.match(action) &&
  Boolean(ship?.code) &&
  ![ship.code, NO_SHIP, undefined].includes(action.shipData.code);

const withoutNotificationDestinations = (state: RootState): RootState => ({
  ...state,
  account: { ...state.account, notifications: {} },
});

/** Removes what a reset action drops. `router` survives every reset, because it mirrors the address bar. */
export const trimState = (state: RootState | undefined, action: UnknownAction): RootState | undefined => {
  if (state && changesShip(state, action)) return withoutNotificationDestinations(state);
  const trim = [
    { reset: resetState, keep: nothing },
    { reset: logoutComplete, keep: afterLogout },
    { reset: resetStateKeepAuth, keep: afterUpdate },
    { reset: resetStateBookingsUpdate, keep: afterChangeOfShip },
  ].find(({ reset }) => reset.match(action));
  return state && trim ? ({ router: state.router, ...trim.keep(state) } as RootState) : state;
};
