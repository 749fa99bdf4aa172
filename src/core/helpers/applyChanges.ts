import { isRecord } from './records';

/** An emptied field holds an empty string, null or nothing. */
const isSame = (one: unknown, other: unknown) => JSON.stringify(one ?? '') === JSON.stringify(other ?? '');

const choose = (current: unknown, entered: unknown, earlier: readonly unknown[]) =>
  earlier.length > 0 && earlier.every(value => isSame(value, entered)) ? current : entered;

const memberOf = (value: unknown, name: string | number) =>
  (value as Readonly<Record<string | number, unknown>> | undefined)?.[name];

/**
 * Returns the record that a guest has `entered` in a form, except for what the guest has left alone: this stays as it is
 * in the `current` record, which another device may have changed since the form opened. `earlier` are the same record
 * as the form began with, and as it was sent before. A save whose answer was lost may have reached the server, so a
 * field that is back at its first value has been changed too. The entries of a list are compared one by one.
 */
export const applyChanges = <Entered extends object>(
  current: object | undefined,
  entered: Entered,
  earlier: readonly (object | undefined)[],
): Entered => {
  if (!isRecord(current)) return entered;
  const members = Object.entries(entered).map(([name, value]) => {
    const before = earlier.map(record => memberOf(record, name));
    if (!Array.isArray(value)) return [name, choose(current[name], value, before)];
    const chooseEntry = (entry: unknown, index: number) =>
      choose(
        memberOf(current[name], index),
        entry,
        before.map(list => memberOf(list, index)),
      ) ?? entry;
    return [name, value.map(chooseEntry)];
  });
  return Object.fromEntries(members);
};
