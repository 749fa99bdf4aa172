/** Values of brands, ships or roles; all that are named must match. */
export type FlagConditionRecord = Readonly<Record<string, string | readonly string[]>>;
export type FlagCondition = FlagConditionRecord | readonly FlagConditionRecord[];

/** A feature that can be switched without a new build. */
export interface FeatureFlagDefinition {
  key: string;
  /** The value when no condition decides. */
  active?: boolean;
  name?: string;
  description?: string;
  on?: FlagCondition;
  /** Wins over `on`. */
  off?: FlagCondition;
}

export type FeatureFlagValues = Readonly<Record<string, boolean | undefined>>;
