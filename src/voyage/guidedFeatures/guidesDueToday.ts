import { DateTime } from 'luxon';
import { GUIDED_FEATURE_STATUSES } from '~/core/constants/guidedFeatures';
import { logEpic } from '~/core/log';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { appGuidedFeatures, isOnShipNetwork } from '~/state/app';
import { shipDateTime } from '~/state/ship';
import type { NextBooking } from '~/state/types/booking';
import type { ScheduledGuidedFeature } from '~/state/types/content';
import type { RootState } from '~/state/types/root';

const { COMPLETED, DISMISSED } = GUIDED_FEATURE_STATUSES;

export interface DueGuide {
  scheduleId: string;
  featureId: string;
  /** Names the entry in the log. */
  label: string;
  /** Milliseconds from now; 0 when the time has passed. */
  delay: number;
}

/** The result is invalid for an entry that counts from a booking which the guest does not have. */
export const openingTime = (
  { from, date, days = 0, time }: ScheduledGuidedFeature,
  booking: NextBooking | null | undefined,
  { zone }: DateTime,
) => {
  const at = (day?: string) => DateTime.fromISO(`${day}T${time}`, { zone });
  const offset = { days: Number(days) || 0 };
  if (from === 'EMBARKATION') return at(booking?.sailDate).plus(offset);
  if (from === 'DISEMBARKATION') return at(booking?.disembarkationDate).plus(offset);
  return at(date);
};

/** The scheduled guides that are to open today: by the ship's clock on board, by the phone's otherwise. */
export const guidesDueToday = (state: RootState, onlyIds?: readonly string[]): readonly DueGuide[] => {
  const booking = nextUpcomingBooking(state);
  const now = isOnShipNetwork(state) || booking?.currentCruise ? shipDateTime(state) : DateTime.local();
  if (!now) return [];
  logEpic('Schedule guided features', now.toISO());

  return Object.entries(appGuidedFeatures(state)?.schedule ?? {})
    .filter(
      ([id, { status }]) => (onlyIds?.includes(id) ?? true) && status !== COMPLETED && status !== DISMISSED,
    )
    .flatMap(([scheduleId, entry]) => {
      const label = `[${entry.guidedFeature.name}](${scheduleId})`;
      const time = openingTime(entry, booking, now);
      logEpic('Mapped DateTime', label, time.toISO());
      if (!time.hasSame(now, 'day')) return [];
      logEpic('feature is same day', label);
      const delay = Math.max(0, time.toMillis() - now.toMillis());
      logEpic('map datetime to trigger', label, delay);
      return [{ scheduleId, featureId: entry.guidedFeature.id, label, delay }];
    });
};

export const isDueToday = (state: RootState, scheduleId: string) =>
  guidesDueToday(state, [scheduleId]).length > 0;
