import { type ComponentProps, useCallback, useState } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { backgroundImage } from './backgroundImage';

/** Tells whether the element that gets the ref has been in view, or close to it. It never turns false again. */
function useHasBeenInView() {
  const [hasBeenInView, setHasBeenInView] = useState(false);
  const ref = useCallback((element: HTMLDivElement) => {
    const observer = new IntersectionObserver(
      entries => {
        if (!entries.some(entry => entry.isIntersecting)) return;
        setHasBeenInView(true);
        observer.disconnect();
      },
      { rootMargin: '200px' },
    );
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return [ref, hasBeenInView] as const;
}

const Box = styled('div')({ background: 'center / cover no-repeat', backgroundColor: theme.lightGray });

interface LazyPictureProps extends Omit<ComponentProps<'div'>, 'ref'> {
  src: string | undefined;
  /** Lies under the picture, and so shows when that is missing or fails to load. */
  fallbackSrc?: string;
  /** Makes the box an image for screen readers. Leave it out where the picture is a background to children. */
  alt?: string;
}

/**
 * A box that a picture covers, loaded once the box comes into view. With `alt` it is an image, with children a
 * background. Give it its size with `styled(LazyPicture)`, so that nothing moves when the picture arrives.
 */
export function LazyPicture({ src, fallbackSrc, alt, style, ...boxProps }: LazyPictureProps) {
  const [ref, hasBeenInView] = useHasBeenInView();
  const layers = hasBeenInView
    ? [src, fallbackSrc].flatMap(address => (address ? backgroundImage(address) : []))
    : [];
  return (
    <Box
      ref={ref}
      {...(alt && { role: 'img', 'aria-label': alt })}
      style={{ backgroundImage: layers.join(', '), ...style }}
      {...boxProps}
    />
  );
}
