/**
 * This script is inlined in `index.html` and runs before the app loads, so every import here delays the
 * start.
 */
import { JsonStorage } from '~/core/storage';
import { readStoredState } from '~/core/storedState';
import type { RootState } from '~/state/types/root';
import { LEGACY_STATE } from '../preloadedState';
import { START_ROUTE } from '../startRoute';

declare global {
  interface Window {
    /** Set only if the early landing was shown on this start. */
    earlyLanding?: {
      /** Passes the guest's focus and last tap on to the app, once that has rendered its own landing. */
      handOver(): void;
    };
  }
}

const beginsAtLanding = () => ['', '/', START_ROUTE].includes(window.location.hash.slice(1));

const mayBeSignedIn = () => {
  try {
    const stored = readStoredState() as Partial<RootState> | undefined;
    return Boolean(stored?.account?.user?.token || JsonStorage.read(LEGACY_STATE));
  } catch {
    // Without readable storage, the app will start signed out too.
    return false;
  }
};

const buttonOf = ({ target }: Event) => (target as Element).closest('button');

/**
 * Finds the same button in the app's own landing. There is none if the app opened another screen, such as
 * after a tap on a notification.
 */
const liveTwinOf = (button: Element | null) =>
  [...document.querySelectorAll('button')].find(({ textContent }) => textContent === button?.textContent);

const keepAnswers = (landing: HTMLElement) => {
  let focused: Element | null = null;
  let tapped: Element | null = null;
  landing.addEventListener('focusin', event => {
    focused = buttonOf(event);
  });
  landing.addEventListener('click', event => {
    const button = buttonOf(event);
    if (!button) return;
    tapped?.removeAttribute('aria-busy');
    button.setAttribute('aria-busy', 'true');
    tapped = button;
  });
  return {
    handOver() {
      liveTwinOf(focused)?.focus();
      liveTwinOf(tapped)?.click();
    },
  };
};

/** The build puts the pre-rendered landing right before this script. */
const drawing = document.currentScript?.previousElementSibling;

if (drawing instanceof HTMLTemplateElement && beginsAtLanding() && !mayBeSignedIn()) {
  const landing = document.createElement('div');
  landing.id = 'early-landing';
  landing.append(drawing.content);
  window.earlyLanding = keepAnswers(landing);
  document.getElementById('root')?.append(landing);
}
