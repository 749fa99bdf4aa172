/*
 * Renders a label inside a native button styled from the theme. The component takes out the label
 * and the variant and spreads the remaining props onto the button, so `onClick` reaches the style
 * function as well as the element.
 */
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { touchTarget } from '~/theme/touchTarget';

type ChipVariant = 'primary' | 'secondary';

/**
 * The cursor depends on the handler: a chip without `onClick` shows the default arrow even while
 * it is enabled.
 */
const Chip = styled('button')<{ $variant: ChipVariant }>(({ $variant, onClick }) => ({
  ...touchTarget,
  padding: '0.4rem 0.75rem',
  background: $variant === 'primary' ? theme.primary : theme.white,
  border: `1px solid ${theme.primary}`,
  borderRadius: '1rem',
  color: $variant === 'primary' ? theme.white : theme.primary,
  cursor: onClick ? 'pointer' : 'default',
  fontFamily: theme.typography.defaultFontFamily,
  fontSize: theme.typography.mobile.body3.size,
  whiteSpace: 'nowrap',
  '&:disabled': { cursor: 'default', opacity: 0.5 },
}));

interface ActivityChipProps {
  label: ReactNode;
  onClick?(): void;
  /** The primary chip is filled, the secondary one only outlined. */
  variant?: ChipVariant;
  disabled?: boolean;
}

/** A small button in a row of shortcuts. */
export const ActivityChip = ({ label, variant = 'primary', ...buttonProps }: ActivityChipProps) => (
  <Chip type="button" $variant={variant} {...buttonProps}>
    {label}
  </Chip>
);
