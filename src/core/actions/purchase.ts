import { createAction } from '@reduxjs/toolkit';
import type { GatewayInfo } from '~/state/types/app';
import type {
  BillingValues,
  DiningPurchase,
  ExcursionPurchaseLine,
  PurchaseGuest,
  SessionUpdate,
  ShorexPurchase,
  SpaPurchase,
} from '~/state/types/purchase';
import type { FormName } from '../constants/forms';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/** The payment gateway's settings. */
export const getGatewayInfo = createAction('mastercardGateway/getGatewayInfo');
/** Skips the throttle, because each opening of a card form needs a new session. */
export const renewGatewayInfo = createAction('mastercardGateway/renewGatewayInfo');
export const saveGatewayInformation = defineAction(
  ACTION_TYPES.SAVE_GATEWAY_INFORMATION,
  (info: GatewayInfo) => ({ info }),
);

/** What the guest has bought for the next booking. */
export const fetchPurchasesAction = createAction('purchasing/fetchPurchases');

/** A payment got no answer, so the guest may or may not have paid. The payload is its form, if that is still open. */
export const paymentOutcomeUnknown = createAction(
  'purchasing/paymentOutcomeUnknown',
  (form: FormName | null) => ({ payload: form, meta: { lostAt: Date.now() } }),
);

/** One purchase with a card: `data` is the gateway's answer, the other fields go to the confirmation. */
type CardPurchase<Guest = PurchaseGuest> = {
  data: SessionUpdate;
  confirmedGuests: readonly Guest[];
  totalPrice: number;
  billingInfoValues: BillingValues;
};
export const purchasePreCruiseExcursionAction = defineAction(
  ACTION_TYPES.PURCHASE_PRE_CRUISE_EXCURSION,
  (purchase: CardPurchase<ExcursionPurchaseLine> & Pick<ShorexPurchase, 'excursion'>) => purchase,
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
      treatment: SpaPurchase['treatment'];
      prospectiveTreatment: SpaPurchase['prospectiveTreatment'];
    },
  ) => purchase,
);
export const purchasePreCruiseDiningCart = defineAction(
  ACTION_TYPES.PURCHASE_PRE_CRUISE_DINING_CART,
  (
    purchase: CardPurchase & {
      items: readonly DiningPurchaseItem[];
      restaurant: DiningPurchase['restaurant'];
      prospectiveRestaurant: DiningPurchase['prospectiveRestaurant'];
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
    confirmedGuests: readonly PurchaseGuest[],
    items: readonly DiningPurchaseItem[],
    restaurant: DiningPurchase['restaurant'],
    prospectiveRestaurant: DiningPurchase['prospectiveRestaurant'],
  ) => ({ payload: { confirmedGuests, items, restaurant, prospectiveRestaurant } }),
);
