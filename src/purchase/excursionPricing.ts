import { toNumberOrZero } from '~/core/helpers/numbers';
import type { PartyMember } from '~/state/types/party';
import type { ShorexDeparture, ShorexPricingImpactors } from '~/state/types/shorex';
import { SHOREX_PRICE_TYPES, type ShorexPriceType } from './priceTypes';

const { ADULT, CHILD, CHILD_COMPLIMENTARY, COMPLIMENTARY, PARTY, PERSON } = SHOREX_PRICE_TYPES;

/** Both amounts are NaN when the departure lacks the price. */
export interface ExcursionPrice {
  finalPrice: number;
  /** The price before a promotion or a discount. */
  originalPrice: number;
  uiType: ShorexPriceType;
  isComplimentary: boolean;
}

interface PricedExcursion {
  departure: Omit<ShorexDeparture, 'dateDprt' | 'timeDprt'>;
  pricingImpactors?: ShorexPricingImpactors;
}

/** What a tour costs this guest's party: one price for everybody, or the adults' and then the children's. */
export function getExcursionPricing({
  excursion: { departure, pricingImpactors },
  user,
}: {
  excursion: PricedExcursion;
  user?: Pick<PartyMember, 'shorexDiscountPercentage'> | null;
}): { isPartyPrice: boolean; pricingInfoArray: readonly ExcursionPrice[] } {
  const isPartyPrice = Boolean(pricingImpactors?.priceIsPerEquipment);
  const donation = pricingImpactors?.unescoDonationAmount ?? 0;
  const discount = pricingImpactors?.eligibleForDiscount ? (user?.shorexDiscountPercentage ?? 0) / 100 : 0;

  const entry = (age: 'adult' | 'child', uiType: ShorexPriceType): ExcursionPrice => {
    const price = departure[`${age}Price`] ?? Number.NaN;
    const hasPromo = departure[`${age}PromoPriceAvailable`];
    // Discount and donation apply only where the server says nothing about a promotion, not even "none".
    const amounts =
      hasPromo === undefined
        ? { finalPrice: price * (1 - discount) + donation, originalPrice: price + donation }
        : {
            finalPrice: hasPromo ? (departure[`${age}PromoPrice`] ?? Number.NaN) : price,
            originalPrice: price,
          };
    return { ...amounts, uiType, isComplimentary: uiType === CHILD_COMPLIMENTARY };
  };

  const entries = (): ExcursionPrice[] => {
    const { adultPrice, childPrice } = departure;
    if (adultPrice === 0)
      return [{ finalPrice: 0, originalPrice: 0, uiType: COMPLIMENTARY, isComplimentary: true }];
    if (isPartyPrice || adultPrice === childPrice) return [entry('adult', isPartyPrice ? PARTY : PERSON)];
    return [entry('adult', ADULT), entry('child', childPrice === 0 ? CHILD_COMPLIMENTARY : CHILD)];
  };

  return { isPartyPrice, pricingInfoArray: entries() };
}

/** The price code of an age code: "A" for adults, "C" for everybody else. */
export const toPriceCode = (ageCode?: string) =>
  ['A', 'AD'].includes(ageCode?.toUpperCase() ?? '') ? 'A' : 'C';

/** The prefix of a cart item's price fields: `adultPrice`, `childPromoPrice` and so on. */
export const pricePrefixOf = (priceCode?: string) => (toPriceCode(priceCode) === 'A' ? 'adult' : 'child');

export interface ShorexPricing {
  /** The price of everybody, or that of adults and that of children. */
  pricingInfoArray: readonly { finalPrice: number }[];
}

/** A price that the departure lacks counts as 0, which leaves it out of a total. */
export const getGuestShorexPrice = (
  { ageCode }: Pick<PartyMember, 'ageCode'>,
  { pricingInfoArray: [price, childPrice] }: ShorexPricing,
) => toNumberOrZero((toPriceCode(ageCode) === 'C' && childPrice ? childPrice : price)?.finalPrice);
