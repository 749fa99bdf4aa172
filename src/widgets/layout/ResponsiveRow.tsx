/*
 * Below the tablet query this sets no styles, so the div stacks its children as plain blocks and
 * the props have no effect. Once the query matches, the props fill in a flex container, in which
 * justifyContent falls back to space-between.
 */
import type { CSSProperties } from 'react';
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';

interface ResponsiveRowProps {
  direction?: CSSProperties['flexDirection'];
  flexWrap?: CSSProperties['flexWrap'];
  alignItems?: CSSProperties['alignItems'];
  justifyContent?: CSSProperties['justifyContent'];
  margin?: CSSProperties['margin'];
}

/** A column on phones, and a row from tablet width up. */
export const ResponsiveRow = styled(
  'div',
  styleProps('direction', 'flexWrap', 'alignItems', 'justifyContent', 'margin'),
)<ResponsiveRowProps>(({ direction, flexWrap, alignItems, justifyContent = 'space-between', margin }) => ({
  [`@media ${theme.devices.tablet}`]: {
    display: 'flex',
    flexDirection: direction,
    flexWrap,
    alignItems,
    justifyContent,
    margin,
  },
}));
