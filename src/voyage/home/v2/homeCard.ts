import { theme } from '~/theme/theme';

/** Spread into the style of the white cards and tiles on home V2. */
export const homeCard = {
  background: theme.white,
  borderRadius: '8px',
  boxShadow: '0 2px 12px rgba(3, 15, 31, 0.14)',
} as const;
