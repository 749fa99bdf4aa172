/*
 * Looks up country names and calling codes in the countries-list package, and turns them into
 * options for select fields. Lookups go through findCountry, which accepts codes in either case.
 */
import { countries, type TCountryCode } from 'countries-list';
import { placeholder, type SelectOption } from './options';

const byLabel = (first: SelectOption, second: SelectOption) => first.label.localeCompare(second.label);

const findCountry = (countryCode = '') => {
  const code = countryCode.toUpperCase();
  // An unknown code, or the empty default, gives undefined, which the callers pass on or replace.
  return Object.hasOwn(countries, code) ? countries[code as TCountryCode] : undefined;
};

export const getCountryName = (countryCode?: string) => findCountry(countryCode)?.name;

/** The digits before a telephone number of that country, without "+". */
export const getCallingCode = (countryCode?: string) => findCountry(countryCode)?.phone[0]?.toString();

/** Countries by name, with their two-letter codes in lower case. */
export const countryOptions = (countryCodes = Object.keys(countries)): SelectOption[] => [
  placeholder('Country'),
  ...countryCodes
    .map(code => ({ label: getCountryName(code) ?? code, value: code.toLowerCase() }))
    .sort(byLabel),
];

/**
 * The Set lists a code shared by several countries once, such as 1 for the United States and
 * Canada. Labels are sorted as text, so "+20" comes before "+7", and the placeholder stays first
 * because it is added after sorting.
 */
export const callingCodeOptions = (): SelectOption[] => {
  const codes = new Set(Object.values(countries).flatMap(({ phone }) => phone));
  return [
    placeholder('Code'),
    ...[...codes].map(code => ({ label: `+${code}`, value: String(code) })).sort(byLabel),
  ];
};
