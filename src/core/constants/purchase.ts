/** What a line of the cart is for. */
export const CART_ITEM_TYPE_DINING = 'DINING';
export const CART_ITEM_TYPE_EXCURSION = 'EXCURSION';
export const CART_ITEM_TYPE_SPA = 'SPA';

/** What the purchase screen is asked to sell. */
export const PURCHASE_TYPE_SHOREX = 'shorex';
export const PURCHASE_TYPE_SPA = 'spa';
export const PURCHASE_TYPE_CART = 'cart';
export const PURCHASE_TYPE_DINING = 'dining';
export const PURCHASE_TYPE_EVENT = 'event';

export const REFUND_ITEM_TYPE_EXCURSION = 'EXCURSION';

/** Whether a gift card or an offer can still be used. */
export const OFFER_STATUS_ACTIVE = 'ACTIVE';
export const OFFER_STATUS_EXPIRED = 'EXPIRED';
export const OFFER_STATUS_REDEEMED = 'REDEEMED';
