/*
 * Renders a masked input named by `passwordAlt` for screen readers; the props spread last can
 * override both settings.
 */
import type { ComponentProps } from 'react';
import { PlainTextInput } from './PlainTextInput';

interface PlainPasswordInputProps extends ComponentProps<typeof PlainTextInput> {
  passwordAlt: string;
}

export const PlainPasswordInput = ({ passwordAlt, ...inputProps }: PlainPasswordInputProps) => (
  <PlainTextInput type="password" aria-label={passwordAlt} {...inputProps} />
);
