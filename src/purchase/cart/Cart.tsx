import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getPrecruisePartyAction } from '~/core/actions/bookings';
import { cartActions } from '~/core/actions/cart';
import { focusPageTitle } from '~/core/helpers/page';
import { cruiseCartDetails } from '~/state/purchase/cart';
import { shownLocation } from '~/state/router';
import { nextBookingNumber } from '../requests';
import { AddedToCartModal } from './AddedToCartModal';
import { CartButton } from './CartButton';
import { CartSheet } from './CartSheet';
import { pricedItems } from './pricedItems';

const PURCHASE_PATHS = /^\/purchase(\/|$)/i;

/** The cart's button, its drawer, and the modal that follows an addition. */
export function Cart() {
  const dispatch = useDispatch();
  const count = pricedItems(useSelector(cruiseCartDetails)).length;
  const bookingNumber = useSelector(nextBookingNumber);
  const path = useSelector(shownLocation)?.pathname ?? '';
  // The drawer remembers the path on which it was opened, so that any navigation closes it.
  const [openedOn, setOpenedOn] = useState<string>();
  const isOpen = openedOn === path;
  if (openedOn !== undefined && !isOpen) setOpenedOn(undefined);

  // The cart may have been filled on another phone, or before this sign-in.
  useEffect(() => {
    if (bookingNumber) dispatch(cartActions.getCart());
  }, [dispatch, bookingNumber]);

  const open = () => {
    dispatch(cartActions.getCart());
    dispatch(getPrecruisePartyAction());
    setOpenedOn(path);
  };
  const close = () => {
    setOpenedOn(undefined);
    focusPageTitle();
  };

  return (
    <>
      <AddedToCartModal onGoToCart={open} />
      {isOpen && <CartSheet onClose={close} />}
      {count > 0 && !PURCHASE_PATHS.test(path) && (
        <CartButton count={count} isDrawerOpen={isOpen} onClick={isOpen ? close : open} />
      )}
    </>
  );
}
