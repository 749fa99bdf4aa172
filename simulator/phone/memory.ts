import { NEW_PHONE, type NotificationMemory } from './notifications';

/** What the simulated phone stores while the app is closed. */
interface Memory extends NotificationMemory {
  keychain: Record<string, string>;
  /** The e-mail addresses that have a passkey. */
  passkeys: string[];
}

const STORAGE_KEY = 'simulatedPhone';

export const memory: Memory = {
  keychain: {},
  passkeys: [],
  ...NEW_PHONE,
  ...JSON.parse(localStorage.getItem(STORAGE_KEY) ?? '{}'),
};

export const keep = (change: Partial<Memory>): void => {
  Object.assign(memory, change);
  localStorage.setItem(STORAGE_KEY, JSON.stringify(memory));
};
