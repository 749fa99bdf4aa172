/*
 * Draws a countdown as pairs of digit cards, with the unit's name below each pair. `useCountdown`
 * supplies the numbers, `digitsOf` splits them into keyed digits, and React's handling of those
 * keys decides which cards flip. The cards are hidden from assistive technology.
 */
import { TIME_CONSTANTS } from '~/core/constants/time';
import { messages } from '~/messages/messages';
import { keyframes, styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Text } from '~/widgets/Text';
import { TabBar } from '~/widgets/typography/Typography';
import { COUNTDOWN_UNITS, useCountdown } from './useCountdown';

/**
 * Without a `to` step, the card ends in its own untransformed position.
 */
const flip = keyframes({ from: { transform: 'perspective(8rem) rotateX(-90deg)' } });

/**
 * The cards are built from spans because they are placed inside running text, where block elements
 * such as div would be invalid.
 */
const Counters = styled('span')({ display: 'flex', gap: '1rem', margin: '0.5rem 0' });

const Counter = styled('span')({ display: 'grid', justifyItems: 'center', gap: '0.25rem' });

const Digits = styled('span')({ display: 'flex', gap: '2px' });

/** A card with a fold across its middle. A new digit mounts a new card, which flips into place. */
const Digit = styled('span')({
  width: '1.75rem',
  background: `linear-gradient(transparent 48%, rgba(0, 0, 0, 0.5) 48% 52%, rgba(255, 255, 255, 0.1) 52%), ${theme.primary}`,
  borderRadius: '4px',
  color: theme.white,
  fontSize: '1.5rem',
  fontWeight: 700,
  lineHeight: '2.5rem',
  textAlign: 'center',
  '@media (prefers-reduced-motion: no-preference)': { animation: `${flip} 0.4s ease-out` },
});

const UNIT_NAMES = { days: messages.days, hours: messages.hours, minutes: messages.minutes };

/**
 * The key joins place and digit, so only a changed digit mounts a new card. Going from 10 to 9
 * turns the keys 0-1 and 1-0 into 0-0 and 1-9, and both cards flip; going from 9 to 8 flips just
 * the second. A count of 120 gets three cards.
 */
const digitsOf = (count: number) =>
  [...String(count).padStart(2, '0')].map((digit, place) => ({ digit, key: `${place}-${digit}` }));

/** Shows the days, hours and minutes until `value`, an ISO string, as flip cards. They stay at zero afterwards. */
export const FlipCountdown = ({ value }: { value: string }) => {
  const timeLeft = useCountdown(value, TIME_CONSTANTS.ONE_SECOND_MS);
  return (
    <Counters aria-hidden>
      {COUNTDOWN_UNITS.map(unit => {
        // `timeLeft` is undefined once the time has passed, which gives the zeros.
        const count = timeLeft?.[unit] ?? 0;
        return (
          <Counter key={unit}>
            <Digits>
              {digitsOf(count).map(({ digit, key }) => (
                <Digit key={key}>{digit}</Digit>
              ))}
            </Digits>
            <TabBar component="span" bold>
              <Text message={UNIT_NAMES[unit]} values={{ count }} />
            </TabBar>
          </Counter>
        );
      })}
    </Counters>
  );
};
