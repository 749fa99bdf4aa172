import { logApp } from './log';

/** JSON values in the browser's local storage. */
export const JsonStorage = {
  /** Null without an entry, an empty record when the entry cannot be read. */
  read(key: string): unknown {
    const text = localStorage.getItem(key);
    try {
      return text === null ? null : JSON.parse(text);
    } catch {
      logApp(`Reading and parsing "${key}" from local storage failed`);
      return {};
    }
  },
  /** Writing nothing deletes the entry. Fails when the storage is full. */
  write(key: string, value: unknown): void {
    if (value === undefined) JsonStorage.delete(key);
    else localStorage.setItem(key, JSON.stringify(value));
  },
  delete(key: string): void {
    localStorage.removeItem(key);
  },
};
