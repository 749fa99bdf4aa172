/*
 * Renders a text input for redux-form that can show one text while the form holds a cleaned one.
 * `TextControl` gives redux-form's `input` and `meta` to `useTypedText` together with `clean`, and
 * spreads the result on `InputField`. The error goes to the message line below.
 */
import type { ComponentType } from 'react';
import type { WrappedFieldProps } from 'redux-form';
import { cleanText } from '~/core/helpers/typedText';
import type { FieldLook } from './fieldLooks';
import { formField } from './formField';
import { HelperText, type HelperTextProps } from './HelperText';
import { InputField, type TextInputProps } from './InputField';
import { useTypedText } from './useTypedText';

export interface TextControlProps extends Omit<TextInputProps, 'helperText'> {
  look?: FieldLook;
  /** Turns what was typed into the value of the form. */
  clean?(typed: string): string;
  /** Replaces the default message line. */
  helperText?: ComponentType<HelperTextProps>;
}

/**
 * The caller's props are spread last and win: `PasswordControl` relies on this to replace the type
 * `text`.
 */
export function TextControl({
  input,
  meta,
  look = 'plain',
  clean = cleanText,
  helperText: MessageLine = HelperText,
  ...inputProps
}: TextControlProps & WrappedFieldProps) {
  // The field is marked as faulty only once it has been touched, so an untouched form shows no red
  // fields.
  const { error, touched, invalid } = meta;
  const typedText = useTypedText({ input, meta }, clean);
  return (
    <InputField
      look={look}
      type="text"
      error={touched && invalid}
      helperText={<MessageLine error={error} touched={touched} />}
      {...typedText}
      {...inputProps}
    />
  );
}

export const TextField = formField(TextControl);
