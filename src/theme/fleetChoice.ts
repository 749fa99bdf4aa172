import { FLEET_CODE, type FleetCode } from '~/settings';

type Entries = Partial<Record<FleetCode, string | number>>;

const choices: Entries[] = [];

/**
 * A style value that differs by fleet. The result is a placeholder string that works wherever CSS takes a value,
 * even inside a longer one (`1px solid ${theme.borderColor}`). Emotion replaces it with the fleet's value when it
 * evaluates the style, and drops the declaration if the fleet has none.
 */
export const byFleet = (entries: Entries) => `fleet(${choices.push(entries) - 1})`;

/** `byFleet` with positional arguments: the values for QEL, VOQ and JEX, or undefined for none. */
export const perFleet = (QEL?: string, VOQ?: string, JEX?: string) =>
  byFleet({ ...(QEL && { QEL }), ...(VOQ && { VOQ }), ...(JEX && { JEX }) });

/** Replaces every fleet placeholder in a string. It returns undefined if one of them has no value for the fleet. */
export function resolveFleetChoices(text: string, fleet: FleetCode): string | undefined {
  let complete = true;
  const resolved = text.replace(/fleet\((\d+)\)/g, (_, index) => {
    const value = resolveFleetChoices(String(choices[index]?.[fleet] ?? ''), fleet);
    complete &&= Boolean(value);
    return value ?? '';
  });
  return complete ? resolved : undefined;
}

/** A theme value for use outside a style sheet: an inline style, a map layer, the phone's status bar. */
export const plainValue = (value: string, fleet = FLEET_CODE) => resolveFleetChoices(value, fleet);
