import { logApp } from './log';

/** JSON values in the browser's local storage. */
export const JsonStorage = {
  /** Returns null for a missing entry, and an empty record for one that cannot be parsed. */
  read(key: string): unknown {
    const text = localStorage.getItem(key);
    try {
      return text === null ? null : JSON.parse(text);
    } catch {
      logApp(`Reading and parsing "${key}" from local storage failed`);
      return {};
    }
  },
  /** Writing undefined deletes the entry. It throws when the storage is full. */
  write(key: string, value: unknown): void {
    if (value === undefined) JsonStorage.delete(key);
    else localStorage.setItem(key, JSON.stringify(value));
  },
  delete(key: string): void {
    localStorage.removeItem(key);
  },
};
