import type { SelectProps } from '~/widgets/fields/DropdownField';
import { Select } from '~/widgets/fields/Select';

/** A select that shows no selection, rather than its first option, for a value that it does not offer. */
export const OptionalSelect = ({ options = [], value, ...selectProps }: SelectProps) => {
  const isOffered = options.some(option => option.value === value);
  return (
    <Select
      {...selectProps}
      options={isOffered ? options : [{ value: '', title: '', disabled: true }, ...options]}
      value={isOffered ? value : ''}
    />
  );
};
