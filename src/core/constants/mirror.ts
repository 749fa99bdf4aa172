/** A table that maps each of the given names to itself. */
export const mirror = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, name])) as { readonly [Key in Name]: Key };
