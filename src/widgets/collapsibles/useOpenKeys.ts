import { useState } from 'react';

type OpenKey = string | number;
/** One key, or nested arrays of keys. */
export type OpenKeys = OpenKey | readonly OpenKeys[];

const leaves = (keys: OpenKeys): readonly OpenKey[] =>
  typeof keys === 'object' ? keys.flatMap(leaves) : [keys];

const toggled = (open: ReadonlySet<OpenKey>, key: OpenKey, isSingle: boolean): ReadonlySet<OpenKey> => {
  if (isSingle) return new Set(open.has(key) ? [] : [key]);
  const next = new Set(open);
  if (!next.delete(key)) next.add(key);
  return next;
};

/** Which items of a list are open. With `isSingle`, opening one closes the other. */
export const useOpenKeys = (initial: OpenKeys, isSingle: boolean) => {
  const [open, setOpen] = useState<ReadonlySet<OpenKey>>(() => new Set(leaves(initial)));
  return {
    isOpen: (key: OpenKey) => open.has(key),
    toggle: (key: OpenKey) => setOpen(current => toggled(current, key, isSingle)),
  };
};
