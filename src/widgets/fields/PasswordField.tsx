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

export const PasswordField = ({ showHidePassword, showRequirements, ...fieldProps }: PasswordFieldProps) => (
  <PasswordInput
    name="password"
    label={formatMessage(messages.password)}
    // Older passwords were cut to this length when they were chosen, while a phone may have kept the rest. A new one must
    // stay as it is, or the phone would keep another.
    maxLength={showRequirements ? undefined : 15}
    showMaskToggle={showHidePassword}
    showRequirements={showRequirements}
    helperText={showRequirements ? PasswordRequirements : HelperText}
    {...fieldProps}
  />
);
