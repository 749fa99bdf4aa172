/*
 * Sets a body text in the middle of a row and draws the lines beside it with pseudo-elements.
 */
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Body1 } from './Typography';

/**
 * Both lines are flex items with `flex: 1`, so they share the remaining width equally and the text
 * stays centred.
 */
const Row = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  gap: '0.5em',
  padding: '1em',
  '&::before, &::after': { content: '""', flex: 1, borderBottom: `1px solid ${theme.dividerColor}` },
});

/** A text between two rules. */
export const TextDivider = ({ text }: { text: ReactNode }) => (
  <Row>
    <Body1>{text}</Body1>
  </Row>
);
