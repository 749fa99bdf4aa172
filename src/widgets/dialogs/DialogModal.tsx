import type { ComponentProps } from 'react';
import { ResponsiveModal } from './ResponsiveModal';

interface DialogModalProps extends Omit<ComponentProps<typeof ResponsiveModal>, 'isOpen' | 'onButtonPress'> {
  open: boolean;
  onClose?(): void;
}

/** A dialog that asks nothing and can only be closed. */
export const DialogModal = ({ open, onClose, ...modalProps }: DialogModalProps) => (
  <ResponsiveModal isOpen={open} onButtonPress={onClose} {...modalProps} />
);
