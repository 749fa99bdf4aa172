/*
 * Shows the searchable selects with one value, with several and disabled. The first two keep the
 * choice in local state, because the selects leave that to their caller; the browser tests mount
 * these two as well.
 */
import { useState } from 'react';
import { SearchableMultiSelect } from './SearchableMultiSelect';
import { SearchableSelect } from './SearchableSelect';

/**
 * The values are the labels in lower case: New Zealand is stored as `new zealand`.
 */
const countries = ['Argentina', 'Chile', 'France', 'New Zealand', 'Portugal'].map(label => ({
  label,
  value: label.toLowerCase(),
}));

/**
 * Undefined stands for no choice. Clearing passes null, which `option?.value` turns back into
 * undefined.
 */
export function OneValue() {
  const [value, setValue] = useState<string>();
  return (
    <SearchableSelect
      label="Country"
      options={countries}
      value={value}
      onChange={option => setValue(option?.value)}
    />
  );
}

export function SeveralValues() {
  const [values, setValues] = useState(['chile', 'france']);
  return (
    <SearchableMultiSelect
      label="Countries"
      chipLimit={2}
      options={countries}
      values={values}
      onChange={options => setValues(options.map(({ value }) => value))}
    />
  );
}

export const Disabled = () => (
  <SearchableSelect disabled label="Region" options={[]} value={null} onChange={() => {}} />
);
