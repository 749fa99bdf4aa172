/*
 * Draws the corner button of an activity's card from a single state value. The card works out the
 * state and passes the handler; this component picks the icon and the spoken name and decides
 * whether a press counts. The pending state has no action, only an explanation in a tooltip.
 */
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { bareButton } from '~/theme/bareButton';
import { keyframes, styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '~/widgets/icons/Icons';
import { SimpleTooltip } from '~/widgets/tooltips/SimpleTooltip';

export type ActivityState = 'DEFAULT' | 'LOADING' | 'OPTIONS' | 'PENDING';

/**
 * The negative margins let a 44px touch target take up less room in the card: 44 - 10 - 10 = 24px
 * in height, the size of the icon, and 44 - 10 - 6 = 28px in width.
 */
const Control = styled('button')({
  ...bareButton,
  display: 'grid',
  placeItems: 'center',
  flex: 'none',
  width: '44px',
  height: '44px',
  margin: '-10px -10px -10px -6px',
  color: theme.primary,
});

const turn = keyframes({ to: { transform: 'rotate(360deg)' } });
const Turning = styled(Icons.Progress)({ animation: `${turn} 1s linear infinite` });

interface ActivityActionProps {
  state: ActivityState;
  title?: string;
  onPress(): void;
}

/** The action in the corner of an activity's card: the add button, the options button or the pending state. */
export const ActivityAction = ({ state, title, onPress }: ActivityActionProps) => {
  // Returning here also narrows the type, so the table below needs entries for just the three
  // remaining states. The zero touch delay shows the tooltip on a tap, without a long press.
  if (state === 'PENDING') {
    return (
      <SimpleTooltip
        title={formatMessage(messages.pendingAddToItinerary)}
        placement="left"
        enterTouchDelay={0}
      >
        <Control type="button" aria-label={formatMessage(messages.eventInformation)}>
          <Icons.About width={24} height={24} />
        </Control>
      </SimpleTooltip>
    );
  }
  const { label, Drawing } = {
    DEFAULT: { label: messages.addItemToMyItinerary, Drawing: Icons.Plus },
    LOADING: { label: messages.loading, Drawing: Turning },
    OPTIONS: { label: messages.viewItemOptions, Drawing: Icons.More },
  }[state];
  // The item's title goes into the name so that a screen reader can tell the buttons of different
  // cards apart.
  const name = formatMessage(label, { item: title });
  // The button stays in place while it is loading, so that it keeps the focus.
  const isLoading = state === 'LOADING';
  // A button that is aria-disabled still receives clicks, unlike a disabled one, so the handler
  // has to be removed as well while loading.
  return (
    <Control
      type="button"
      aria-label={name}
      title={name}
      aria-disabled={isLoading}
      onClick={isLoading ? undefined : onPress}
    >
      <Drawing width={24} height={24} />
    </Control>
  );
};
