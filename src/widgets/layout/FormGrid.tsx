import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';

interface FormGridProps {
  gridGap?: string;
  maxWidth?: string;
  /** Puts the first field on the right. */
  reverse?: boolean;
}

/** Stacks fields on phones, and aligns them in two columns from tablet width up. */
export const FormGrid = styled(
  'div',
  styleProps('gridGap', 'maxWidth', 'reverse'),
)<FormGridProps>(({ gridGap, maxWidth, reverse }) => ({
  display: 'grid',
  gridTemplateColumns: '1fr',
  gap: gridGap ?? theme.grid.gap,
  // Fields bring their own space above and below.
  ...(!gridGap && { '&:has([data-field])': { rowGap: 0 } }),
  justifyContent: 'center',
  margin: maxWidth ? '0 auto' : 0,
  maxWidth,
  ...(reverse && { direction: 'rtl', '& > *': { direction: 'ltr', textAlign: 'left' } }),
  [`@media ${theme.devices.tablet}`]: { gridTemplateColumns: '1fr 1fr', alignItems: 'baseline' },
}));
