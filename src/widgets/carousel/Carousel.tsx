import useEmblaCarousel from 'embla-carousel-react';
import { Children, type ComponentProps, useEffect, useState } from 'react';
import { styled } from '~/theme/styled';
import { isOnWideTable } from '../typography/scrollTables';

/** Embla compares the offsets of the track and its pages. A positioned viewport gives them the same offset parent. */
const Viewport = styled('div')({ position: 'relative', overflow: 'hidden', width: '100%' });

const Track = styled('div')({ display: 'flex', height: '100%', touchAction: 'pan-y pinch-zoom' });

const Page = styled('div')<{ $width: string }>(({ $width }) => ({ flex: `0 0 ${$width}`, minWidth: 0 }));

interface CarouselProps extends ComponentProps<'div'> {
  /** The index of the visible page. */
  index: number;
  onIndexChange(index: number): void;
  /** After the last page comes the first. */
  loop?: boolean;
  /** Below 100% the next page is in sight. */
  pageWidth?: string;
}

/** A carousel whose children are its pages. They move by swipe or mouse drag. */
export const Carousel = ({
  index,
  onIndexChange,
  loop = false,
  pageWidth = '100%',
  children,
  ...viewportProps
}: CarouselProps) => {
  // A changed option would rebuild the carousel, which then jumps to the page instead of sliding.
  const [startIndex] = useState(index);
  const [viewport, carousel] = useEmblaCarousel({
    breakpoints: { '(prefers-reduced-motion: reduce)': { duration: 0 } },
    inViewThreshold: 0.1,
    loop,
    startIndex,
    watchDrag: (_carousel, { target }) => !isOnWideTable(target),
  });
  const [pagesInView, setPagesInView] = useState([index]);

  useEffect(() => carousel?.scrollTo(index), [carousel, index]);

  useEffect(() => {
    const report = () => carousel && onIndexChange(carousel.selectedScrollSnap());
    carousel?.on('select', report);
    return () => void carousel?.off('select', report);
  }, [carousel, onIndexChange]);

  useEffect(() => {
    carousel?.on('slidesInView', () => setPagesInView(carousel.slidesInView()));
  }, [carousel]);

  return (
    <Viewport ref={viewport} {...viewportProps}>
      <Track>
        {Children.map(children, (page, place) => (
          <Page $width={pageWidth} inert={!pagesInView.includes(place)}>
            {page}
          </Page>
        ))}
      </Track>
    </Viewport>
  );
};
