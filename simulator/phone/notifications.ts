/*
 * Simulates a phone's local notifications, badge and permission on top of one memory record. The
 * plugins are what the app calls; the controls play the phone's user and clock. Nothing fires when
 * a notification falls due: whether it is pending or shown is worked out from its due time at each
 * question. Changes go through keep, which must write into the same memory object, because later
 * reads take their values from there.
 */
import type {
  BadgePlugin,
  DeviceInfo,
  Done,
  LocalNotification,
  LocalNotificationsPlugin,
  PushPermissionPlugin,
} from '~/core/phone/bridge';
import { answer } from './calls';

const MINUTE_MS = 60_000;

/** An iPhone drops pending notifications beyond this number, and nothing tells the app. */
const IPHONE_LIMIT = 64;

type Permission = 'granted' | 'refused' | 'unanswered';

interface HeldNotification extends LocalNotification {
  id: number;
  /** JSON text. */
  data?: string;
  /** From this time of the phone's clock on, the notification is shown. */
  dueAt: number;
}

export interface NotificationMemory {
  notifications: readonly HeldNotification[];
  badgeCount: number;
  permission: Permission;
  /** The notification whose tap starts the app next. */
  launchId: number | null;
}

/**
 * Spread into a new object before use, because keep changes the memory that it is given.
 */
export const NEW_PHONE: NotificationMemory = {
  notifications: [],
  badgeCount: 0,
  permission: 'granted',
  launchId: null,
};

const asList = <Item>(items: Item | readonly Item[]): readonly Item[] =>
  Array.isArray(items) ? items : [items as Item];

/**
 * A notification counts as shown from the very millisecond it is due until it is removed.
 */
const isShown = ({ dueAt }: HeldNotification) => dueAt <= Date.now();
/**
 * The trigger counts in minutes: 5 gives a time 300,000 ms from now. Without a trigger, the
 * notification is due at once.
 */
const dueAtOf = ({ trigger }: LocalNotification) => Date.now() + (trigger?.in ?? 0) * MINUTE_MS;
const asListed = ({ dueAt: _dueAt, ...notification }: HeldNotification): LocalNotification => notification;

/** The notifications and the badge of a phone, for one start of the app. Tests of the store use them too. */
export const createNotifications = (
  memory: NotificationMemory = { ...NEW_PHONE },
  keep: (change: Partial<NotificationMemory>) => void = change => Object.assign(memory, change),
  platform?: DeviceInfo['platform'],
) => {
  const clickHandlers: Done<LocalNotification>[] = [];
  const openQuestions: Done<boolean>[] = [];
  const isGranted = () => memory.permission === 'granted';
  // Read before the next line clears it, so a tap that started the app is reported for this start
  // only.
  const { launchId } = memory;
  keep({ launchId: null });

  // The memory changes at once; only the answer comes later.
  const remove = (matches: (notification: HeldNotification) => boolean, done?: Done) => {
    keep({ notifications: memory.notifications.filter(notification => !matches(notification)) });
    answer(done, undefined);
  };

  /** The simulated iPhone keeps those that were scheduled last, whenever they are due. */
  const withoutDropped = (held: readonly HeldNotification[]) => {
    const pending = held.filter(notification => !isShown(notification));
    // With 70 pending, the first 6 of the list are dropped; with 64 or fewer, the slice is empty.
    // Shown ones do not count towards the limit.
    const dropped = platform === 'iOS' ? pending.slice(0, -IPHONE_LIMIT) : [];
    return held.filter(notification => !dropped.includes(notification));
  };

  const schedule = (notifications: readonly LocalNotification[]) => {
    // Notifications without an id all get 0, so they replace one another.
    const added = notifications.map(({ id = 0, data, ...fields }) => ({
      ...fields,
      id,
      data: JSON.stringify(data),
      dueAt: dueAtOf(fields),
    }));
    // The map lets a new notification replace a held one with the same id. The badge follows the
    // last one added, and stays as it is if that one names none.
    keep({
      notifications: withoutDropped([
        ...new Map([...memory.notifications, ...added].map(held => [held.id, held])).values(),
      ]),
      badgeCount: added.at(-1)?.badge ?? memory.badgeCount,
    });
  };

  // Without a change the notification stays as it was. A new trigger counts from now, not from the
  // earlier due time.
  const updated = (held: HeldNotification, change: LocalNotification | undefined): HeldNotification => ({
    ...held,
    ...change,
    data: change?.data === undefined ? held.data : JSON.stringify(change.data),
    dueAt: change?.trigger ? dueAtOf(change) : held.dueAt,
  });

  const localNotifications: LocalNotificationsPlugin = {
    hasPermission: done => answer(done, isGranted()),
    requestPermission: done => {
      // The question stays open until setPermission grants or refuses.
      if (memory.permission === 'unanswered') openQuestions.push(done);
      else answer(done, isGranted());
    },
    setDefaults: () => {},
    schedule: (notifications, done) => {
      // Without permission nothing is stored, yet the app gets the same answer.
      if (isGranted()) schedule(asList(notifications));
      answer(done, undefined);
    },
    update: (changes, done) => {
      const changeOf = ({ id }: HeldNotification) => changes.find(change => change.id === id);
      keep({ notifications: memory.notifications.map(held => updated(held, changeOf(held))) });
      answer(done, undefined);
    },
    // Cancelling removes pending and shown notifications alike, whereas clearing leaves the
    // pending ones.
    cancel: (ids, done) => remove(({ id }) => asList(ids).includes(id), done),
    cancelAll: done => remove(() => true, done),
    clear: (ids, done) => remove(held => isShown(held) && asList(ids).includes(held.id), done),
    clearAll: done => remove(isShown, done),
    getAll: done => answer(done, memory.notifications.map(asListed)),
    on: (_event, handler) => clickHandlers.push(handler),
    launchDetails: launchId === null ? undefined : { id: launchId },
  };

  const badge: BadgePlugin = {
    set: badgeCount => keep({ badgeCount }),
    clear: () => keep({ badgeCount: 0 }),
  };

  const pushPermission: PushPermissionPlugin = {
    isRemoteNotificationsEnabled: done => answer(done, isGranted()),
  };

  // Lists the earliest due first. The minutes are negative for a notification that has been shown
  // for a while: -3 when it was due three minutes ago. Filtering makes a new array, so sorting
  // leaves the memory's order alone.
  const described = (matches: (notification: HeldNotification) => boolean) =>
    memory.notifications
      .filter(matches)
      .sort((first, second) => first.dueAt - second.dueAt)
      .map(({ id, title, text, data, dueAt }) => ({
        id,
        title,
        text,
        destination: JSON.parse(data ?? 'null')?.destination as string | undefined,
        dueInMinutes: Math.round((dueAt - Date.now()) / MINUTE_MS),
      }));

  // A tap removes the notification. An unknown id or one still pending throws.
  const takeFromTray = (id: number) => {
    const tapped = memory.notifications.find(held => held.id === id && isShown(held));
    if (!tapped) throw new Error(`The phone shows no notification ${id}`);
    remove(held => held === tapped);
    return asListed(tapped);
  };

  const controls = {
    pendingNotifications: () => described(held => !isShown(held)),
    shownNotifications: () => described(isShown),
    badgeCount: () => memory.badgeCount,
    // Moves the due times back instead of the clock: after 4 minutes, a notification due in 10 is
    // due in 6.
    passTime: (minutes: number) =>
      keep({
        notifications: memory.notifications.map(held => ({
          ...held,
          dueAt: held.dueAt - minutes * MINUTE_MS,
        })),
      }),
    tapNotification: (id: number) => {
      const tapped = takeFromTray(id);
      for (const handler of clickHandlers) handler(tapped);
    },
    // No handler runs here; the id waits in the memory until createNotifications runs again on it.
    tapWhileClosed: (id: number) => {
      takeFromTray(id);
      keep({ launchId: id });
    },
    setPermission: (permission: Permission) => {
      keep({ permission });
      if (permission === 'unanswered') return;
      // Emptying the list while reading it answers each question just once.
      for (const done of openQuestions.splice(0)) answer(done, isGranted());
    },
  };

  return { localNotifications, badge, pushPermission, controls };
};
