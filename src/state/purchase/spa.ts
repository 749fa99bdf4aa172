import { parseDateUtc, parseIsoUtc } from '~/core/helpers/dates';
import { priceOf } from '~/core/helpers/priceTexts';
import { nextUpcomingBooking } from '../account/bookings';
import { createSelector } from '../createSelector';
import { cruise } from '../cruise';
import { NO_ENTRIES, NO_ITEMS } from '../empty';
import { isOnBookedVoyage, userIsPreCruise, userIsSailing } from '../featureState';
import { routeParam, type ScreenRoute } from '../router';
import type { DatedItineraryDay } from '../types/itinerary';
import type { RootState } from '../types/root';
import type { SpaOffer, SpaService, SpaState, SpaTimeSlot, SpaTreatment } from '../types/spa';
import { cruiseItineraryReduced } from '../voyage/itinerary';

export const spa = (state: RootState): Partial<SpaState> | undefined => cruise(state)?.spa;

/**
 * Whether the spa shows what the shop sells before sailing, and not the prices on board. Without a network the feature
 * state does not tell, nor does `userIsSailing` while the party is missing.
 */
export const showsSpaOffer = (state: RootState) =>
  userIsPreCruise(state) ||
  (nextUpcomingBooking(state) !== null && !userIsSailing(state) && !isOnBookedVoyage(state));

const withPicture = (offered: SpaTreatment, published: readonly SpaTreatment[]): SpaTreatment => {
  const known = published.find(({ id }) => id === offered.id);
  return {
    ...offered,
    howToBook: known?.howToBook ?? null,
    treatmentImageUrl: known?.treatmentImageUrl ?? null,
    treatmentImageAltText: known?.treatmentImageAltText ?? null,
  };
};

/**
 * The shop's lists with the document's pictures. A category has the document's treatments until its own are loaded, and
 * the document's categories stay while the shop names none.
 */
const withOffer = (published: readonly SpaService[], { categories, treatments = {} }: SpaOffer) =>
  (categories?.length ? categories : published).map(({ title, serviceGroup }): SpaService => {
    const known = published.find(service => service.serviceGroup === serviceGroup);
    const knownTreatments = known?.treatments ?? NO_ITEMS;
    return {
      title,
      serviceGroup,
      serviceImageUrl: known?.serviceImageUrl ?? null,
      serviceImageAltText: known?.serviceImageAltText ?? null,
      treatments:
        treatments[serviceGroup]?.map(offered => withPicture(offered, knownTreatments)) ?? knownTreatments,
    };
  });

/** The categories with their treatments: before sailing the shop's, otherwise those of the content document. */
export const spaServices = createSelector(
  [state => spa(state)?.services, state => (showsSpaOffer(state) ? spa(state)?.offer : undefined)],
  (published, offer) => (offer ? withOffer(published ?? NO_ITEMS, offer) : published),
);

export const spaIsBookable = (state: RootState) => spa(state)?.isBookable;
/** The slots of the treatment that is being booked, by ISO date. */
export const selectedAvailability = (state: RootState) => spa(state)?.selectedAvailability;

/** The treatment of the open screen. */
export const cruiseGetTreatment = (state: RootState, route?: ScreenRoute) => {
  const [group, treatment] = ['serviceGroup', 'treatmentID'].map(name => routeParam(name)(state, route));
  const service = spaServices(state)?.find(({ serviceGroup }) => serviceGroup === group);
  return service?.treatments.find(({ id }) => id === treatment);
};

export interface TreatmentSlot extends SpaTimeSlot {
  price: number;
  /** An ISO time in UTC: "09:30:00.000Z". */
  serviceTime: string | null;
}

export interface TreatmentDay extends DatedItineraryDay {
  /** Counts the days of the voyage from 1. */
  cruiseDay: number;
  /** The day's ISO date, or null while no availability is stored for it. */
  serviceDate: string | null;
  /** The date exactly as the server sent it. */
  serviceDateTime?: string;
  timeSlots: readonly TreatmentSlot[];
}

const withServiceTime = (slot: SpaTimeSlot): TreatmentSlot => ({
  ...slot,
  price: priceOf(slot.price) ?? 0,
  serviceTime: parseDateUtc(String(slot.startTime).padStart(4, '0'), 'HHmm').toISOTime(),
});

/** The days of the voyage with the slots of the chosen treatment. */
export const spaTreatmentDataSelector = createSelector(
  [cruiseItineraryReduced, selectedAvailability],
  (days, availability): readonly TreatmentDay[] =>
    days.map((day, index) => {
      const { date, timeSlots = NO_ITEMS } = availability?.[day.date.toISODate() ?? ''] ?? NO_ENTRIES;
      return {
        ...day,
        cruiseDay: index + 1,
        serviceDate: parseIsoUtc(date ?? '').toISODate(),
        serviceDateTime: date,
        timeSlots: timeSlots.map(withServiceTime),
      };
    }),
);
