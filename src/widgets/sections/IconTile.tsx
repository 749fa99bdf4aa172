/*
 * Draws a small square button that is announced as a link, with an icon above its text. Two colour
 * pairs are made once from the theme: one serves the tile at rest and the other the tile under the
 * mouse, and `invert` swaps these roles.
 */
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icon } from '../icons/Icon';
import type { IconDrawing } from '../icons/Icons';
import { CutText } from '../typography/CutText';
import { Body3 } from '../typography/Typography';

const colors = (color: string, background: string) => ({ color, background });

const light = colors(theme.textColorHeadingGeneral, theme.white);
const dark = colors(theme.white, theme.textColorHeadingGeneral);

/**
 * The hover colours are limited to devices that can hover. On a touch screen the hover state may
 * stay after a tap, which would leave the tile in the wrong pair.
 */
const Surface = styled('button')<{ $invert: boolean }>(({ $invert }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'center',
  gap: '0.25rem',
  width: '6.5rem',
  height: '6.5rem',
  margin: '2px 0 6px',
  padding: '0.25rem',
  border: 'none',
  borderRadius: '4px',
  cursor: 'pointer',
  userSelect: 'none',
  ...theme.boxShadow,
  ...($invert ? dark : light),
  '@media (hover: hover)': { '&:hover': $invert ? light : dark },
}));

/**
 * A long word may break at any letter, as it could otherwise be wider than the tile.
 */
const TwoLines = styled(CutText)({ overflowWrap: 'anywhere' });

export interface IconTileProps {
  /**
   * The component itself, not an element: the tile renders it.
   */
  icon: IconDrawing;
  label: ReactNode;
  'aria-label'?: string;
  onClick?(): void;
  /** White on the brand's colour. */
  invert?: boolean;
}

/** A small square link with an icon. */
export const IconTile = ({ icon: Drawing, label, invert = false, ...buttonProps }: IconTileProps) => (
  <Surface type="button" role="link" title={buttonProps['aria-label']} $invert={invert} {...buttonProps}>
    <Icon IconComponent={<Drawing />} square />
    <TwoLines>
      <Body3 component="span" color="inherit" textTransform="capitalize">
        {label}
      </Body3>
    </TwoLines>
  </Surface>
);
