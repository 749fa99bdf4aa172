import { roundToCents, sumOf, toNumberOrZero } from '~/core/helpers/numbers';
import type { AddOn, Basket, BasketItem, MenuItem, OrderDetails, VenueMenu } from '~/state/types/ordering';

export const MAX_QUANTITY = 9;
export const MAX_NOTES_LENGTH = 140;

/** An add-on's price, cut to whole cents. `toFixed` keeps 1.15, which is 114.999… cents in binary, at 1.15. */
export const addOnPrice = ({ price }: Pick<AddOn, 'price'>) =>
  Math.trunc(Number((toNumberOrZero(price) * 100).toFixed(6))) / 100;

const selectedAddOns = ({ addOnCategory = [] }: MenuItem) =>
  addOnCategory.flatMap(({ addons = [] }) => addons.filter(({ selected }) => selected));

export const totalsOf = (entry: BasketItem) => {
  const addOnTotal = roundToCents(sumOf(selectedAddOns(entry), addOnPrice));
  return { addOnTotal, totalPrice: roundToCents(((entry.price ?? 0) + addOnTotal) * entry.quantity) };
};

/** The entry of an item that the guest opens. A hidden add-on is never selected: it could not be taken off. */
export const openedEntry = (item: MenuItem): BasketItem => {
  const addOnCategory = (item.addOnCategory ?? []).map(category => ({
    ...category,
    addons: category.addons?.map(addOn => ({
      ...addOn,
      selected: Boolean(addOn.default === true && addOn.active && category.active),
    })),
  }));
  const entry = { ...item, addOnCategory, quantity: 1, notes: '', addedToOrder: false };
  return { ...entry, ...totalsOf(entry) };
};

const newBasketEntry = (item: MenuItem): BasketItem => {
  const { id, name, healthAdvisory, serviceChargeAdvisory, toGoCupAdvisory } = item;
  return { id, name, notes: '', quantity: 0, healthAdvisory, serviceChargeAdvisory, toGoCupAdvisory };
};

/** A basket with a fresh entry for each item of the menus. Of two items with one id, the first counts. */
export const buildOrderBasket = (menus: readonly VenueMenu[]): Basket => {
  const entries = new Map<string, BasketItem>();
  for (const item of menus.flatMap(({ items }) => items)) {
    if (!entries.has(item.id)) entries.set(item.id, newBasketEntry(item));
  }
  return Object.fromEntries(entries);
};

export const toOrderDetails = (entries: readonly BasketItem[]): OrderDetails => ({
  items: entries.map(entry => ({
    ...entry,
    addOns: selectedAddOns(entry).map(({ id, name, price }) => ({
      itemAddOnId: id,
      itemAddOnName: name,
      itemAddOnPrice: price,
    })),
  })),
  totalPrice: roundToCents(sumOf(entries, ({ totalPrice }) => totalPrice)),
});
