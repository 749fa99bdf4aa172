import { InputField, type TextInputProps } from './InputField';

/** A white text input with its label inside; also for dates and times. */
export const LabeledTextField = (props: TextInputProps) => <InputField look="outlined" {...props} />;
