import type { ComponentType } from 'react';
import type { WrappedFieldProps } from 'redux-form';
import type { FieldLook } from './fieldLooks';
import { formField } from './formField';
import { HelperText, type HelperTextProps } from './HelperText';
import { InputField, type TextInputProps } from './InputField';

export interface TextControlProps extends Omit<TextInputProps, 'helperText'> {
  look?: FieldLook;
  /** Replaces the default message line. */
  helperText?: ComponentType<HelperTextProps>;
}

export function TextControl({
  input,
  meta,
  look = 'plain',
  helperText: MessageLine = HelperText,
  ...inputProps
}: TextControlProps & WrappedFieldProps) {
  const { error, touched, invalid } = meta;
  return (
    <InputField
      look={look}
      type="text"
      error={touched && invalid}
      helperText={<MessageLine error={error} touched={touched} />}
      {...input}
      {...inputProps}
    />
  );
}

export const TextField = formField(TextControl);
