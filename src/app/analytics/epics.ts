/*
 * Reports what happens in the app as analytics events, user properties, user ids and screen names.
 * Each epic is a list of rules, and a rule that matches an action reads it together with the
 * state, which the reducers have already updated for that action. Events leave through the
 * injected logEvent, the rest through the setters of the report module. The epics put no actions
 * back into the store, so a report cannot set off another one that way.
 */
import { analyticsLogEvent } from '~/core/actions/analytics';
import { applicationStart, locationChanged } from '~/core/actions/app';
import { getPartyFail, getPartySuccess } from '~/core/actions/bookings';
import {
  diningReservationFailure,
  diningReservationSuccessOffShip,
  diningReservationSuccessOnShip,
} from '~/core/actions/dining';
import { caughtErrorBoundary, epicError, epicFailure } from '~/core/actions/errors';
import {
  addEventFailure,
  removeEventFailure,
  updateUserEventAdd,
  updateUserEventRemove,
} from '~/core/actions/events';
import { pushTokenRefreshFail, pushTokenRefreshSuccess } from '~/core/actions/notifications';
import { registerUserError, registerUserSuccess } from '~/core/actions/registration';
import { loginFail, loginSuccess, logoutSuccess } from '~/core/actions/session';
import { updateActiveShip } from '~/core/actions/ship';
import {
  shorexReservationFailure,
  shorexReservationSuccessOffShip,
  shorexReservationSuccessOnShip,
} from '~/core/actions/shorex';
import {
  AUTH_ANALYTICS_EVENTS,
  OWNID_ANALYTICS_EVENTS,
  screenNameOf,
  USER_EVENT_ANALYTICS_EVENTS,
} from '~/core/analytics/events';
import { formatLastActions } from '~/core/analytics/lastActions';
import {
  getMessagingToken,
  setCrashReportingUserId,
  setScreenName,
  setTokenUserProperties,
  setUserId,
  setUserProperties,
} from '~/core/analytics/report';
import { messageOf, reportable, stackOf } from '~/core/analytics/text';
import type { RequestFailure } from '~/core/api/types';
import { ANALYTICS_EVENTS, ANALYTICS_PARAMETERS, USER_PROPERTIES } from '~/core/constants/analytics';
import type { AppEpic } from '~/core/epics/types';
import { isRecord } from '~/core/helpers/records';
import { corvelId, currentUser } from '~/state/account/guest';
import { debugActionLog } from '~/state/debug';
import { diningRestaurantPricing } from '~/state/dining/dining';
import { userFeatureState } from '~/state/featureState';
import { shorexPendingReservations } from '~/state/purchase/shorex';
import { shownLocation } from '~/state/router';
import { shipCode, shipName } from '~/state/ship';
import type { RootState } from '~/state/types/root';
import { createReportEpic, on } from './createReportEpic';

const PARAMETERS = ANALYTICS_PARAMETERS;
const CURRENCY = 'USD';
const ANALYTICS_CONFIG = 'prod';

/**
 * Wrapped in an object so that the events can spread it among their other parameters.
 */
const featureState = (state: RootState) => ({ [PARAMETERS.FEATURE_STATE]: userFeatureState(state) });

/**
 * The general way in: code without a rule of its own dispatches analyticsLogEvent, and the name
 * and properties are passed on as they are.
 */
const logAnalyticsEvent = createReportEpic([
  on([analyticsLogEvent], ({ name, properties }, _state, { logEvent }) => logEvent(name, properties)),
]);

/** Reports the push token. A failure to get one is ignored, because there is then nothing to report. */
const reportMessagingToken = () => {
  // Nothing waits for the token, so its properties may be set after the other reports of the same
  // action.
  getMessagingToken().then(setTokenUserProperties, () => {});
};

/**
 * Ignores the action and reads the ship from the state, so one rule can serve both a sign-in and a
 * change of ship.
 */
const reportShip = (_action: unknown, state: RootState) =>
  setUserProperties({
    [USER_PROPERTIES.SHIP_CODE]: shipCode(state),
    [USER_PROPERTIES.SHIP_NAME]: shipName(state),
  });

/**
 * Gives the same id to analytics and to crash reporting, so that the two can be matched. Without
 * an id it calls neither.
 */
const reportUserIds = (state: RootState) => {
  const id = corvelId(state);
  if (!id) return;
  setUserId(id);
  setCrashReportingUserId(id);
};

/**
 * One action can match several rules, which then run in the order of the list. A loginSuccess
 * matches three: the user's ids and push token, the ship, and the sign-in event. The event names
 * are looked up by action type, so a type added to one of the last two rules also needs an entry
 * in the table that the rule reads.
 */
const analyticsLoginRegisterEpic = createReportEpic([
  on([applicationStart], reportMessagingToken),
  on([pushTokenRefreshSuccess], ({ token }) => setTokenUserProperties(token)),
  on([getPartySuccess], (_action, state) => {
    // The party can hold other guests, so the signed-in one is looked up in the state. If there is
    // none, the four properties are undefined.
    const { age, gender, loyaltyLevel, glacenId } = currentUser(state) ?? {};
    setUserProperties({
      [USER_PROPERTIES.AGE]: age,
      [USER_PROPERTIES.GENDER]: gender,
      [USER_PROPERTIES.LOYALTY_LEVEL]: loyaltyLevel,
      [USER_PROPERTIES.GLACEN_ID]: glacenId,
    });
  }),
  on([loginSuccess], ({ user }, state) => {
    // This can read the id from the state because the sign-in is already stored there when the
    // rule runs.
    reportUserIds(state);
    setUserProperties({ [USER_PROPERTIES.FIDELIO_ID]: user.principal });
    reportMessagingToken();
  }),
  on([loginSuccess, updateActiveShip], reportShip),
  on(
    [pushTokenRefreshFail, getPartyFail, loginFail, logoutSuccess, registerUserError],
    ({ type }, state, { logEvent }) => logEvent(AUTH_ANALYTICS_EVENTS[type], featureState(state)),
  ),
  on([loginSuccess, registerUserSuccess], ({ type, isOwnId }, state, { logEvent }) =>
    logEvent((isOwnId ? OWNID_ANALYTICS_EVENTS : AUTH_ANALYTICS_EVENTS)[type], featureState(state)),
  ),
]);

const analyticsScreenViewEpic = createReportEpic([
  on([applicationStart], () => {
    setUserProperties({ [USER_PROPERTIES.ANALYTICS_CONFIG]: ANALYTICS_CONFIG });
    // The start is reported under a fixed name, and the screens after it follow from
    // locationChanged.
    setScreenName('/landing');
  }),
  on([locationChanged], ({ location }) => setScreenName(screenNameOf(location.pathname))),
]);

/** The analytics parameters of a failed purchase, taken from its error. */
const purchaseFailure = (type: string, error: unknown, state: RootState) => {
  // The error can be anything, even null or undefined, which become an empty record here. The
  // report is then still sent, with an undefined status.
  const failure = (error ?? {}) as Partial<RequestFailure>;
  // A reply that is a plain text has no codes to read and is left out. Since typeof null is also
  // 'object', the reply can still be null, hence the optional access below.
  const reply = typeof failure.data === 'object' ? failure.data : undefined;
  return {
    [PARAMETERS.ERROR_MESSAGE]: messageOf(failure),
    ...featureState(state),
    [PARAMETERS.HTTP_STATUS]: failure.status,
    [PARAMETERS.HTTP_SECOND_STATUS]: reply?.secondaryStatusCode,
    [PARAMETERS.MDC_KEY]: reply?.mdcKey,
    [PARAMETERS.TYPE]: type,
  };
};

const analyticsDiningEpic = createReportEpic([
  on([diningReservationFailure], ({ error }, state, { logEvent }) =>
    logEvent(
      ANALYTICS_EVENTS.ECOMMERCE_PURCHASE_FAILURE,
      purchaseFailure(ANALYTICS_EVENTS.RESERVE_DINING_FAILURE, error, state),
    ),
  ),
  on([diningReservationSuccessOnShip, diningReservationSuccessOffShip], (action, state, { logEvent }) => {
    // A reservation without a guest list counts as 0 guests.
    const guests = action.selectedGuests?.length ?? 0;
    // This is the price for one guest, so two guests at 25 are reported with a value of 50. If it
    // is not a number it is passed on unchanged, because null * 2 would be 0 and look like a free
    // meal.
    const price = diningRestaurantPricing(state);
    logEvent(ANALYTICS_EVENTS.ECOMMERCE_PURCHASE, {
      [PARAMETERS.CURRENCY]: CURRENCY,
      ...featureState(state),
      [PARAMETERS.QUANTITY]: guests,
      [PARAMETERS.TIME]: action.mealPeriod,
      [PARAMETERS.TRANSACTION_ID]: action.reservationID,
      [PARAMETERS.TYPE]: ANALYTICS_EVENTS.RESERVE_DINING_SUCCESS,
      [PARAMETERS.VALUE]: typeof price === 'number' ? price * guests : price,
    });
  }),
]);

/**
 * Works like the dining reports, but takes the guests, the time and the price from the pending
 * reservation in the state. The confirming action gives only the departure.
 */
const analyticsShorexEpic = createReportEpic([
  on([shorexReservationFailure], ({ error }, state, { logEvent }) =>
    logEvent(
      ANALYTICS_EVENTS.ECOMMERCE_PURCHASE_FAILURE,
      purchaseFailure(ANALYTICS_EVENTS.RESERVE_SHOREX_FAILURE, error, state),
    ),
  ),
  on(
    [shorexReservationSuccessOnShip, shorexReservationSuccessOffShip],
    ({ departureID }, state, { logEvent }) => {
      // The ids are compared as texts, because the state may hold the number 7 where the action
      // holds '7'.
      const reservation = shorexPendingReservations(state);
      // The ticket of an earlier booking must not be reported with the guests and the price of a later one.
      if (!reservation || String(reservation.departureID) !== String(departureID)) return;
      // The total already covers the whole booking and is not multiplied by the guests. The
      // departure time is either a text or a message record, of which the default text is sent. A
      // booking without a guest list is reported with a quantity of 0.
      const { departureTime, selectedGuests = [], totalPrice } = reservation;
      logEvent(ANALYTICS_EVENTS.ECOMMERCE_PURCHASE, {
        [PARAMETERS.CURRENCY]: CURRENCY,
        ...featureState(state),
        [PARAMETERS.QUANTITY]: selectedGuests.length,
        [PARAMETERS.TIME]: typeof departureTime === 'object' ? departureTime.defaultMessage : departureTime,
        [PARAMETERS.TRANSACTION_ID]: departureID,
        [PARAMETERS.TYPE]: ANALYTICS_EVENTS.RESERVE_SHOREX_SUCCESS,
        [PARAMETERS.VALUE]: totalPrice,
      });
    },
  ),
]);

/**
 * The event name is looked up by action type, so one rule serves both failures. An action added
 * here needs an entry in USER_EVENT_ANALYTICS_EVENTS as well.
 */
const analyticsShipEventsEpic = createReportEpic([
  on([addEventFailure, removeEventFailure], ({ type, error }, state, { logEvent }) =>
    logEvent(USER_EVENT_ANALYTICS_EVENTS[type], {
      [PARAMETERS.ERROR_MESSAGE]: messageOf((error ?? {}) as Partial<Error>),
      ...featureState(state),
    }),
  ),
  on([updateUserEventAdd], ({ type, payload }, state, { logEvent }) =>
    logEvent(USER_EVENT_ANALYTICS_EVENTS[type], {
      [PARAMETERS.EVENT_ID]: payload.event?.id,
      ...featureState(state),
      [PARAMETERS.LOCATION]: payload.location,
      [PARAMETERS.TIME]: payload.startTime,
      [PARAMETERS.TITLE]: payload.title,
      [PARAMETERS.TRANSACTION_ID]: payload.id,
    }),
  ),
  on([updateUserEventRemove], ({ type, eventId }, state, { logEvent }) =>
    logEvent(USER_EVENT_ANALYTICS_EVENTS[type], {
      [PARAMETERS.EVENT_ID]: eventId,
      ...featureState(state),
    }),
  ),
]);

/** The context of an error report: the current screen and the last ten actions. */
const circumstances = (state: RootState) => ({
  screen: shownLocation(state)?.pathname,
  last10Actions: formatLastActions(debugActionLog(state)),
});

const errorBoundaryEpic = createReportEpic([
  on([caughtErrorBoundary], ({ payload: { error, info } }, state, { logEvent }) => {
    // Any value can be thrown, including null, so the message and the stack are read from a record
    // that may be empty.
    const exception = (error ?? {}) as Partial<Error>;
    // The info is spread last, so a field of it replaces an earlier parameter of the same name.
    // Its componentStack becomes a parameter of its own.
    logEvent(ANALYTICS_EVENTS.ERROR_BOUNDARY, {
      ...circumstances(state),
      message: messageOf(exception),
      stack: stackOf(exception),
      ...(info as Record<string, unknown>),
    });
  }),
]);

const epicErrorsEpic = createReportEpic([
  on([epicError], ({ type, payload: { epic, error } }, state, { logEvent }) => {
    // The result is a record for some errors and a plain value for others. The fields of a record
    // become separate parameters, such as apiPath, while a plain text goes under "error", since
    // spreading it would make a parameter of each character.
    const failure = reportable(error);
    // The source joins the action type and the epic's name, as in "error/epicError-loginEpic", so
    // failures can be told apart by epic.
    logEvent(ANALYTICS_EVENTS.HANDLED_EPIC_ERROR, {
      source: `${type}-${epic}`,
      ...circumstances(state),
      ...(isRecord(failure) ? failure : { error: failure }),
    });
  }),
]);

/**
 * Here the source is the action type alone. The payload comes last, so its fields win over the
 * circumstances where names are equal.
 */
const epicFailuresEpic = createReportEpic([
  on([epicFailure], ({ type, payload }, state, { logEvent }) =>
    logEvent(ANALYTICS_EVENTS.UNHANDLED_EPIC_ERROR, { source: type, ...circumstances(state), ...payload }),
  ),
]);

/**
 * An epic has to be in this list to run with the others. The order carries no meaning between
 * them, because each one listens to the actions on its own.
 */
export const analyticsEpics: readonly AppEpic[] = [
  logAnalyticsEvent,
  analyticsLoginRegisterEpic,
  analyticsScreenViewEpic,
  analyticsDiningEpic,
  analyticsShorexEpic,
  analyticsShipEventsEpic,
  errorBoundaryEpic,
  epicErrorsEpic,
  epicFailuresEpic,
];
