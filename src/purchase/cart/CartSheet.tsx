/*
 * Shows the open cart and leads it to the checkout. The store supplies the cart, the requests that
 * are waiting and whether a payment went unanswered, and these combine into isReady. That one
 * value decides whether the button appears, whether a submit is accepted and whether an empty cart
 * closes the drawer. A submit then goes either to the purchase page or straight to checkOut. Cart
 * mounts this component on opening and unmounts it on closing, so the local state starts afresh
 * each time.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { cartActions } from '~/core/actions/cart';
import { navigatePush } from '~/core/actions/navigation';
import { FORM_NAMES } from '~/core/constants/forms';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { cruiseCart } from '~/state/purchase/cart';
import { shorex72HoursWindow } from '~/state/purchase/purchaseWindows';
import type { RootState } from '~/state/types/root';
import { appWaitingV2 } from '~/state/waiting';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { DRAWER_POSITIONS } from '~/widgets/dialogs/drawerPositions';
import { ModalDrawer } from '~/widgets/dialogs/ModalDrawer';
import { Form } from '~/widgets/forms/Form';
import { focusOnMount } from '~/widgets/forms/focusInView';
import { useFormValues } from '~/widgets/forms/formState';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { Text } from '~/widgets/Text';
import { Body2, ScreenReaderOnly } from '~/widgets/typography/Typography';
import { CartBookingSummary } from '../checkout/CartBookingSummary';
import { checkOut } from '../checkout/purchaseActions';
import { TermsOfUseField } from '../checkout/TermsOfUseField';
import { UnknownOutcomeNotice } from '../checkout/UnknownOutcomeNotice';
import type { PurchaseValues } from '../checkout/validation';
import { isPaymentOutcomeUnknown, signedInContact } from '../requests';
import { useFreshPrices } from '../useFreshPrices';
import { CartItemList } from './CartItemList';
import { Cutoff72HoursNotice } from './Cutoff72HoursNotice';
import { byDrawerHeight } from './drawerHeight';
import { pricedItems } from './pricedItems';

/**
 * The form, its terms field, the sticky button and the unknown outcome of a payment are all tied
 * together by this one name.
 */
const FORM = FORM_NAMES.CART_TERMS;

type CartTerms = Pick<PurchaseValues, 'termsOfUse'>;

/**
 * These cover the drawer with the overlay and withhold the button. rereadCart is left out on
 * purpose of that effect: it only disables the button, through isReadingPrices, and the items stay
 * readable.
 */
const CART_REQUESTS = [
  cartActions.getCart.type,
  cartActions.addItemToCart.type,
  cartActions.removeItemFromCart.type,
  cartActions.purchaseCartItems.type,
];

/**
 * The doubled "&&" raises the specificity, so that these rules win over the library's own styles
 * for the paper.
 */
const Drawer = styled(ModalDrawer)({
  '& .MuiBackdrop-root.MuiModal-backdrop': { background: 'transparent' },
  '&& .MuiDrawer-paper': {
    maxWidth: theme.breakpoints.tablet,
    margin: '0 auto',
    paddingTop: 0,
    borderRadius: '1rem 1rem 0 0',
    boxShadow: '0 -4px 24px rgba(0, 0, 0, 0.3)',
    ...byDrawerHeight(height => ({ height })),
  },
});

/** The open drawer. It offers the checkout only for a cart that has been read since its last change. */
export function CartSheet({ onClose }: { onClose(): void }) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  // A missing cart reads as empty but not as current. It therefore shows the notice of a failed
  // load instead of closing the drawer.
  const { details: cart = {}, isCurrent } = useSelector(cruiseCart) ?? {};
  const isBusy = useSelector((state: RootState) => appWaitingV2(state, CART_REQUESTS));
  const isOutcomeUnknown = useSelector(isPaymentOutcomeUnknown(FORM));
  const isBilledOnboard = useSelector(shorex72HoursWindow);
  const { termsOfUse } = useFormValues<CartTerms>(FORM);
  // Counts the accepted presses. The number is the key of the terms error, so a second press
  // without consent mounts the message anew and focusOnMount moves the focus to it again.
  const [presses, setPresses] = useState(0);

  // Whoever opens the cart has it read already.
  const isReadingPrices = useFreshPrices(
    hasReturned => hasReturned && dispatch(cartActions.rereadCart()),
    cartActions.rereadCart.type,
  );

  const itemCount = pricedItems(cart).length;
  const isEmpty = itemCount === 0;
  // After a lost answer the drawer stays to say so, also when the cart turns out to be empty.
  const isReady = isCurrent && !isBusy && !isOutcomeUnknown;
  // Cart passes a new function on each render. The effect event calls the latest one without
  // making it a dependency of the effect below.
  const close = useEffectEvent(onClose);
  // Removing the last item ends here: once the cart has been read again and has no items, the
  // drawer closes itself. While the read is under way isReady is false, so an outdated count
  // closes nothing.
  useEffect(() => {
    if (isReady && isEmpty) close();
  }, [isReady, isEmpty]);

  const complete = () => {
    // The form stays mounted while the button is withheld, so a submit has to meet the same
    // conditions here.
    if (!isReady || isEmpty) return;
    // Counted before the terms are checked, since the error needs at least one press to show.
    setPresses(presses + 1);
    if (!termsOfUse) return;
    // Read at the moment of the press, so that checkOut gets the state as it is then and not as of
    // the last render.
    const state = store.getState();
    // A total of 12.5 outside the 72-hour window goes to the purchase page, with this cart in the
    // navigation state. A total of 0, or any total inside the window, needs no such page and is
    // checked out at once.
    dispatch(
      cart.nonGlacenTotal && !isBilledOnboard
        ? navigatePush({ pathname: '/purchase', state: { type: 'cart', payload: { cartDetails: cart } } })
        : checkOut(cart, FORM, state, { userContactInfo: signedInContact(state) }),
    );
  };

  // Focus may leave the drawer because the button that closes it stands outside. It is not
  // restored on closing, since Cart then moves it to the page's title.
  return (
    <Drawer
      open
      position={DRAWER_POSITIONS.BOTTOM}
      title={formatMessage(messages.myCart)}
      displayCloseButton={false}
      transitionDuration={0}
      disableEnforceFocus
      disableRestoreFocus
      stickyButton={
        isReady
          ? { label: formatMessage(messages.completeTransaction), form: FORM, disabled: isReadingPrices }
          : undefined
      }
      onButtonPress={onClose}
    >
      <LoadingOverlay display={isBusy} />
      <ScreenReaderOnly role="status">
        <Text message={messages.cartButtonLabel} values={{ itemCount }} />
      </ScreenReaderOnly>
      <UnknownOutcomeNotice form={FORM} />
      {!isCurrent && !isBusy && <LoadFailedNotice onRetry={() => dispatch(cartActions.getCart())} />}
      {!isEmpty && <CartBookingSummary cart={cart} />}
      <Cutoff72HoursNotice />
      <Form<CartTerms> form={FORM} initialValues={{ termsOfUse: false }} onSubmit={complete}>
        <TermsOfUseField form={FORM} />
        {presses > 0 && !termsOfUse && (
          <Body2
            key={presses}
            ref={focusOnMount}
            tabIndex={-1}
            color="error"
            margin="0"
            style={{ outline: 'none' }}
          >
            <Text message={messages.agreeToTermsToProceed} />
          </Body2>
        )}
      </Form>
      <CartItemList cart={cart} />
    </Drawer>
  );
}
