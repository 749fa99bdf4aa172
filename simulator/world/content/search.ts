/*
 * Answers queries to the simulated content server from a list of records. `search` gives the
 * content the root of the fleet that asks, filters it by type and root, tests the terms of the
 * query, then sorts, cuts out one page and hydrates it. Commas at the outer level of a query mean
 * "and", while commas inside a bracketed term mean "or". The records passed in are not changed.
 */
import { type ContentRecord, hydrate } from './records';

/** Splits "a:1,(b:2,c:3)" at the commas outside brackets. */
const splitTerms = (query: string): string[] => {
  const terms: string[] = [''];
  let depth = 0;
  for (const letter of query) {
    if (letter === '(') depth++;
    if (letter === ')') depth--;
    if (letter === ',' && depth === 0) terms.push('');
    else terms[terms.length - 1] += letter;
  }
  return terms.filter(Boolean);
};

const readField = (source: ContentRecord, path: string): unknown =>
  path
    .split('.')
    .reduce<unknown>((value, key) => (value as Record<string, unknown> | undefined)?.[key], source);

/**
 * An empty operator unwraps plain brackets. Empty brackets give an empty string, so callers
 * compare the result with undefined.
 */
const inside = (text: string, operator: string): string | undefined =>
  text.startsWith(`${operator}(`) && text.endsWith(')') ? text.slice(operator.length + 1, -1) : undefined;

const matchesValue = (actual: unknown, wanted: string): boolean => {
  const date = inside(wanted, 'date');
  if (date !== undefined) return actual === date;
  const between = inside(wanted, 'between');
  if (between !== undefined) {
    const [from = '', to = ''] = splitTerms(between).map(end => inside(end, 'date'));
    // Dates compare correctly as text in the form 2031-05-04, and both ends belong to the span.
    return typeof actual === 'string' && from <= actual && actual <= to;
  }
  return actual !== undefined && String(actual) === wanted;
};

const matchesTerm = (candidate: ContentRecord, term: string): boolean => {
  const anyOf = inside(term, '');
  if (anyOf !== undefined) return splitTerms(anyOf).some(option => matchesTerm(candidate, option));
  const referenced = inside(term, 'references');
  if (referenced !== undefined) {
    // All fleets share one set of content, whose paths begin with "content/main".
    const path = referenced.replace(`content/${candidate.root}/`, 'content/main/');
    // The JSON text shows a reference at any depth of the data. The closing quote keeps a search
    // for "dining/grill" from matching "dining/grill-2".
    return JSON.stringify(candidate.data).includes(`"pathRef":"${path}"`);
  }
  // Only the first colon separates field and value, so a value such as 06:00 stays whole.
  const colon = term.indexOf(':');
  return matchesValue(readField(candidate, term.slice(0, colon)), term.slice(colon + 1));
};

/**
 * Missing values come last, or first under DESC, because `orderBy` turns the sign. Booleans
 * compare as numbers, so false comes before true.
 */
const compare = (one: unknown, other: unknown): number => {
  if (one === other) return 0;
  if (one === undefined) return 1;
  if (other === undefined) return -1;
  if (typeof one === 'string' && typeof other === 'string') return one.localeCompare(other);
  return Number(one) - Number(other);
};

const orderBy = (ordering: string) => {
  const [field = '', direction] = ordering.split(' ');
  const sign = direction === 'DESC' ? -1 : 1;
  return (one: ContentRecord, other: ContentRecord) =>
    sign * compare(readField(one, field), readField(other, field));
};

/** The roots under which the three fleets keep their content. */
const FLEET_ROOTS = new Set(['main', 'jex', 'voquenne']);

/** The simulator has one set of content, which belongs to whichever fleet asks. */
const asContentOf = (root: string, all: readonly ContentRecord[]) =>
  root === 'main' ? all : all.map(one => (one.root === 'main' && !one.isFleetsOwn ? { ...one, root } : one));

export interface ContentSearch {
  r?: string;
  t?: string;
  q?: string;
  orderby?: string;
  o?: string;
  p?: string;
  hydrate?: string;
}

export const search = (
  all: readonly ContentRecord[],
  { r = '', t = '', q = '', orderby = '', o, p, ...rest }: ContentSearch,
) => {
  const roots = r.split(',').filter(Boolean);
  // The copies made for a fleet get its root but keep their path under "content/main", so
  // references still find them.
  const content = asContentOf(roots.find(root => FLEET_ROOTS.has(root)) ?? 'main', all);
  const found = content
    .filter(({ type, root }) => type === t && (roots.length === 0 || roots.includes(root)))
    .filter(candidate => splitTerms(q).every(term => matchesTerm(candidate, term)))
    .sort(orderBy(orderby || 'name'));
  // A missing or unreadable offset becomes 0. It counts records, not pages.
  const offset = Number(o) || 0;
  const pageSize = Number(p) || 1000;
  return {
    type: t,
    root: r,
    query: q,
    orderby,
    page: { offset, pageSize, total: found.length },
    results: found
      .slice(offset, offset + pageSize)
      .map(one => hydrate(one, content, rest.hydrate !== 'false')),
  };
};
