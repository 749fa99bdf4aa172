/**
 * The build settings: what one build knows about its fleet, its servers and its services.
 * `vite.config.ts` reads each name from the environment over the defaults in `settings.defaults.ts`
 * and compiles the result in; nothing else in the app looks at the environment.
 */
import type { Settings } from '../settings.defaults';

declare const __SETTINGS__: Settings;

export type FleetCode = 'QEL' | 'VOQ' | 'JEX';

export const settings: Settings = __SETTINGS__;

/** Read in one go, so that the bundler sees a constant and leaves the other fleets' texts out. */
export const FLEET_CODE = __SETTINGS__.FLEET_CODE as FleetCode;

/** True in a test build. It is a constant too, so that the shipped build leaves the testers' code out. */
export const ENABLE_TEST_HOOKS = __SETTINGS__.ENABLE_TEST_HOOKS === 'true';

/** The value of this build's fleet. */
export const byFleetCode = <T>(values: Record<FleetCode, T>): T => values[FLEET_CODE];
