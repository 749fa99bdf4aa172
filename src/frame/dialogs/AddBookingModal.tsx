import { useDispatch, useSelector } from 'react-redux';
import { navigateReplace } from '~/core/actions/navigation';
import { DIALOG_CONFIRM } from '~/core/constants/dialogs';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { shownLocation } from '~/state/router';
import { GateDialog } from './GateDialog';

/** Asks a guest on board to add a booking, when the ship cannot match them with one. */
export const AddBookingModal = () => {
  const dispatch = useDispatch();
  const referrer = useSelector(shownLocation);
  return (
    <GateDialog
      type={DIALOG_CONFIRM}
      message={formatMessage(messages.addBookingNumberToAccount)}
      buttons={{ ok: { label: formatMessage(messages.add) } }}
      onConfirm={() =>
        dispatch(navigateReplace({ pathname: '/account/bookings/missing', state: { referrer } }))
      }
    />
  );
};
