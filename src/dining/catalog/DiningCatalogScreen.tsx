/*
 * Lists the restaurants as a grid of tiles under an introduction that depends on the state of the
 * cruise. Opening the screen and pulling to refresh dispatch the same two requests, and the
 * results come back through selectors. An empty list shows skeletons while it loads and a retry
 * notice once loading has ended. Choosing a tile pushes the path of its restaurant.
 */
import { useDispatch, useSelector } from 'react-redux';
import { pageTitleActions } from '~/core/actions/app';
import { refreshRestaurants } from '~/core/actions/dining';
import { navigatePush } from '~/core/actions/navigation';
import { refreshCruiseItinerary } from '~/core/actions/ship';
import { getItemImageUrl } from '~/core/helpers/contentUrls';
import { formatMessage, formatParagraphs } from '~/messages/format';
import { messages } from '~/messages/messages';
import { isRestaurantListLoading } from '~/state/dining/diningScreens';
import { diningRestaurants } from '~/state/dining/restaurants';
import { userIsPreCruise, userIsSailing } from '~/state/featureState';
import type { Restaurant } from '~/state/types/dining';
import type { RootState } from '~/state/types/root';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { usePullRefresh } from '~/widgets/hooks/usePullRefresh';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { TileGrid } from '~/widgets/layout/TileGrid';
import { PageBody } from '~/widgets/page/PageBody';
import { Text } from '~/widgets/Text';
import { Tile } from '~/widgets/tiles/Tile';
import { TileSkeleton } from '~/widgets/tiles/TileSkeleton';
import { Body2, H1 } from '~/widgets/typography/Typography';
import { restaurantPath } from '../paths';

/**
 * Only the keys and the number of skeleton tiles, so six of them fill the grid.
 */
const PLACEHOLDERS = [1, 2, 3, 4, 5, 6];

const Page = styled(PageBody)({ paddingBottom: PAGE_END });
const Introduction = styled('div')({ margin: '0 auto', maxWidth: '48rem', padding: '1rem 1.5rem 0' });

/**
 * Sailing is tested first, so a guest who is aboard gets the sailing text whatever the second test
 * would say. The result is a message and not yet text, and the screen splits it into paragraphs.
 */
const subtitleFor = (state: RootState) => {
  if (userIsSailing(state)) return messages.diningSubtitle;
  return userIsPreCruise(state) ? messages.upcomingDining : messages.diningNoCruise;
};

/**
 * The fallbacks cover a restaurant without a picture or a name: the tile then gets an empty list
 * of images or an empty title. Navigation goes by `restaurantKey`, which also serves as the React
 * key in the grid.
 */
const DiningCatalogTile = ({ restaurant }: { restaurant: Restaurant }) => {
  const dispatch = useDispatch();
  return (
    <Tile
      backgroundImage={getItemImageUrl(restaurant, 'food') ?? []}
      tileTitle={restaurant.name ?? ''}
      tileTitleSecondLine={restaurant.cuisine}
      clickHandler={() => dispatch(navigatePush(restaurantPath(restaurant.restaurantKey)))}
    />
  );
};

export const DiningCatalogScreen = () => {
  const dispatch = useDispatch();
  const restaurants = useSelector(diningRestaurants);
  // Tells an empty list that is still on its way from one that did not arrive. A list that already
  // has entries stays on screen during a refresh, since both the skeletons and the notice require
  // it to be empty.
  const isLoading = useSelector(isRestaurantListLoading);
  const subtitle = useSelector(subtitleFor);

  // Shared by opening and pull-to-refresh. The retry button bypasses it: it asks for the
  // restaurants alone and passes `force: true`, which this function does not.
  const load = () => {
    dispatch(refreshCruiseItinerary());
    dispatch(refreshRestaurants());
  };
  usePullRefresh('refreshCruiseItinerary', load);
  // The title is set here and not in `load`, so a pull-to-refresh leaves it alone.
  useOnOpen(() => {
    load();
    dispatch(pageTitleActions.setPageTitle(formatMessage(messages.diningAndDrinksCatalog)));
  });

  // Passed into the title message as an element, so the sign stays superscript wherever the
  // translated sentence places it.
  const registeredTrademark = <sup>{formatMessage(messages.registeredTrademark)}</sup>;
  return (
    <Page>
      <Introduction>
        <H1 align="center">
          <Text message={messages.diningTitle} values={{ registeredTrademark }} />
        </H1>
        {formatParagraphs(subtitle).map(line => (
          <Body2 key={line} align="center" margin="0.5rem 0 0">
            {line}
          </Body2>
        ))}
      </Introduction>
      {restaurants.length === 0 && !isLoading ? (
        <LoadFailedNotice onRetry={() => dispatch(refreshRestaurants({ force: true }))} />
      ) : (
        <TileGrid>
          {restaurants.length === 0 && PLACEHOLDERS.map(key => <TileSkeleton key={key} />)}
          {restaurants.map(restaurant => (
            <DiningCatalogTile key={restaurant.restaurantKey} restaurant={restaurant} />
          ))}
        </TileGrid>
      )}
    </Page>
  );
};
