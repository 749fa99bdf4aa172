import type { FeatureFlag } from '~/core/constants/flags';
import { builtInFlags } from '~/core/flags/builtInFlags';

/** Where the demo differs from the built-in list. Switch a feature on here when it can be tried out. */
const DECIDED: Partial<Record<FeatureFlag, boolean>> = {
  CREW_REDIRECT_TO_OLD: false,
};

/** The flag file, which replaces the app's built-in list. */
export const createFlags = () =>
  builtInFlags.map(flag => {
    const active = DECIDED[flag.key as FeatureFlag];
    return active === undefined ? flag : { ...flag, active, on: undefined, off: undefined };
  });
