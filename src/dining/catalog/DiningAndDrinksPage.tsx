/*
 * Picks between three views of the dining landing page: a loading page, a page of laid-out tiles,
 * and a plain content page. The page component reads the layout and the user's feature state from
 * the store and chooses a branch from them. It asks for the plain page itself on opening, while
 * the layout is only read here. Each tile looks up its own badge in the store by its id.
 */
import { useDispatch, useSelector } from 'react-redux';
import { fetchAnchorPage } from '~/core/actions/content';
import { pageRoot } from '~/core/constants/content';
import { PURCHASE_TYPE_SHOREX } from '~/core/constants/purchase';
import { AnchorPageScreen } from '~/frame/contentPages/AnchorPageScreen';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { PromotionalCreditBanner } from '~/purchase/credits/PromotionalCreditBanner';
import { appDiningAndDrinks } from '~/state/app';
import { hasReservationsBadge, isDiningAndDrinksLoading } from '~/state/dining/diningScreens';
import { userFeatureState } from '~/state/featureState';
import type { ContentLayout } from '~/state/types/content';
import type { RootState } from '~/state/types/root';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { useIsCovered } from '~/widgets/hooks/useSettled';
import { UnavailablePage } from '~/widgets/page/pageParts';
import { type LayoutTileProps, TileLayoutPage } from '~/widgets/sections/TileLayoutPage';
import { ImageTile } from '~/widgets/tiles/ImageTile';

const FALLBACK_PAGE_ID = 'dininganddrinks';

/**
 * The hook needs a component per tile because `renderTile` is a plain callback. The `id` is taken
 * out of the props, so it reaches the badge selector but not `ImageTile`.
 */
const DiningTile = ({ id = '', ...props }: LayoutTileProps & { id?: string }) => (
  <ImageTile
    {...props}
    showBadge={useSelector((state: RootState) => hasReservationsBadge(state, id))}
    badgeContent={formatMessage(messages.reservationsAvailable)}
  />
);

/**
 * A component of its own, so that the title hook runs only when the layout is shown. The page
 * returns early in its other branches, where a hook could not follow.
 */
const DiningAndDrinksLayout = (layout: ContentLayout) => {
  usePageTitle(messages.diningAndDrinksCatalog);
  return (
    <TileLayoutPage
      {...layout}
      banner={<PromotionalCreditBanner type={PURCHASE_TYPE_SHOREX} />}
      renderTile={({ id }, props) => <DiningTile id={id} {...props} />}
    />
  );
};

/** The page that editors lay out. Without a layout or a network, their plain content page stands in. */
export const DiningAndDrinksPage = () => {
  const dispatch = useDispatch();
  const layout = useSelector(appDiningAndDrinks);
  const isOffline = useSelector(userFeatureState) === 'NO_NETWORK_AUTH';
  // The store starts with an empty object, which has neither part and so counts as no layout.
  const hasLayout = Boolean(layout.header || layout.content);
  const isCovered = useIsCovered(isDiningAndDrinksLoading, hasLayout);

  useOnOpen(() => dispatch(fetchAnchorPage(pageRoot, FALLBACK_PAGE_ID)));

  // Being offline skips the loading page, because the layout request is filtered out in that
  // state. The next test then shows the plain page, even if a layout is already stored.
  if (isCovered && !isOffline) return <UnavailablePage isLoading />;
  if (isOffline || !hasLayout) {
    const title = formatMessage(messages.diningAndDrinksCatalog);
    return <AnchorPageScreen pageRoot={pageRoot} pageId={FALLBACK_PAGE_ID} title={title} />;
  }
  return <DiningAndDrinksLayout {...layout} />;
};
