/** The bodies that register who pays for a guest's onboard account. */
import type {
  setCardPaymentMethodAction,
  setCoveredPassengerAction,
  setPrepaidCashPaymentMethodAction,
} from '~/core/actions/checkin';
import { FLEET_CODE } from '~/settings';
import { olciCheckin } from '~/state/checkin/checkin';
import type { RootState } from '~/state/types/root';
import { guestAt, passengerAt } from '../data/selectors';

/**
 * The payer's fields as the card and cash saves send them. `guestAt` may find nobody, but the
 * queue takes no save without a guest at its index and fails one whose guest has changed after the
 * load.
 */
const payerOf = (state: RootState, guestIndex: number) => {
  const { bookingNumber, sailingId } = olciCheckin(state);
  const guest = guestAt(state, guestIndex);
  // `guestId` joins its parts as text with a 0 before the sequence number: booking 123456, guest 2
  // and sailing 789 give `12345602789`.
  return {
    codeCo: FLEET_CODE,
    firstName: guest?.firstName,
    guestId: `${bookingNumber}0${guest?.seqNumber}${sailingId}`,
    idCheckin: passengerAt(state, guestIndex)?.idCheckin,
    lastName: guest?.lastName,
  };
};

/**
 * The spread comes before `paxSequence` and `sailingId`, so `members` can't override these two,
 * though it could override `bookingNumber`.
 */
const aboutGuest = (state: RootState, guestIndex: number, members: object) => ({
  bookingNumber: olciCheckin(state).bookingNumber,
  ...members,
  paxSequence: guestAt(state, guestIndex)?.seqNumber,
  sailingId: olciCheckin(state).sailingId,
});

export const cardPayerBody = (
  { meta: { guestIndex }, payload }: ReturnType<typeof setCardPaymentMethodAction>,
  state: RootState,
) => {
  const { creditCardName, address1, address2, nameCity, codeZip, codeCountry, codeState } =
    payload.billingInfoValues;
  // Picking the fields by name keeps whatever else the form values hold out of the request.
  const billing = { creditCardName, address1, address2, nameCity, codeZip, codeCountry, codeState };
  return {
    ...aboutGuest(state, guestIndex, { checkinPayer: { ...payerOf(state, guestIndex), ...billing } }),
    masterCardSessionId: payload.currentSessionInfo.session?.id,
  };
};

export const cashPayerBody = (
  { meta: { guestIndex } }: ReturnType<typeof setPrepaidCashPaymentMethodAction>,
  state: RootState,
) => aboutGuest(state, guestIndex, { cash: true, checkinPayer: payerOf(state, guestIndex) });

export const coveredPassengerBody = (
  { meta: { guestIndex }, payload: idCheckinPayer }: ReturnType<typeof setCoveredPassengerAction>,
  state: RootState,
) => {
  // These are the names of the guest at `guestIndex`, who is being covered. The payer is known
  // only by the id in the payload.
  const { firstName, lastName, codeCo } = payerOf(state, guestIndex);
  return aboutGuest(state, guestIndex, { checkinCovered: { idCheckinPayer, firstName, lastName, codeCo } });
};
