/*
 * Two absolutely positioned layers fill the nearest positioned ancestor and lie behind its
 * content.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { coveringImage } from '../media/backgroundImage';

const Picture = styled('div')<{ $image: string | undefined }>(({ $image }) => ({
  background: coveringImage($image),
  position: 'absolute',
  inset: 0,
  zIndex: -1,
}));

/**
 * Both layers have z-index -1, so the tint covers the picture only because it comes later in the
 * markup.
 */
const Tint = styled('div')({
  backgroundColor: theme.overlay.color,
  opacity: theme.overlay.opacity,
  position: 'absolute',
  inset: 0,
  zIndex: -1,
});

/** A tinted picture behind everything else in its positioned container. */
export const HeroBackground = ({ imgSrc }: { imgSrc: string | undefined }) => (
  <div>
    <Picture $image={imgSrc} />
    <Tint />
  </div>
);
