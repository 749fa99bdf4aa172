/*
 * Draws an ordered list with one circle for each step and lines between them. The circles up to
 * and including the active step are filled, and the later ones are outlined.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icon } from '../icons/Icon';
import { Icons } from '../icons/Icons';

/**
 * The lines between the circles are computed from this size too, so both change together.
 */
const DOT = '25px';

const Bar = styled('ol')<{ $maxWidth: string }>(({ $maxWidth }) => ({
  display: 'flex',
  listStyle: 'none',
  margin: '0 auto',
  maxWidth: $maxWidth,
  minWidth: 'min(250px, 100%)',
  padding: 0,
}));

/**
 * Each step after the first draws the line to the circle before it, which fits only while all
 * steps are equally wide. In steps of 100px the line starts 62.5px from the right edge, at the
 * step's own circle, and its 75px reach back to the previous circle. Half its thickness is taken
 * off the top to centre it.
 */
const Step = styled('li')({
  display: 'flex',
  flex: 1,
  justifyContent: 'center',
  position: 'relative',
  '& + &::before': {
    borderTop: `2px solid ${theme.primary}`,
    content: '""',
    position: 'absolute',
    right: `calc(50% + ${DOT} / 2)`,
    top: `calc(${DOT} / 2 - 1px)`,
    width: `calc(100% - ${DOT})`,
  },
});

/**
 * The labels are also the React keys, so they must differ from one another. An `activeStep` equal
 * to the number of labels fills every circle and marks none as current.
 */
interface StepperBarProps {
  /** What the steps are called, for screen readers. */
  labels: readonly string[];
  /** The index of the step that is shown. */
  activeStep: number;
  maxWidth?: string;
}

/** The progress indicator of a form with several steps. */
export const StepperBar = ({ labels, activeStep, maxWidth = '400px' }: StepperBarProps) => (
  <Bar $maxWidth={maxWidth}>
    {labels.map((label, index) => (
      <Step key={label} aria-current={index === activeStep ? 'step' : undefined}>
        <Icon
          IconComponent={index <= activeStep ? <Icons.FilledCircle /> : <Icons.BorderCircle />}
          color="primary"
          width={DOT}
          height={DOT}
          label={label}
          srOnly
        />
      </Step>
    ))}
  </Bar>
);
