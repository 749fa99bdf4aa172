import { DropdownField, type SelectProps } from './DropdownField';

/** A white drop-down with its label inside. */
export const LabeledSelectField = (props: SelectProps) => <DropdownField look="outlined" {...props} />;
