import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { linkBookingSuccess } from '~/core/actions/bookings';
import { loginSuccess } from '~/core/actions/session';
import { incrementShipTime, updateActiveShip, updateShipTime } from '~/core/actions/ship';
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
    ),
);

const time = createReducer<ShipTime>({}, builder =>
  builder
    .addCase(updateShipTime, (_state, { payload }) => payload)
    .addCase(incrementShipTime, (state, { payload }) =>
      state.shipTimeMillis ? { ...state, shipTimeMillis: state.shipTimeMillis + payload } : state,
    ),
);

export const ship = combineReducers({ code, name, time });
