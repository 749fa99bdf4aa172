/*
 * Shows the menus that a venue serves now, with a cart button once something has been added.
 * `Menus` works out the list from the venue, its hours and its toggles, and falls back to a notice
 * when nothing can be ordered. `useTidyBasket` puts the venue's basket in order whenever the venue
 * object changes, before the browser paints. The outer screen deals with a missing venue, the
 * loading overlay and the dialogs that the cart button can lead to.
 */
import { useEffectEvent, useLayoutEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import {
  fetchOpenStatus,
  fetchOrderingStatus,
  resetInitialGuestOrderQuantity,
  setCart,
} from '~/core/actions/ordering';
import { getAnchorImageUrl } from '~/core/helpers/contentUrls';
import { sumOf } from '~/core/helpers/numbers';
import { AddBookingModal } from '~/frame/dialogs/AddBookingModal';
import { RedirectModal } from '~/frame/dialogs/RedirectModal';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { isCheckingNetwork, restaurantVenues } from '~/state/app';
import { NO_ITEMS } from '~/state/empty';
import { userFeatureState } from '~/state/featureState';
import {
  addedEntries,
  areVenuesLoading,
  menuAvailableCalculator,
  type OpenMenus,
  venueBasket,
  venueById,
} from '~/state/ordering/ordering';
import type { OrderingVenue } from '~/state/types/ordering';
import type { RootState } from '~/state/types/root';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { useSettled } from '~/widgets/hooks/useSettled';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { Divider } from '~/widgets/layout/Divider';
import { List } from '~/widgets/lists/List';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PageBody } from '~/widgets/page/PageBody';
import { PhoneActionBar } from '~/widgets/page/pageParts';
import { Text } from '~/widgets/Text';
import { Body1, Body2, H1, H2 } from '~/widgets/typography/Typography';
import { VenueLayout } from '~/widgets/venue/VenueLayout';
import { VenueSheet } from '~/widgets/venue/VenueSheet';
import { buildOrderBasket } from '../basket/entries';
import { VenueMenuRow } from '../basket/OrderItemCard';
import { OrderColumn, TabletActions } from '../orderParts';
import { useVenueRoute } from '../paths';
import { isVenueStatusUnknown } from '../venues/openStatus';

const Notice = ({ message }: { message: Message }) => (
  <Body1 role="status" align="center" margin="2rem 1rem">
    <Text message={message} />
  </Body1>
);

/** The toggles wait while the network is checked. */
const isMenuLoading = (venueId: string) => (state: RootState) =>
  areVenuesLoading(state) || (isCheckingNetwork(state) && isVenueStatusUnknown(state, venueId));

/** The menus that the venue serves now, with the items that can be ordered. */
const openMenus = ({ active, menus = NO_ITEMS }: OrderingVenue, hours: OpenMenus | undefined) =>
  active && hours?.isInMenuHours
    ? menus
        .filter(({ id = '' }) => hours.openMenues[id])
        .map(menu => ({ ...menu, items: menu.items.filter(item => item.active) }))
        .filter(({ items }) => items.length > 0)
    : NO_ITEMS;

const Menus = ({ venue }: { venue: OrderingVenue }) => {
  const dispatch = useDispatch();
  const { venueId, itemPath } = useVenueRoute();
  const hours = useSelector(menuAvailableCalculator)[venueId];
  const isUnknown = useSelector((state: RootState) => isVenueStatusUnknown(state, venueId));
  const isLoading = useSelector(isMenuLoading(venueId));
  // Of two menus of which one is within its hours, that one stays, and it goes too if none of its
  // items is active. An inactive venue, or one without hours, gives an empty list. The memo keeps
  // the same array until the venue or its hours change.
  const open = useMemo(() => openMenus(venue, hours), [venue, hours]);
  // The venue reads as closed between its own reply and that of the toggles.
  const shown = useSettled(open, isMenuLoading(venueId)) ?? NO_ITEMS;

  // The order of these checks matters. A venue whose toggles have not arrived has no `active` flag
  // and would read as closed, so loading and unknown are ruled out first.
  if (shown.length === 0) {
    // Nothing is drawn here, as the screen around it shows the overlay for the same loading state.
    if (isLoading) return null;
    // Inactive items count as well. A venue with items but outside its hours is therefore called
    // closed, while an open venue whose items are all switched off gets the message that there is
    // nothing to order.
    const hasItems = venue.menus?.some(({ items }) => items.length > 0);
    // A retry is offered just when there are items that the missing status holds back.
    if (hasItems && isUnknown) return <LoadFailedNotice onRetry={() => dispatch(fetchOpenStatus())} />;
    const isClosed = hasItems && !(venue.active && hours?.isInMenuHours);
    return <Notice message={isClosed ? messages.orderVenueClosedError : messages.noOrderAhead} />;
  }
  return shown.map(({ id, name, items }) => (
    <section key={id}>
      <H2 margin="0 0 0.25rem">{name}</H2>
      <List
        data={items}
        renderItem={item => <VenueMenuRow details={item} to={itemPath(item.id)} />}
        ItemSeparatorComponent={<Divider />}
      />
      <Divider />
    </section>
  ));
};

/** Clears the entries that were opened but not added. A basket without an added entry is built anew. */
const useTidyBasket = (venueId: string, venue: OrderingVenue | undefined) => {
  const dispatch = useDispatch();
  const basket = useSelector((state: RootState) => venueBasket(state, venueId));

  // An effect event reads the latest basket without making it a dependency. If the basket were
  // one, the `setCart` below would change it and start the effect again.
  const tidy = useEffectEvent((menus: OrderingVenue['menus']) => {
    const entries = Object.values(basket ?? {});
    for (const { id, quantity, addedToOrder } of entries) {
      // An entry with quantity 2 that was not added is reset, and an added one with quantity 2 is
      // left as it is.
      if (quantity > 0 && !addedToOrder) dispatch(resetInitialGuestOrderQuantity({ venueId, itemId: id }));
    }
    // One added entry is enough to keep the whole basket, because building it anew would drop what
    // the guest has ordered. The check waits for the menus, since the new basket is made from
    // them.
    if (menus && !entries.some(entry => entry.addedToOrder)) {
      dispatch(setCart({ venueId, basket: buildOrderBasket(menus) }));
    }
  });
  // A layout effect runs before the paint, so leftover quantities do not flash up in the rows. It
  // follows the venue object: a reload that brings a new one tidies again, while a change in the
  // basket alone does not.
  useLayoutEffect(() => tidy(venue?.menus), [venue]);
};

export const VenueMenuScreen = () => {
  const dispatch = useDispatch();
  const { venueId, menuPath } = useVenueRoute();
  const venue = useSelector((state: RootState) => venueById(state, venueId));
  const hasVenues = Object.keys(useSelector(restaurantVenues) ?? {}).length > 0;
  const isLoading = useSelector(isMenuLoading(venueId));
  const featureState = useSelector(userFeatureState);
  // Sums quantities and not entries: two teas and one coffee give 3. Entries that were opened but
  // not added are left out.
  const cartCount = useSelector((state: RootState) =>
    sumOf(addedEntries(state, venueId), entry => entry.quantity),
  );
  // Remembers that the guest asked for the cart, so that the menu can be browsed without a booking
  // until then.
  const [needsBooking, setNeedsBooking] = useState(false);
  usePageTitle(venue?.name, messages.venues);
  useTidyBasket(venueId, venue);

  // The dialogs depend on the feature state as well as on the flag. When a booking has been
  // matched, the state changes and the menu returns by itself, without the flag being cleared.
  // These returns must stay below the hooks, which React needs in the same order on every render.
  if (needsBooking && featureState === 'ON_SHIP_NO_MATCH') return <AddBookingModal />;
  if (needsBooking && featureState === 'ON_SHIP_UNAUTH') return <RedirectModal />;

  if (!venue) {
    // If other venues were loaded, this one is simply not on offer, and a retry would not help.
    // With no venues at all the load is taken to have failed, and it can be forced again.
    const notice = hasVenues ? (
      <Notice message={messages.noOrderAhead} />
    ) : (
      <LoadFailedNotice onRetry={() => dispatch(fetchOrderingStatus({ force: true }))} />
    );
    // The notice waits until loading ends, so a slow reply is not shown as a failure.
    return (
      <PageBody>
        <LoadingOverlay display={isLoading} />
        {!isLoading && notice}
      </PageBody>
    );
  }

  // A guest on the ship without a matching booking stays on this page and gets the dialog. One who
  // is signed in, or not yet, goes on to the order page below the menu path.
  const viewCart = () => {
    if (featureState === 'ON_SHIP_NO_MATCH') setNeedsBooking(true);
    if (featureState === 'ON_SHIP_AUTH' || featureState === 'ON_SHIP_UNAUTH')
      dispatch(navigatePush(`${menuPath}/order`));
  };
  // This is `false` with an empty cart, which leaves out both the phone bar and the buttons in the
  // column.
  const cartButton = cartCount > 0 && (
    <Button type="button" kind={BUTTON_KINDS.PRIMARY_CTA} onClick={viewCart}>
      <Text message={messages.viewCart} /> ({cartCount})
    </Button>
  );

  // The key on `Menus` mounts it anew for another venue, so a list still held for the previous
  // venue cannot appear under the new name.
  return (
    <VenueLayout
      height="30vh"
      pictures={[getAnchorImageUrl(venue.logo)]}
      footer={cartButton && <PhoneActionBar>{cartButton}</PhoneActionBar>}
    >
      <LoadingOverlay display={isLoading} />
      <VenueSheet>
        <OrderColumn>
          <div>
            <H1 margin="0 0 0.5rem">{venue.name}</H1>
            <Body2 margin="0">{venue.description}</Body2>
          </div>
          <Menus key={venueId} venue={venue} />
          {cartButton && <TabletActions>{cartButton}</TabletActions>}
        </OrderColumn>
      </VenueSheet>
    </VenueLayout>
  );
};
