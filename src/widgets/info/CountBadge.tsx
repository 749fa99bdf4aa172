/*
 * Lays a count over the top right corner of its children, and leaves them bare when the count is
 * zero or less.
 */
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/**
 * Larger counts show as this limit and a plus sign: 9 stays "9", 10 becomes "9+".
 */
const MOST_SHOWN = 9;

/**
 * The badge's absolute offsets are measured from this box, so it has to stay positioned.
 */
const Holder = styled('span')({ position: 'relative' });

const Badge = styled('span')({
  position: 'absolute',
  bottom: 'calc(100% - 10px)',
  left: 'calc(100% - 10px)',
  minWidth: '20px',
  padding: '0 5px',
  background: theme.chatBubbleBackground,
  borderRadius: '10px',
  color: theme.chatBubbleForeground,
  fontFamily: theme.typography.defaultFontFamily,
  fontSize: '12px',
  fontWeight: 700,
  lineHeight: '20px',
  textAlign: 'center',
});

/** A small number at the corner of its children. The caller provides the accessible name. */
export const CountBadge = ({ count, children }: { count: number; children: ReactNode }) => (
  <Holder>
    {children}
    {count > 0 && <Badge aria-hidden>{count > MOST_SHOWN ? `${MOST_SHOWN}+` : count}</Badge>}
  </Holder>
);
