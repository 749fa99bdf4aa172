import { FLEET_CODE, type FleetCode } from '~/settings';

type Entries = Partial<Record<FleetCode, string | number>>;

const choices: Entries[] = [];

/**
 * A style value that differs by fleet. The result is a text to write wherever CSS takes a value, also inside
 * a longer one (`1px solid ${theme.borderColor}`). Emotion puts the fleet's entry in its place when
 * it evaluates the style; a declaration whose fleet has no entry is left out.
 */
export const byFleet = (entries: Entries) => `fleet(${choices.push(entries) - 1})`;

/** The same as a row of a table: the values of QEL, VOQ and JEX in this order, undefined for none. */
export const perFleet = (QEL?: string, VOQ?: string, JEX?: string) =>
  byFleet({ ...(QEL && { QEL }), ...(VOQ && { VOQ }), ...(JEX && { JEX }) });

/** The text with every fleet choice replaced, or undefined when one of them is empty for the fleet. */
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
