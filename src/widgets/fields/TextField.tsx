import type { ComponentType } from 'react';
import type { WrappedFieldProps } from 'redux-form';
import { FilledTextInput } from './FilledTextInput';
import { formField } from './formField';
import { HelperText, type HelperTextProps } from './HelperText';
import type { TextInputProps } from './InputField';
import { LabeledTextField } from './LabeledTextField';
import { TextInput } from './TextInput';

export interface TextControlProps extends Omit<TextInputProps, 'helperText'> {
  /** White, with the label inside. */
  labeled?: boolean;
  /** Grey, with the label inside. */
  labelWithin?: boolean;
  /** Replaces the default message line. */
  helperText?: ComponentType<HelperTextProps>;
}

export function TextControl({
  input,
  meta,
  labeled,
  labelWithin,
  helperText: MessageLine = HelperText,
  ...inputProps
}: TextControlProps & WrappedFieldProps) {
  const Input = labelWithin ? FilledTextInput : labeled ? LabeledTextField : TextInput;
  const { error, touched, invalid } = meta;
  return (
    <Input
      type="text"
      error={touched && invalid}
      helperText={<MessageLine error={error} touched={touched} />}
      {...input}
      {...inputProps}
    />
  );
}

export const TextField = formField(TextControl);
