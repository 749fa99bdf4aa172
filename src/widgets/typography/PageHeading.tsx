/*
 * Stacks a title and a subtitle in one block, centred and with 1.5rem below it unless the props
 * say otherwise.
 */
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { Body1, H1 } from './Typography';

const Block = styled('div')<{ $left: boolean; $margin: boolean }>(({ $left, $margin }) => ({
  textAlign: $left ? 'left' : 'center',
  margin: $margin ? '0 auto 1.5rem' : 0,
}));

interface PageHeadingProps {
  title?: ReactNode;
  subtitle?: ReactNode;
  left?: boolean;
  margin?: boolean;
}

/**
 * A missing title or subtitle leaves out its element too, so no empty heading is rendered.
 */
export const PageHeading = ({ title, subtitle, left = false, margin = true }: PageHeadingProps) => (
  <Block $left={left} $margin={margin}>
    {title && <H1>{title}</H1>}
    {subtitle && <Body1 margin="2rem 0">{subtitle}</Body1>}
  </Block>
);
