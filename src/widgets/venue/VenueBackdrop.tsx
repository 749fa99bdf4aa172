import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { backgroundImage, coveringImage, VIGNETTE } from '../media/backgroundImage';

const Band = styled('div')<{ $height: string; $layers: string }>(({ $height, $layers }) => ({
  position: 'absolute',
  inset: '0 0 auto',
  zIndex: -1,
  height: `calc(${$height} + 1rem)`,
  background: $layers,
  backgroundColor: theme.shorex.catalogCard.background,
}));

export interface VenueBackdropProps {
  /** A CSS length, the same as that of the `VenueHeader`. */
  height: string;
  /** Addresses from front to back: a picture that is missing or fails to load leaves the next one visible. */
  pictures: readonly (string | undefined)[];
  /** The address of a logo that shows when no picture does. */
  logo?: string;
  children?: ReactNode;
}

/** The picture behind the top of a screen. Its container must be positioned and isolated, as `PageBody` is. */
export function VenueBackdrop({ height, pictures, logo, children }: VenueBackdropProps) {
  const layers = [
    ...pictures.filter(Boolean).map(picture => coveringImage(picture)),
    VIGNETTE,
    ...(logo ? [`${backgroundImage(logo)} center / 50% no-repeat`] : []),
  ];
  return (
    <Band $height={height} $layers={layers.join(', ')}>
      {children}
    </Band>
  );
}
