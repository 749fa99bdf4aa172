import type { WrappedFieldProps } from 'redux-form';
import type { SelectOption } from '~/core/helpers/options';
import { DropdownField, type SelectProps } from './DropdownField';
import type { FieldLook } from './fieldLooks';
import { formField } from './formField';
import { HelperText } from './HelperText';

interface SelectControlProps extends Omit<SelectProps, 'options' | 'children' | 'helperText'> {
  options: readonly SelectOption[];
  look?: FieldLook;
}

/**
 * A stored value that is not on the list, such as a title from another system, becomes an option of its own. Otherwise
 * the first option would show, and replace the value once the focus has passed through.
 */
const withOptionFor = (value: string | number, options: readonly SelectOption[]) =>
  value === '' || options.some(option => String(option.value) === String(value))
    ? options
    : [{ value, label: String(value) }, ...options];

export function SelectControl({
  input,
  meta,
  options,
  look = 'plain',
  ...selectProps
}: SelectControlProps & WrappedFieldProps) {
  const { error, touched } = meta;
  const { value, onBlur } = input;
  return (
    <DropdownField
      look={look}
      error={Boolean(touched && error)}
      helperText={<HelperText error={error} touched={touched} />}
      {...input}
      // Given the event, redux-form would store the select's value, which is a string.
      onBlur={event => onBlur(typeof value === 'number' ? value : event)}
      {...selectProps}
    >
      {withOptionFor(value, options).map(({ label, value, disabled, hidden }) => (
        <option key={`${value} ${label}`} value={value} disabled={disabled} hidden={hidden}>
          {label}
        </option>
      ))}
    </DropdownField>
  );
}

export const SelectField = formField(SelectControl);
