import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import type { FeatureState } from '~/core/constants/states';
import { AddBookingModal } from '~/frame/dialogs/AddBookingModal';
import { RedirectModal } from '~/frame/dialogs/RedirectModal';
import { NotBuiltScreen } from '~/frame/NotBuiltScreen';
import { UnauthenticatedFeaturePage } from '~/frame/UnauthenticatedFeaturePage';
import { settledFeatureState } from '~/state/featureState';
import { WifiInstructions } from '~/voyage/onboardInfo/wifi/WifiInstructions';

const CONTENT: Record<FeatureState, ComponentType> = {
  ON_SHIP_AUTH: NotBuiltScreen,
  ON_SHIP_UNAUTH: RedirectModal,
  ON_SHIP_NO_MATCH: AddBookingModal,
  OFF_SHIP_AUTH: WifiInstructions,
  NO_NETWORK_AUTH: WifiInstructions,
  AUTHENTICATED: UnauthenticatedFeaturePage,
  PRE_BOARDING: UnauthenticatedFeaturePage,
  UNAUTHENTICATED: UnauthenticatedFeaturePage,
};

/** Amenities and services for the stateroom, to be ordered by guests whom the ship knows. */
export const InRoomOrderingScreen = () => {
  const Content = CONTENT[useSelector(settledFeatureState)];
  return <Content />;
};
