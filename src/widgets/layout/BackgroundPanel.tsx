import type { ComponentProps } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { backgroundImage as image } from '../media/backgroundImage';

/** From 0, transparent, to 1, which hides the picture. */
type Opacity = number;

const brandColorAt = (opacity: Opacity) => {
  const alpha = Math.round(255 * Math.min(Math.max(opacity, 0), 1));
  return `${theme.primary}${alpha.toString(16).padStart(2, '0')}`;
};

const tint = (from: Opacity, to = from) =>
  `linear-gradient(to bottom, ${brandColorAt(from)}, ${brandColorAt(to)})`;

interface BackgroundPanelProps extends ComponentProps<'div'> {
  /** A picture's address. */
  backgroundImage?: string;
  /** The brand's colour over the picture, from top to bottom. */
  gradient?: { from: Opacity; to: Opacity };
  /** An even tint. It takes precedence over `gradient`. */
  overlay?: Opacity;
  /** The picture stays where it is while the content scrolls. */
  fixed?: boolean;
}

const Panel = styled('div')<{ $layers: readonly string[]; $isFixed: boolean }>(({ $layers, $isFixed }) => ({
  background: `${theme.primary} center / cover no-repeat`,
  backgroundAttachment: $isFixed ? 'fixed' : undefined,
  backgroundImage: $layers.join(', ') || undefined,
  height: '100%',
  width: '100%',
}));

/** Fills its container with the brand's colour, and a picture in it. */
export const BackgroundPanel = ({
  backgroundImage,
  gradient,
  overlay,
  fixed = false,
  ...panelProps
}: BackgroundPanelProps) => {
  const layers = [
    overlay === undefined ? gradient && tint(gradient.from, gradient.to) : tint(overlay),
    backgroundImage && image(backgroundImage),
  ].filter(layer => layer !== undefined);
  return <Panel $layers={layers} $isFixed={fixed} {...panelProps} />;
};
