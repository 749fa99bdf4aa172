/*
 * Shows the content that fits the guest's feature state and cleans up the ordering state when the
 * guest leaves. The state is read from the store, so the content can change while the screen
 * itself stays mounted.
 */
import { type ComponentType, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { pullRefreshRemoveCallback } from '~/core/actions/app';
import { destroyForm } from '~/core/actions/forms';
import { stopOrderStatusPolling } from '~/core/actions/ordering';
import { FORM_NAMES } from '~/core/constants/forms';
import type { FeatureState } from '~/core/constants/states';
import { AddBookingModal } from '~/frame/dialogs/AddBookingModal';
import { RedirectModal } from '~/frame/dialogs/RedirectModal';
import { UnauthenticatedFeaturePage } from '~/frame/UnauthenticatedFeaturePage';
import { WifiInstructions } from '~/frame/wifi/WifiInstructions';
import { messages } from '~/messages/messages';
import { userFeatureState } from '~/state/featureState';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { InRoomOrderingForm } from './InRoomOrderingForm';

/**
 * The `Record` type demands an entry for every feature state, so a state added to the union fails
 * to compile until it has content here.
 */
const CONTENT: Record<FeatureState, ComponentType> = {
  ON_SHIP_AUTH: InRoomOrderingForm,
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
  const dispatch = useDispatch();
  usePageTitle(messages.justForYou);
  // The effect does nothing on mount and just returns its cleanup. As `dispatch` keeps its
  // identity, the cleanup waits for the unmount and a change of content does not trigger it.
  useEffect(
    () => () => {
      dispatch(stopOrderStatusPolling());
      dispatch(pullRefreshRemoveCallback());
      dispatch(destroyForm(FORM_NAMES.ORDERING));
    },
    [dispatch],
  );

  const Content = CONTENT[useSelector(userFeatureState)];
  return <Content />;
};
