/*
 * Collects from the Redux state the values that accompany a survey form, under the names the
 * form's parameters use. The guest, the excursion, the account details and a current booking are
 * required; other values may be undefined or empty.
 */
import { DateTime } from 'luxon';
import { formatDate } from '~/core/helpers/dates';
import { getEnvironment } from '~/core/helpers/environment';
import { FLEET_CODE } from '~/settings';
import { userInfoDetails } from '~/state/account/account';
import { cruiseBookingsPCF } from '~/state/account/bookings';
import { corvelId, currentUser } from '~/state/account/guest';
import { cruiseGetExcursion } from '~/state/purchase/shorexTours';
import type { ScreenRoute } from '~/state/router';
import { shipCode, shipName } from '~/state/ship';
import type { RootState } from '~/state/types/root';
import { userCruiseItinerary } from '~/state/voyage/itinerary';

/** What the survey service learns about guest, tour and voyage. Undefined while one of them is not known. */
export const surveyParameters = (state: RootState, route: ScreenRoute) => {
  const member = currentUser(state);
  const excursion = cruiseGetExcursion(state, route);
  const details = userInfoDetails(state);
  // Only the first of the current bookings is used.
  const [booking] = cruiseBookingsPCF(state).current;
  if (!member || !excursion || !details || !booking) return undefined;

  // The first day is split off, so a voyage with a single day has an embarkation port but an empty
  // disembarkation port.
  const [firstDay, ...laterDays] = userCruiseItinerary(state) ?? [];
  const { adultPrice, dateDprt, timeDprt } = excursion.departure;
  // A departure time that is missing or invalid becomes undefined instead of a text about an
  // invalid date. The ship's code and name come from the booking, and from the state when the
  // booking has none or an empty one. From the glacenId '123456789V42', slice(9) leaves 'V42'.
  return {
    age: member.age,
    birthDate: member.birthDate,
    firstName: member.firstName,
    lastName: member.lastName,
    loyaltyLevel: member.loyaltyLevel,
    cabinId: member.cabin,
    guestEmail: member.email,
    guestCountry: details.countryCode,
    corvelId: corvelId(state),
    excursionName: excursion.nameExcursion,
    adultPrice,
    ExcursionDate: formatDate(dateDprt, DateTime.DATE_SHORT),
    tourDepartureTime: timeDprt?.isValid ? timeDprt.toFormat('HH:mm') : undefined,
    tourCode: excursion.nbrTour,
    brand: FLEET_CODE,
    environment: getEnvironment(),
    embarkationPort: firstDay?.portDescription ?? '',
    disembarkationPort: laterDays.at(-1)?.portDescription ?? '',
    disembarkationDate: member.estimatedDisembarkationDate,
    fmsItinerary: booking.voyageName,
    itinerary: booking.voyageName,
    voyageName: booking.voyageName,
    glacenVoyageId: member.glacenId?.slice(9),
    shipCode: booking.shipCode || shipCode(state),
    shipName: booking.shipName || shipName(state),
    voyageId: booking.voyageId,
  };
};
