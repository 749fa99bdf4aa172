/*
 * Renders a cross icon inside an ICON button. The colour, label and size go to the icon, while the
 * remaining props are spread last onto the button and can therefore override its `type`.
 */
import type { ComponentProps } from 'react';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { styled } from '~/theme/styled';
import { touchTarget } from '~/theme/touchTarget';
import { Icon } from '../icons/Icon';
import { Icons } from '../icons/Icons';
import { Text } from '../Text';
import { Button } from './Button';
import { BUTTON_KINDS } from './kinds';

/**
 * Hiding works through opacity because `display: none` would take the button out of the tab order.
 * Pointer presses pass through it, and keyboard focus brings it back into view.
 */
const Cross = styled(Button)<{ $isHidden: boolean }>(touchTarget, ({ $isHidden }) =>
  $isHidden ? { opacity: 0, pointerEvents: 'none', '&:focus-visible': { opacity: 1 } } : {},
);

interface CloseButtonProps extends Omit<ComponentProps<typeof Button>, 'children' | 'color' | 'kind'> {
  /**
   * Colours the icon; the button's own `color` prop is omitted above to free the name.
   */
  color?: ComponentProps<typeof Icon>['color'];
  /** The accessible name. */
  label?: Message;
  /**
   * A CSS length, used for both the width and the height of the icon.
   */
  size?: string;
  /** Hides the button visually, but keeps it for screen readers and keyboards. */
  isHidden?: boolean;
}

export const CloseButton = ({
  color = 'gray',
  label = messages.close,
  size = '20px',
  isHidden = false,
  ...buttonProps
}: CloseButtonProps) => (
  <Cross kind={BUTTON_KINDS.ICON} type="button" $isHidden={isHidden} {...buttonProps}>
    <Icon
      IconComponent={<Icons.Close />}
      color={color}
      width={size}
      height={size}
      label={<Text message={label} />}
      srOnly
    />
  </Cross>
);
