import { keyframes, styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

const fade = keyframes({ from: { opacity: 1 }, to: { opacity: 0 } });

const Ring = styled('div')({
  width: '200px',
  height: '200px',
  pointerEvents: 'none',
  position: 'fixed',
  top: '50%',
  left: '50%',
  transform: 'translate(-50%, -50%)',
  zIndex: 10000,
});

const InlineRing = styled(Ring)({ position: 'relative', top: '100px' });

/** `$phase` is the bar's place on the ring, from 0 to 1. Without motion it is the bar's opacity. */
const Bar = styled('div')<{ $phase: number }>(({ $phase }) => ({
  width: '12px',
  height: '24px',
  borderRadius: '40%',
  background: theme.primary,
  position: 'absolute',
  left: '94px',
  top: '48px',
  transform: `rotate(${360 * $phase}deg)`,
  transformOrigin: '6px 52px',
  opacity: $phase || 1,
  animation: `${fade} 1s linear ${$phase - 1}s infinite`,
}));

interface SpinnerProps {
  /** The number of bars. */
  steps?: number;
}

const spinner = (Container: typeof Ring) =>
  function SpinningBars({ steps = 12 }: SpinnerProps) {
    return (
      <Container aria-hidden>
        {Array.from({ length: steps }, (_, index) => index / steps).map(phase => (
          <Bar key={phase} $phase={phase} />
        ))}
      </Container>
    );
  };

/** A spinner in the middle of the screen. */
export const Spinner = spinner(Ring);
/** A spinner in the page's flow. */
export const InlineSpinner = spinner(InlineRing);
