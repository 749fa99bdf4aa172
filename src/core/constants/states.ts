import { mirror } from './mirror';

/** Which server the app can reach. */
export const NETWORK_STATES = mirror('CLOUD', 'OFFLINE', 'PENDING', 'SHIP');
export type NetworkState = keyof typeof NETWORK_STATES;

/** The guest's situation: signed in or not, matched to a ship or not, aboard or ashore. */
export const FEATURE_STATES = mirror(
  'AUTHENTICATED',
  'ON_SHIP_NO_MATCH',
  'NO_NETWORK_AUTH',
  'OFF_SHIP_AUTH',
  'ON_SHIP_AUTH',
  'ON_SHIP_UNAUTH',
  'PRE_BOARDING',
  'UNAUTHENTICATED',
);
export type FeatureState = keyof typeof FEATURE_STATES;

export const ON_SHIP_STATES: readonly FeatureState[] = ['ON_SHIP_AUTH', 'ON_SHIP_NO_MATCH', 'ON_SHIP_UNAUTH'];
/** On the ship, or ashore in the middle of the voyage. */
export const ON_CRUISE_STATES: readonly FeatureState[] = [...ON_SHIP_STATES, 'OFF_SHIP_AUTH'];

/** The phase of the guest's voyage, derived from the feature state. */
export const CRUISE_STATUS = mirror('NO_CRUISE', 'ON_CRUISE', 'PRE_CRUISE');
export type CruiseStatus = keyof typeof CRUISE_STATUS;
