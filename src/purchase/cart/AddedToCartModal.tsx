/*
 * Shows a dialog after an addition to the cart, with the added item and a few suggestions. The
 * cart's hasJustAdded flag in the store opens it, and closing dispatches an action instead of
 * setting local state. Opening also reads the restaurants' availability again, and a spinner
 * stands in for the content while that read or the cart's own is waiting. The content is therefore
 * mounted, and its suggestions computed, once the reads are over.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { cartActions } from '~/core/actions/cart';
import { refreshRestaurantAvailability } from '~/core/actions/dining';
import { navigatePush } from '~/core/actions/navigation';
import { fullDate } from '~/core/helpers/dates';
import { formatServiceTime } from '~/core/helpers/shorexTexts';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { createSelector } from '~/state/createSelector';
import { cruiseCart } from '~/state/purchase/cart';
import type { RootState } from '~/state/types/root';
import { appWaitingV2 } from '~/state/waiting';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { DialogModal } from '~/widgets/dialogs/DialogModal';
import { InlineSpinner } from '~/widgets/overlays/Spinner';
import { Text } from '~/widgets/Text';
import { Body1, Body2, Body3, H3, ScreenReaderOnly } from '~/widgets/typography/Typography';
import { LabeledLine } from '../LabeledLine';
import { PurchasePicture } from '../PurchasePicture';
import { Cutoff72HoursNotice } from './Cutoff72HoursNotice';
import { lastAddition } from './suggestions';

/**
 * The content depends on both reads: the cart supplies the added item, and the availability
 * decides which restaurants may be suggested.
 */
const LOADS = [cartActions.getCart.type, refreshRestaurantAvailability.type];

/**
 * lastAddition needs the whole state, so the root state is the one input. The result is kept while
 * that state is the same object, and computed again after a change anywhere in it.
 */
const addition = createSelector([(state: RootState) => state], lastAddition);

const Content = styled('div')({ display: 'grid', gap: '1rem', textAlign: 'center' });
const Cards = styled('div')({ display: 'flex', justifyContent: 'center', alignItems: 'start', gap: '1rem' });
const Card = styled('button')({ ...bareButton, flex: '0 1 50%', minWidth: 0 });
const Picture = styled(PurchasePicture)({ height: '10vh', marginBottom: '0.375rem' });

function Addition({ onClose, onGoToCart }: { onClose(): void; onGoToCart(): void }) {
  const dispatch = useDispatch();
  const { item, suggestions } = useSelector(addition);
  // The dialog opens on a flag in the store and not on the path, so it is closed explicitly before
  // the navigation.
  const goTo = (path: string) => {
    onClose();
    dispatch(navigatePush(path));
  };
  // The order matters: Cart passes its open function as onGoToCart, and that dispatches getCart,
  // which is one of LOADS. If the dialog were still open then, it would turn into a spinner over
  // the drawer.
  const goToCart = () => {
    onClose();
    onGoToCart();
  };
  return (
    <Content>
      <Cutoff72HoursNotice />
      <H3 component="h1" margin="0">
        <Text message={messages.addedToYourCart} />
      </H3>
      {item?.name && item.serviceDate && (
        <div>
          <Body1 bold margin="0 0 0.25rem">
            {item.name}
          </Body1>
          <LabeledLine label={messages.date}>{fullDate(item.serviceDate)}</LabeledLine>
          <LabeledLine label={messages.time}>{formatServiceTime(item.serviceDate)}</LabeledLine>
        </div>
      )}
      {suggestions.length > 0 && (
        <div>
          <Body2 bold margin="0 0 0.5rem">
            <Text message={messages.youMightEnjoy} />:
          </Body2>
          <Cards>
            {suggestions.map(({ name, image, path }) => (
              <Card key={path} type="button" onClick={() => goTo(path)}>
                <Picture $image={image} />
                <Body3 component="span">{name}</Body3>
              </Card>
            ))}
          </Cards>
        </div>
      )}
      <Button type="button" kind={BUTTON_KINDS.PRIMARY_CTA} buttonWidth="100%" onClick={goToCart}>
        <Text message={messages.goToCart} />
      </Button>
    </Content>
  );
}

/** Confirms each addition to the cart, and suggests more. */
export function AddedToCartModal({ onGoToCart }: { onGoToCart(): void }) {
  const dispatch = useDispatch();
  // Without a cart there is nothing to confirm, so a missing cart counts as closed.
  const isOpen = useSelector((state: RootState) => cruiseCart(state)?.hasJustAdded ?? false);
  const isLoading = useSelector((state: RootState) => appWaitingV2(state, LOADS));
  const close = () => dispatch(cartActions.closeAddedToCart());

  // Only restaurants with room are suggested.
  useEffect(() => {
    // This read happens at mount, whether or not the dialog is open.
    dispatch(refreshRestaurantAvailability());
  }, [dispatch]);
  // Tables may have gone since the mount, so each change of isOpen to true asks again. The change
  // back to false dispatches nothing.
  useEffect(() => {
    if (isOpen) dispatch(refreshRestaurantAvailability());
  }, [dispatch, isOpen]);

  return (
    <DialogModal open={isOpen} onClose={close} contentLabel={formatMessage(messages.addedToYourCart)}>
      <div aria-live="assertive">
        {isLoading ? (
          <>
            <InlineSpinner />
            <ScreenReaderOnly>
              <Text message={messages.loading} />
            </ScreenReaderOnly>
          </>
        ) : (
          <Addition onClose={close} onGoToCart={onGoToCart} />
        )}
      </div>
    </DialogModal>
  );
}
