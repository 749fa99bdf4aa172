/*
 * Small styled parts and text components: the card's frame and body, an underlined button, a
 * heading and a centred note. The components that take a `Message` pass it through `formatMessage`
 * at render, while `EmptyText` takes ready children. Nothing here holds state; `RouteLink` alone
 * reaches the store, to which it sends its navigation.
 */
import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { formatMessage } from '~/messages/format';
import type { Message } from '~/messages/types';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { touchTarget } from '~/theme/touchTarget';
import { Body2, H3 } from '~/widgets/typography/Typography';

/**
 * The limit is inclusive: a viewport 359px wide matches, one of 360px does not.
 */
export const NARROW_PHONE = '@media (max-width: 359px)';

/** `clip` rounds the corners without making the card the scroll area of its sticky headings. */
export const DayCardFrame = styled('section')({
  ...theme.boxShadow,
  marginBottom: '20px',
  borderRadius: '8px',
  background: theme.white,
  overflow: 'clip',
});

export const DayCardBody = styled('div')({ padding: '0.75rem' });

/** A link-like button within a sentence. */
export const InlineButton = styled('button')({
  ...bareButton,
  ...touchTarget,
  color: 'inherit',
  font: 'inherit',
  textDecoration: 'underline',
  textUnderlineOffset: '2px',
});

/**
 * Navigation goes through the store as a `navigatePush` action, so this is a button without an
 * `href`. `type="button"` keeps it from submitting a form that happens to surround it.
 */
export const RouteLink = ({ to, label }: { to: string; label: Message }) => {
  const dispatch = useDispatch();
  return (
    <InlineButton type="button" onClick={() => dispatch(navigatePush(to))}>
      {formatMessage(label)}
    </InlineButton>
  );
};

export const SectionTitle = ({ message }: { message: Message }) => (
  <H3 component="h2" margin="0.25rem 0">
    {formatMessage(message)}
  </H3>
);

/** Says why a day has no cards. */
export const EmptyText = ({ children }: { children: ReactNode }) => (
  <Body2 italic align="center" margin="1rem 0.5rem">
    {children}
  </Body2>
);
