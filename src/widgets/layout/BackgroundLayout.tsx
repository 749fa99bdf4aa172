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
  /** Replaces the brand's picture. */
  img?: string;
  children: ReactNode;
}

/** A white panel that fills a phone's screen, and floats on a picture from tablet width up. */
export const BackgroundLayout = ({ img = BACKGROUND_IMAGES.background, children }: BackgroundLayoutProps) => (
  <Page>
    <HeroBackground imgSrc={img} />
    <ContentPanel>{children}</ContentPanel>
  </Page>
);
