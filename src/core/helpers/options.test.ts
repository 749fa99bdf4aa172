/*
 * Checks the option lists that selects are filled from: dates, countries, calling codes, provinces
 * and titles. Each list starts with a placeholder whose value is the empty string, so the tests
 * either expect that entry or slice it off before they compare the rest.
 */
import { expect, test } from 'vitest';
import { callingCodeOptions, countryOptions, getCallingCode, getCountryName } from './countries';
import { birthYearOptions, cardYearOptions, dayOptions, monthOptions } from './dateOptions';
import { titleOptions } from './options';
import { provinceOptions } from './provinces';

const values = (options: readonly { value: string | number }[]) => options.map(({ value }) => value);

test('offers months, days and years after a placeholder option', () => {
  expect(monthOptions()[0]).toMatchObject({ label: 'Month', value: '', disabled: true });
  expect(monthOptions().at(-1)).toEqual({ label: 'December', value: '12' });
  expect(values(dayOptions()).slice(0, 2)).toEqual(['', '01']);
  // 31 days and the placeholder.
  expect(dayOptions()).toHaveLength(32);
  const year = new Date().getFullYear();
  // Both ends count: from `year - 110` up to and including this year makes 111 entries.
  expect(values(birthYearOptions()).slice(1)).toEqual(Array.from({ length: 111 }, (_, i) => year - 110 + i));
  expect(values(cardYearOptions()).slice(1)).toEqual(Array.from({ length: 11 }, (_, i) => year + i));
});

test('offers countries by name and knows their calling codes', () => {
  const [first, ...countries] = countryOptions();
  expect(first).toEqual({ label: 'Country', value: '', disabled: true });
  expect(countries.map(({ label }) => label)).toEqual(
    countries.map(({ label }) => label).sort((a, b) => a.localeCompare(b)),
  );
  expect(countries).toContainEqual({ label: 'Germany', value: 'de' });
  // The codes go in as US, CA and come out in the order of the country names, in lower case.
  expect(values(countryOptions(['US', 'CA']))).toEqual(['', 'ca', 'us']);
  expect(getCountryName('de')).toBe('Germany');
  expect(getCallingCode('ca')).toBe('1');
  // `toString` exists on every plain object, so a lookup that followed inherited properties would
  // return a function here.
  expect(getCallingCode('toString')).toBeUndefined();
  // The United States and Canada share the code 1, which must still be offered only once.
  expect(callingCodeOptions().filter(({ value }) => value === '1')).toEqual([{ label: '+1', value: '1' }]);
});

test('offers the provinces of a country in any letter case', () => {
  expect(provinceOptions('ca')).toContainEqual({ label: 'Quebec', value: 'QC' });
  expect(provinceOptions('US').length).toBeGreaterThan(50);
  expect(provinceOptions()).toEqual([{ label: 'State / Province', value: '', disabled: true }]);
});

test('sends titles without their full stops', () => {
  expect(values(titleOptions(['Mr.', 'Miss']))).toEqual(['', 'mr', 'miss']);
});
