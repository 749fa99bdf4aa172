/*
 * A full-width picture cropped to a height of 180px, which a banner raises to 300, 500 and 600px
 * at the three queries. The wrapper adds fallbackSrc and swaps it in when src fails to load.
 */
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { withFallbackImgSrc } from './withFallbackImgSrc';

const { devices } = theme;

const Picture = styled(
  'img',
  styleProps('isBanner'),
)<{ isBanner?: boolean }>(({ isBanner }) => ({
  display: 'block',
  width: '100%',
  height: '180px',
  objectFit: 'cover',
  ...(isBanner && {
    [`@media ${devices.tablet}`]: { height: '300px' },
    [`@media ${devices.laptop}`]: { height: '500px' },
    [`@media ${devices.laptopL}`]: { height: '600px' },
  }),
}));

export const TileImage = withFallbackImgSrc(Picture);
