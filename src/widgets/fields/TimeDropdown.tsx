import type { SelectProps } from './DropdownField';
import { Select } from './Select';

interface TimeDropdownProps extends Omit<SelectProps, 'value' | 'onChange' | 'options' | 'children'> {
  times: readonly string[];
  selectedIndex?: number;
  /** Called with the index of the chosen time, as a string. */
  onChange(index: string): void;
}

/** A select for a start time. */
export const TimeDropdown = ({ times, selectedIndex = 0, onChange, ...selectProps }: TimeDropdownProps) => (
  <Select
    {...selectProps}
    value={selectedIndex}
    onChange={event => onChange(event.target.value)}
    options={times.map((time, index) => ({ value: index, title: time }))}
  />
);
