/*
 * Lists the cart's items as cards, after joining the priced cart with the lines and the party from
 * the store, which cartRows needs to tell which credits apply.
 */
import { useSelector } from 'react-redux';
import { userInfoPartyPrecruise } from '~/state/account/account';
import { cruiseCartItems } from '~/state/purchase/cart';
import type { PricedCart } from '~/state/types/cart';
import { styled } from '~/theme/styled';
import { PlainList } from '~/widgets/lists/PlainList';
import { CartItemCard } from './CartItemCard';
import { cartRows } from './cartRows';

const List = styled(PlainList)({ display: 'grid', gap: '1rem' });

export function CartItemList({ cart }: { cart: PricedCart }) {
  // The lines may be absent, and an empty list makes cartRows judge the dining credits by the cart
  // alone.
  const rows = cartRows(cart, useSelector(cruiseCartItems) ?? [], useSelector(userInfoPartyPrecruise));
  return (
    <List>
      {rows.map(row => (
        <CartItemCard key={row.item.cartItemId} {...row} />
      ))}
    </List>
  );
}
