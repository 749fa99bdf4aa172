import type { LocalNotification } from '~/core/phone/bridge';

/** What the phone keeps while the app is closed. */
interface Memory {
  keychain: Record<string, string>;
  /** The addresses that can sign in without a password. */
  passkeys: string[];
  notifications: LocalNotification[];
}

const STORAGE_KEY = 'simulatedPhone';

export const memory: Memory = {
  keychain: {},
  passkeys: [],
  notifications: [],
  ...JSON.parse(localStorage.getItem(STORAGE_KEY) ?? '{}'),
};

export const keep = (change: Partial<Memory>): void => {
  Object.assign(memory, change);
  localStorage.setItem(STORAGE_KEY, JSON.stringify(memory));
};
