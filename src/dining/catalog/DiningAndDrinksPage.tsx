import { useDispatch, useSelector } from 'react-redux';
import { fetchAnchorPage } from '~/core/actions/content';
import { pageRoot } from '~/core/constants/content';
import { PURCHASE_TYPE_SHOREX } from '~/core/constants/purchase';
import { getAnchorImageUrl } from '~/core/helpers/contentUrls';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { PromotionalCreditBanner } from '~/purchase/credits/PromotionalCreditBanner';
import { appDiningAndDrinks } from '~/state/app';
import { hasReservationsBadge, isDiningAndDrinksLoading } from '~/state/diningScreens';
import { settledFeatureState } from '~/state/featureState';
import type { ContentLayout, LayoutSection, LinkItem } from '~/state/types/content';
import type { RootState } from '~/state/types/root';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { AnchorPageScreen } from '~/voyage/pages/AnchorPageScreen';
import { useLinkHandler } from '~/widgets/hooks/useLinkHandler';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { LazyPicture } from '~/widgets/media/LazyPicture';
import { PageBody } from '~/widgets/page/PageBody';
import { HorizontalScroll } from '~/widgets/scroll/HorizontalScroll';
import { Section } from '~/widgets/sections/Section';
import { IMAGE_TILE_SIZES, ImageTile } from '~/widgets/tiles/ImageTile';
import { H1 } from '~/widgets/typography/Typography';
import { Stack, UnavailablePage } from '../pageParts';

const FALLBACK_PAGE_ID = 'dininganddrinks';

const HeaderBand = styled(LazyPicture)({
  height: '100px',
  [`@media ${theme.devices.mobileL}`]: { height: '150px' },
  [`@media ${theme.devices.tablet}`]: { height: '200px' },
});

const Sections = styled(Stack)({ padding: `1.5rem 0 ${PAGE_END}` });

const DiningTile = ({ item, size }: { item: LinkItem; size: LayoutSection['size'] }) => (
  <ImageTile
    title={item.label ?? ''}
    subTitle={item.status}
    image={getAnchorImageUrl(item.image) ?? ''}
    size={IMAGE_TILE_SIZES[size as keyof typeof IMAGE_TILE_SIZES]}
    link={item.link}
    showBadge={useSelector((state: RootState) => hasReservationsBadge(state, item.id ?? ''))}
    badgeContent={formatMessage(messages.reservationsAvailable)}
  />
);

const DiningAndDrinksLayout = ({ header, content = [] }: ContentLayout) => {
  const openLink = useLinkHandler();
  usePageTitle(messages.diningAndDrinksCatalog);
  return (
    <PageBody>
      <HeaderBand src={getAnchorImageUrl(header?.image)} />
      <PromotionalCreditBanner type={PURCHASE_TYPE_SHOREX} />
      <Sections $gap="1rem">
        <H1 margin="0 1.5rem">{header?.text}</H1>
        {content.map(({ name, size, action, items }, index) => (
          <Section
            // biome-ignore lint/suspicious/noArrayIndexKey: sections have no id, and their names may repeat
            key={index}
            title={name}
            action={{ label: action?.label, onClick: () => openLink(action?.link) }}
          >
            <HorizontalScroll
              data={items}
              renderItem={({ item }) => <DiningTile item={item} size={size} />}
            />
          </Section>
        ))}
      </Sections>
    </PageBody>
  );
};

/** The page that editors lay out. Without a layout or a network, their plain content page stands in. */
export const DiningAndDrinksPage = () => {
  const dispatch = useDispatch();
  const layout = useSelector(appDiningAndDrinks);
  const isOffline = useSelector(settledFeatureState) === 'NO_NETWORK_AUTH';
  const isLoading = useSelector(isDiningAndDrinksLoading);

  useOnOpen(() => dispatch(fetchAnchorPage(pageRoot, FALLBACK_PAGE_ID)));

  if (isLoading && !isOffline) return <UnavailablePage isLoading />;
  if (isOffline || !(layout?.header || layout?.content)) {
    const title = formatMessage(messages.diningAndDrinksCatalog);
    return <AnchorPageScreen pageRoot={pageRoot} pageId={FALLBACK_PAGE_ID} title={title} />;
  }
  return <DiningAndDrinksLayout {...layout} />;
};
