import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { BaseButton, type BaseButtonProps } from './BaseButton';
import { buttonLook } from './buttonLooks';
import type { ButtonKind } from './kinds';

interface ButtonProps extends BaseButtonProps {
  kind?: ButtonKind;
  /** Shows the button as selected. */
  active?: boolean;
  /** The label keeps its own letter case. */
  normalCase?: boolean;
}

/** Pass `type="button"` where a press must not submit the surrounding form. */
export const Button = styled(
  BaseButton,
  styleProps('kind', 'active', 'normalCase'),
)<ButtonProps>(({ kind, active, normalCase, buttonWidth }) => ({
  fontSize: theme.typography.mobile.body2.size,
  fontFamily: theme.typography.buttonFontFamily,
  textTransform: normalCase ? 'none' : theme.button.textTransform,
  ...buttonLook(kind, { active, buttonWidth }),
}));
Button.displayName = 'Button';
