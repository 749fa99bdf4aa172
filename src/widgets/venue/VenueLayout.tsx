import { type ReactNode, type UIEvent, useRef } from 'react';
import { clamp } from '~/core/helpers/numbers';
import { styled } from '~/theme/styled';
import { PageColumn, PageColumnBody } from '../page/PageColumn';
import { VenueBackdrop, type VenueBackdropProps } from './VenueBackdrop';
import { VenueHeader } from './VenueHeader';

/** The picture is fully dimmed and blurred once the content has scrolled this far. */
const DIMMING_DISTANCE_PX = 50;

const Column = styled(PageColumn)({ position: 'relative', isolation: 'isolate' });

const Scroller = styled(PageColumnBody)({ display: 'flex', flexDirection: 'column', background: 'none' });

const TopBar = styled('div')({ position: 'absolute', inset: '0 0 auto', zIndex: 1 });

const Overlay = styled('div')({ position: 'absolute', inset: 0 });

interface VenueLayoutProps extends VenueBackdropProps {
  /** Shows over the picture: a `VenueHeading` with `isOnPicture`. */
  header?: ReactNode;
  /** Lies across the top of the picture. */
  banner?: ReactNode;
  /** Stays in sight under the scrolling content, such as a bar with the main button. */
  footer?: ReactNode;
  /** False keeps the picture clear while the content scrolls. */
  dimsOnScroll?: boolean;
}

/** A whole screen whose content, a `VenueSheet`, scrolls over a picture that dims and blurs meanwhile. */
export function VenueLayout({
  header,
  banner,
  footer,
  dimsOnScroll = true,
  children,
  ...backdrop
}: VenueLayoutProps) {
  const overlay = useRef<HTMLDivElement>(null);

  // The style is written directly, because a render on every scroll event would make scrolling stutter.
  const dimPicture = ({ currentTarget }: UIEvent) => {
    const progress = clamp(0, currentTarget.scrollTop / DIMMING_DISTANCE_PX, 1);
    const filter = `brightness(${1 - 0.33 * progress}) blur(${2 * progress}px)`;
    overlay.current?.style.setProperty('backdrop-filter', filter);
    overlay.current?.style.setProperty('-webkit-backdrop-filter', filter);
  };

  return (
    <Column>
      <VenueBackdrop {...backdrop}>
        <Overlay id="background-overlay" ref={overlay} />
      </VenueBackdrop>
      {banner && <TopBar>{banner}</TopBar>}
      <Scroller onScroll={dimsOnScroll ? dimPicture : undefined}>
        <VenueHeader height={backdrop.height}>{header}</VenueHeader>
        {children}
      </Scroller>
      {footer}
    </Column>
  );
}
