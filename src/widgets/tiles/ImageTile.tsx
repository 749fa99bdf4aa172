/*
 * Draws a picture tile with an optional badge, overlay and subtitle, and makes it pressable when
 * there is something to open or run. The component works out the press and the spoken label first,
 * then hands both to `Root`, while `Frame` holds the picture and what lies on it. The chosen size
 * is the height of the picture on a phone. `Root` derives its width from it and `Frame` its
 * height, and both double at the tablet breakpoint, so they have to change together.
 */
import type { ComponentProps, ReactNode } from 'react';
import { hrefOf } from '~/core/helpers/links';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Card } from '../cards/Card';
import { useLinkHandler } from '../hooks/useLinkHandler';
import { AccessibleLink } from '../links/AccessibleLink';
import { LazyPicture } from '../media/LazyPicture';
import { Body2, Body3, Body4, H2 } from '../typography/Typography';

/** The heights of a tile's picture, which is 16:9 and twice as large from the tablet on. */
export const IMAGE_TILE_SIZES = { SMALL: '5rem', MEDIUM: '8rem', LARGE: '11rem' } as const;

type TileSize = (typeof IMAGE_TILE_SIZES)[keyof typeof IMAGE_TILE_SIZES];

const { tileBadge, devices } = theme;

/**
 * The height is pasted into the calc as text. '5rem' gives about 8.9rem and '2 * 5rem' about
 * 17.8rem, but a sum would need its own parentheses.
 */
const widthOf = (height: string) => `calc(${height} * 16 / 9)`;

const Root = styled(AccessibleLink)<{ $size: TileSize }>(({ $size, callback }) => ({
  alignContent: 'start',
  display: 'grid',
  gap: '0.5rem',
  gridTemplateColumns: '100%',
  width: widthOf($size),
  // A large tile is wider than a small phone, which would cut off its badge.
  maxWidth: 'calc(100vw - 4rem)',
  margin: '2px',
  cursor: callback && 'pointer',
  textDecoration: 'none',
  userSelect: 'none',
  [`@media ${devices.tablet}`]: { width: widthOf(`2 * ${$size}`) },
}));

/**
 * The relative position makes this box the one that `Overlay` fills and in whose corner `Badge`
 * sits.
 */
const Frame = styled(Card)<{ $size: TileSize }>(({ $size }) => ({
  height: $size,
  marginTop: '1px',
  position: 'relative',
  textAlign: 'center',
  [`@media ${devices.tablet}`]: { height: `calc(2 * ${$size})` },
}));

const Picture = styled(LazyPicture)<{ $isDimmed: boolean }>(({ $isDimmed }) => ({
  height: '100%',
  ...($isDimmed && { filter: 'blur(2px)', opacity: 0.2 }),
}));

const Overlay = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  position: 'absolute',
  inset: 0,
  zIndex: 1,
});

const Badge = styled('div')({
  background: tileBadge.background,
  color: tileBadge.text,
  padding: '0.25rem 0.5rem',
  position: 'absolute',
  right: 0,
  bottom: 0,
});

interface ImageTileProps {
  title: string;
  subTitle?: string;
  /** The picture's address. */
  image: string;
  size?: TileSize;
  /** Where a press leads: a route, or an outside address. */
  link?: string;
  /** Runs in place of following the link. */
  onClick?: ComponentProps<typeof AccessibleLink>['callback'];
  showBadge?: boolean;
  badgeContent?: ReactNode;
  /** Dims the picture under `overlayText`. */
  showOverlay?: boolean;
  overlayText?: string;
}

/** A picture with its title below, for rows of things to choose from. */
export const ImageTile = ({
  title,
  subTitle,
  image,
  size = IMAGE_TILE_SIZES.SMALL,
  link,
  onClick,
  showBadge = false,
  badgeContent,
  showOverlay = false,
  overlayText,
}: ImageTileProps) => {
  const openLink = useLinkHandler();
  const href = hrefOf(link);
  // `onClick` wins over the link. With neither an `onClick` nor a usable href this stays
  // undefined, and the tile then gets no role, no tab stop and no pointer cursor.
  const press = onClick ?? (href ? () => openLink(link) : undefined);
  // Parts that are absent or not shown are falsy and drop out. 'Dining' with the subtitle 'Open
  // until 10 pm' and no badge becomes 'Dining, Open until 10 pm'.
  const label = [title, subTitle, showBadge && badgeContent, showOverlay && overlayText]
    .filter(Boolean)
    .join(', ');
  return (
    <Root
      $size={size}
      href={href}
      role={press && (href ? 'link' : 'button')}
      tabIndex={press && 0}
      title={label}
      aria-label={label}
      callback={press}
    >
      <Frame $size={size}>
        <Picture src={image} $isDimmed={showOverlay} />
        {showOverlay && (
          <Overlay>
            <H2 component="p">{overlayText}</H2>
          </Overlay>
        )}
        {showBadge && (
          <Badge>
            <Body4 color="inherit" margin="0" textTransform="capitalize">
              {badgeContent}
            </Body4>
          </Badge>
        )}
      </Frame>
      <Body2 color="secondary" margin="0">
        {title}
      </Body2>
      {subTitle && <Body3 margin="-0.5rem 0 0">{subTitle}</Body3>}
    </Root>
  );
};
