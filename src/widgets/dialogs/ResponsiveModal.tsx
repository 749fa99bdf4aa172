/*
 * Centres a dialog on the screen, sizes it for three widths of device and puts a close button in
 * its corner. A request to close from the modal and a press of the corner button take the same way
 * out: both report `DIALOG_ANSWERS.DISMISSED`, and the dialog stays open until the caller changes
 * `isOpen`.
 */
import type { ComponentProps, CSSProperties } from 'react';
import { DIALOG_ANSWERS } from '~/core/constants/dialogs';
import { labels } from '~/messages/labels';
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { CloseButton } from '../button/CloseButton';
import { BaseModal } from './BaseModal';

const { borderRadius, closeButton, maxHeight, padding, width } = theme.modal;

interface FrameLook {
  /** Replaces the usual padding. */
  padding?: CSSProperties['padding'];
}

/**
 * `??` replaces the padding only when none is given, so a padding of 0 is kept. Without one, the
 * vertical and the horizontal padding of the device are joined, in the order that CSS expects.
 */
const sizes = (device: keyof typeof width, ownPadding: FrameLook['padding']) => ({
  width: width[device],
  padding: ownPadding ?? `${padding.vertical[device]} ${padding.horizontal[device]}`,
});

/**
 * The mobile sizes are the base, and the media queries after them override it on larger screens.
 * `inset: 0` with automatic margins and a fitted height centres the dialog.
 */
const Frame = styled(
  BaseModal,
  styleProps('padding'),
)<FrameLook>(({ padding: ownPadding }) => ({
  '& > .Modal': {
    borderRadius,
    display: 'flex',
    flexDirection: 'column',
    position: 'absolute',
    inset: 0,
    margin: 'auto',
    height: 'fit-content',
    maxHeight,
    maxWidth: '100%',
    ...sizes('mobile', ownPadding),
    [`@media ${theme.devices.tablet}`]: sizes('tablet', ownPadding),
    [`@media ${theme.devices.laptopL}`]: sizes('desktop', ownPadding),
  },
}));

/**
 * Scrolls once the dialog reaches `maxHeight`. The corner button is a sibling, so it doesn't
 * scroll away with the content.
 */
const Body = styled('div')({ overflow: 'auto' });

const CornerButton = styled(CloseButton)({
  position: 'absolute',
  top: `calc(${closeButton.paddingTop} - ${closeButton.height})`,
  right: `calc(${closeButton.paddingRight} - ${closeButton.width})`,
});

interface ResponsiveModalProps extends Omit<ComponentProps<typeof Frame>, 'onRequestClose'> {
  /**
   * Hides only the corner button; a request to close from the modal is still reported.
   */
  displayCloseButton?: boolean;
  /** Called with `DIALOG_ANSWERS.DISMISSED` when the guest wants to leave; the caller closes the dialog. */
  onButtonPress?(button: number): void;
}

/** A dialog in the middle of the screen. */
export const ResponsiveModal = ({
  displayCloseButton = true,
  onButtonPress,
  className = 'responsive_modal',
  children,
  ...frameProps
}: ResponsiveModalProps) => (
  <Frame
    className={className}
    onRequestClose={event => {
      // Keeps the event from also acting on the page or on handlers further out.
      event.preventDefault();
      event.stopPropagation();
      onButtonPress?.(DIALOG_ANSWERS.DISMISSED);
    }}
    {...frameProps}
  >
    <Body>{children}</Body>
    {displayCloseButton && (
      <CornerButton label={labels.closeModal} onClick={() => onButtonPress?.(DIALOG_ANSWERS.DISMISSED)} />
    )}
  </Frame>
);
