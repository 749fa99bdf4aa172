import { combineReducers, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { applicationResume, applicationStart } from '~/core/actions/app';
import { linkBookingSuccess } from '~/core/actions/bookings';
import { loginSuccess } from '~/core/actions/session';
import { incrementShipTime, updateActiveShip, updateShipTime } from '~/core/actions/ship';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { bookedShip } from '~/core/helpers/bookings';
import { phoneMinute, timeSinceMinute } from '~/core/helpers/dates';
import { getShipName } from '~/data/ships';
import type { ShipState, ShipTime } from '~/state/types/root';

/** The cloud answers with this ship code. The app then keeps the ship that it already knows. */
export const NO_SHIP = 'PUBLIC';

const code = createReducer<ShipState['code']>(null, builder =>
  builder
    .addCase(updateActiveShip, (state, { shipData }) =>
      shipData.code === NO_SHIP ? state : (shipData.code ?? null),
    )
    .addCase(loginSuccess, (state, { user }) => user.shipCode || state)
    .addCase(linkBookingSuccess, (state, { response }) => response.shipCode || state),
);

const name = createReducer<ShipState['name']>(null, builder =>
  builder
    .addCase(updateActiveShip, (state, { shipData }) =>
      shipData.code === NO_SHIP || !shipData.name ? state : shipData.name.replace('/', ''),
    )
    .addCase(loginSuccess, (state, { user }) =>
      user.shipCode ? (getShipName(user.shipCode) ?? null) : state,
    )
    // Who links the next cruise in a port is still on this ship, so the name does not follow the linked booking.
    .addCase(
      linkBookingSuccess,
      (state, { response }) => bookedShip(response.details?.bookings).name ?? state,
    ),
);

/**
 * The clock does not tick while the app is closed. It continues from its last reply and not from its last tick, which
 * may have followed a phone with a wrong date. A phone whose clock lies before the reply cannot tell what has passed.
 */
const continuedFromReply = (state: ShipTime): ShipTime => {
  const { shipTimeMillis, phoneMinute: repliedAt = Number.NaN } = state.reply ?? {};
  const minutes = phoneMinute() - repliedAt;
  return shipTimeMillis && minutes >= 0
    ? { ...state, shipTimeMillis: shipTimeMillis + minutes * TIME_CONSTANTS.ONE_MINUTE_MS }
    : state;
};

const ONE_DAY_MS = 24 * TIME_CONSTANTS.ONE_HOUR_MS;

/**
 * Corrects a clock that followed a wrong date of the phone, or its jump back to the right one, once that date is right
 * again. A phone that was set back by hours follows the ship's time, so the clock runs on.
 */
const withRightDate = (state: ShipTime): ShipTime => {
  const continued = continuedFromReply(state);
  const ahead = (state.shipTimeMillis ?? 0) - (continued.shipTimeMillis ?? 0);
  return ahead >= ONE_DAY_MS ? continued : state;
};

const advanced = (state: ShipTime, milliseconds: number): ShipTime =>
  state.shipTimeMillis
    ? withRightDate({ ...state, shipTimeMillis: state.shipTimeMillis + milliseconds })
    : state;

const time = createReducer<ShipTime>({}, builder =>
  builder
    .addCase(updateShipTime, (_state, { payload }) => payload)
    .addCase(applicationStart, continuedFromReply)
    // The clock has not ticked while the phone slept. Whatever else follows the wake goes by the right time.
    .addCase(applicationResume, state => advanced(state, timeSinceMinute(state.phoneMinute)))
    .addCase(incrementShipTime, (state, { payload }) => advanced(state, payload))
    .addMatcher(
      isAnyOf(updateShipTime, applicationStart, applicationResume, incrementShipTime),
      (state): ShipTime => ({ ...state, phoneMinute: phoneMinute() }),
    ),
);

export const ship = combineReducers({ code, name, time });
