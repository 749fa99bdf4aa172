import { useDispatch, useSelector } from 'react-redux';
import { wifiModalActions } from '~/core/actions/modals';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { modalWiFi } from '~/state/modals';
import { BottomSheetModal } from '~/widgets/dialogs/BottomSheetModal';
import { WifiHelpContent } from './WifiHelpContent';

/** Opens from the banner that tells of a lost connection. */
export const WifiHelpModal = () => {
  const dispatch = useDispatch();
  const close = () => dispatch(wifiModalActions.setModalState(false));
  return (
    <BottomSheetModal
      isOpen={useSelector(modalWiFi) ?? false}
      closeHandler={close}
      contentLabel={formatMessage(messages.wifiModalHeader)}
    >
      <WifiHelpContent closeHandler={close} />
    </BottomSheetModal>
  );
};
