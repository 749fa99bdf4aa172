/*
 * Defines the check-in steps and works out from the state which of them each guest has completed.
 * The step list gives the overview and the guest cards their order, labels and icons, and the
 * cards their routes. Its keys also type the completion flags, so a new step does not compile
 * until guestCheckins sets a flag for it.
 */
import { formatFullName } from '~/core/helpers/text';
import { messages } from '~/messages/messages';
import { olciCheckinGuests } from '~/state/checkin/checkin';
import type { CheckInGuest } from '~/state/types/checkIn';
import type { RootState } from '~/state/types/root';
import { coveringPayerOf, emergencyContactOf, ownPayerOf } from '../data/selectors';

/** The six steps in their fixed order. `segment` is the step's route below the guest's path. */
export const CHECKIN_STEPS = [
  {
    key: 'cruiseContract',
    label: messages.cruiseContract,
    segment: 'cruiseContract',
    icon: 'OLCIBarVerification',
  },
  { key: 'guestInfo', label: messages.OLCIGuestInfo, segment: 'guestInformation', icon: 'OLCIBarUser' },
  { key: 'travelDocs', label: messages.OLCITravelDocs, segment: 'travelDocument', icon: 'OLCICardDoc' },
  {
    key: 'flightDetails',
    label: messages.OLCIFlightDetails,
    segment: 'flightDetails',
    icon: 'OLCICardFlight',
  },
  {
    key: 'emergencyContact',
    label: messages.OLCIEmergencyContact,
    segment: 'emergencyContact',
    icon: 'OLCICardContact',
  },
  {
    key: 'paymentMethod',
    label: messages.OLCIPaymentMethod,
    segment: 'paymentMethod',
    icon: 'OLCICardWallet',
  },
] as const;

export interface GuestCheckin {
  /**
   * The guest's position in the check-in record, from 0. Routes and the contact and payer
   * selectors use the same index.
   */
  guestIndex: number;
  name: string;
  complete: Record<(typeof CHECKIN_STEPS)[number]['key'], boolean>;
}

const hasGuestInformation = ({
  addresses,
  countryOfResidence,
  nationality,
  eref,
  middleName,
}: CheckInGuest) => {
  // Only the first address and its first phone count. Without an address, all of these are
  // undefined and the step is open.
  const { street1, city, stateCode, zipCode, countryCode, phones } = addresses?.[0] ?? {};
  const address = [street1, city, stateCode, zipCode, countryCode, phones?.[0]?.number];
  // One empty value leaves the step open. The second address line and second phone are optional in
  // the form and so not asked for here. A guest without a middle name still passes, since the form
  // saves "NMN" for it.
  return [...address, countryOfResidence?.code, nationality?.code, eref, middleName].every(Boolean);
};

/** Every guest of the booking, with the steps that are complete. */
export const guestCheckins = (state: RootState): readonly GuestCheckin[] =>
  olciCheckinGuests(state).map((guest, guestIndex) => ({
    guestIndex,
    name: formatFullName({ firstName: guest.firstName, lastName: guest.lastName }),
    complete: {
      // The document has no field that records the contract.
      cruiseContract: false,
      guestInfo: hasGuestInformation(guest),
      travelDocs: Boolean(guest.immigrationDocInfos?.length),
      flightDetails: Boolean(guest.transportations?.length),
      emergencyContact: Boolean(emergencyContactOf(state, guestIndex)),
      paymentMethod: Boolean(ownPayerOf(state, guestIndex) ?? coveringPayerOf(state, guestIndex)),
    },
  }));

/** For `useSelector`: the list changes only with the document. */
export const isSameCheckins = (one: readonly GuestCheckin[], other: readonly GuestCheckin[]) =>
  JSON.stringify(one) === JSON.stringify(other);
