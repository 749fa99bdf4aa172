import { cartActions } from '~/core/actions/cart';
import { navigatePush } from '~/core/actions/navigation';
import { FORM_NAMES } from '~/core/constants/forms';
import { CART_ITEM_TYPE_SPA, PURCHASE_TYPE_SPA } from '~/core/constants/purchase';
import { parseIsoUtc } from '~/core/helpers/dates';
import { messages } from '~/messages/messages';
import type { TreatmentDay, TreatmentSlot } from '~/state/purchase/spa';
import type { PartyMember } from '~/state/types/party';
import type { SpaPurchase } from '~/state/types/purchase';
import type { SpaItem } from '~/state/types/schedule';
import { spaPath } from '../addresses';

export const FORM = FORM_NAMES.BOOK_TREATMENT;

/** The slot as it was when the guest chose it, or null while no time is chosen. */
export type ChosenSlot = Pick<TreatmentSlot, 'resHoldId' | 'serviceTime'> | null;

export interface BookingValues {
  guestPicker: PartyMember | null;
  treatmentPicker: ChosenSlot;
}

export const validateTreatmentPicker = ({ treatmentPicker = null }: Partial<BookingValues>) =>
  treatmentPicker === null ? { treatmentPicker: messages.noTimeSelected } : {};

type Appointment = Pick<SpaItem, 'serviceDate' | 'serviceTime' | 'duration'>;

/** Both ends are NaN when the start cannot be read. */
const spanOf = ({ serviceDate, serviceTime, duration = 0 }: Appointment) => {
  const start = parseIsoUtc(`${serviceDate}T${serviceTime}`).toMillis();
  return { start, end: start + duration * 60_000 };
};

/** Appointments that only touch do not overlap, nor does one without a readable start. */
export const spaAppointmentsOverlap = (one: Appointment, other: Appointment) => {
  const [a, b] = [spanOf(one), spanOf(other)];
  return a.start < b.end && b.start < a.end;
};

/** The chosen slot as the day offers it now. A newer reply may have the same time under another id. */
export const currentSlot = (day: TreatmentDay | undefined, chosen: ChosenSlot | undefined) => {
  const atThatTime = day?.timeSlots.filter(({ serviceTime }) => serviceTime === chosen?.serviceTime) ?? [];
  return atThatTime.find(({ resHoldId }) => resHoldId === chosen?.resHoldId) ?? atThatTime[0];
};

/** The chosen slot in the form that a purchase needs. */
export const chosenAppointment = (day: TreatmentDay | undefined, chosen: ChosenSlot | undefined) => {
  const slot = currentSlot(day, chosen);
  if (!slot?.serviceTime || !day?.serviceDate || !day.serviceDateTime) return undefined;
  return {
    slot,
    selectedDate: day.serviceDateTime,
    prospectiveTreatment: {
      duration: slot.guestDuration,
      serviceDate: day.serviceDate,
      serviceTime: slot.serviceTime,
    },
  };
};

export const addToCart = ({ user, slot, treatment, categoryId, selectedDate }: SpaPurchase) =>
  cartActions.addItemToCart({
    data: [
      {
        guestId: user.userID,
        itemId: slot.resHoldId,
        valid: true,
        type: CART_ITEM_TYPE_SPA,
        treatmentId: treatment.id,
        categoryId,
        serviceDate: selectedDate,
      },
    ],
    form: FORM,
    redirectUrl: spaPath(),
  });

export const openCardForm = (payload: SpaPurchase) =>
  navigatePush({ pathname: '/purchase', state: { type: PURCHASE_TYPE_SPA, payload } });
