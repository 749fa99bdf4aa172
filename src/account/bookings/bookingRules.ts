import { DateTime } from 'luxon';
import { parseIsoUtc } from '~/core/helpers/dates';
import type { CruiseBooking } from '~/state/types/booking';
import { getBookingSummary } from './bookingSummary';

const SURVEY_DAYS = 11;
const PAST_STATEMENT_CUTOFF = DateTime.utc(2012, 1, 1);

/** The time until the sail day begins by the phone's clock. That may be ahead of the ship's, so it stops at zero. */
export const cruiseCountdown = ({ sailDate = '' }: CruiseBooking) => {
  const minutes = Math.max(0, Math.floor(DateTime.fromISO(sailDate).diffNow('minutes').minutes) || 0);
  return {
    days: Math.floor(minutes / (24 * 60)),
    hours: Math.floor(minutes / 60) % 24,
    minutes: minutes % 60,
  };
};

/** Whether the cruise ended so recently that its survey may be open. */
export const mayHaveSurvey = (booking: CruiseBooking) => {
  const end = getBookingSummary(booking).cruiseInterval?.end;
  return end !== undefined && end.diffNow('days').days > -SURVEY_DAYS;
};

export const mayHaveStatement = ({ disembarkationDate = '' }: CruiseBooking) =>
  parseIsoUtc(disembarkationDate) > PAST_STATEMENT_CUTOFF;
