import { createAction } from '@reduxjs/toolkit';
import type { GatewayInfo } from '~/state/types/app';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/** The payment gateway's settings. */
export const getGatewayInfo = createAction('mastercardGateway/getGatewayInfo');
export const saveGatewayInformation = defineAction(
  ACTION_TYPES.SAVE_GATEWAY_INFORMATION,
  (info: GatewayInfo) => ({ info }),
);

/** What the guest has bought for the next booking. */
export const fetchPurchasesAction = createAction('purchasing/fetchPurchases');

export const purchaseCartItemsSuccess = createAction<unknown>('cart/purchaseCartItemsSuccess');

/** One purchase with a card: `data` is the gateway's answer, the other fields go to the confirmation. */
interface CardPurchase {
  data: unknown;
  confirmedGuests: readonly unknown[];
  totalPrice: number;
  billingInfoValues: Readonly<Record<string, unknown>>;
}
export const purchasePreCruiseExcursionAction = defineAction(
  ACTION_TYPES.PURCHASE_PRE_CRUISE_EXCURSION,
  (purchase: CardPurchase & { excursion: unknown }) => purchase,
);
export const purchasePreCruiseExcursionSuccess = defineAction(
  ACTION_TYPES.PURCHASE_PRE_CRUISE_EXCURSION_SUCCESS,
  (response: unknown) => ({ response }),
);

export const purchasePreCruiseCartItem = defineAction(
  ACTION_TYPES.PURCHASE_PRE_CRUISE_CART_ITEM,
  (
    purchase: CardPurchase & {
      items: readonly SpaPurchaseItem[];
      treatment: unknown;
      prospectiveTreatment: unknown;
    },
  ) => purchase,
);
export const purchasePreCruiseDiningCart = defineAction(
  ACTION_TYPES.PURCHASE_PRE_CRUISE_DINING_CART,
  (
    purchase: CardPurchase & {
      items: readonly DiningPurchaseItem[];
      restaurant: unknown;
      prospectiveRestaurant: unknown;
    },
  ) => purchase,
);
/** Both answer every purchase of a spa treatment or a meal. */
export const purchasePreCruiseCartItemSuccess = defineAction(
  ACTION_TYPES.PURCHASE_PRE_CRUISE_CART_ITEM_SUCCESS,
  (response: unknown) => ({ response }),
);
export const purchasePreCruiseCartItemError = defineAction(ACTION_TYPES.PURCHASE_PRE_CRUISE_CART_ITEM_ERROR);

export interface SpaPurchaseItem {
  type: 'SPA';
  guestId: string;
  itemId?: string | number;
  treatmentId: string;
  serviceDate: string;
  categoryId?: string | number;
}

export interface DiningPurchaseItem {
  type: 'DINING';
  restaurantCode: string;
  restaurantId?: string | number;
  guestId: string;
  blockId?: string | number;
  id?: string | number;
  itemId?: string | number;
  serviceDate: string;
  quantity: number;
  wheelchairs?: number;
}

/** A table at a restaurant where every dish is paid aboard. */
export const aLaCartePurchaseAction = createAction(
  'purchasing/aLaCartePurchase',
  (
    confirmedGuests: readonly unknown[],
    items: readonly DiningPurchaseItem[],
    restaurant: unknown,
    prospectiveRestaurant: unknown,
  ) => ({ payload: { confirmedGuests, items, restaurant, prospectiveRestaurant } }),
);
