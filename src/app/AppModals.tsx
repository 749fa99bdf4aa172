import { AppUpdateModal } from '~/frame/dialogs/AppUpdateModal';
import { ForcedLogoutAlert } from '~/frame/dialogs/ForcedLogoutAlert';
import { WifiHelpModal } from '~/frame/dialogs/WifiHelpModal';

/** The dialogs that can open over any screen. */
export const AppModals = () => (
  <>
    <WifiHelpModal />
    <ForcedLogoutAlert />
    <AppUpdateModal />
  </>
);
