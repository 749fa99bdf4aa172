import { BACKGROUND_IMAGES } from '~/data/images';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { coveringImage } from '~/widgets/media/backgroundImage';

/** Fills the area below the header with the fleet's picture. Its content scrolls over it. */
export const BrandBackground = styled('div')({
  background: [theme.backgroundOverlay, coveringImage(BACKGROUND_IMAGES.background), theme.primary].join(
    ', ',
  ),
  inset: 0,
  overflow: 'auto',
  padding: `0 ${SAFE_AREA.right} ${SAFE_AREA.bottom} ${SAFE_AREA.left}`,
  position: 'absolute',
});
