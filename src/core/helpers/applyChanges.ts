/** An emptied field holds an empty string, null or nothing. */
export const isSame = (one: unknown, other: unknown) =>
  JSON.stringify(one ?? '') === JSON.stringify(other ?? '');

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

const memberOf = (value: unknown, name: string) =>
  (value as Readonly<Record<string, unknown>> | null | undefined)?.[name];

/** Only these can have been emptied on another device. Any other field that the server lacks is sent as entered. */
const OPTIONAL_FIELDS = ['street2', 'addressLine2', 'email'];

const merge = (current: unknown, entered: unknown, earlier: readonly unknown[], opened: unknown): unknown => {
  if (!isObject(entered)) {
    const isLeftAlone = earlier.length > 0 && earlier.every(value => isSame(value, entered));
    return isLeftAlone && !isSame(current, opened) ? current : entered;
  }
  if (!isObject(current)) return entered;
  const members = Object.entries(entered).map(([name, value]) => {
    const before = earlier.map(record => memberOf(record, name));
    const merged = merge(memberOf(current, name), value, before, memberOf(opened, name));
    return [name, OPTIONAL_FIELDS.includes(name) ? merged : merged || value] as const;
  });
  return Array.isArray(entered) ? members.map(([, value]) => value) : Object.fromEntries(members);
};

/**
 * Returns the record that a guest has `entered` in a form, except for what another device has changed since the form
 * opened and the guest has left alone: this stays as it is in the `current` record. `opened` is that record as the form
 * was filled from it. `earlier` are the records that the form would have sent when it opened, and that it has sent
 * before: a save whose answer was lost may have reached the server, so a field that is back at its first value has been
 * changed too. Without `opened`, the first of them stands for it.
 */
export const applyChanges = <Entered extends object>(
  current: object | undefined,
  entered: Entered,
  earlier: readonly (object | undefined)[],
  opened: object | undefined = earlier[0],
) => merge(current, entered, earlier, opened) as Entered;
