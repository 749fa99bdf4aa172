import type { Ref } from 'react';
import type { FieldError } from '../forms/fieldErrors';
import { Body2 } from '../typography/Typography';
import { Wording } from '../Wording';

export interface HelperTextProps {
  error?: FieldError;
  touched?: boolean;
  errorRef?: Ref<HTMLElement>;
}

/** What is wrong with a field, once the guest has been there. Screen readers hear of it without being moved. */
export const HelperText = ({ error, touched, errorRef }: HelperTextProps) => (
  <div aria-live="polite">
    {touched && error && (
      <Body2 ref={errorRef} component="span" color="error" data-testid="helperText">
        <Wording text={error} />
      </Body2>
    )}
  </div>
);
