/** Checks the records that several requests of the account receive. A reply of the wrong shape throws. */

import type { UserRecord } from '~/core/actions/session';
import { recordsOf } from '~/core/helpers/records';
import { withTexts } from '~/core/helpers/shape';
import type { CruiseBooking } from '~/state/types/booking';
import type { PartyMember } from '~/state/types/party';

const PERSON_TEXTS = [
  'firstName',
  'lastName',
  'title',
  'birthDate',
  'countryCode',
  'postalCode',
  'corvelId',
  'loyaltyLevel',
] as const;

export const checkedParty = (reply: readonly PartyMember[]) =>
  recordsOf(reply).map(member =>
    withTexts(member, [
      ...PERSON_TEXTS,
      'userID',
      'ageCode',
      'bookingNumber',
      'cabin',
      'email',
      'estimatedDisembarkationDate',
      'estimatedEmbarkationDate',
      'gender',
      'musterStation',
      'onBoardCC',
      'shipCode',
      'voyageId',
    ]),
  );

const checkedBooking = (booking: CruiseBooking) =>
  withTexts(booking, [
    'bookingNumber',
    'disembarkationDate',
    'itineraryEndDate',
    'sailDate',
    'shipCode',
    'shipName',
    'voyageId',
    'voyageName',
  ]);

const checkedDetails = (details: NonNullable<UserRecord['details']>) => ({
  ...withTexts(details, [...PERSON_TEXTS, 'userName', 'lastDay']),
  bookings: details.bookings ? recordsOf(details.bookings).map(checkedBooking) : undefined,
});

/** The record is merged into the stored one, so a token, roles or details that it lacks are left out, not emptied. */
export const checkedUser = (reply: UserRecord): UserRecord => {
  const { token, roles, details, ...user } = withTexts(reply, [
    'corvelId',
    'glacenId',
    'myCruiseTokenExpiration',
    'principal',
    'registeredGuestToken',
    'registeredGuestTokenExpiration',
    'shipCode',
    'ssoRefreshTokenExpiration',
    'token',
  ]);
  return {
    ...user,
    ...(token && { token }),
    ...(Array.isArray(roles) && { roles }),
    ...(details && { details: checkedDetails(details) }),
  };
};
