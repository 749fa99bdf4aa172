/*
 * The numbers come from a CSS counter: the list resets it, each direct li raises it by one, and
 * the ::before of that li prints it.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/**
 * Sets the circle's size, its line height, which centres the number vertically, and the indent
 * that keeps the text clear of it.
 */
const DISC = '1.2rem';

/** Steps with their number in a filled circle. */
export const NumberedStepList = styled('ol')({
  counterReset: 'step',
  listStyle: 'none',
  margin: 0,
  padding: 0,
  '& > li': {
    counterIncrement: 'step',
    position: 'relative',
    padding: `0 0 1rem calc(${DISC} + 0.5rem)`,
    '&::before': {
      content: 'counter(step)',
      position: 'absolute',
      top: '0.2rem',
      left: 0,
      width: DISC,
      height: DISC,
      borderRadius: '50%',
      background: theme.orderListItemColor,
      color: theme.white,
      fontSize: theme.typography.mobile.label4.size,
      lineHeight: DISC,
      textAlign: 'center',
    },
  },
});
