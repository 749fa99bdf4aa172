import type {
  FeatureFlagDefinition,
  FeatureFlagValues,
  FlagCondition,
  FlagConditionRecord,
} from '~/state/types/flags';

/** The fleet, ship and guest that flags are evaluated for. */
export interface FlagContext {
  fleetID: string;
  shipCode?: string | null;
  roles?: readonly string[];
}

/** Whether any record of the condition matches. A record matches when all the fields that it names do. */
export const flagConditionMatches = (condition: FlagCondition, context: FlagContext): boolean => {
  const present: Readonly<Record<string, readonly string[]>> = {
    brand: [context.fleetID],
    ship: context.shipCode ? [context.shipCode] : [],
    role: context.roles ?? [],
  };
  const matches = ([dimension, wanted]: [string, string | readonly string[]]) =>
    Object.hasOwn(present, dimension) && [wanted].flat().some(value => present[dimension]?.includes(value));
  return [condition].flat().some((record: FlagConditionRecord) => Object.entries(record).every(matches));
};

const evaluate = ({ active, on, off }: FeatureFlagDefinition, context: FlagContext) => {
  if (off && flagConditionMatches(off, context)) return false;
  return (on && flagConditionMatches(on, context)) || active;
};

export const evaluateFeatureFlags = ({
  featureFlags,
  ...context
}: FlagContext & { featureFlags: readonly FeatureFlagDefinition[] }): FeatureFlagValues =>
  Object.fromEntries(featureFlags.map(flag => [flag.key, evaluate(flag, context)]));
