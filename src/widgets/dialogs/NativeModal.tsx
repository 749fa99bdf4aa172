import type { ComponentProps } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Body1, H3 } from '../typography/Typography';
import { type DialogButton, DrawerButtons } from './DrawerButtons';
import { ResponsiveModal } from './ResponsiveModal';

/** Holds a dialog's message and what belongs to it, above the buttons. */
const MessageBlock = styled('div')({
  // A message keeps its line breaks, as it does in the phone's own dialog.
  '& > p:first-of-type': { whiteSpace: 'pre-line' },
  margin: '0.75rem 0 35px',
  [`@media ${theme.devices.tablet}`]: { marginBottom: '40px' },
  [`@media ${theme.devices.laptopL}`]: { marginBottom: '60px' },
});

/** The buttons stay visible below a scrolling message, which fades out above them. */
const Buttons = styled(DrawerButtons)({
  position: 'sticky',
  bottom: 0,
  background: theme.white,
  boxShadow: `0 -12px 12px ${theme.white}`,
});

interface NativeModalProps extends ComponentProps<typeof ResponsiveModal> {
  title?: string;
  message?: string;
  buttons: readonly DialogButton[];
}

/** The app's own version of a native dialog: title, message and numbered buttons. */
export const NativeModal = ({
  title,
  message,
  buttons,
  onButtonPress,
  children,
  ...modalProps
}: NativeModalProps) => (
  <ResponsiveModal
    className="native_modal"
    contentLabel={title || message}
    onButtonPress={onButtonPress}
    {...modalProps}
  >
    {title && (
      <H3 component="h1" align="center" margin="0">
        {title}
      </H3>
    )}
    <MessageBlock>
      {/* A failure replaces the question that the guest has just answered. */}
      <Body1 align="center" aria-live="polite">
        {message}
      </Body1>
      {children}
    </MessageBlock>
    <Buttons reverse buttons={buttons} onClick={onButtonPress} />
  </ResponsiveModal>
);
