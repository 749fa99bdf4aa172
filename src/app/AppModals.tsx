import { AppUpdateModal } from '~/frame/dialogs/AppUpdateModal';
import { ForcedLogoutAlert } from '~/frame/dialogs/ForcedLogoutAlert';
import { WifiHelpModal } from '~/frame/dialogs/WifiHelpModal';
import { CrewAppreciationReminder } from '~/messaging/crewAppreciation/CrewAppreciationReminder';
import { CartDrawer } from '~/purchase/cart/CartDrawer';
import { GuidedFeatureModal } from '~/voyage/guidedFeatures/GuidedFeatureModal';

/** The dialogs that can open over any screen. */
export const AppModals = () => (
  <>
    <GuidedFeatureModal />
    <WifiHelpModal />
    <ForcedLogoutAlert />
    <AppUpdateModal />
    <CartDrawer />
    <CrewAppreciationReminder />
  </>
);
