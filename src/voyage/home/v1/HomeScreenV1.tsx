/*
 * Puts the V1 home together from the layout that the store holds for the current cruise phase.
 * Opening the page, pulling it down and the retry button all run the same `refresh`, whose results
 * reach the screen through selectors. While those requests run, an overlay is shown; if no layout
 * is there afterwards, a notice offers to try again. The screen also keeps the Wi-Fi guide's
 * trigger running for as long as it is mounted.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchHomepageConfig } from '~/core/actions/content';
import { guestActionActions } from '~/core/actions/home';
import { refreshCruiseItinerary } from '~/core/actions/ship';
import type { FeatureState } from '~/core/constants/states';
import { getAnchorImageUrl } from '~/core/helpers/contentUrls';
import { lookupTable } from '~/data/lookupTable';
import { messages } from '~/messages/messages';
import { PromotionalCreditBanner } from '~/purchase/credits/PromotionalCreditBanner';
import { appHomepageConfig } from '~/state/app';
import { appCruiseStatus, userFeatureState } from '~/state/featureState';
import type { LayoutSection } from '~/state/types/content';
import type { RootState } from '~/state/types/root';
import { appHomepageContent } from '~/state/voyage/home';
import { appWaitingV2 } from '~/state/waiting';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { useLinkHandler } from '~/widgets/hooks/useLinkHandler';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { usePullRefresh } from '~/widgets/hooks/usePullRefresh';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PageBody } from '~/widgets/page/PageBody';
import { HorizontalScroll } from '~/widgets/scroll/HorizontalScroll';
import { Section } from '~/widgets/sections/Section';
import { IMAGE_TILE_SIZES, ImageTile } from '~/widgets/tiles/ImageTile';
import { HomeHeader } from './HomeHeader';
import { HomeMenu } from './HomeMenu';
import { useWifiGuideTrigger } from './useWifiGuideTrigger';

const { fetchGuestAction } = guestActionActions;

/**
 * In these states `refresh` leaves the cruise itinerary out.
 */
const STATES_WITHOUT_ITINERARY: readonly FeatureState[] = [
  'UNAUTHENTICATED',
  'AUTHENTICATED',
  'PRE_BOARDING',
  'ON_SHIP_NO_MATCH',
];

const TILE_SIZES = lookupTable(IMAGE_TILE_SIZES);

/**
 * Watches the three actions that `refresh` can dispatch. An action added there belongs here too,
 * or the overlay will not wait for it.
 */
const isRefreshing = (state: RootState) =>
  appWaitingV2(state, [fetchGuestAction.type, fetchHomepageConfig.type, refreshCruiseItinerary.type]);

/**
 * Looks at the stored layouts and not at the outcome of a request: after a failed refresh, an
 * earlier layout still counts and no notice appears.
 */
const hasLayoutForPhase = (state: RootState) => Boolean(appHomepageConfig(state)?.[appCruiseStatus(state)]);

const MenuBlock = styled('div')({ margin: '2rem 0' });

/**
 * The extra space at the bottom adds `PAGE_END` to the normal padding.
 */
const ContentBlock = styled('div')({
  display: 'grid',
  gap: '1.5rem',
  paddingBottom: `calc(1rem + ${PAGE_END})`,
});

/**
 * One row of tiles that scrolls sideways. The heading's action and each tile have links of their
 * own, and missing labels and images become empty strings.
 */
const TileSection = ({ name, size = '', action, items }: LayoutSection) => {
  const openLink = useLinkHandler();
  return (
    <Section title={name} action={{ label: action?.label, onClick: () => openLink(action?.link) }}>
      <HorizontalScroll
        data={items}
        renderItem={({ item: { image, label = '', link } }) => (
          <ImageTile
            title={label}
            image={getAnchorImageUrl(image) ?? ''}
            link={link}
            size={TILE_SIZES[size]}
          />
        )}
      />
    </Section>
  );
};

/** The home that editors lay out for each cruise phase: a header, a menu of guest actions and rows of tiles. */
export const HomeScreenV1 = () => {
  const dispatch = useDispatch();
  // Without a layout there may be no content, so the list defaults to empty and no rows are drawn.
  const { header, menu, content = [] } = useSelector(appHomepageContent);
  const isLoading = useSelector(isRefreshing);
  const hasLayout = useSelector(hasLayoutForPhase);
  // `useState` keeps the value of the first render, so a guest who changes state while the screen
  // is open does not change what `refresh` fetches until the screen is mounted again.
  const [featureStateAtOpen] = useState(useSelector(userFeatureState));

  // Actions and layout are fetched for everyone, the itinerary only for guests whose state at
  // opening was outside the list above.
  const refresh = () => {
    dispatch(fetchGuestAction());
    dispatch(fetchHomepageConfig());
    if (!STATES_WITHOUT_ITINERARY.includes(featureStateAtOpen)) dispatch(refreshCruiseItinerary());
  };
  useOnOpen(refresh);
  usePullRefresh('homepage', refresh);
  useWifiGuideTrigger();
  usePageTitle(messages.home);

  // The notice also waits for loading to end, otherwise it would flash during the first fetch.
  // Sections are keyed by name, so names must differ within a layout.
  return (
    <PageBody>
      <HomeHeader image={getAnchorImageUrl(header?.image)} title={header?.text} />
      <PromotionalCreditBanner />
      <MenuBlock>
        <HomeMenu menu={menu} />
      </MenuBlock>
      <LoadingOverlay display={isLoading} />
      <ContentBlock>
        {!hasLayout && !isLoading && <LoadFailedNotice onRetry={refresh} />}
        {content.map(section => (
          <TileSection key={section.name} {...section} />
        ))}
      </ContentBlock>
    </PageBody>
  );
};
