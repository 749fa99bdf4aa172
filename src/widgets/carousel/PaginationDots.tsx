/*
 * Draws a carousel's pagination as round dots in buttons at most 44px wide. The current dot is
 * filled through the `aria-current` of its button.
 */
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { PageButtons, type PaginationProps } from './PageButtons';

const Dot = styled('span')({
  display: 'block',
  width: '1rem',
  height: '1rem',
  margin: '0 auto',
  background: theme.white,
  border: `1px solid ${theme.gray}`,
  borderRadius: '50%',
  '[aria-current] > &': { background: theme.primary },
});

/**
 * Page 2 is named by the ticket message followed by 2. A caller's own `getLabel` replaces this, as
 * the props are spread after it.
 */
const ticketName = (page: number) => `${formatMessage(messages.ticket)} ${page}`;

/** A dot for each page of a carousel of tickets. */
export const PaginationDots = (props: PaginationProps) => (
  <PageButtons widest="44px" getLabel={ticketName} {...props}>
    <Dot />
  </PageButtons>
);
