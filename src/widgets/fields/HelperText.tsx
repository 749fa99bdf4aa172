import type { Ref } from 'react';
import type { FieldError } from '../forms/fieldErrors';
import { Body2 } from '../typography/Typography';
import { Wording } from '../Wording';

export interface HelperTextProps {
  error?: FieldError;
  touched?: boolean;
  errorRef?: Ref<HTMLElement>;
}

/** Shows a touched field's error. A live region announces it without moving the focus. */
export const HelperText = ({ error, touched, errorRef }: HelperTextProps) => (
  <div aria-live="polite">
    {touched && error && (
      <Body2 ref={errorRef} component="span" color="error" data-testid="helperText">
        <Wording text={error} />
      </Body2>
    )}
  </div>
);
