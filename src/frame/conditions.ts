/** The condition of a route or menu entry. Each field holds one value, or several of which one must match. */
export type Condition<Dimensions> = {
  /** Whether one field must match, or all. */
  condition?: 'some' | 'every';
} & { readonly [Name in keyof Dimensions]?: Dimensions[Name] | readonly Dimensions[Name][] };

/** An entry that exists only under some conditions. */
export interface ConditionalEntry<Dimensions> {
  on?: Condition<Dimensions>;
  off?: Condition<Dimensions>;
}

type Checks<Dimensions> = { [Name in keyof Dimensions]: (value: Dimensions[Name]) => boolean };

/** An empty condition returns `unconditionally`. */
const holds = <Dimensions>(
  condition: Condition<Dimensions>,
  checks: Checks<Dimensions>,
  unconditionally: boolean,
) => {
  const names = (Object.keys(checks) as (keyof Dimensions)[]).filter(name => condition[name] !== undefined);
  const passes = (name: keyof Dimensions) =>
    [condition[name]].flat().some(value => checks[name](value as Dimensions[keyof Dimensions]));
  if (names.length === 0) return unconditionally;
  return condition.condition === 'every' ? names.every(passes) : names.some(passes);
};

/**
 * Creates a predicate that tells whether an entry exists: its `on` condition holds, and its `off` condition does
 * not.
 */
export const createConditionMatcher =
  <Dimensions>(checks: Checks<Dimensions>) =>
  ({ on = {}, off = {} }: ConditionalEntry<Dimensions>): boolean =>
    holds(on, checks, true) && !holds(off, checks, false);
