/*
 * Draws the heading of the IAATO section, with a round icon beside the title.
 */
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Text } from '~/widgets/Text';
import { H1 } from '~/widgets/typography/Typography';

/**
 * The first column is as wide as the icon and the second takes the rest. The children name no grid
 * area, so their order decides: the icon has to come before the heading.
 */
const Columns = styled('div')({
  display: 'grid',
  gridTemplate: '"icon header" / auto 1fr',
  alignItems: 'center',
  gap: '1rem',
  marginBottom: '1.5rem',
});

/** Grows from 4rem on the smallest phones to 6rem on tablets. */
const Mark = styled('svg')({
  width: `clamp(4rem, 4rem + (100vw - ${theme.breakpoints.mobileS}) / 14, 6rem)`,
  color: theme.primary,
});

/** An iceberg under the southern stars. */
const IaatoIcon = () => (
  <Mark viewBox="0 0 96 96" aria-hidden>
    <circle cx="48" cy="48" r="48" fill="currentColor" />
    <path d="M18 58l13-20 7 7 11-21 13 22 6-6 10 18z" fill="#fff" />
    <path d="M49 24l13 22 6-6 10 18H54l-7-15zM22 62h52L62 76l-9-3-8 11-11-12z" fill="#a9cbe8" />
    <path d="M26 26v.1M68 20v.1M76 30v.1M35 16v.1" stroke="#fff" strokeWidth="3" strokeLinecap="round" />
  </Mark>
);

/**
 * The icon is hidden from screen readers, which leaves the heading as the section's only label.
 */
export const IaatoHeader = () => (
  <Columns>
    <IaatoIcon />
    <H1>
      <Text message={messages.iaato} />
    </H1>
  </Columns>
);
