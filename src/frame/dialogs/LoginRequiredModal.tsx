/*
 * Shows one of two invitations, chosen by `modalType`, in a dialog that its parent opens and
 * closes. Any answer closes it through `setIsOpen`, and only the first button goes on to the route
 * of that kind, with the shown location as `referrer`. Unlike with `GateDialog`, declining leaves
 * the guest on the screen.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigateReplace } from '~/core/actions/navigation';
import { DIALOG_ANSWERS, DIALOG_CONFIRM } from '~/core/constants/dialogs';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { shownLocation } from '~/state/router';
import { AppDialog } from '~/widgets/dialogs/AppDialog';

/**
 * A new entry becomes a valid `modalType` by itself, since the prop's type is taken from these
 * keys.
 */
const KINDS = {
  login: {
    title: messages.logInToView,
    message: messages.logInToAccess,
    action: messages.logIn,
    to: '/login',
  },
  booking: {
    title: messages.addBookingTitle,
    message: messages.addBookingDesc,
    action: messages.addBooking,
    to: '/account/bookings/missing',
  },
};

interface LoginRequiredModalProps {
  isOpen: boolean;
  setIsOpen(isOpen: boolean): void;
  modalType: keyof typeof KINDS;
}

/**
 * Invites the guest to sign in, which returns here afterwards, or to add a booking. The screen behind it can be read
 * without either.
 */
export const LoginRequiredModal = ({ isOpen, setIsOpen, modalType }: LoginRequiredModalProps) => {
  const dispatch = useDispatch();
  const referrer = useSelector(shownLocation);
  const { title, message, action, to } = KINDS[modalType];
  return (
    <AppDialog
      isOpen={isOpen}
      type={DIALOG_CONFIRM}
      title={formatMessage(title)}
      message={formatMessage(message)}
      buttons={{ ok: { label: formatMessage(action) }, cancel: { label: formatMessage(messages.later) } }}
      onButtonPress={button => {
        setIsOpen(false);
        if (button === DIALOG_ANSWERS.OK) dispatch(navigateReplace({ pathname: to, state: { referrer } }));
      }}
    />
  );
};
