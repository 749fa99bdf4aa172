import type { LocalNotification } from '~/core/phone/bridge';

/** What the phone keeps while the app is closed. */
interface Memory {
  keychain: Record<string, string>;
  notifications: LocalNotification[];
}

const STORAGE_KEY = 'simulatedPhone';

const stored = localStorage.getItem(STORAGE_KEY);

export const memory: Memory = stored ? JSON.parse(stored) : { keychain: {}, notifications: [] };

export const keep = (change: Partial<Memory>): void => {
  Object.assign(memory, change);
  localStorage.setItem(STORAGE_KEY, JSON.stringify(memory));
};
