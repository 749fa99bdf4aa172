import type { LocalNotification } from '~/core/phone/bridge';
import { destinationIn, readNotificationData } from '~/core/phone/localNotifications';

export interface NotificationData {
  /** A route or a web address. */
  destination?: string;
  /** When a reminder is due: the ship's wall clock as ISO text in UTC. */
  notifyTime?: string;
  /** On an iPhone: when all reminders of the same booking are due. */
  notifyTimes?: readonly string[];
  reminderType?: 'diningDaily' | 'shorex' | 'prebooking';
  reservationId?: string | number;
  idTourDprt?: string | number;
  /** The tour of a survey notice. */
  name?: string;
  eventId?: string | number;
  /** A pre-booking notification names its booking and its definition, and is due `days` after `date` at `time`. */
  booking?: string;
  scheduleId?: string;
  date?: string;
  days?: number;
  time?: string;
}

/** A notification whose data have been read. */
export interface AppNotification extends LocalNotification {
  id: number;
  data: NotificationData;
}

/** What a run changes on the phone. */
export interface NotificationChanges {
  additions: readonly AppNotification[];
  updates: readonly AppNotification[];
  cancellations: readonly number[];
}

/** Reads the plugin's list. An entry with unreadable data stays in it, with empty data. */
export const parseNotificationData = (list: readonly LocalNotification[] = []): AppNotification[] =>
  list.map(notification => {
    const data = readNotificationData(notification.data);
    return { ...notification, id: notification.id ?? 0, data: { ...data, destination: destinationIn(data) } };
  });

/** The four classes that a run manages. A push message belongs to none, whatever fields its data have. */
export const classifyNotifications = (list: readonly AppNotification[]) => {
  const own = list.filter(({ dataProcessed }) => !dataProcessed);
  const remindersWith = (field: keyof NotificationData) =>
    own.filter(({ data }) => data.notifyTime && data[field] !== undefined);
  return {
    dining: remindersWith('reservationId'),
    shorex: remindersWith('idTourDprt'),
    events: remindersWith('eventId'),
    prebooking: own.filter(({ data }) => data.reminderType === 'prebooking'),
  };
};

export const inMinutes = (minutes: number) => ({ in: minutes, unit: 'minute' }) as const;
