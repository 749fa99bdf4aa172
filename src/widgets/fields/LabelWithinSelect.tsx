import { DropdownField, type SelectProps } from './DropdownField';

/** A grey drop-down with its label inside. */
export const LabelWithinSelect = (props: SelectProps) => <DropdownField look="filled" {...props} />;
