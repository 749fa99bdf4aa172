import type { FeatureFlagDefinition } from '~/state/types/flags';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/** Evaluates the flags again, for another guest or ship. */
export const refreshFeatureFlags = defineAction(ACTION_TYPES.REFRESH_FEATURE_FLAGS);

/** The search for the flag file; `featureFlags` is its result. */
export const loadFeatureFlagsPathSuccess = defineAction(
  ACTION_TYPES.LOAD_FEATURE_FLAGS_PATH_SUCCESS,
  (featureFlags: unknown) => ({ featureFlags }),
);
export const loadFeatureFlagsPathFailure = defineAction(ACTION_TYPES.LOAD_FEATURE_FLAGS_PATH_FAILURE);

/** The list of flags, and the fleet, ship and roles that it is evaluated for. */
export const loadFeatureFlagsSuccess = defineAction(
  ACTION_TYPES.LOAD_FEATURE_FLAGS_SUCCESS,
  (
    featureFlags: readonly FeatureFlagDefinition[],
    fleetID: string,
    shipCode: string | null,
    roles: readonly string[],
  ) => ({ featureFlags, fleetID, roles, shipCode }),
);

/** Switches one flag until the next evaluation. */
export const updateFeatureFlag = defineAction(
  ACTION_TYPES.UPDATE_FEATURE_FLAG,
  (featureFlag: string, value: boolean) => ({ featureFlag, value }),
);
