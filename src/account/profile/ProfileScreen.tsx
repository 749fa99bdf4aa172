/*
 * Decides by the guest's feature state whether the profile, a demand for a full login or a public
 * content page is shown. The data is refreshed on arrival and again on a pull, through the same
 * function and before the choice of content matters.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { type ComponentType, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  refreshContactInfo,
  refreshUserData,
  startMyCruiseConnectionPolling,
  verifyMyCruiseConnectionAction,
} from '~/core/actions/account';
import { pageRoot } from '~/core/constants/content';
import type { FeatureState } from '~/core/constants/states';
import { AnchorPageScreen } from '~/frame/contentPages/AnchorPageScreen';
import { useFreshAnchorPage } from '~/frame/contentPages/useFreshAnchorPage';
import { RedirectModal } from '~/frame/dialogs/RedirectModal';
import { messages } from '~/messages/messages';
import { hasSimpleAuthentication } from '~/state/account/session';
import { userFeatureState } from '~/state/featureState';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { usePullRefresh } from '~/widgets/hooks/usePullRefresh';
import { ProfileContent } from './ProfileContent';

/**
 * Shared by useFreshAnchorPage and the page for signed-out guests, so that both mean the same
 * content page.
 */
const PAGE_ID = 'account_profile';

const FullLoginRequired = () => <RedirectModal requireFullLogin />;
/**
 * A guest with simple authentication is in one of the signed-in states too, yet must log in fully
 * before seeing the profile.
 */
const SignedIn = () => (useSelector(hasSimpleAuthentication) ? <FullLoginRequired /> : <ProfileContent />);

/**
 * The Record type makes the compiler demand an entry for each state. The components are created
 * once, outside the render, so a move between two states that share SignedIn keeps the profile
 * mounted, with its open sections.
 */
const CONTENT: Record<FeatureState, ComponentType> = {
  AUTHENTICATED: SignedIn,
  NO_NETWORK_AUTH: SignedIn,
  OFF_SHIP_AUTH: SignedIn,
  ON_SHIP_AUTH: SignedIn,
  ON_SHIP_NO_MATCH: SignedIn,
  PRE_BOARDING: SignedIn,
  ON_SHIP_UNAUTH: FullLoginRequired,
  UNAUTHENTICATED: () => <AnchorPageScreen pageRoot={pageRoot} pageId={PAGE_ID} />,
};

/**
 * Dispatched in signed-out states as well. For the contact record, the epic's own filter drops the
 * request when the guest is not authenticated.
 */
const refreshProfile = (dispatch: Dispatch) => {
  dispatch(refreshContactInfo());
  dispatch(refreshUserData());
  dispatch(verifyMyCruiseConnectionAction());
  dispatch(startMyCruiseConnectionPolling());
};

export const ProfileScreen = () => {
  const dispatch = useDispatch();
  usePageTitle(messages.profile, messages.myAccount);
  useFreshAnchorPage(pageRoot, PAGE_ID);

  usePullRefresh('refresh', () => refreshProfile(dispatch));
  // The dispatch function keeps its identity, so this runs on mount and not on each render.
  useEffect(() => refreshProfile(dispatch), [dispatch]);

  const Content = CONTENT[useSelector(userFeatureState)];
  return <Content />;
};
