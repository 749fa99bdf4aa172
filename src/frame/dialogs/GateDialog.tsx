import type { Location } from 'history';
import { type ComponentProps, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigateBack } from '~/core/actions/navigation';
import { DIALOG_ANSWERS } from '~/core/constants/dialogs';
import { shownLocation } from '~/state/router';
import { AppDialog } from '~/widgets/dialogs/AppDialog';

interface GateDialogProps
  extends Pick<ComponentProps<typeof AppDialog>, 'buttons' | 'displayCloseButton' | 'message' | 'type'> {
  /** Handles the first button. Every other answer navigates back. */
  onConfirm?(): void;
}

/** A dialog that blocks a screen. Once answered, it stays closed until the guest navigates to another page. */
export const GateDialog = ({ onConfirm, ...dialogProps }: GateDialogProps) => {
  const dispatch = useDispatch();
  const location = useSelector(shownLocation);
  const [answeredAt, setAnsweredAt] = useState<Location | null>();

  const answer = (button: number) => {
    setAnsweredAt(location);
    if (button === DIALOG_ANSWERS.OK && onConfirm) onConfirm();
    else dispatch(navigateBack());
  };
  // An answer and its navigation can arrive in one render. Only a new dialog opens again then.
  return (
    <AppDialog
      key={answeredAt?.key}
      isOpen={answeredAt !== location}
      onButtonPress={answer}
      {...dialogProps}
    />
  );
};
