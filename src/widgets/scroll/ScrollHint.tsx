import type { ReactNode } from 'react';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { bareButton } from '~/theme/bareButton';
import { keyframes, styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '../icons/Icons';
import { keepFocusNearby } from '../page/keepFocusNearby';
import { Body2 } from '../typography/Typography';
import type { TextColor } from '../typography/textColors';

const Hint = styled('button')({
  ...bareButton,
  display: 'block',
  margin: '0 auto',
  minHeight: '44px',
});

const appear = keyframes({ from: { opacity: 0 }, to: { opacity: 1 } });

const Chevrons = styled('span')<{ $count: number }>(({ $count }) => ({
  display: 'block',
  position: 'relative',
  height: `${$count + 1}rem`,
  color: theme.shorex.bookingConfirmation.icon,
}));

const Chevron = styled(Icons.ChevDown)<{ $place: number; $delay: number; $duration: number }>(
  ({ $place, $delay, $duration }) => ({
    position: 'absolute',
    top: `${$place}rem`,
    left: 'calc(50% - 1rem)',
    width: '2rem',
    height: '2rem',
    animation: `${appear} ${$duration}s cubic-bezier(0.455, 0.03, 0.515, 0.955) ${$delay}s infinite alternate`,
  }),
);

/** For a hint without a text. */
const viewMore = formatMessage(messages.viewItem, { item: formatMessage(messages.more).toLowerCase() });

interface ScrollHintProps {
  label?: ReactNode;
  'aria-label'?: string;
  color?: TextColor;
  /** How long one chevron takes to appear, in seconds. */
  duration?: number;
  /** The number of chevrons. */
  length?: number;
  onClick?(): void;
}

/** A hint that there is more content below. Its place in the page takes the focus over once the content replaces it. */
export const ScrollHint = ({
  label,
  color,
  duration = 1,
  length = 3,
  onClick,
  'aria-label': ariaLabel = label ? undefined : viewMore,
}: ScrollHintProps) => (
  <Hint ref={keepFocusNearby} type="button" aria-label={ariaLabel} title={ariaLabel} onClick={onClick}>
    <Body2 component="span" color={color}>
      {label}
    </Body2>
    <Chevrons aria-hidden $count={length}>
      {Array.from({ length }, (_, place) => (
        <Chevron
          // biome-ignore lint/suspicious/noArrayIndexKey: the chevrons are nothing but their place.
          key={place}
          $place={place}
          $duration={duration}
          $delay={(place / length - 1) * duration}
        />
      ))}
    </Chevrons>
  </Hint>
);
