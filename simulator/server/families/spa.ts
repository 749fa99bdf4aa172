/*
 * Leads a guest from the spa categories to the treatments in one and then to its free times. The
 * category's `apiKey` and the treatment's id link one step to the next. Times are derived from the
 * voyages by `slotsOf`, and those already sold according to the schedule are left out.
 */
import { findTreatment, isSold, lowestPrice, SPA_CATEGORIES, slotsOf } from '../../world/spa';
import { createFamily, findBooking, Refusal, signedIn } from '../family';

const CONTRACT_TERMS =
  'Guests must be 18 or older. A service charge is included in the price.\nYou can cancel free of charge until 24 hours before your appointment.';

export const spa = createFamily()
  .get('/categories/companyCode/:fleet/shipCode/:ship/booking/:booking', c => {
    signedIn(c);
    // Called only for its refusal: an unknown booking number ends in 404.
    findBooking(c.var.world, c.req.param('booking'));
    return c.json(SPA_CATEGORIES.map(({ apiKey, title }) => ({ categoryId: apiKey, categoryName: title })));
  })

  .get('/treatments/companyCode/:fleet/booking/:booking/categoryId/:category', c => {
    signedIn(c);
    const { voyage } = findBooking(c.var.world, c.req.param('booking'));
    // An unknown category gives an empty list, not an error.
    const category = SPA_CATEGORIES.find(({ apiKey }) => apiKey === c.req.param('category'));
    return c.json(
      (category?.treatments ?? []).map(treatment => ({
        treatmentId: treatment.id,
        name: treatment.name,
        description: treatment.description,
        guestDuration: treatment.minutes,
        lowestPriceAvailable: lowestPrice(treatment),
        contractTerms: CONTRACT_TERMS,
        shipCode: voyage.shipCode,
      })),
    );
  })

  .get(
    '/treatmentAvailability/companyCode/:fleet/shipCode/:ship/treatmentId/:id/startDate/:start/endDate/:end',
    c => {
      signedIn(c);
      const { voyages, schedule } = c.var.world;
      const { ship, id, start, end } = c.req.param();
      const treatment = findTreatment(id);
      if (!treatment) throw new Refusal(404, 'PORTA-9998', 'There is no such treatment.');
      // Dates without dashes compare as text in calendar order, and both ends count. With start
      // 20300105 and end 20300107, "2030-01-07" becomes "20300107" and is included.
      const isAskedFor = (date: string) =>
        start <= date.replaceAll('-', '') && date.replaceAll('-', '') <= end;
      const free = Object.values(voyages)
        .filter(({ shipCode }) => shipCode === ship)
        .flatMap(voyage => slotsOf(treatment, voyage))
        .filter(({ date, resHoldId }) => isAskedFor(date) && !isSold(schedule, resHoldId));
      return c.json(
        [...new Set(free.map(({ date }) => date))].map(day => ({
          date: `${day}T00:00:00Z`,
          timeSlots: free.flatMap(({ date, ...slot }) => (date === day ? [slot] : [])),
        })),
      );
    },
  );
