import type { ReactNode } from 'react';
import type { WrappedFieldProps } from 'redux-form';
import type { SelectOption } from '~/core/helpers/options';
import type { FieldLook } from './fieldLooks';
import { formField } from './formField';
import { SelectControl } from './SelectField';
import { TextControl } from './TextField';

interface SelectOrTextProps {
  /** Without options the guest types the value. */
  options?: readonly SelectOption[];
  label: ReactNode;
  look?: FieldLook;
  required?: boolean;
  autoComplete?: string;
}

/**
 * For a state or province, which only some countries offer as a list. It stays one field: redux-form forgets the
 * error of a field that another one replaces.
 */
export const SelectOrTextField = formField<SelectOrTextProps>(
  ({ options, ...props }: SelectOrTextProps & WrappedFieldProps) =>
    options ? <SelectControl options={options} {...props} /> : <TextControl {...props} />,
);
