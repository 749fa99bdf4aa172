/*
 * Sets content beside a decorative picture that takes 30% of the width from the tablet breakpoint
 * up. Below it there is one column, and the picture's cell is not displayed.
 */
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { coveringImage } from '../media/backgroundImage';

const Columns = styled('div')({
  display: 'grid',
  gridTemplateColumns: '1fr',
  position: 'relative',
  width: '100%',
  height: '100%',
  [`@media ${theme.devices.tablet}`]: { gridTemplateColumns: '30% 70%' },
});

/**
 * With `display: none` the cell leaves the grid, so on phones the content moves up into the first
 * row.
 */
const Accent = styled('div')<{ $image: string }>(({ $image }) => ({
  display: 'none',
  background: coveringImage($image),
  [`@media ${theme.devices.tablet}`]: { display: 'block' },
}));

/**
 * The height of 100% and the padding apply beside the picture; on phones the content brings its
 * own spacing.
 */
const Content = styled('div')({
  [`@media ${theme.devices.tablet}`]: { display: 'inline-block', height: '100%', padding: '2rem' },
});

interface AccentImageLayoutProps {
  /** The URL of the picture that shows beside the content from tablet width up. */
  accentImage: string;
  children: ReactNode;
}

export const AccentImageLayout = ({ accentImage, children }: AccentImageLayoutProps) => (
  <Columns>
    <Accent $image={accentImage} />
    <Content>{children}</Content>
  </Columns>
);
