import { AppUpdateModal } from '~/frame/dialogs/AppUpdateModal';
import { ForcedLogoutAlert } from '~/frame/dialogs/ForcedLogoutAlert';
import { WifiHelpModal } from '~/frame/dialogs/WifiHelpModal';

/** What may open over any screen. */
export const AppModals = () => (
  <>
    <WifiHelpModal />
    <ForcedLogoutAlert />
    <AppUpdateModal />
  </>
);
