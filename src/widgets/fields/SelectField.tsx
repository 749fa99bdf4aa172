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
  return (
    <Choice
      error={Boolean(touched && error)}
      helperText={<HelperText error={error} touched={touched} />}
      {...input}
      {...selectProps}
    >
      {options.map(({ label, value, disabled, hidden }) => (
        <option key={`${value} ${label}`} value={value} disabled={disabled} hidden={hidden}>
          {label}
        </option>
      ))}
    </Choice>
  );
}

export const SelectField = formField(SelectControl);
