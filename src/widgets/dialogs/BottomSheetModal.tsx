/*
 * Builds on `BaseModal`, restyling its box as a column: a header with the close button, then
 * content that scrolls in the space left.
 */
import type { ComponentProps } from 'react';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { CloseButton } from '../button/CloseButton';
import { BaseModal } from './BaseModal';
import { ScrollingContent } from './ScrollingContent';

/**
 * Relies on the `Modal` class that `BaseModal` gives its box. From `mobileL` up, `inset` also
 * resets `bottom` to `auto`, which moves the box from the lower edge to the top. Its 532px shrink
 * in a low window: at a height of 500px and 16px per rem, 436px remain.
 */
const Sheet = styled(BaseModal)({
  '& > .Modal': {
    display: 'flex',
    flexDirection: 'column',
    position: 'absolute',
    bottom: 0,
    width: '100%',
    maxHeight: 'calc(100% - 2rem)',
    paddingBottom: SAFE_AREA.bottom,
    [`@media ${theme.devices.mobileL}`]: {
      inset: `${SAFE_AREA.top} 0 auto`,
      margin: '0 auto',
      height: '532px',
      maxHeight: 'calc(100vh - 4rem)',
      paddingBottom: 0,
      width: theme.breakpoints.mobileL,
    },
    [`@media ${theme.devices.tablet}`]: { width: '600px' },
  },
});

/**
 * Must not shrink, or long content would squeeze the bar with the close button.
 */
const Header = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'flex-end',
  flexShrink: 0,
  height: '50px',
  padding: '16px 24px',
  borderBottom: '1px solid #cccccc',
});

const Content = styled(ScrollingContent)({
  flex: '1 1 auto',
  padding: '24px 24px 0',
  [`@media ${theme.devices.mobileL}`]: { padding: '24px' },
});

interface BottomSheetModalProps extends Omit<ComponentProps<typeof Sheet>, 'onRequestClose'> {
  /**
   * Serves the close button as well as Escape, the Back button and a tap outside.
   */
  closeHandler(): void;
}

/** A modal for longer help: a bottom sheet on a phone, a panel at the top of wider screens. */
export const BottomSheetModal = ({ closeHandler, children, ...modalProps }: BottomSheetModalProps) => (
  <Sheet onRequestClose={closeHandler} {...modalProps}>
    <Header>
      <CloseButton name="close" color="primary" size="16px" onClick={closeHandler} />
    </Header>
    <Content>{children}</Content>
  </Sheet>
);
