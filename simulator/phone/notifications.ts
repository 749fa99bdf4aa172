import type { BadgePlugin, LocalNotification, LocalNotificationsPlugin } from '~/core/phone/bridge';
import { answer } from './calls';
import { keep, memory } from './memory';

const asList = <Item>(items: Item | readonly Item[]): readonly Item[] =>
  Array.isArray(items) ? items : [items as Item];

const clickHandlers: ((notification: LocalNotification) => void)[] = [];

const without = (ids: number | readonly number[]) =>
  memory.notifications.filter(({ id }) => !asList(ids).includes(id ?? 0));

/** The phone lists a notification's data as text. */
const asListed = (notification: LocalNotification): LocalNotification => ({
  ...notification,
  id: notification.id ?? 0,
  data: JSON.stringify(notification.data),
});

export const localNotifications: LocalNotificationsPlugin = {
  hasPermission: done => answer(done, true),
  requestPermission: done => answer(done, true),
  setDefaults: () => {},
  schedule: (notifications, done) => {
    const added = asList(notifications).map(asListed);
    keep({ notifications: [...without(added.map(({ id }) => id ?? 0)), ...added] });
    answer(done, undefined);
  },
  update: (changes, done) => {
    keep({
      notifications: memory.notifications.map(notification => ({
        ...notification,
        ...changes.find(({ id }) => id === notification.id),
      })),
    });
    answer(done, undefined);
  },
  cancel: (ids, done) => {
    keep({ notifications: without(ids) });
    answer(done, undefined);
  },
  cancelAll: done => {
    keep({ notifications: [] });
    answer(done, undefined);
  },
  clear: (ids, done) => {
    keep({ notifications: without(ids) });
    answer(done, undefined);
  },
  clearAll: done => {
    keep({ notifications: memory.notifications.filter(({ trigger }) => trigger) });
    answer(done, undefined);
  },
  getAll: done => answer(done, memory.notifications),
  on: (_event, handler) => clickHandlers.push(handler),
};

export const badge: BadgePlugin = {
  set: () => {},
  clear: () => {},
};

/** Taps the notification with this id. */
export const tapNotification = (id: number): void => {
  const tapped = memory.notifications.find(notification => notification.id === id);
  if (!tapped) throw new Error(`The phone shows no notification ${id}`);
  for (const handler of clickHandlers) handler(tapped);
};
