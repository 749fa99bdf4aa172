/*
 * Turns the guest's booked tours into the reminders and survey notices that the phone should hold,
 * and compares them with those it does hold. For each tour one function finds the time and another
 * builds the texts and the destination, and a step without a usable time gives no reminder. The
 * tours then go to diffReminders as bookings with a wanted and a tolerated list, and that
 * comparison decides what is added, updated or cancelled. The state is only read here, so each run
 * works everything out anew.
 */
import type { DateTime } from 'luxon';
import { WAITING_KEYS } from '~/core/constants/waiting';
import type { Formatter } from '~/core/epics/types';
import { parseIsoUtc } from '~/core/helpers/dates';
import { arrivalOf } from '~/core/helpers/portTimes';
import { logNotifications } from '~/core/log';
import { messages } from '~/messages/messages';
import { currentUser } from '~/state/account/guest';
import { isFeatureOn } from '~/state/app';
import { isSurveyKitInitialized } from '~/state/cruise';
import type { RootState } from '~/state/types/root';
import type { ShorexItem } from '~/state/types/schedule';
import { isForSignedInGuest } from '~/state/voyage/bookedGuests';
import { cruiseItinerary } from '~/state/voyage/itinerary';
import { findLastDeparture } from '~/state/voyage/itineraryDays';
import { userShorex } from '~/state/voyage/schedule';
import { appWaitingV2 } from '~/state/waiting';
import type { AppNotification } from './records';
import { diffReminders, notifyTimeAt, type Reminder, type RunContext } from './reminders';

const REMINDER_MINUTES_BEFORE = 90;
const SURVEY_MINUTES_AFTER = 15;
const SURVEY_MINIMUM_AGE = 18;

type Tour = Omit<ShorexItem<DateTime>, 'type'>;

/** False for a guest on the wait list, and for a tour of other members of the party. */
const isBooked = ({ bookedUsers }: Tour, state: RootState) => isForSignedInGuest(state)(bookedUsers);

const portCallOf = ({ dateDprt }: Tour, state: RootState) =>
  cruiseItinerary(state).find(({ date }) => date?.toISODate() === dateDprt);

/**
 * The tour's own start counts first, then the ship's arrival on that day.
 */
const reminderTime = (tour: Tour, state: RootState) => {
  const start = tour.timeDprt ?? arrivalOf(portCallOf(tour, state));
  // Only a known start is moved back, so 11:00 gives 09:30. The 08:00 of the last resort is
  // already the time of the reminder.
  return start
    ? notifyTimeAt(start.toMillis(), -REMINDER_MINUTES_BEFORE)
    : notifyTimeAt(parseIsoUtc(`${tour.dateDprt}T08:00`).toMillis());
};

/** A tour with a start time but no duration has no known end, and so no survey time. */
const surveyTime = (tour: Tour, state: RootState) => {
  const { timeDprt, dateDprt = '', duration } = tour;
  // The duration is in hours. A tour at 11:00 that takes 3.5 hours gives 3.5 * 60 + 15 = 225
  // minutes, so 14:45. A missing duration becomes NaN, for which notifyTimeAt returns undefined.
  if (timeDprt)
    return notifyTimeAt(timeDprt.toMillis(), (duration ?? Number.NaN) * 60 + SURVEY_MINUTES_AFTER);
  return notifyTimeAt(findLastDeparture(cruiseItinerary(state), dateDprt).toMillis());
};

const buildTourReminder = (tour: Tour, { state, formatter }: RunContext): Reminder | undefined => {
  const { name, idTourDprt = '' } = tour;
  const notifyTime = reminderTime(tour, state);
  if (!notifyTime) return undefined;
  // Held reminders are compared by text, time and destination, so a change to this path replaces
  // those that phones already hold.
  const destination = `/account/wallet/shorexticket/${encodeURIComponent(idTourDprt)}`;
  return {
    title: name,
    text: formatter.formatMessage(messages.shorexBookingReminderMessage, { tourName: name }),
    data: { destination, idTourDprt, notifyTime, reminderType: 'shorex' },
  };
};

/**
 * Checks nothing about the guest, because diffShorexReminders also uses it to recognize a notice
 * from an earlier run. New notices go through reasonAgainstSurvey first.
 */
const buildSurveyNotice = (tour: Tour, state: RootState, formatter: Formatter): Reminder | undefined => {
  const { name, idTourDprt = '' } = tour;
  const notifyTime = surveyTime(tour, state);
  if (!notifyTime) return undefined;
  const destination = `/shorex/${encodeURIComponent(idTourDprt)}/survey`;
  return {
    title: formatter.formatMessage(messages.medalliaShorexSurveyTitle),
    text: formatter.formatMessage(messages.medalliaShorexSurveyText),
    data: { destination, idTourDprt, name, notifyTime, reminderType: 'shorex' },
  };
};

/**
 * The first reason that applies wins, and undefined means that the guest may be asked. The check
 * for a guest has to stay above the lines that read the date and the age.
 */
const reasonAgainstSurvey = (tour: Tour, state: RootState): string | undefined => {
  const guest = currentUser(state);
  if (!isBooked(tour, state)) return 'No booked user in excursion.';
  if (!guest) return 'No user.';
  if (!isSurveyKitInitialized(state)) return 'MedalliaSDK not initialized';
  if (!tour.idTourDprt) return 'No shorex departure id';
  if (tour.dateDprt === guest.estimatedDisembarkationDate) {
    return 'Not setting notification because it is last day of cruise';
  }
  // A guest of unknown age counts as 18 and is asked, while one of 17 is not.
  const isMinor = (guest.age ?? SURVEY_MINIMUM_AGE) < SURVEY_MINIMUM_AGE;
  return isMinor ? 'not setting notification because age is under 18' : undefined;
};

/** Returns a builder of a tour's survey notice. It gives nothing for a tour that the guest is not asked about. */
export const buildMedalliaSurveyNotification =
  (state: RootState, formatter: Formatter) =>
  (tour: Tour): Reminder | undefined => {
    const reason = reasonAgainstSurvey(tour, state);
    if (!reason) return buildSurveyNotice(tour, state, formatter);
    logNotifications(reason);
    return undefined;
  };

const present = (...reminders: (Reminder | undefined)[]) =>
  reminders.filter(reminder => reminder !== undefined);

export const diffShorexReminders = (existing: readonly AppNotification[], run: RunContext) => {
  const { state, formatter } = run;
  // With the feature off no new notice is wanted, but one already scheduled stays, because the
  // tolerated list is built without the feature.
  const surveyOf = isFeatureOn('MEDALLIA_SHOREX_SURVEY')(state)
    ? buildMedalliaSurveyNotification(state, formatter)
    : undefined;
  // A tour gets its notifications once, and the survey notice needs the guest's party record.
  const awaitsGuest =
    surveyOf && !currentUser(state) && appWaitingV2(state, [WAITING_KEYS.GET_BOOKING_PARTY]);
  // While the party record is awaited nothing is wanted, so a new tour gets neither notification
  // in this run. If it got the reminder alone, it would count as up to date and the survey notice
  // would not follow. The arrival of the party starts another run.
  const bookings = userShorex(state).flatMap(tour => {
    // A tour left out here has no booking in the comparison, so whatever the phone still holds for
    // it is cancelled.
    if (!tour.idTourDprt || !isBooked(tour, state)) return [];
    const reminder = buildTourReminder(tour, run);
    return {
      id: tour.idTourDprt,
      wanted: awaitsGuest ? [] : present(reminder, surveyOf?.(tour)),
      tolerated: present(reminder, buildSurveyNotice(tour, state, formatter)),
    };
  });
  return diffReminders(bookings, existing, 'idTourDprt', run);
};
