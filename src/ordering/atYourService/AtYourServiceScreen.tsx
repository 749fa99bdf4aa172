import { type ComponentType, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { fetchAnchorPage, fetchAtYourServiceConfigAction } from '~/core/actions/content';
import { fetchGuestOrders, getOrderStatus } from '~/core/actions/ordering';
import { refreshShip } from '~/core/actions/ship';
import { pageRoot } from '~/core/constants/content';
import type { FeatureState } from '~/core/constants/states';
import { AnchorPageScreen } from '~/frame/contentPages/AnchorPageScreen';
import { WifiInstructions } from '~/frame/wifi/WifiInstructions';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { appAtYourServiceConfig, restaurantVenues } from '~/state/app';
import { userFeatureState } from '~/state/featureState';
import { hasOrdersToView, isAtYourServiceLoading, sortVenues } from '~/state/ordering/ordering';
import { styled } from '~/theme/styled';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { useThunkDispatch } from '~/widgets/hooks/useThunkDispatch';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { TileLayoutPage } from '~/widgets/sections/TileLayoutPage';
import { ImageTile } from '~/widgets/tiles/ImageTile';
import { ViewOrdersButton } from '../orderParts';
import { refreshVenues } from '../venues/openStatus';

const PAGE_ID = 'atYourService';

const ButtonRow = styled('div')({ margin: '0 1.5rem', maxWidth: '400px' });

const ContentPage = () => <AnchorPageScreen pageRoot={pageRoot} pageId={PAGE_ID} />;

/**
 * Keeps the last layout while a reload runs. The stateroom reads as closed between the venues' reply and that of the
 * toggles, which would reorder the tiles and take the focus from them.
 */
const useSettledLayout = (isLoading: boolean) => {
  const layout = useSelector(sortVenues);
  const [settled, setSettled] = useState(layout);
  if (layout !== settled && (!isLoading || !settled.content)) setSettled(layout);
  return settled;
};

const AtYourServiceLayout = () => {
  const isLoading = useSelector(isAtYourServiceLoading);
  const layout = useSettledLayout(isLoading);
  const hasOrders = useSelector(hasOrdersToView);
  return (
    <>
      <LoadingOverlay display={isLoading} />
      {layout.content ? (
        <TileLayoutPage
          {...layout}
          renderTile={({ isMenuAvailable }, props) => (
            <ImageTile
              {...props}
              link={isMenuAvailable ? props.link : undefined}
              showOverlay={!isMenuAvailable}
              overlayText={formatMessage(messages.atYourServiceClosed)}
            />
          )}
        >
          {hasOrders && (
            <ButtonRow>
              <ViewOrdersButton />
            </ButtonRow>
          )}
        </TileLayoutPage>
      ) : (
        <ContentPage />
      )}
    </>
  );
};

const CONTENT: Record<FeatureState, ComponentType> = {
  ON_SHIP_AUTH: AtYourServiceLayout,
  ON_SHIP_UNAUTH: AtYourServiceLayout,
  ON_SHIP_NO_MATCH: AtYourServiceLayout,
  OFF_SHIP_AUTH: WifiInstructions,
  NO_NETWORK_AUTH: WifiInstructions,
  PRE_BOARDING: WifiInstructions,
  AUTHENTICATED: ContentPage,
  UNAUTHENTICATED: ContentPage,
};

/** Loads everything at the opening, and again when the layout, the venues or the ship's minute change. */
const useLandingRefresh = () => {
  const dispatch = useThunkDispatch();
  const layout = useSelector(sortVenues);
  const venues = useSelector(restaurantVenues);
  const hasOpened = useRef(false);

  const refresh = useEffectEvent(() => {
    // An empty reply also changes the store, so forcing later refreshes would request without pause.
    const forceIfEmpty = (stored: object = {}) => ({
      force: !hasOpened.current && Object.keys(stored).length === 0,
    });
    dispatch(refreshShip());
    dispatch(fetchAnchorPage(pageRoot, PAGE_ID));
    dispatch(fetchAtYourServiceConfigAction(forceIfEmpty(layout)));
    dispatch(refreshVenues(forceIfEmpty(venues)));
    dispatch(fetchGuestOrders());
    dispatch(getOrderStatus());
    hasOpened.current = true;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: these changes are what triggers the refresh
  useLayoutEffect(() => refresh(), [layout, venues]);
};

/** The hub of onboard ordering: a tile for each venue, and one for the stateroom. */
export const AtYourServiceScreen = () => {
  useLandingRefresh();
  usePageTitle(useSelector(appAtYourServiceConfig).header?.text ?? messages.atYourService);
  const Content = CONTENT[useSelector(userFeatureState)];
  return <Content />;
};
