/*
 * Asks before an item leaves the cart. The parent owns the open state and supplies the describing
 * lines, and the dialog dispatches the removal.
 */
import { useDispatch } from 'react-redux';
import { cartActions } from '~/core/actions/cart';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { DialogModal } from '~/widgets/dialogs/DialogModal';
import { Text } from '~/widgets/Text';
import { Body2, H3 } from '~/widgets/typography/Typography';

interface RemoveFromCartModalProps {
  isOpen: boolean;
  cartItemId: string;
  /** What describes the item, line by line. */
  lines: readonly (string | undefined)[];
  /**
   * Called after a removal as well as on a dismissal, so it does not tell the parent which of the
   * two happened.
   */
  onClose(): void;
}

export function RemoveFromCartModal({ isOpen, cartItemId, lines, onClose }: RemoveFromCartModalProps) {
  const dispatch = useDispatch();
  const title = formatMessage(messages.removeFromCart);
  // Closes without waiting for the answer. The drawer's overlay shows the progress, as
  // removeItemFromCart is among its requests.
  const remove = () => {
    dispatch(cartActions.removeItemFromCart(cartItemId));
    onClose();
  };
  // Empty lines are dropped before the join, so a name, undefined and a time give two lines. The
  // pre-line style makes the line breaks visible.
  return (
    <DialogModal open={isOpen} onClose={onClose} contentLabel={title}>
      <H3 component="h1" align="center" margin="0 0 1rem">
        {title}
      </H3>
      <Body2 margin="0">
        <Text message={messages.removeAreYouSure} />
      </Body2>
      <Body2 margin="0.75rem 0 1.5rem 1rem" style={{ whiteSpace: 'pre-line' }}>
        {lines.filter(Boolean).join('\n')}
      </Body2>
      <Button type="button" kind={BUTTON_KINDS.PRIMARY_CTA} buttonWidth="100%" onClick={remove}>
        <Text message={messages.remove} />
      </Button>
    </DialogModal>
  );
}
