import type { ReactNode } from 'react';
import { BACKGROUND_IMAGES } from '~/data/images';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { HeroBackground } from '../overlays/HeroBackground';
import { ContentPanel } from './ContentPanel';

const Page = styled('div')({
  height: '100%',
  [`@media ${theme.devices.tablet}`]: { height: 'auto', paddingTop: '3rem' },
  [`@media ${theme.devices.laptop}`]: { paddingTop: '5rem' },
});

interface BackgroundLayoutProps {
  /** In place of the brand's own picture. */
  img?: string;
  children: ReactNode;
}

/** A white panel that floats on a picture from the tablet on, and fills the screen of a phone. */
export const BackgroundLayout = ({ img = BACKGROUND_IMAGES.background, children }: BackgroundLayoutProps) => (
  <Page>
    <HeroBackground imgSrc={img} />
    <ContentPanel>{children}</ContentPanel>
  </Page>
);
