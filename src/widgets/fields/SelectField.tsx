import type { WrappedFieldProps } from 'redux-form';
import type { SelectOption } from '~/core/helpers/options';
import type { SelectProps } from './DropdownField';
import { formField } from './formField';
import { HelperText } from './HelperText';
import { LabeledSelectField } from './LabeledSelectField';
import { LabelWithinSelect } from './LabelWithinSelect';
import { Select } from './Select';

interface SelectControlProps extends Omit<SelectProps, 'options' | 'children' | 'helperText'> {
  options: readonly SelectOption[];
  /** White, with the label inside. */
  labeled?: boolean;
  /** Grey, with the label inside. */
  labelWithin?: boolean;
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
  labeled,
  labelWithin,
  ...selectProps
}: SelectControlProps & WrappedFieldProps) {
  const Choice = labelWithin ? LabelWithinSelect : labeled ? LabeledSelectField : Select;
  const { error, touched } = meta;
  const { value, onBlur } = input;
  return (
    <Choice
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
    </Choice>
  );
}

export const SelectField = formField(SelectControl);
