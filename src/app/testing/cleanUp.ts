/** Runs before every test file. Tests share modules and globals, so each is followed by this clean-up. */
import { Settings } from 'luxon';
import { beforeEach, onTestFinished, vi } from 'vitest';
import { listenForToasts } from '~/widgets/toasts/toastQueue';

const cleanUp = () => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  vi.unstubAllEnvs();
  Settings.defaultZone = 'system';
  // Drops the toasts that nobody has shown.
  listenForToasts(() => {})();

  if (typeof window === 'undefined') return;
  delete window.phone;
  localStorage.clear();
  sessionStorage.clear();
  window.scrollTo(0, 0);
};

// These callbacks run in reverse order, so this one comes after the test's own.
beforeEach(() => onTestFinished(cleanUp));
