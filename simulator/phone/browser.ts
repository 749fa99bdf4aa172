/*
 * Stands in for the phone's way of opening addresses: instead of leaving the app, it puts a banner
 * over it for ten seconds. At most one banner is on the page.
 */
import type { BrowserPlugin } from '~/core/phone/bridge';

const BANNER_SHOWN_MS = 10_000;

let banner: HTMLElement | undefined;

/** Shows the address as a banner with a link. Taps beside the link go through to the app. */
export const browser: BrowserPlugin = {
  open: (address, target) => {
    const link = Object.assign(document.createElement('a'), { textContent: address, target: '_blank' });
    // An address with any other scheme, or a relative one, is shown as text that cannot be
    // followed.
    if (/^(https?|blob|mailto|tel):/i.test(address)) link.href = address;
    link.style.cssText = `display: block; width: fit-content; max-height: 5.6em; overflow: hidden;
      overflow-wrap: anywhere; color: #9fd4ff; pointer-events: auto`;

    const shown = document.createElement('aside');
    shown.setAttribute('aria-label', 'Simulated phone');
    shown.style.cssText = `position: fixed; inset: 8px 64px auto; z-index: 100000; padding: 10px 14px;
      border-radius: 14px; background: #1d232bee; color: #fff; font: 13px/1.4 system-ui; pointer-events: none`;
    shown.append(target === '_system' ? 'The phone’s browser opens' : 'A window over the app opens', link);

    // The timer below holds its own banner, so the timer of a replaced one does not take away its
    // successor.
    banner?.remove();
    banner = document.body.appendChild(shown);
    setTimeout(() => shown.remove(), BANNER_SHOWN_MS);
  },
};
