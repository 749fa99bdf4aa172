/*
 * Shows one menu item as a basket entry that the guest adjusts and then adds to the order or takes
 * off it. The outer screen finds the item in the basket or on the menus and has an entry started
 * for it; the details are drawn once that entry has a quantity. From then on a change of add-ons,
 * quantity or notes goes to the store as an action and returns through the entry, so the total on
 * show is the one from the store. The main button changes the order and leads back to the menu.
 */
import { useId, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { addRemoveItem, addRemoveToOrder, setInitialGuestOrder, updateNotes } from '~/core/actions/ordering';
import { getAnchorImageUrl } from '~/core/helpers/contentUrls';
import { entryOf } from '~/core/helpers/records';
import { formatMessage } from '~/messages/format';
import { labels } from '~/messages/labels';
import { messages } from '~/messages/messages';
import { venueBasket, venueById } from '~/state/ordering/ordering';
import type { BasketItem, OrderingVenue } from '~/state/types/ordering';
import type { RootState } from '~/state/types/root';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { TextArea } from '~/widgets/fields/TextArea';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { PhoneActionBar, Stack } from '~/widgets/page/pageParts';
import { SeatStepper } from '~/widgets/stepper/SeatStepper';
import { Text } from '~/widgets/Text';
import { Body2, Body3, H1, H3 } from '~/widgets/typography/Typography';
import { VenueLayout } from '~/widgets/venue/VenueLayout';
import { VenueSheet } from '~/widgets/venue/VenueSheet';
import { MAX_QUANTITY } from '../basket/entries';
import { AdvisoryTexts, HealthAdvisoryBanner, ItemPrice, OrderColumn, TabletActions } from '../orderParts';
import { useVenueRoute } from '../paths';
import { useBackToMenu } from '../useBackToMenu';
import { useRequiredAtOpening } from '../useRequiredAtOpening';
import { AddOnChoices } from './AddOnChoices';

const QuantityRow = styled('div')({ display: 'flex', alignItems: 'center', justifyContent: 'space-between' });

/**
 * Browsers give text areas a font of their own, so the theme's font is set here. The automatic
 * height lets the `rows` attribute decide.
 */
const Notes = styled(TextArea)({
  height: 'auto',
  margin: 0,
  borderRadius: '5px',
  fontFamily: theme.typography.defaultFontFamily,
});

const ItemDetails = ({ entry, venue }: { entry: BasketItem; venue?: OrderingVenue }) => {
  const dispatch = useDispatch();
  const { venueId, itemId } = useVenueRoute();
  const backToMenu = useBackToMenu();
  const notesId = useId();
  // A ref and not state, because the guard must hold for a second tap that comes before the next
  // render. It is not set back, so the button acts once per mount.
  const isLeaving = useRef(false);
  usePageTitle(formatMessage(messages.itemDetails, { item: entry.name ?? '' }), venue?.name, messages.venues);

  // The quantity is a change and not the new amount: 1 and -1 move it by one, while 0 empties the
  // entry. The store keeps the steps between 1 and 9, so -1 at a quantity of 1 leaves 1.
  const step = (quantity: 1 | -1 | 0) => dispatch(addRemoveItem({ venueId, item: { id: itemId }, quantity }));
  const addOrRemove = () => {
    // Going back takes a moment, in which a second tap would undo the first.
    if (isLeaving.current) return;
    // Must be set before the actions go out, since the check above is what stops the second tap.
    isLeaving.current = true;
    dispatch(addRemoveToOrder({ venueId, itemId }));
    // `entry` is still the one of this render, so it tells whether the item was in the order
    // before the dispatch above. If it was, the tap removed it, and its quantity is emptied as
    // well, so that it does not linger as an opened entry. A newly added entry keeps its quantity.
    if (entry.addedToOrder) step(0);
    backToMenu();
  };

  // The same buttons are placed twice below, in the phone bar and in the column for wider screens.
  // The live region has screen readers announce the new total after a change of quantity or
  // add-ons.
  const actions = (
    <>
      <H3 component="h2" align="center" margin="0" aria-live="polite">
        <Text message={messages.orderItemTotal} /> <ItemPrice price={entry.totalPrice} />
      </H3>
      <SubmitButton type="button" onClick={addOrRemove}>
        <Text message={entry.addedToOrder ? messages.orderRemoveItem : messages.orderAddItem} />
      </SubmitButton>
    </>
  );

  // The venue's logo stands in when the item has no picture of its own.
  return (
    <VenueLayout
      height="25vh"
      pictures={[getAnchorImageUrl(entry.image) || getAnchorImageUrl(venue?.logo)]}
      dimsOnScroll={false}
      banner={<HealthAdvisoryBanner items={[entry]} />}
      footer={<PhoneActionBar>{actions}</PhoneActionBar>}
    >
      <VenueSheet>
        <OrderColumn $gap="1.25rem">
          <div>
            <H1 align="center" margin="0 0 0.5rem">
              {entry.name}
            </H1>
            <Body2 align="center" margin="0">
              {entry.description}
            </Body2>
          </div>
          <AddOnChoices venueId={venueId} itemId={itemId} categories={entry.addOnCategory} />
          <QuantityRow>
            <H3 component="h2" margin="0">
              <Text message={messages.orderQuantity} />
            </H3>
            <SeatStepper
              label={formatMessage(messages.orderQuantity)}
              groupLabel={formatMessage(labels.quantityButtons)}
              value={entry.quantity}
              maxSeats={MAX_QUANTITY}
              onDecrement={() => step(-1)}
              onIncrement={() => step(1)}
            />
          </QuantityRow>
          <Stack $gap="0.5rem">
            <H3 component="h2" margin="0">
              <Text message={messages.orderSpecialInstructions} />
            </H3>
            <Body3 component="label" htmlFor={notesId} margin="0">
              <Text message={messages.orderDietaryRestrictions} />
            </Body3>
            <Notes
              id={notesId}
              rows={4}
              value={entry.notes}
              onChange={({ target }) => dispatch(updateNotes({ venueId, itemId, value: target.value }))}
            />
            <AdvisoryTexts items={[entry]} />
          </Stack>
          <TabletActions>{actions}</TabletActions>
        </OrderColumn>
      </VenueSheet>
    </VenueLayout>
  );
};

export const VenueItemScreen = () => {
  const dispatch = useDispatch();
  const { venueId, itemId, menuPath } = useVenueRoute();
  const venue = useSelector((state: RootState) => venueById(state, venueId));
  const basket = useSelector((state: RootState) => venueBasket(state, venueId));
  // Until the venue has a basket, the menu lookup below yields nothing, even if the menus already
  // hold the item. An added entry needs no such lookup.
  const entry = entryOf(basket, itemId);

  // An added entry opens even when its item has left the menus, or the guest could never remove it.
  const item = useRequiredAtOpening(
    entry?.addedToOrder
      ? entry
      : basket && venue?.menus?.flatMap(({ items }) => items).find(({ id }) => id === itemId),
    menuPath,
  );
  // An entry that already has a quantity is left alone. Otherwise opening an item that is in the
  // order would start it over and lose its add-ons, notes and quantity.
  useOnOpen(() => item && !entry?.quantity && dispatch(setInitialGuestOrder({ venueId, item })));

  // A newly opened item has no quantity on its first render, so nothing is drawn until the store
  // has started the entry with a quantity of 1. This also means that `ItemDetails` can rely on a
  // filled entry.
  return item && entry?.quantity ? <ItemDetails entry={entry} venue={venue} /> : null;
};
