import { formField } from './formField';
import { TextControl, type TextControlProps } from './TextField';

/** A time field. Its value has the form "18:30". */
export const TimeField = formField<TextControlProps>(props => (
  <TextControl look="outlined" type="time" {...props} />
));
