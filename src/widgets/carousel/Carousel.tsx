import useEmblaCarousel from 'embla-carousel-react';
import { Children, type ComponentProps, useEffect, useState } from 'react';
import { styled } from '~/theme/styled';

/** Embla compares the offsets of the track and its pages. Positioned, the viewport gives them one origin. */
const Viewport = styled('div')({ position: 'relative', overflow: 'hidden', width: '100%' });

const Track = styled('div')({ display: 'flex', height: '100%', touchAction: 'pan-y pinch-zoom' });

const Page = styled('div')<{ $width: string }>(({ $width }) => ({ flex: `0 0 ${$width}`, minWidth: 0 }));

interface CarouselProps extends ComponentProps<'div'> {
  /** The page on view, counted from 0. */
  index: number;
  onIndexChange(index: number): void;
  /** After the last page comes the first. */
  loop?: boolean;
  /** Below 100% the next page is in sight. */
  pageWidth?: string;
}

/** Its children are pages, to swipe through or to drag with the mouse. */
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
