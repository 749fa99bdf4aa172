import { BRAND_LOGOS } from '~/data/images';
import type { PurchaseImage } from '~/state/types/purchase';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { backgroundImage, coveringImage, VIGNETTE } from '~/widgets/media/backgroundImage';

const layersOf = ({ src, fallbackSource }: PurchaseImage = {}) =>
  [
    src && coveringImage(src),
    fallbackSource && coveringImage(fallbackSource),
    VIGNETTE,
    `${backgroundImage(BRAND_LOGOS.logoWhite ?? '')} center / contain no-repeat`,
  ]
    .filter(Boolean)
    .join(', ');

/** An item's picture, in layers: one that does not load lets the next show. Its parent gives it its size. */
export const PurchasePicture = styled('span')<{ $image?: PurchaseImage }>(({ $image }) => ({
  display: 'block',
  borderRadius: '0.5rem',
  background: layersOf($image),
  backgroundColor: theme.spa.bookingCard.background,
}));
