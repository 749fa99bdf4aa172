/*
 * Draws the top bar of a check-in page, with an optional back arrow and a close button. Back calls
 * `onBack` at once, whereas close only opens the exit dialog, and `onClose` runs after the guest
 * confirms there. The bar itself holds just whether that dialog is open.
 */
import { useState } from 'react';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { bareButton } from '~/theme/bareButton';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '~/widgets/icons/Icons';
import { CheckinExitDialog } from './CheckinDialogs';

/** The bar lies above the loading overlay, so that the guest can leave while a request hangs. */
const Bar = styled('header')({
  position: 'relative',
  zIndex: 101,
  padding: `${SAFE_AREA.top} ${SAFE_AREA.right} 0 ${SAFE_AREA.left}`,
  background: theme.primary,
  color: theme.white,
});

/**
 * `space-between` needs two children to keep the close button on the right. Without `onBack` an
 * empty span takes the arrow's place.
 */
const Toolbar = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  height: '44px',
  padding: '0 0.5rem',
  [`@media ${theme.devices.tablet}`]: { minHeight: '60px', padding: '0 1.75rem' },
});

const BarButton = styled('button')({
  ...bareButton,
  width: '44px',
  height: '44px',
  padding: '11px',
  color: 'inherit',
});

interface CheckinAppBarProps {
  onBack?(): void;
  /**
   * Called only after the guest has confirmed, never by the tap on the close button itself.
   */
  onClose(): void;
  hasUnsentEntries: boolean;
}

export const CheckinAppBar = ({ onBack, onClose, hasUnsentEntries }: CheckinAppBarProps) => {
  const [isAsking, setIsAsking] = useState(false);
  // Closes the dialog first, so that it doesn't stay open if the bar remains mounted after
  // `onClose`.
  const confirm = () => {
    setIsAsking(false);
    onClose();
  };
  return (
    <Bar>
      <Toolbar>
        {onBack ? (
          <BarButton type="button" aria-label={formatMessage(messages.back)} onClick={onBack}>
            <Icons.BackArrow />
          </BarButton>
        ) : (
          <span />
        )}
        <BarButton
          type="button"
          aria-label={formatMessage(messages.close).toLowerCase()}
          onClick={() => setIsAsking(true)}
        >
          <Icons.Close />
        </BarButton>
      </Toolbar>
      <CheckinExitDialog
        open={isAsking}
        hasUnsentEntries={hasUnsentEntries}
        onConfirm={confirm}
        onDismiss={() => setIsAsking(false)}
      />
    </Bar>
  );
};
