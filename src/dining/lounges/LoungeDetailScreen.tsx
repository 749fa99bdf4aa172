/*
 * Shows the lounge whose id is in the route, with its picture, description and menus. The lounge,
 * its location and the ships that have it are read from the store by that id, and a layout effect
 * dispatches the actions that request them. Guests with a cruise see the location, guests without
 * one the list of ships.
 */
import { Fragment, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { cruiseLoungesActions, loungesActions } from '~/core/actions/lounges';
import { getAnchorImageUrl } from '~/core/helpers/contentUrls';
import { BACKGROUND_IMAGES } from '~/data/images';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import {
  isLoungeDataLoading,
  loungeById,
  loungeLocation,
  shipsWithLounge,
  userHasCruise,
} from '~/state/dining/diningScreens';
import { userFeatureState } from '~/state/featureState';
import type { Lounge } from '~/state/types/dining';
import type { RootState } from '~/state/types/root';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { useIsCovered } from '~/widgets/hooks/useSettled';
import { LocationItem, Stack, UnavailablePage } from '~/widgets/page/pageParts';
import { Text } from '~/widgets/Text';
import { Body2, H1, H2 } from '~/widgets/typography/Typography';
import { VenueLayout } from '~/widgets/venue/VenueLayout';
import { VenueSheet } from '~/widgets/venue/VenueSheet';
import { AccessibleMenuButton, MenuButton } from '../MenuButtons';
import { ShipsFeaturing } from '../ShipsFeaturing';

const Content = styled(Stack)({ paddingBottom: PAGE_END });

const LoungeMenus = ({ menus }: Pick<Lounge, 'menus'>) => {
  // An entry may lack one of its two files. Entries without both are dropped first, so the count
  // in the heading covers just those that give a button, and no heading stands over an empty list.
  const usable = menus.filter(({ menu, accessibleMenu }) => menu || accessibleMenu);
  if (usable.length === 0) return null;
  return (
    <Stack $gap="0.75rem">
      <H2 margin="0">
        <Text message={messages.menu} values={{ count: usable.length }} />
      </H2>
      {usable.map(({ menu, menuName, accessibleMenu }) => (
        <Fragment key={`${menuName} ${menu}`}>
          {menu && <MenuButton path={menu}>{menuName}</MenuButton>}
          {accessibleMenu && (
            <AccessibleMenuButton path={accessibleMenu}>
              {formatMessage(messages.accessibleMenu, { menuName })}
            </AccessibleMenuButton>
          )}
        </Fragment>
      ))}
    </Stack>
  );
};

export const LoungeDetailScreen = () => {
  const dispatch = useDispatch();
  const id = useScreenRoute().params?.loungeId ?? '';
  const lounge = useSelector((state: RootState) => loungeById(state, id));
  const location = useSelector((state: RootState) => loungeLocation(state, id));
  const ships = useSelector((state: RootState) => shipsWithLounge(state, id));
  const featureState = useSelector(userFeatureState);
  // Being signed out counts as having no cruise, whatever the cruise selector says.
  const noCruise = !useSelector(userHasCruise) || featureState === 'UNAUTHENTICATED';
  // With NO_NETWORK_AUTH the location is wanted even if no cruise is known. In that case noCruise
  // holds as well, and the page can show both the location and the ships.
  const showLocation = !noCruise || featureState === 'NO_NETWORK_AUTH';
  const isKnown = Boolean(lounge);
  // The second argument is false while the lounge is unknown and its id afterwards, so it changes
  // when the lounge arrives and again when the route moves to another one.
  const isCovered = useIsCovered(isLoungeDataLoading, isKnown && id);
  usePageTitle(lounge?.name, messages.lounge);

  // If the lounge is not in the store yet, the first run fetches the list. Its arrival turns
  // isKnown to true, and the second run can then ask for the ships. For an id that names no lounge
  // isKnown stays false, so the arriving list does not start another fetch.
  useLayoutEffect(() => {
    if (!isKnown) dispatch(loungesActions.fetchLoungesAction());
    if (showLocation) dispatch(cruiseLoungesActions.updateLoungesAction(id));
    // The id becomes part of a query, so an id from a link counts only once it names a lounge.
    if (noCruise && isKnown) dispatch(cruiseLoungesActions.updateShipsForLoungeAction(id));
  }, [dispatch, id, isKnown, showLocation, noCruise]);

  // An unknown lounge shows as loading while the page is covered, and as unavailable after that.
  if (!lounge || isCovered) return <UnavailablePage isLoading={isCovered} />;
  return (
    <VenueLayout height="30vh" pictures={[getAnchorImageUrl(lounge.image), BACKGROUND_IMAGES.background]}>
      <VenueSheet>
        <Content>
          <H1 margin="0">{lounge.name}</H1>
          {showLocation && location && <LocationItem location={location} />}
          <Body2>{lounge.description}</Body2>
          {noCruise && <ShipsFeaturing name={lounge.name} ships={ships} />}
          <LoungeMenus menus={lounge.menus} />
        </Content>
      </VenueSheet>
    </VenueLayout>
  );
};
