import { compareBy } from '~/core/helpers/compareBy';
import { devicePlatform } from '~/core/phone/device';
import { type DueTimes, dueTimeOf, keyOf } from './dueTimes';
import type { AppNotification, NotificationChanges } from './records';

/**
 * An iPhone holds 64 pending notifications and drops others without notice, possibly those due next. The places
 * between the two numbers are for what shows at once, such as a confirmation.
 */
const IPHONE_LIMIT = 60;

export const hasPendingLimit = () => devicePlatform() === 'iOS';

/**
 * On an iPhone, leaves only the notifications that are due soonest. Later runs add the next. `dueTimes` has the times
 * of those that keep their trigger, as reminders do while the ship's clock is unknown.
 */
export const withinPendingLimit = (
  existing: readonly AppNotification[],
  changes: NotificationChanges,
  dueTimes: DueTimes,
): NotificationChanges => {
  if (!hasPendingLimit()) return changes;
  const { additions, updates, cancellations } = changes;
  const now = Date.now();
  const pending = new Map<number, number>();
  for (const notification of existing) {
    const dueTime = dueTimes[keyOf(notification)] ?? 0;
    if (dueTime > now && !cancellations.includes(notification.id)) pending.set(notification.id, dueTime);
  }
  for (const notification of [...updates, ...additions])
    pending.set(notification.id, dueTimeOf(notification));

  const soonest = [...pending].sort(compareBy(([, dueTime]) => dueTime));
  const excess = new Set(soonest.slice(IPHONE_LIMIT).map(([id]) => id));
  const fits = ({ id }: AppNotification) => !excess.has(id);
  return {
    additions: additions.filter(fits),
    updates: updates.filter(fits),
    cancellations: [...cancellations, ...existing.map(({ id }) => id).filter(id => excess.has(id))],
  };
};
