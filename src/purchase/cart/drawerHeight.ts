import { theme } from '~/theme/theme';

/** A style that depends on the height of the cart's drawer, which is taller on large phones. */
export const byDrawerHeight = (style: (height: string) => Record<string, string>) => ({
  ...style('70%'),
  [`@media ${theme.devices.mobileL}`]: style('75%'),
});
