/*
 * Shows overlays, backgrounds and banners with sample content. Each exported component is an
 * example on its own: the interactive ones keep their open or loading state locally and pass it
 * down as a prop. Those that need a bounded area to cover share one stage.
 */
import { useState } from 'react';
import { BACKGROUND_IMAGES } from '~/data/images';
import { styled } from '~/theme/styled';
import { Button } from '../button/Button';
import { CloseButton } from '../button/CloseButton';
import { BUTTON_KINDS } from '../button/kinds';
import { BackgroundLayout } from '../layout/BackgroundLayout';
import { BackgroundPanel } from '../layout/BackgroundPanel';
import { CardGrid } from '../layout/CardGrid';
import { PaddingBox } from '../page/PaddingBox';
import { Body1, Body2, H3 } from '../typography/Typography';
import { Banner } from './Banner';
import { HeroBackground } from './HeroBackground';
import { LoadingOverlay } from './LoadingOverlay';
import { SlideUpOverlay } from './SlideUpOverlay';
import { InlineSpinner } from './Spinner';

/**
 * The relative position makes absolute children measure themselves against the stage. Isolation
 * keeps layers with z-index -1 in front of whatever lies behind the stage, and the hidden overflow
 * clips a slide-up panel that is out of view.
 */
const Stage = styled('div')({
  position: 'relative',
  height: '320px',
  overflow: 'hidden',
  isolation: 'isolate',
});

/**
 * Uses the variant in the page's flow, because the other one is fixed to the middle of the screen.
 */
export const Spinner = () => <InlineSpinner />;

export const Loading = () => {
  const [isLoading, setIsLoading] = useState(false);
  const load = () => {
    setIsLoading(true);
    // After 2000 ms the veil starts to fade and lets touches through again.
    setTimeout(() => setIsLoading(false), 2000);
  };
  return (
    <>
      <Button kind={BUTTON_KINDS.PRIMARY_CTA} onClick={load}>
        Load for two seconds
      </Button>
      <LoadingOverlay display={isLoading} />
    </>
  );
};

export const Background = () => (
  <Stage>
    <HeroBackground imgSrc={BACKGROUND_IMAGES.background} />
    <PaddingBox top left right>
      <H3 color="white">Fair winds</H3>
    </PaddingBox>
  </Stage>
);

export const Layout = () => (
  <Stage>
    <BackgroundLayout>
      <PaddingBox top right bottom left>
        <H3>Add a booking</H3>
        <Body2>A panel on the brand's picture, which only larger screens show.</Body2>
      </PaddingBox>
    </BackgroundLayout>
  </Stage>
);

const pictures = { backgroundImage: BACKGROUND_IMAGES.background };

/**
 * The property names of each look serve as both key and heading, so two looks with the same
 * properties would clash. The third look gives "backgroundImage, gradient"; the first has no
 * properties and falls back to "brand colour".
 */
export const Panels = () => (
  <CardGrid>
    {[{}, pictures, { ...pictures, gradient: { from: 1, to: 0.2 } }, { ...pictures, overlay: 0.7 }].map(
      look => (
        <BackgroundPanel key={Object.keys(look).join()} {...look}>
          <PaddingBox top right bottom left>
            <H3 color="white">{Object.keys(look).join(', ') || 'brand colour'}</H3>
          </PaddingBox>
        </BackgroundPanel>
      ),
    )}
  </CardGrid>
);

export const Banners = () => (
  <>
    <Banner>You are not connected to the ship</Banner>
    <br />
    <Banner envSafe onClick={() => {}}>
      Press here to connect
    </Banner>
  </>
);

/**
 * The full variant opens at top 0. The partial one would open at 39vh, which is 312 pixels in a
 * window 800 pixels high and would leave only 8 of the stage's 320 pixels.
 */
export const SlideUp = () => {
  const [isShown, setIsShown] = useState(false);
  return (
    <Stage>
      <HeroBackground imgSrc={BACKGROUND_IMAGES.background} />
      <Button kind={BUTTON_KINDS.SECONDARY_CTA} onClick={() => setIsShown(true)}>
        Select a ship
      </Button>
      <SlideUpOverlay showOverlay={isShown} showFullOverlay>
        <PaddingBox top right bottom left>
          <Body1>Corvel Star, on her way to Bergen</Body1>
          <Body2>Arrives tomorrow at 08:00</Body2>
          <CloseButton onClick={() => setIsShown(false)} />
        </PaddingBox>
      </SlideUpOverlay>
    </Stage>
  );
};
