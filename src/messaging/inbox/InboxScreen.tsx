/*
 * Chooses what the inbox route shows from the user's feature state: the message list, Wi-Fi
 * instructions, a dialog or a content page. The screen also requests the messages on entry,
 * whichever content is shown. The reply goes to the store, where the list picks it up, so no data
 * is passed down.
 */
import { type ComponentType, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { messagesActions } from '~/core/actions/inbox';
import { pageRoot } from '~/core/constants/content';
import type { FeatureState } from '~/core/constants/states';
import { AnchorPageScreen } from '~/frame/contentPages/AnchorPageScreen';
import { useFreshAnchorPage } from '~/frame/contentPages/useFreshAnchorPage';
import { AddBookingModal } from '~/frame/dialogs/AddBookingModal';
import { RedirectModal } from '~/frame/dialogs/RedirectModal';
import { WifiInstructions } from '~/frame/wifi/WifiInstructions';
import { userFeatureState } from '~/state/featureState';
import { InboxMessageList } from './InboxMessageList';

const PAGE_ID = 'inbox_marketing_page';
const { fetchMessages } = messagesActions;

const Messages = () => {
  const dispatch = useDispatch();
  return <InboxMessageList onRetry={() => dispatch(fetchMessages())} />;
};

const AboutInbox = () => <AnchorPageScreen pageRoot={pageRoot} pageId={PAGE_ID} />;

const CONTENT: Record<FeatureState, ComponentType> = {
  ON_SHIP_AUTH: Messages,
  OFF_SHIP_AUTH: WifiInstructions,
  ON_SHIP_NO_MATCH: AddBookingModal,
  ON_SHIP_UNAUTH: RedirectModal,
  NO_NETWORK_AUTH: AboutInbox,
  PRE_BOARDING: AboutInbox,
  AUTHENTICATED: AboutInbox,
  UNAUTHENTICATED: AboutInbox,
};

export const InboxScreen = () => {
  const dispatch = useDispatch();
  useFreshAnchorPage(pageRoot, PAGE_ID, () => dispatch(fetchMessages()));
  // This value both selects the content and reruns the effect below. A change from OFF_SHIP_AUTH
  // to ON_SHIP_AUTH therefore swaps the instructions for the list and dispatches a new load in the
  // same step.
  const featureState = useSelector(userFeatureState);
  // biome-ignore lint/correctness/useExhaustiveDependencies: The inbox loads again when the phone is back aboard.
  useLayoutEffect(() => void dispatch(fetchMessages()), [dispatch, featureState]);
  const Content = CONTENT[featureState];
  return <Content />;
};
