/*
 * Wraps a drawer in a sheet with a close button on top and padded content below. The caller owns
 * the open state: a dismissal only calls `onCloseHandler`, and the sheet goes when `isOpen` turns
 * false.
 */
import { type ComponentProps, type CSSProperties, useEffect, useRef } from 'react';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { CloseButton } from '../button/CloseButton';
import { Drawer } from './Drawer';

const Sheet = styled(Drawer)({
  '& .MuiDrawer-paper': {
    margin: '0 auto',
    maxWidth: theme.breakpoints.tablet,
    paddingBottom: SAFE_AREA.bottom,
  },
});

const TopBar = styled('div')({ display: 'flex', justifyContent: 'flex-end', padding: '1rem 1rem 0' });

const Content = styled('div')<{ $padding: CSSProperties['padding'] }>(({ $padding }) => ({
  overflowY: 'auto',
  padding: $padding,
}));

/** Takes the focus when the drawer opens. */
const CloseBar = ({ onClose }: { onClose(): void }) => {
  const button = useRef<HTMLButtonElement>(null);
  // Runs once per mount, which is enough because a closed drawer does not keep its content
  // mounted. `preventScroll` stops the browser from scrolling to the button while the sheet slides
  // in.
  useEffect(() => button.current?.focus({ preventScroll: true }), []);
  return (
    <TopBar>
      <CloseButton ref={button} color="primary" size="24px" onClick={onClose} />
    </TopBar>
  );
};

/**
 * The remaining props are spread last, so a `slotProps` given here replaces the one that carries
 * `drawerTitle`.
 */
interface BottomDrawerProps extends Omit<ComponentProps<typeof Sheet>, 'onClose' | 'open'> {
  /** The drawer's name for screen readers. */
  drawerTitle?: string;
  isOpen: boolean;
  onCloseHandler(): void;
  padding?: CSSProperties['padding'];
}

/** A sheet at the lower edge of the screen, whose content is mounted only while it shows. */
export const BottomDrawer = ({
  drawerTitle = '',
  isOpen,
  onCloseHandler,
  padding = '20px',
  children,
  ...drawerProps
}: BottomDrawerProps) => (
  <Sheet
    anchor="bottom"
    open={isOpen}
    onClose={onCloseHandler}
    slotProps={{ paper: { 'aria-label': drawerTitle } }}
    ModalProps={{ keepMounted: false }}
    {...drawerProps}
  >
    <CloseBar onClose={onCloseHandler} />
    <Content $padding={padding}>{children}</Content>
  </Sheet>
);
