/*
 * Builds the toast for the lower edge: a message, and an undo button if `showUndo` is set.
 * `showToast` fills in the defaults, turns colour and variant into class names that
 * `AppToastContainer` styles, and hands the content to `popUp`.
 */
import { toast } from 'react-toastify';
import type { ToastMessage, ToastOptions } from '~/core/actions/toasts';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { touchTarget } from '~/theme/touchTarget';
import { Button } from '../button/Button';
import { BUTTON_KINDS } from '../button/kinds';
import { Flex } from '../layout/Flex';
import { Text } from '../Text';
import { popUp } from './popUp';
import { CLOSED_BY_GUEST } from './showTopToast';
import { ToastText } from './ToastText';

interface UndoToastContentProps extends Pick<ToastOptions, 'showUndo' | 'onUndo' | 'undoData'> {
  message: ToastMessage;
  messageClass?: string;
  undoClass?: string;
}

const UndoButton = styled(Button)({ ...touchTarget, flexShrink: 0 });

const UndoToastContent = ({
  message,
  messageClass,
  showUndo,
  undoClass,
  onUndo,
  undoData,
}: UndoToastContentProps) => {
  const undo = () => {
    // The check is for undefined and not for a falsy value, so data such as 0 or null still
    // reaches the callback.
    if (undoData === undefined) onUndo?.();
    else onUndo?.(undoData);
    // Without an id this closes all toasts, not just the one whose button was pressed. It runs
    // after `onUndo`, so a callback that throws leaves them open.
    toast.dismiss();
  };
  return (
    <Flex alignItems="center" justifyContent="space-between" flex="1" gap="1rem">
      <ToastText message={message} className={messageClass} />
      {showUndo && (
        <UndoButton kind={BUTTON_KINDS.TEXT} type="button" className={undoClass} onClick={undo}>
          <Text message={messages.undo} />
        </UndoButton>
      )}
    </Flex>
  );
};

/** Shows a toast at the lower edge of the screen, which the guest may undo. */
export const showToast = (
  message: ToastMessage,
  {
    autoClose = 2000,
    color = 'info',
    variant = 'standard',
    isExcludedrouteMatch = false,
    showUndo,
    onUndo,
    undoData,
  }: ToastOptions = {},
) => {
  // The undo button takes this colour in both variants, the message in the filled one alone. With
  // the defaults the toast's own classes come out as 'toast_common toast_margin-bottom
  // toast_standard_info'.
  const textClass = `toast_text_${color}`;
  return popUp(
    <UndoToastContent
      message={message}
      messageClass={variant === 'filled' ? textClass : undefined}
      showUndo={showUndo}
      undoClass={textClass}
      onUndo={onUndo}
      undoData={undoData}
    />,
    color,
    {
      autoClose,
      className: `toast_common toast_margin-${isExcludedrouteMatch ? 'none' : 'bottom'} toast_${variant}_${color}`,
      closeButton: false,
      // Without a time limit it would cover the buttons below it for good.
      ...(autoClose === false && CLOSED_BY_GUEST),
      // A tap counts as a hover that lasts until the next tap elsewhere.
      pauseOnHover: false,
      position: 'bottom-center',
    },
  );
};
