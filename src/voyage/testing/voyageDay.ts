import { updateNetworkState } from '~/core/actions/app';
import { loginSuccess } from '~/core/actions/session';
import { updateActiveShip, updateShipTime } from '~/core/actions/ship';

/** Noon on the ship's clock. */
export const TODAY = Date.parse('2025-06-01T12:00:00Z');

/** The actions that put a guest with the principal 1001 on board. */
export const ABOARD = [
  updateNetworkState('SHIP'),
  updateShipTime({ shipTimeMillis: TODAY, shipTimeZoneOffset: 0 }),
  updateActiveShip({ code: 'AV' }),
  loginSuccess({ token: 't1', principal: '1001' }),
];

export const ASHORE = [...ABOARD, updateNetworkState('CLOUD')];

export const SCHEDULE_PATH = '/guest/v1.0.0/user/1001/schedule?includeCabin=true';

/** A day of the schedule as the server sends it. */
export const dayRecord = (itemsByType: Record<string, readonly unknown[]>) => ({
  schedule: Object.entries(itemsByType).map(([type, data]) => ({ type, data })),
});
