import { useDispatch, useSelector } from 'react-redux';
import { wifiModalActions } from '~/core/actions/modals';
import { WifiHelpContent } from '~/frame/banner/WifiHelpContent';
import { AppUpdateModal } from '~/frame/dialogs/AppUpdateModal';
import { ForcedLogoutAlert } from '~/frame/dialogs/ForcedLogoutAlert';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { modalWiFi } from '~/state/modals';
import { BottomSheetModal } from '~/widgets/dialogs/BottomSheetModal';

const WifiHelp = () => {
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

/** What may open over any screen. */
export const AppModals = () => (
  <>
    <WifiHelp />
    <ForcedLogoutAlert />
    <AppUpdateModal />
  </>
);
