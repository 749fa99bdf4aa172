import { allCountries } from 'country-region-data';
import { placeholder, type SelectOption } from './options';

const provincesByCountry = new Map(
  allCountries.map(([, code, provinces]) => [code.toLowerCase(), provinces]),
);

/** The states and provinces of a country that have a short code. */
export const provinceOptions = (countryCode = ''): SelectOption[] => [
  placeholder('State / Province'),
  ...(provincesByCountry.get(countryCode.toLowerCase()) ?? [])
    .filter(([, shortCode]) => shortCode)
    .map(([label, value]) => ({ label, value })),
];
