/*
 * Draws a bar with a single arrow button and leaves what a press does to its parent.
 */
import { formatMessage } from '~/messages/format';
import type { Message } from '~/messages/types';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '~/widgets/icons/Icons';

const Bar = styled('div')({
  background: theme.headerBackground,
  paddingLeft: '12px',
  height: '44px',
});

/**
 * As wide as the bar is high, which leaves 12px around the 20px icon. The shared button styles
 * come first so that these can override them.
 */
const Arrow = styled('button')({
  ...bareButton,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  width: '44px',
  height: '44px',
  color: theme.white,
});

interface BackBarProps {
  /** For screen readers. */
  label: Message;
  onPress(): void;
}

/** A header that has only a back button. */
export const BackBar = ({ label, onPress }: BackBarProps) => (
  <Bar>
    <Arrow type="button" aria-label={formatMessage(label)} onClick={onPress}>
      <Icons.BackArrow width={20} height={20} />
    </Arrow>
  </Bar>
);
