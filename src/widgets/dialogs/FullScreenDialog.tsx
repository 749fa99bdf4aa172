/*
 * Lays out a dialog as a column: a bar with the close button, and below it the content, which
 * takes the scrolling. The close button and the modal's own request to close both end in
 * `onClose`, and the dialog stays until the caller changes `open`.
 */
import type { ComponentProps } from 'react';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { CloseButton } from '../button/CloseButton';
import { BaseModal } from './BaseModal';
import { ScrollingContent } from './ScrollingContent';

const { borderRadius, maxHeight, width } = theme.modal;

/**
 * `inset: 0` stretches the dialog over the screen, with padding that keeps its content out of the
 * safe areas. Under the media query the height fits the content, so the automatic margins centre
 * it, and the safe-area padding is reset.
 */
const Frame = styled(BaseModal)({
  '& > .Modal': {
    display: 'flex',
    flexDirection: 'column',
    position: 'absolute',
    inset: 0,
    paddingTop: SAFE_AREA.top,
    paddingBottom: SAFE_AREA.bottom,
    [`@media ${theme.devices.responsive.mobileL}`]: {
      borderRadius,
      height: 'fit-content',
      margin: 'auto',
      maxHeight,
      maxWidth: width.tablet,
      overflow: 'hidden',
      padding: 0,
    },
  },
});

/**
 * Without `flexShrink: 0` long content could squeeze the bar.
 */
const Bar = styled('div')({
  display: 'flex',
  justifyContent: 'flex-end',
  flexShrink: 0,
  padding: '1rem 1.25rem',
});

const Content = styled(
  ScrollingContent,
  styleProps('noPadding'),
)<{ noPadding?: boolean }>(({ noPadding }) => ({
  padding: noPadding ? 0 : '1.5rem 1.25rem',
}));

interface FullScreenDialogProps extends Pick<ComponentProps<typeof BaseModal>, 'children' | 'contentLabel'> {
  open: boolean;
  onClose(): void;
  /** For content that has its own side padding. */
  noPadding?: boolean;
}

/** A dialog that fills the screen on a phone, and is a regular dialog on wider screens. */
export const FullScreenDialog = ({
  open,
  onClose,
  noPadding,
  children,
  contentLabel,
}: FullScreenDialogProps) => (
  <Frame isOpen={open} onRequestClose={onClose} contentLabel={contentLabel}>
    <Bar>
      <CloseButton onClick={onClose} />
    </Bar>
    <Content noPadding={noPadding}>{children}</Content>
  </Frame>
);
