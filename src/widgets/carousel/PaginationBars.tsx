/*
 * Draws a carousel's pagination as bars, whose colour follows the `aria-current` that
 * `PageButtons` sets on the button around each.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { PageButtons, type PaginationProps } from './PageButtons';

/**
 * The span is empty, so its borders of 4px above and below make a bar 8px high.
 */
const Bar = styled('span')({
  display: 'block',
  border: `4px solid ${theme.pagination.color}`,
  borderRadius: '4px',
  margin: '0 6px',
  '[aria-current] > &': { borderColor: theme.pagination.activeColor },
});

/** Bars over the whole width, one for each page. */
export const PaginationBars = (props: PaginationProps) => (
  <PageButtons {...props}>
    <Bar />
  </PageButtons>
);
