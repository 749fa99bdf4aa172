/** Stands in the page itself and runs before the app has loaded: whatever it imports delays every start. */
import { JsonStorage } from '~/core/storage';
import { readStoredState } from '~/core/storedState';
import type { RootState } from '~/state/types/root';
import { LEGACY_STATE } from '../preloadedState';
import { START_ROUTE } from '../startRoute';

declare global {
  interface Window {
    /** Present when this start has shown the early landing. */
    earlyLanding?: {
      /** Passes the guest's focus and last tap on to the app, which has drawn its own page in its place. */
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
    // The app cannot read the storage either.
    return false;
  }
};

const buttonOf = ({ target }: Event) => (target as Element).closest('button');

/** None when the app has begun elsewhere after all, as after a tap on a notification. */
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

/** The build puts the drawing right before this script. */
const drawing = document.currentScript?.previousElementSibling;

if (drawing instanceof HTMLTemplateElement && beginsAtLanding() && !mayBeSignedIn()) {
  const landing = document.createElement('div');
  landing.id = 'early-landing';
  landing.append(drawing.content);
  window.earlyLanding = keepAnswers(landing);
  document.getElementById('root')?.append(landing);
}
