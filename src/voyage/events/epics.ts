/*
 * Loads the ship's programme of events and stores it. The request goes out on a refresh, on a
 * quiet reread or when the guest turns out to be unknown on board; a change of the active ship
 * leads to a refresh for signed-in guests. The query is limited to the voyage's dates if both are
 * known. The epics for the guest's own events are joined to the exported list.
 */
import { filter, map } from 'rxjs';
import { precruiseToOnShipNoMatch } from '~/core/actions/app';
import {
  refreshAllEventsFailure,
  refreshAllEventsSuccess,
  refreshEventsSuccess,
  rereadEvents,
  startRefreshEvents,
} from '~/core/actions/events';
import { updateActiveShip } from '~/core/actions/ship';
import { ACTION_TYPES } from '~/core/actions/types';
import { NETWORK_STATES } from '~/core/constants/states';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import { recordsOf } from '~/core/helpers/records';
import { userCruiseItineraryInput } from '~/state/account/account';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { userIsAuthenticated } from '~/state/account/session';
import { isOnShipNetwork, network } from '~/state/app';
import { shipCode } from '~/state/ship';
import type { ShipEvent, TicketedDiningEvent } from '~/state/types/events';
import type { RootState } from '~/state/types/root';
import { isWellFormed } from '../schedule/isWellFormed';
import { userEventEpics } from './userEventEpics';

const EVENTS_PATH = '/events/v1.0.0/event';

/** The first and the last day of the guest's voyage, where the app knows them. */
const voyageDates = (state: RootState): readonly (string | undefined)[] => {
  if (!userIsAuthenticated(state)) return [];
  const days = userCruiseItineraryInput(state);
  if (days?.length) return [days[0]?.date, days.at(-1)?.date];
  // On the ship's network the booking is left out, so the programme is then asked for without
  // dates.
  const booking = isOnShipNetwork(state) ? null : nextUpcomingBooking(state);
  return [booking?.sailDate, booking?.disembarkationDate];
};

/**
 * Dashes are removed, so 2025-06-01 becomes 20250601. With one of the two dates missing, neither
 * is sent.
 */
const eventsPath = (state: RootState) => {
  const [fromDate, toDate] = voyageDates(state).map(date => date?.replaceAll('-', ''));
  return fromDate && toDate ? `${EVENTS_PATH}?${new URLSearchParams({ fromDate, toDate })}` : EVENTS_PATH;
};

/**
 * A reread shows no sign of waiting, which keeps the list visible while it runs.
 */
const refreshEventsEpic = createRequestEpic({
  name: 'eventsRefresh',
  triggeringActions: [startRefreshEvents, rereadEvents, precruiseToOnShipNoMatch],
  quietTriggers: [rereadEvents],
  apiPath: (_action, state) => eventsPath(state),
  options: {
    // In the cloud, a ship code is needed before anything is requested.
    filter: (_action, state) => network(state) !== NETWORK_STATES.CLOUD || Boolean(shipCode(state)),
    throttle: { throttleUrlTime: TIME_CONSTANTS.FIVE_MINUTES_MS },
  },
  successActionCreator: (reply: readonly (ShipEvent | TicketedDiningEvent)[]) => {
    // A malformed event drops out alone instead of failing the whole programme.
    const events = recordsOf(reply).filter((event): boolean => isWellFormed(event));
    return [refreshAllEventsSuccess(events), refreshEventsSuccess(events)];
  },
  failureActionCreator: refreshAllEventsFailure,
  waitingIdentifier: ACTION_TYPES.EVENTS_REFRESH,
});

/**
 * The refresh is not forced, so it stays subject to the throttle.
 */
const refreshEventsEpicOnUpdateActiveShip: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(action => updateActiveShip.match(action) && userIsAuthenticated(state$.value)),
    map(() => startRefreshEvents({ force: false })),
  );

export const eventEpics: readonly AppEpic[] = [
  refreshEventsEpic,
  refreshEventsEpicOnUpdateActiveShip,
  ...userEventEpics,
];
