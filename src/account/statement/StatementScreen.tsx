/*
 * Chooses what the statement page shows from the guest's feature state: a statement, a dialog,
 * Wi-Fi instructions or the content page. The choice is a lookup in a constant map, so the chosen
 * component keeps its identity between renders and is not mounted anew.
 */
import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { pageRoot } from '~/core/constants/content';
import type { FeatureState } from '~/core/constants/states';
import { AnchorPageScreen } from '~/frame/contentPages/AnchorPageScreen';
import { useFreshAnchorPage } from '~/frame/contentPages/useFreshAnchorPage';
import { AddBookingModal } from '~/frame/dialogs/AddBookingModal';
import { RedirectModal } from '~/frame/dialogs/RedirectModal';
import { WifiInstructions } from '~/frame/wifi/WifiInstructions';
import { hasPastCruiseBookingsPCF } from '~/state/account/bookings';
import { userFeatureState } from '~/state/featureState';
import { CurrentStatementScreen, useCurrentStatementLoad } from './CurrentStatementScreen';
import { PastStatementsScreen } from './PastStatementsScreen';

const PAGE_ID = 'account_statement';

const ContentPage = () => <AnchorPageScreen pageRoot={pageRoot} pageId={PAGE_ID} />;

const CONTENT: Record<FeatureState, ComponentType> = {
  ON_SHIP_AUTH: CurrentStatementScreen,
  ON_SHIP_NO_MATCH: AddBookingModal,
  ON_SHIP_UNAUTH: RedirectModal,
  OFF_SHIP_AUTH: WifiInstructions,
  PRE_BOARDING: WifiInstructions,
  // This entry is a component itself, so it may call a hook. Guests without past cruises get the
  // content page.
  AUTHENTICATED: () => (useSelector(hasPastCruiseBookingsPCF) ? <PastStatementsScreen /> : <ContentPage />),
  NO_NETWORK_AUTH: ContentPage,
  UNAUTHENTICATED: ContentPage,
};

/** Each of the two statement screens requests its own statement, and clears it when it closes. */
export const StatementScreen = () => {
  const Content = CONTENT[useSelector(userFeatureState)];
  const loadCurrent = useCurrentStatementLoad();
  // The function that loads the current statement is handed over only while that screen is the
  // content. In the other states undefined is passed.
  useFreshAnchorPage(pageRoot, PAGE_ID, Content === CurrentStatementScreen ? loadCurrent : undefined);
  return <Content />;
};
