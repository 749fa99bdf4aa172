/*
 * Draws the progress through a guide as a row of dots joined by lines. Dots up to the current page
 * are filled, and the line that leads to the current one is dashed.
 */
import { Fragment } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

const Row = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  width: '75%',
  maxWidth: '320px',
  margin: '1.5rem auto 0',
});

const Dot = styled('span')<{ $isFilled: boolean }>(({ $isFilled }) => ({
  flexShrink: 0,
  width: '1rem',
  height: '1rem',
  background: $isFilled ? theme.primary : theme.white,
  border: `2px solid ${theme.primary}`,
  borderRadius: '50%',
  transition: 'background 0.3s',
}));

/** `$ahead` is how many pages the line's dot lies after the current one. */
const Line = styled('span')<{ $ahead: number }>(({ $ahead }) => ({
  flexGrow: 1,
  borderTop: `2px ${$ahead === 0 ? 'dashed' : 'solid'} ${$ahead > 0 ? theme.lightGray : theme.primary}`,
}));

/**
 * With `count` 4 and `index` 1 the first two dots are filled, the line between them is dashed, the
 * other two lines are gray, and the label reads "2 of 4". The first dot has no line before it.
 */
export const GuidedFeatureStepper = ({ count, index }: { count: number; index: number }) => (
  <Row role="img" aria-label={`${index + 1} of ${count}`}>
    {Array.from({ length: count }, (_, step) => step).map(step => (
      <Fragment key={step}>
        {step > 0 && <Line $ahead={step - index} />}
        <Dot $isFilled={step <= index} />
      </Fragment>
    ))}
  </Row>
);
