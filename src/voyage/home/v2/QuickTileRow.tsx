/*
 * Shows three square shortcut tiles under the day's card. Two of them navigate by dispatching a
 * route, while the digital ID tile calls back to the parent, which owns the drawer and its open
 * flag. The tiles share one button component, so their size and look are set in one place.
 */
import type { ComponentProps } from 'react';
import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { box, circle } from '~/widgets/icons/drawings/drawing';
import { drawn, type IconDrawing, Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { Body3 } from '~/widgets/typography/Typography';
import { homeCard } from './homeCard';

const IdCardIcon = drawn({
  line: `${box(2.5, 5, 19, 14)}${circle(8.5, 10.5, 1.8)}M5.5 16c.5-2.3 5.5-2.3 6 0M14.5 10h4M14.5 13.5h4`,
});

const Row = styled('div')({
  display: 'flex',
  justifyContent: 'space-between',
  gap: '0.5rem',
  [`@media ${theme.devices.tablet}`]: { justifyContent: 'flex-start', gap: '1.5rem' },
});

const Tile = styled('button')({
  ...bareButton,
  ...homeCard,
  display: 'grid',
  placeContent: 'center',
  justifyItems: 'center',
  gap: '0.5rem',
  width: '105px',
  height: '105px',
  color: theme.primary,
});

/**
 * Whatever else a caller passes, such as the click handler or ARIA attributes, goes straight to
 * the button. The spread follows the type, so a caller could also override that.
 */
const QuickTile = ({
  Icon,
  label,
  ...buttonProps
}: { Icon: IconDrawing; label: Message } & ComponentProps<'button'>) => (
  <Tile type="button" {...buttonProps}>
    <Icon width={40} height={40} />
    <Body3 component="span" color="inherit">
      <Text message={label} />
    </Body3>
  </Tile>
);

interface QuickTileRowProps {
  /**
   * Feeds aria-expanded, which tells screen readers whether the drawer is open; the tile looks the
   * same either way.
   */
  isDigitalIdOpen: boolean;
  onToggleDigitalId(): void;
}

export const QuickTileRow = ({ isDigitalIdOpen, onToggleDigitalId }: QuickTileRowProps) => {
  const dispatch = useDispatch();
  return (
    <Row>
      <QuickTile
        Icon={Icons.Service}
        label={messages.orderNow}
        onClick={() => dispatch(navigatePush('/atYourService'))}
      />
      <QuickTile
        Icon={Icons.DeckPlans}
        label={messages.deckPlans}
        onClick={() => dispatch(navigatePush('/deckplans'))}
      />
      <QuickTile
        Icon={IdCardIcon}
        label={messages.digitalId}
        aria-controls="drawer"
        aria-expanded={isDigitalIdOpen}
        onClick={onToggleDigitalId}
      />
    </Row>
  );
};
