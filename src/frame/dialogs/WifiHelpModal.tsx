import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { wifiModalActions } from '~/core/actions/modals';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { modalWiFi } from '~/state/modals';
import { shownLocation } from '~/state/router';
import { BottomSheetModal } from '~/widgets/dialogs/BottomSheetModal';
import { WifiHelpContent } from './WifiHelpContent';

/** The Wi-Fi help, which opens from the lost-connection banner. */
export const WifiHelpModal = () => {
  const dispatch = useDispatch();
  const isOpen = useSelector(modalWiFi) ?? false;
  const location = useSelector(shownLocation);
  const close = () => dispatch(wifiModalActions.setModalState(false));

  const leave = useEffectEvent(() => isOpen && close());
  // biome-ignore lint/correctness/useExhaustiveDependencies: the phone's way back closes it too, and so does a restart
  useEffect(() => {
    leave();
  }, [location]);

  return (
    <BottomSheetModal
      isOpen={isOpen}
      closeHandler={close}
      contentLabel={formatMessage(messages.wifiModalHeader)}
    >
      <WifiHelpContent closeHandler={close} />
    </BottomSheetModal>
  );
};
