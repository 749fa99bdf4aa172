/*
 * Stores the flag definitions, the flags evaluated from them and the path of the flag file. One
 * action feeds the first two, so they change together.
 */
import { createReducer } from '@reduxjs/toolkit';
import {
  loadFeatureFlagsPathSuccess,
  loadFeatureFlagsSuccess,
  updateFeatureFlag,
} from '~/core/actions/flags';
import { builtInFlags } from '~/core/flags/builtInFlags';
import { evaluateFeatureFlags } from '~/core/flags/evaluateFeatureFlags';
import { asText } from '~/core/helpers/contentRecords';
import type { AppState } from '~/state/types/app';
import type { ContentRecord } from '~/state/types/content';

/**
 * The built-in definitions apply until a list arrives. Anything but a list is ignored.
 */
export const rawFeatureFlags = createReducer(builtInFlags, builder =>
  builder.addCase(loadFeatureFlagsSuccess, (state, { featureFlags }) =>
    Array.isArray(featureFlags) ? featureFlags : state,
  ),
);

/**
 * A flag set by updateFeatureFlag lasts until the next evaluation, which replaces the whole
 * record.
 */
export const featureFlags = createReducer<AppState['featureFlags']>({}, builder =>
  builder
    .addCase(loadFeatureFlagsSuccess, (state, { type: _type, ...flags }) =>
      Array.isArray(flags.featureFlags) ? evaluateFeatureFlags(flags) : state,
    )
    .addCase(updateFeatureFlag, (state, { featureFlag, value }) => ({ ...state, [featureFlag]: value })),
);

/**
 * For example, "data/flags.json" becomes "/anchor/api/data/flags.json", while "/flags.json" stays
 * as it is.
 */
const toContentPath = (path: string) => (path.startsWith('/') ? path : `/anchor/api/${path}`);

export const flagFilePath = createReducer('', builder =>
  builder.addCase(loadFeatureFlagsPathSuccess, (state, { featureFlags: search }) => {
    const { results } = (search ?? {}) as { results?: readonly ContentRecord[] };
    // Takes the first file of the first result, whatever its key. A missing level or unusable path
    // keeps the last known one.
    const path = asText(Object.values(results?.[0]?.files ?? {})[0]?.path);
    return path ? toContentPath(path) : state;
  }),
);
