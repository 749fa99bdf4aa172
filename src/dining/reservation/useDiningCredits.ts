import { useState } from 'react';
import type { PartyCredit, PartyMember } from '~/state/types/party';

type RestaurantId = string | number | undefined;

const diningCredits = ({ ssvPromoCodes }: PartyMember) =>
  ssvPromoCodes?.filter(({ ssvItemType }) => ssvItemType === 'DINING') ?? [];

const isLeft = ({ amountLeft = 0 }: PartyCredit) => amountLeft > 0;

const isFor = (restaurantId: RestaurantId) => (credit: PartyCredit) =>
  credit.restaurantIds?.some(id => String(id) === String(restaurantId));

const usableCredit = (guest: PartyMember, restaurantId: RestaurantId) =>
  diningCredits(guest).filter(isLeft).find(isFor(restaurantId));

interface CreditInputs {
  party: readonly PartyMember[];
  restaurantId: RestaurantId;
  seatCount: number;
  /** Whether the guest has ticked the box. */
  isUsed: boolean;
}

/** Who of the party can spend a dining credit at the restaurant, and who is chosen to. */
export const useDiningCredits = ({ party, restaurantId, seatCount, isUsed }: CreditInputs) => {
  const creditGuests = party.filter(guest => usableCredit(guest, restaurantId));
  const offeredIds = isUsed ? creditGuests.map(({ userID }) => userID) : [];

  // Other credit guests or another number of seats start the choice anew. A reload of the same party does not.
  const basis = `${seatCount} ${offeredIds}`;
  const [choice, setChoice] = useState({ basis, ids: offeredIds.slice(0, seatCount) });
  if (choice.basis !== basis) {
    setChoice({ basis, ids: seatCount < choice.ids.length ? [] : offeredIds.slice(0, seatCount) });
  }
  const chosen = creditGuests.filter(({ userID }) => choice.ids.includes(userID));

  const toggle = ({ userID }: PartyMember) =>
    setChoice({
      basis,
      ids: choice.ids.includes(userID) ? choice.ids.filter(id => id !== userID) : [...choice.ids, userID],
    });

  const allCredits = party.flatMap(diningCredits);
  return {
    hasAnyCredit: allCredits.some(isLeft),
    namesRestaurant: allCredits.some(isFor(restaurantId)),
    creditGuests,
    chosen,
    toggle,
    promos: chosen.map(guest => ({
      guestId: guest.userID,
      promoCode: usableCredit(guest, restaurantId)?.promoCode,
    })),
  };
};
