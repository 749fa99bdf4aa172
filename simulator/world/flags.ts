import type { FeatureFlag } from '~/core/constants/flags';
import { builtInFlags } from '~/core/flags/builtInFlags';

export type FlagChoices = Partial<Record<FeatureFlag, boolean>>;

/** The flags whose value in the demo differs from the built-in list. */
const DEMO: FlagChoices = {
  CREW_APPRECIATION: (process.env.FLEET_CODE ?? 'QEL') === 'QEL',
  CREW_REDIRECT_TO_OLD: false,
  EVENT_ACTIVITY_FILTER: true,
  EVENT_TICKETING: true,
  INBOX: true,
  ONLINE_CHECKIN: true,
  DINING_PURCHASE_PRECRUISE: true,
  CRUISE_MAP: true,
  IAATO: true,
  PROMOTIONS: true,
};

/** The flag file, which replaces the app's built-in list. A chosen value applies to every guest on every ship. */
export const createFlags = (choices: FlagChoices = {}) => {
  const chosen = { ...DEMO, ...choices };
  return builtInFlags.map(flag => {
    const active = chosen[flag.key as FeatureFlag];
    return active === undefined ? flag : { ...flag, active, on: undefined, off: undefined };
  });
};
