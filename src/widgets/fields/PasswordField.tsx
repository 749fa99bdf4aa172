import type { ComponentProps } from 'react';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { HelperText } from './HelperText';
import { PasswordInput } from './PasswordInput';
import { PasswordRequirements } from './PasswordRequirements';

interface PasswordFieldProps extends Omit<Partial<ComponentProps<typeof PasswordInput>>, 'name'> {
  name?: string;
  /** Adds the control that reveals the password. */
  showHidePassword?: boolean;
  /** Lists the requirements for a new password. */
  showRequirements?: boolean;
}

/**
 * Older passwords were cut to 15 characters when they were chosen, while a phone may have kept the rest. A new one must
 * stay as it is, or the phone would keep another. So its rules only tell iPhones what to suggest.
 */
const OLD_PASSWORD = { maxLength: 15 };
const NEW_PASSWORD = {
  passwordrules:
    'minlength: 7; maxlength: 15; required: upper; required: lower; required: digit; required: [-];',
};

export const PasswordField = ({ showHidePassword, showRequirements, ...fieldProps }: PasswordFieldProps) => (
  <PasswordInput
    name="password"
    label={formatMessage(messages.password)}
    {...(showRequirements ? NEW_PASSWORD : OLD_PASSWORD)}
    showMaskToggle={showHidePassword}
    showRequirements={showRequirements}
    helperText={showRequirements ? PasswordRequirements : HelperText}
    {...fieldProps}
  />
);
