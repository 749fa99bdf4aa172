import { DropdownField, type SelectProps } from './DropdownField';

/** A drop-down with its label above. */
export const Select = (props: SelectProps) => <DropdownField look="plain" {...props} />;
