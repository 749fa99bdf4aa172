declare global {
  interface Window {
    /** Resolves when reading the version file has succeeded or failed. */
    appVersionRead?: Promise<void>;
  }
}

export const UNREAD_VERSION = 'build_';

const VERSION_READ_TIMEOUT_MS = 1000;

/** Start-up waits only briefly for the version, so that a dead network cannot hold it up. */
export const appVersionRead = (): Promise<unknown> =>
  Promise.race([window.appVersionRead, new Promise(resolve => setTimeout(resolve, VERSION_READ_TIMEOUT_MS))]);
