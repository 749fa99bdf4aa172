import { formField } from './formField';
import { TextControl, type TextControlProps } from './TextField';

/** A date field. Its value has the form "2026-08-31". */
export const DateField = formField<TextControlProps>(props => (
  <TextControl look="outlined" type="date" {...props} />
));
