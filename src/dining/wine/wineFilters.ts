import type { Wine } from '~/state/types/dining';

/** The chosen or offered values of the three filters, in lower case. */
export type WineFilters = Readonly<Record<'category' | 'country' | 'region', readonly string[]>>;

export const NO_FILTERS: WineFilters = { category: [], country: [], region: [] };

type Field = 'category' | 'wineType' | 'wineLocation';

const has = (wine: Wine, field: Field, values: readonly string[]) =>
  values.includes(wine[field]?.toLowerCase() ?? '');

const valuesOf = (wines: readonly Wine[], field: Field) => [
  ...new Set(wines.flatMap(wine => wine[field]?.toLowerCase() || [])),
];

/**
 * The filters form a chain: the chosen categories offer their countries, and the chosen countries their regions.
 * `chosen` is `wanted` without the values that are no longer offered.
 */
export const filterWines = (wines: readonly Wine[], wanted: WineFilters) => {
  const step = (offering: readonly Wine[], field: Field, values: readonly string[]) => {
    const options = valuesOf(offering, field);
    const chosen = values.filter(value => options.includes(value));
    const passes = (wine: Wine) => chosen.length === 0 || has(wine, field, chosen);
    return { options, chosen, passes, matches: wines.filter(wine => has(wine, field, chosen)) };
  };
  const category = step(wines, 'category', wanted.category);
  const country = step(category.matches, 'wineType', wanted.country);
  const region = step(country.matches, 'wineLocation', wanted.region);
  return {
    options: { category: category.options, country: country.options, region: region.options },
    chosen: { category: category.chosen, country: country.chosen, region: region.chosen },
    shown: wines.filter(wine => category.passes(wine) && country.passes(wine) && region.passes(wine)),
  };
};
