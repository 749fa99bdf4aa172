/*
 * Holds the two dialogs of the check-in pages, both built on one private frame with a centred
 * title, a text and buttons. The exit dialog is controlled by its parent through props. The error
 * dialog takes its state from the store, where the save queue puts the error of a failed save, and
 * clears it again on closing.
 */
import type { ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { refreshOlciData } from '~/core/actions/checkin';
import { olciModalActions } from '~/core/actions/modals';
import { formatMessage, isMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { modalOlci } from '~/state/modals';
import { Button } from '~/widgets/button/Button';
import { ButtonGrid } from '~/widgets/button/ButtonGrid';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { DialogModal } from '~/widgets/dialogs/DialogModal';
import { Text } from '~/widgets/Text';
import { Body2, H2 } from '~/widgets/typography/Typography';

interface CheckinDialogProps {
  open: boolean;
  onClose(): void;
  title: Message;
  text?: Message;
  children: ReactNode;
}

/**
 * `open` and `onClose` pass through `modalProps` to the modal. Its own close button is turned off,
 * so each dialog must bring a button that closes it.
 */
const CheckinDialog = ({ title, text, children, ...modalProps }: CheckinDialogProps) => (
  <DialogModal displayCloseButton={false} contentLabel={formatMessage(title)} {...modalProps}>
    <H2 component="h1" align="center" margin="0">
      <Text message={title} />
    </H2>
    <Body2 align="center" margin="1rem 0 1.5rem">
      <Text message={text} />
    </Body2>
    <ButtonGrid reverse>{children}</ButtonGrid>
  </DialogModal>
);

interface CheckinExitDialogProps {
  open: boolean;
  /** Whether the page holds something that the guest has entered but not sent. It is lost on leaving. */
  hasUnsentEntries: boolean;
  onConfirm(): void;
  /**
   * Serves both the second button and the modal's own `onClose`, so closing the dialog in any way
   * but confirming means staying.
   */
  onDismiss(): void;
}

/**
 * With unsent entries the `OlciCheckInProgressSave` text is left out, because those entries are
 * lost on leaving.
 */
export const CheckinExitDialog = ({
  open,
  hasUnsentEntries,
  onConfirm,
  onDismiss,
}: CheckinExitDialogProps) => (
  <CheckinDialog
    open={open}
    onClose={onDismiss}
    title={messages.OlciLeavingSoSoon}
    text={hasUnsentEntries ? undefined : messages.OlciCheckInProgressSave}
  >
    <Button type="button" kind={BUTTON_KINDS.PRIMARY_CTA} onClick={onConfirm}>
      <Text message={messages.OlciExitCheckInConfirm} />
    </Button>
    <Button type="button" kind={BUTTON_KINDS.SECONDARY_CTA} onClick={onDismiss}>
      <Text message={messages.OlciExitCheckInDeny} />
    </Button>
  </CheckinDialog>
);

/** Tells the guest that a save has failed. Every check-in page holds it, so that it lies above the page. */
export const CheckinErrorModal = () => {
  const dispatch = useDispatch();
  // No modal state in the store counts as closed.
  const { isOpen = false, error } = useSelector(modalOlci) ?? {};
  // Besides clearing the error, closing asks for the check-in data again, so the page behind
  // doesn't go on with what it held when the save failed.
  const close = () => {
    dispatch(refreshOlciData());
    dispatch(olciModalActions.resetModalState());
  };
  // An error message that `isMessage` doesn't accept is not shown; the dialog then has its title
  // and button only.
  return (
    <CheckinDialog
      open={isOpen}
      onClose={close}
      title={messages.modalErrorTitle}
      text={isMessage(error?.message) ? error.message : undefined}
    >
      <Button type="button" kind={BUTTON_KINDS.PRIMARY_CTA} onClick={close}>
        <Text message={messages.close} />
      </Button>
    </CheckinDialog>
  );
};
