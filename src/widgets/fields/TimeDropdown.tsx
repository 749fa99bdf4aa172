import type { SelectProps } from './DropdownField';
import { Select } from './Select';

interface TimeDropdownProps extends Omit<SelectProps, 'value' | 'onChange' | 'options' | 'children'> {
  times: readonly string[];
  selectedIndex?: number;
  /** Receives the index of the chosen time as a text. */
  onChange(index: string): void;
}

/** Picks one of the times at which something starts. */
export const TimeDropdown = ({ times, selectedIndex = 0, onChange, ...selectProps }: TimeDropdownProps) => (
  <Select
    {...selectProps}
    value={selectedIndex}
    onChange={event => onChange(event.target.value)}
    options={times.map((time, index) => ({ value: index, title: time }))}
  />
);
