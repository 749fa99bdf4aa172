/*
 * Carries out one run: it parses the phone's list, compares it class by class with the state,
 * applies the changes, and reports the list that the phone returns. The due times link one run to
 * the next, since they are read from the state at the start and written back by the last action.
 * If the phone fails, neither action is emitted and the recorded due times stay as they were.
 */
import { concat, last, mergeMap, type Observable } from 'rxjs';
import { addNotificationsDestination, updateReminderDueTimes } from '~/core/actions/notifications';
import type { AppAction, EpicDependencies } from '~/core/epics/types';
import { logNotifications } from '~/core/log';
import type { LocalNotification } from '~/core/phone/bridge';
import { reminderDueTimes } from '~/state/account/account';
import type { RootState } from '~/state/types/root';
import { diffDiningReminders } from './diningReminders';
import { dueTimesAfter, withoutFired } from './dueTimes';
import { diffEventReminders } from './eventReminders';
import { hasPendingLimit, withinPendingLimit } from './pendingLimit';
import { diffPrebookingNotifications } from './prebooking';
import {
  type AppNotification,
  classifyNotifications,
  type NotificationChanges,
  parseNotificationData,
} from './records';
import type { RunContext } from './reminders';
import { diffShorexReminders } from './shorexReminders';

const diffNotifications = (existing: readonly AppNotification[], run: RunContext): NotificationChanges => {
  // Each comparison must see its own class only, because diffReminders cancels everything in its
  // input that no booking keeps.
  const { dining, shorex, events, prebooking } = classifyNotifications(existing);
  const reminders = [
    diffDiningReminders(dining, run),
    diffShorexReminders(shorex, run),
    diffEventReminders(events, run),
  ];
  const diffs = [...reminders, diffPrebookingNotifications(prebooking, run)];
  return {
    additions: diffs.flatMap(({ additions }) => additions),
    updates: diffs.flatMap(({ updates }) => updates),
    cancellations: diffs.flatMap(({ cancellations }) => cancellations),
  };
};

/** Of a reminder only the trigger changes. A pre-booking notification also gets its new title and text. */
const asUpdate = (notification: AppNotification): LocalNotification =>
  notification.data.reminderType === 'prebooking'
    ? notification
    : { id: notification.id, trigger: notification.trigger };

/** One run: brings the phone's list in line with the state, and emits the actions that record the outcome. */
export const updateScheduledNotifications = (
  listed: readonly LocalNotification[],
  state: RootState,
  shipNow: number | null,
  { applyNotificationChanges, generateNumericalId, getIntl }: EpicDependencies,
): Observable<AppAction> => {
  logNotifications('start updateScheduledNotifications');
  const existing = parseNotificationData(listed);
  logNotifications('existing schedule', existing);
  const dueTimes = reminderDueTimes(state) ?? {};
  // Without a trusted clock shipNow is null, and the reminder comparisons then give cancellations
  // only.
  const run = { state, shipNow, formatter: getIntl(state), nextId: generateNumericalId };
  // The limit is applied to what withoutFired returns, and both work with the due times from
  // before this run.
  const due = withoutFired(diffNotifications(existing, run), dueTimes);
  const changes = withinPendingLimit(existing, due, dueTimes);
  // Only the phone gets the shortened updates. dueTimesAfter receives the changes with their full
  // data.
  const updates = changes.updates.map(asUpdate);
  const { additions, cancellations } = changes;
  // An iPhone needs the places of the old notifications for the new ones.
  const applied$ =
    hasPendingLimit() && cancellations.length > 0
      ? concat(
          applyNotificationChanges([], [], cancellations),
          applyNotificationChanges(updates, additions, []),
        ).pipe(last())
      : applyNotificationChanges(updates, additions, cancellations);

  // When the cancellations go first, concat starts the second call after the first has completed,
  // and last passes on only the final list. The actions are therefore emitted once, and not for
  // the list in between.
  return applied$.pipe(
    mergeMap(list => {
      // What counts as held is read from the phone's answer and not derived from the requested
      // changes.
      const held = parseNotificationData(list);
      logNotifications('new schedule return', held);
      logNotifications('end updateScheduledNotifications');
      return [
        addNotificationsDestination(held),
        updateReminderDueTimes(dueTimesAfter(dueTimes, changes, held)),
      ];
    }),
  );
};
