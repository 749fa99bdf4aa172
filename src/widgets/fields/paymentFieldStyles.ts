/*
 * Inline styles for a text box and a select box, built from fixed literals and from theme values
 * passed through `plainValue`.
 */
import type { CSSProperties } from 'react';
import { plainValue } from '~/theme/fleetChoice';
import { theme } from '~/theme/theme';

/** Inline styles of the card payment form, whose fields the payment gateway takes over. */
export const inputBoxStyle: CSSProperties = {
  border: plainValue(`1px solid ${theme.borderColor}`),
  borderRadius: '4px',
  boxSizing: 'border-box',
  fontSize: plainValue(theme.typography.mobile.body1.size),
  height: '50px',
  margin: '7px 0 10px',
  padding: '0 15px',
  color: plainValue(theme.inputFieldColor),
  width: '100%',
};

/**
 * As an inline style it cannot hold nested selectors such as `&:focus` or `select&`, which
 * `fieldLooks` relies on. Only the text colour comes from the theme here.
 */
export const selectBoxStyle: CSSProperties = {
  width: '100%',
  margin: '7px 0 10px',
  background: 'transparent',
  color: plainValue(theme.primary),
  border: '1px solid rgb(195, 195, 195)',
  borderRadius: '4px',
  minHeight: '55px',
  fontSize: '18px',
  padding: '0.5rem 10px',
};
