import { theme } from '~/theme/theme';

/** The style of a catalog's grid: as many centred columns of cards as fit, and two on the narrowest phones. */
export const catalogGrid = (cardWidth: { mobile: string; tablet: string }) => ({
  display: 'grid',
  gridTemplateColumns: `repeat(auto-fit, min(${cardWidth.mobile}, 47%))`,
  justifyContent: 'center',
  gap: '1rem 0.5rem',
  [`@media ${theme.devices.mobileM}`]: { gap: '1rem' },
  [`@media ${theme.devices.tablet}`]: {
    gridTemplateColumns: `repeat(auto-fit, ${cardWidth.tablet})`,
    gap: '2rem',
  },
});
