/*
 * Puts a simulated passkey provider on the window. It keeps one widget per kind, draws a button
 * for it, and on a click registers or shows a passkey, with the outcome going to the widget's
 * callbacks. A passkey is no more than an email address in the shared memory, and vouchFor turns
 * that address into the token handed to the app. The app has to call init before showWidget.
 */
import type { PasskeyWidget, PasskeyWidgetKind } from '~/core/passkeyProvider';
import { vouchFor } from '../world/passkeys';
import { keep, memory } from './memory';

/** A phone would ask its owner to confirm. The browser shows a dialog in its place. */
const createPasskey = (email: string): boolean => {
  if (!window.confirm(`Create a passkey for ${email}?`)) return false;
  // The Set keeps an address from being listed twice when its owner creates a passkey again.
  keep({ passkeys: [...new Set([...memory.passkeys, email])] });
  return true;
};

const showPasskey = ({ emailInput, onLogin, onError }: PasskeyWidget) => {
  // With an empty field the first stored passkey is used, so a login needs no typing.
  const email = emailInput.value.trim().toLowerCase() || memory.passkeys[0];
  if (!email || !memory.passkeys.includes(email)) return onError({ type: 'no passkey on this phone' });
  onLogin?.({ jwtId: 'simulated', token: vouchFor(email), metadata: { loginId: email } });
};

const register = ({ emailInput, onRegister, onError }: PasskeyWidget) => {
  const email = emailInput.value.trim().toLowerCase();
  if (!email) return onError({ type: 'empty' });
  if (createPasskey(email)) onRegister?.({ data: vouchFor(email) });
};

let isStarted = false;
const widgets = new Map<PasskeyWidgetKind, PasskeyWidget>();

const draw = (widget: PasskeyWidget) => {
  const button = Object.assign(document.createElement('button'), {
    type: 'button',
    textContent: widget.kind === 'register' ? 'Create a passkey' : 'Use a passkey',
  });
  button.addEventListener('click', () => (widget.kind === 'register' ? register : showPasskey)(widget));
  widget.container.replaceChildren(button);
};

/** Installs the simulated passkey provider, as the real provider's script would. */
window.passkeyProvider = {
  init: () => {
    isStarted = true;
  },
  showWidget: widget => {
    if (!isStarted) throw new Error('The passkey provider has not been started');
    widgets.set(widget.kind, widget);
    draw(widget);
  },
  // A kind that was never shown has no stored widget, and the call then does nothing.
  redrawWidget: kind => {
    const widget = widgets.get(kind);
    if (widget) draw(widget);
  },
  enrollCredential: async email => (createPasskey(email) ? { data: { email } } : {}),
};
