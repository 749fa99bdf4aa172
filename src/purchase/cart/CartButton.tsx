/*
 * Draws the cart's tab at the right edge of the screen, with the number of items as a badge. It
 * keeps no state: the parent decides when it shows and whether a press opens or closes the drawer.
 */
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { bareButton } from '~/theme/bareButton';
import { keyframes, styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '~/widgets/icons/Icons';
import { CountBadge } from '~/widgets/info/CountBadge';
import { byDrawerHeight } from './drawerHeight';

/**
 * Without a "to" frame the animation ends at the element's own position.
 */
const slideIn = keyframes({ from: { transform: 'translateX(100%)' } });

/**
 * A closed drawer leaves the tab at half the screen's height. An open one moves it to 0.5rem above
 * the drawer's top edge, so a height of 80vh gives a bottom of calc(80vh + 0.5rem).
 */
const Tab = styled('button')<{ $isDrawerOpen: boolean }>(
  {
    ...bareButton,
    position: 'fixed',
    right: 0,
    bottom: '50%',
    zIndex: 50,
    display: 'flex',
    padding: '14px 16px 10px 14px',
    borderRadius: '26px 0 0 26px',
    background: theme.primary,
    color: theme.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.35)',
    animation: `${slideIn} 0.3s ease-out`,
    svg: { display: 'block' },
  },
  ({ $isDrawerOpen }) =>
    $isDrawerOpen && {
      // Above the app's header, which reaches down to the drawer on a short screen.
      zIndex: 1201,
      ...byDrawerHeight(height => ({ bottom: `calc(${height} + 0.5rem)` })),
    },
);

interface CartButtonProps {
  count: number;
  isDrawerOpen: boolean;
  onClick(): void;
}

export const CartButton = ({ count, isDrawerOpen, onClick }: CartButtonProps) => (
  <Tab
    type="button"
    $isDrawerOpen={isDrawerOpen}
    aria-label={formatMessage(messages.cartButtonLabel, { itemCount: count })}
    onClick={onClick}
  >
    <CountBadge count={count}>
      <Icons.Cart width={26} height={26} />
    </CountBadge>
  </Tab>
);
