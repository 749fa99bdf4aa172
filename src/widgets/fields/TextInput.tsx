import { InputField, type TextInputProps } from './InputField';

/** A text input with its label above. */
export const TextInput = (props: TextInputProps) => <InputField look="plain" {...props} />;
