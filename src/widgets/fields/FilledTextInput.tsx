import { InputField, type TextInputProps } from './InputField';

/** A grey text input with its label inside. */
export const FilledTextInput = (props: TextInputProps) => <InputField look="filled" {...props} />;
