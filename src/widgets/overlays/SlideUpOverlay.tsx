import type { ReactNode, Ref } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

const Panel = styled('div')<{ $top: string; $scrolls: boolean }>(({ $top, $scrolls }) => ({
  background: theme.white,
  width: '100%',
  height: '100%',
  overflowY: $scrolls ? 'auto' : 'hidden',
  position: 'absolute',
  top: $top,
  left: 0,
  transition: 'all 1s ease-in-out',
  zIndex: 8,
}));

interface SlideUpOverlayProps {
  showOverlay?: boolean;
  /** Fills the container, and its content scrolls. */
  showFullOverlay?: boolean;
  /** Receives the panel, whose scroll position the caller may read. */
  overlayRef?: Ref<HTMLDivElement>;
  children?: ReactNode;
}

/** Details that slide up over their positioned container, for example a map. */
export const SlideUpOverlay = ({
  showOverlay = false,
  showFullOverlay = false,
  overlayRef,
  children,
}: SlideUpOverlayProps) => {
  const isFull = showOverlay && showFullOverlay;
  const top = showOverlay ? '39vh' : '100vh';
  return (
    <Panel ref={overlayRef} $top={isFull ? '0' : top} $scrolls={isFull} inert={!showOverlay} tabIndex={0}>
      {children}
    </Panel>
  );
};
