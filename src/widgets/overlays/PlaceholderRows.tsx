/*
 * Draws skeleton bars 86 pixels high that share one progress bar role and label. A count of 3
 * gives rows 0, 1 and 2; a count of 0 leaves the column empty.
 */
import Skeleton from '@mui/material/Skeleton';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';

const Column = styled('div')({ display: 'grid', gap: '10px' });

/** Grey bars in place of a list that is loading. */
export const PlaceholderRows = ({ count }: { count: number }) => (
  <Column role="progressbar" aria-label={formatMessage(messages.loading)}>
    {[...Array(count).keys()].map(row => (
      <Skeleton key={row} variant="rounded" animation="wave" height={86} />
    ))}
  </Column>
);
