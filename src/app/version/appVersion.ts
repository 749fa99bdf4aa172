declare global {
  interface Window {
    /** Settles when the version file has been read, or could not be. */
    appVersionRead?: Promise<void>;
  }
}

export const UNREAD_VERSION = 'build_';

const PATIENCE_MS = 1000;

/** Start-up waits for the version a moment, not for a network that does not answer. */
export const appVersionRead = (): Promise<unknown> =>
  Promise.race([window.appVersionRead, new Promise(resolve => setTimeout(resolve, PATIENCE_MS))]);
