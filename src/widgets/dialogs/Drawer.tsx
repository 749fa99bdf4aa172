import SwipeableDrawer from '@mui/material/SwipeableDrawer';
import type { ComponentProps } from 'react';
import { styled } from '~/theme/styled';
import { useBackButton } from '../hooks/useBackButton';
import { DialogLayers } from '../overlays/Layer';

const Frame = styled(SwipeableDrawer)({
  '&.MuiDrawer-modal': { zIndex: 10000 },
  '& .MuiDrawer-paper:focus': { outline: 'none' },
});

interface DrawerProps extends Omit<ComponentProps<typeof Frame>, 'onClose' | 'onOpen'> {
  /** Called when the guest dismisses the drawer. */
  onClose(): void;
  /** Called when a swipe opens the drawer. */
  onOpen?(): void;
}

/** A sheet that slides in from an edge of the screen and can be swiped away. */
export const Drawer = ({ open = false, onClose, children, ...drawerProps }: DrawerProps) => {
  useBackButton(open, onClose);
  return (
    <Frame disableSwipeToOpen elevation={0} open={open} onOpen={() => {}} onClose={onClose} {...drawerProps}>
      <DialogLayers isOpen={open}>{children}</DialogLayers>
    </Frame>
  );
};
