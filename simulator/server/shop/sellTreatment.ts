/*
 * Finds the treatment and then its slot on the booking's voyage, and offers that slot for one
 * guest at the slot's own price. The offer and the schedule item share the same date and time.
 */
import { findTreatment, isSold, slotsOf } from '../../world/spa';
import type { Seller } from './sellers';

/** Sells one slot. The item's treatment and day must be those of the slot. */
export const sellTreatment: Seller = ({ itemId, treatmentId, serviceDate }, { world, booking, guest }) => {
  const treatment = findTreatment(treatmentId);
  const slot = treatment && slotsOf(treatment, booking.voyage).find(({ resHoldId }) => resHoldId === itemId);
  // A prefix is enough, so a service date that also carries a time still matches.
  if (!slot || !String(serviceDate).startsWith(slot.date)) return undefined;
  const { name, minutes, summary } = treatment;
  const { date, resHoldId, startTime, price } = slot;
  // The start time may lack its leading zero: 830 becomes "0830" and then "08:30".
  const time = String(startTime).padStart(4, '0').replace(/^\d\d/, '$&:');
  const guests = [guest.userID];
  const data = {
    serviceId: resHoldId,
    name,
    serviceDate: date,
    serviceTime: time,
    duration: minutes,
    bookedUsers: guests,
    description: summary,
  };
  return {
    name,
    start: `${date}T${time}`,
    minutes,
    price,
    placesLeft: isSold(world.schedule, resHoldId) ? 0 : 1,
    book: () => world.schedule.push({ type: 'SPA', date, guests, data }),
  };
};
