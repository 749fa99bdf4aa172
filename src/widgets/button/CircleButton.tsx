/*
 * Turns `BaseButton` into a 60px circle, optionally without its border, and marks focus with a
 * shadow that follows the round shape.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { BaseButton } from './BaseButton';

const { color, width } = theme.focus.outline;

/**
 * The doubled `&&` raises the specificity, so that these focus styles win over single-class rules.
 */
export const CircleButton = styled(BaseButton)<{ borderless?: boolean }>(({ borderless }) => ({
  borderRadius: '50%',
  width: '60px',
  height: '60px',
  ...(borderless && { border: 'none' }),
  '&&:focus': { outline: 'none', boxShadow: `0 0 ${width} 3px ${color}` },
}));
