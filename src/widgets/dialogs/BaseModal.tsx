import Modal from '@mui/material/Modal';
import type { AriaRole, ComponentProps, CSSProperties, ReactNode, SyntheticEvent } from 'react';
import { keyframes, styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { useBackButton } from '../hooks/useBackButton';
import { DialogLayers } from '../overlays/Layer';

const appear = keyframes({ from: { opacity: 0 } });

const Layer = styled(Modal)({ zIndex: 10000, animation: `${appear} 0.15s ease-out` });

const Overlay = styled(
  'div',
  styleProps('open'),
)({ background: 'rgba(0, 0, 0, 0.6)', position: 'fixed', inset: 0 });

const Dialog = styled('div')({
  background: theme.white,
  boxSizing: 'border-box',
  position: 'relative',
  '&&:focus': { outline: 'none' },
});

interface BaseModalProps extends Omit<ComponentProps<typeof Modal>, 'children' | 'open' | 'style'> {
  isOpen: boolean;
  /**
   * Called when the guest dismisses the dialog with Escape, the phone's Back button or a tap outside it. A modal
   * without it is a page of its own, which the Back button leaves.
   */
  onRequestClose?(event: SyntheticEvent | Event): void;
  shouldCloseOnOverlayClick?: boolean;
  shouldCloseOnEsc?: boolean;
  /** The dialog's name for screen readers. */
  contentLabel?: string;
  role?: AriaRole;
  style?: { content?: CSSProperties; overlay?: CSSProperties };
  children?: ReactNode;
}

/**
 * The base of all modals: a white box over a dark overlay. It traps and restores the focus, and locks the page's
 * scrolling. Style the box as `.Modal` and the overlay as `.Overlay`.
 */
export const BaseModal = ({
  isOpen,
  onRequestClose,
  shouldCloseOnOverlayClick = true,
  shouldCloseOnEsc = true,
  className = 'base_modal',
  contentLabel,
  role = 'dialog',
  style,
  children,
  ...modalProps
}: BaseModalProps) => {
  useBackButton(isOpen && onRequestClose !== undefined, event => {
    if (shouldCloseOnEsc) onRequestClose?.(event);
  });
  return (
    <Layer
      open={isOpen}
      onClose={(event: SyntheticEvent, reason) => {
        const mayClose = reason === 'escapeKeyDown' ? shouldCloseOnEsc : shouldCloseOnOverlayClick;
        if (mayClose) onRequestClose?.(event);
      }}
      className={className}
      slots={{ backdrop: Overlay }}
      slotProps={{ backdrop: { className: 'Overlay', style: style?.overlay } }}
      data-testid="testBaseModal"
      {...modalProps}
    >
      <Dialog
        className="Modal"
        role={role}
        aria-modal={role === 'dialog' || undefined}
        aria-label={contentLabel}
        style={style?.content}
      >
        <DialogLayers isOpen={isOpen}>{children}</DialogLayers>
      </Dialog>
    </Layer>
  );
};
