/*
 * Maps `open` and `onClose` to the `isOpen` and `onButtonPress` of `ResponsiveModal`; `onClose` is
 * declared without parameters, so callers aren't offered the button number.
 */
import type { ComponentProps } from 'react';
import { ResponsiveModal } from './ResponsiveModal';

interface DialogModalProps extends Omit<ComponentProps<typeof ResponsiveModal>, 'isOpen' | 'onButtonPress'> {
  open: boolean;
  onClose?(): void;
}

/** An informational dialog with only a close button. */
export const DialogModal = ({ open, onClose, ...modalProps }: DialogModalProps) => (
  <ResponsiveModal isOpen={open} onButtonPress={onClose} {...modalProps} />
);
