/*
 * Plays the deals as a carousel that moves on every five seconds. Two pieces of state steer it:
 * the slide index, which the timer, swipes and tabs all set, and `isPlaying`, which starts and
 * stops the timer. The drawing is left to `PictureCarousel`, which gets the play button as its
 * extra control.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Deal } from '~/state/types/home';
import { bareButton } from '~/theme/bareButton';
import { keyframes, styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { drawn } from '~/widgets/icons/Icons';
import { PictureCarousel, type SlideSize } from './PictureCarousel';
import { useSlideIndex } from './useSlideIndex';

const SIZE: SlideSize = { phoneHeight: 140, tablet: [578, 222], laptop: [754, 318] };

const PauseIcon = drawn({ solid: 'M8.5 8h2.5v8H8.5zM13 8h2.5v8H13z' });
const PlayIcon = drawn({ solid: 'M9.5 7.5l7 4.5-7 4.5z' });

const spin = keyframes({ to: { transform: 'rotate(1turn)' } });

/** Its ring turns while the deals are playing. */
const PlayButton = styled('button')<{ $isPlaying: boolean }>(({ $isPlaying }) => ({
  ...bareButton,
  display: 'grid',
  placeItems: 'center',
  flexShrink: 0,
  width: '44px',
  height: '44px',
  color: theme.primary,
  '& > svg, &::before': { gridArea: '1 / 1', width: '24px', height: '24px' },
  '&::before': {
    content: '""',
    boxSizing: 'border-box',
    border: '2px solid',
    borderRadius: '50%',
    ...($isPlaying && {
      borderTopColor: 'transparent',
      '@media (prefers-reduced-motion: no-preference)': { animation: `${spin} 5s linear infinite` },
    }),
  },
}));

/** Shows the deals in turn, until the guest picks one or pauses. A deal stays for as long as it has the focus. */
export const DealCarousel = ({ carouselItems }: { carouselItems: readonly Deal[] }) => {
  const count = carouselItems.length;
  const [index, setIndex] = useSlideIndex(count);
  // Only the count at mounting sets this starting value. Later changes of the count are handled by
  // the effect below.
  const [isPlaying, setIsPlaying] = useState(count > 1);
  const lastFocused = useRef<Element>(null);
  // As an effect event, this reads the latest index and count without being a dependency, so a new
  // slide does not restart the interval.
  const advance = useEffectEvent(() => {
    // Once focus moves elsewhere, `activeElement` no longer matches and the next tick advances, so
    // no blur handler is needed. With nothing focused it is normally the body, which differs from
    // the initial null. The remainder wraps round: with three deals, index 2 leads to 3 % 3 = 0.
    if (document.activeElement !== lastFocused.current) setIndex((index + 1) % count);
  });

  useEffect(() => {
    // With fewer than two deals there is nothing to move on to, and a remainder by zero would give
    // NaN.
    if (!isPlaying || count < 2) return;
    const timer = setInterval(() => advance(), TIME_CONSTANTS.FIVE_SECONDS_MS);
    return () => clearInterval(timer);
  }, [isPlaying, count]);

  return (
    <PictureCarousel
      name="deal"
      size={SIZE}
      items={carouselItems.map(({ image, urlLink }) => ({ image, link: urlLink }))}
      index={index}
      onSwipe={setIndex}
      onTab={chosen => {
        // Picking a tab also pauses, whereas a swipe changes the slide and lets the deals play on.
        setIndex(chosen);
        setIsPlaying(false);
      }}
      onSlideFocus={({ target }) => {
        lastFocused.current = target;
      }}
      control={
        <PlayButton
          type="button"
          $isPlaying={isPlaying}
          aria-label={formatMessage(isPlaying ? messages.pause : messages.play)}
          onClick={() => setIsPlaying(!isPlaying)}
        >
          {isPlaying ? <PauseIcon /> : <PlayIcon />}
        </PlayButton>
      }
    />
  );
};
