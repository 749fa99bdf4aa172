/*
 * Presets a primary call to action that submits its form; callers can override both presets, as
 * their props come last.
 */
import type { ComponentProps } from 'react';
import { Button } from './Button';
import { BUTTON_KINDS } from './kinds';

export const SubmitButton = (props: ComponentProps<typeof Button>) => (
  <Button kind={BUTTON_KINDS.PRIMARY_CTA} type="submit" {...props} />
);
