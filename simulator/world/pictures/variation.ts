import { createHash } from 'node:crypto';

/** The choices within a scene. They look random, but one title always gives the same picture. */
export const variationOf = (title: string) => {
  let state = createHash('sha256').update(title).digest().readUInt32BE();
  const between = (least: number, most: number) => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return least + (state / 2 ** 32) * (most - least);
  };
  const pick = <Item>(items: readonly Item[]) => items[Math.floor(between(0, items.length))] as Item;
  /** Takes the first entry whose key, a regular expression, matches the title, or else any entry. */
  const byTitle = <Item>(choices: Record<string, Item>): Item =>
    Object.entries(choices).find(([words]) => new RegExp(words, 'i').test(title))?.[1] ??
    pick(Object.values(choices));
  return { between, pick, byTitle };
};

export type Variation = ReturnType<typeof variationOf>;
