/*
 * Answers from the store whether anyone in the party holds a promotional credit of the wanted
 * kind, and answers no when the feature is off or the guest is sailing.
 */
import { PURCHASE_TYPE_DINING, PURCHASE_TYPE_SHOREX } from '~/core/constants/purchase';
import { userInfoPartyPrecruise } from '~/state/account/account';
import { isFeatureOn } from '~/state/app';
import { userIsSailing } from '~/state/featureState';
import type { RootState } from '~/state/types/root';

export interface CreditKind {
  /** Without it, credits of both kinds count. */
  type?: typeof PURCHASE_TYPE_DINING | typeof PURCHASE_TYPE_SHOREX;
  /** The restaurant at which a dining credit has to be good. */
  secondaryFlowId?: string | number;
}

export const hasPromotionalCredit = (state: RootState, { type, secondaryFlowId }: CreditKind): boolean => {
  if (!isFeatureOn('PROMOTIONS')(state) || userIsSailing(state)) return false;
  const party = userInfoPartyPrecruise(state);
  const forDining = party.some(({ diningCount }) => diningCount);
  const forExcursions = party.some(({ shorexCount }) => shorexCount);
  if (type === PURCHASE_TYPE_SHOREX) return forExcursions;
  if (type !== PURCHASE_TYPE_DINING) return forDining || forExcursions;
  // Members without codes and codes without restaurants contribute an empty list, so neither
  // interrupts the flattening.
  const restaurantIds = party.flatMap(
    ({ ssvPromoCodes }) => ssvPromoCodes?.flatMap(code => code.restaurantIds ?? []) ?? [],
  );
  // Both ids are compared as text because either may be a number: 21 matches '21'.
  return forDining && restaurantIds.some(id => String(id) === String(secondaryFlowId));
};
