import { GlobalStyles } from '@mui/material';
import { theme } from './theme';

const { color, style, width } = theme.focus.outline;

const pageStyles = {
  ':root': { boxSizing: 'border-box', scrollbarWidth: 'none' },
  '::-webkit-scrollbar': { display: 'none' },
  '*, *::before, *::after': { boxSizing: 'inherit' },
  body: {
    margin: 0,
    padding: 0,
    fontFamily: theme.typography.defaultFontFamily,
    fontSize: '1.2rem',
    WebkitOverflowScrolling: 'touch',
  },
  a: { color: theme.textLink },
  'body *:focus, input:focus-within': { outline: `${color} ${style} ${width}` },
  // MUI hides the input of a checkbox, radio button or switch, so the box around it shows the ring.
  '.Mui-focusVisible:has(> input)': { outline: `${color} ${style} ${width}`, outlineOffset: '-2px' },
  '@media (prefers-reduced-motion: reduce)': {
    '*, *::before, *::after': {
      animationDuration: '0.01ms !important',
      animationIterationCount: '1 !important',
      transitionDuration: '0.01ms !important',
      scrollBehavior: 'auto !important',
    },
  },
} as const;

/** The page-wide style sheet; render it once. */
export const GlobalStyle = () => <GlobalStyles styles={pageStyles} />;
