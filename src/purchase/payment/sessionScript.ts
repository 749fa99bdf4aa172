import { sha384 } from '@noble/hashes/sha2.js';
import { networkRoots } from '~/core/api/networkOptions';
import { path } from '~/core/api/path';
import { settings } from '~/settings';
import type { GatewayInfo } from '~/state/types/app';
import type { CardField, SessionUpdate } from '~/state/types/purchase';

/** The ids of the elements that the gateway's script takes over. */
export const CARD_FIELD_IDS: Readonly<Record<CardField, string>> = {
  cardNumber: 'card-number',
  securityCode: 'security-code',
  expiryMonth: 'expiry-month',
  expiryYear: 'expiry-year',
};

export interface GatewayAccess extends GatewayInfo {
  token?: string;
}

interface SessionCallbacks {
  initialized(): void;
  formSessionUpdate(update: SessionUpdate): void;
}

interface SessionListeners extends SessionCallbacks {
  /** The app has asked for an update, which `formSessionUpdate` will answer. */
  updateRequested(): void;
}

/** What the gateway's script defines. */
interface PaymentSession {
  configure(options: object): void;
  onChange(fields: readonly string[], handler: () => void): void;
  onValidityChange(fields: readonly string[], handler: () => void): void;
  updateSessionFromForm(paymentType: 'card'): void;
}

declare global {
  interface Window {
    PaymentSession?: PaymentSession;
  }
}

/** This avoids `crypto.subtle`, which is absent on pages that are not secure contexts. */
const digestOf = (script: string) =>
  `sha384-${btoa(String.fromCharCode(...sha384(new TextEncoder().encode(script))))}`;

/** The script is only returned when it is, to the byte, the one that this build expects. */
async function downloadScript(
  { gatewayApiVersion, gatewayMID, token = '' }: GatewayAccess,
  signal: AbortSignal,
) {
  if (!gatewayApiVersion || !gatewayMID) throw new Error('The gateway record is incomplete');
  const address = path`/mastercard/hosted/na-gateway/${gatewayApiVersion}/${gatewayMID}/session.js`;
  const response = await fetch(networkRoots.cloudNetworkApiRoot + address, {
    credentials: 'include',
    headers: { authToken: token, 'x-mobile-app': 'ship' },
    signal,
  });
  const script = await response.text();
  const expected: Record<string, string> = JSON.parse(settings.PAYMENT_SCRIPT_DIGESTS || '{}');
  if (digestOf(script) !== expected[gatewayApiVersion]) {
    throw new Error(`The gateway's script of version ${gatewayApiVersion} does not have the expected digest`);
  }
  return script;
}

/** Loads, checks and runs the gateway's script, and hands it the card fields, which must be in the page. */
export async function startSession(
  access: GatewayAccess,
  { updateRequested, ...callbacks }: SessionListeners,
  signal: AbortSignal,
) {
  if (!access.sessionId) throw new Error('The gateway record names no session');
  const script = await downloadScript(access, signal);
  if (signal.aborted) return;

  // The line break keeps a comment at the script's end from swallowing the return statement.
  const session: PaymentSession = new Function(`${script}\n return PaymentSession;`)();
  window.PaymentSession = session;
  session.configure({
    fields: {
      card: {
        number: `#${CARD_FIELD_IDS.cardNumber}`,
        securityCode: `#${CARD_FIELD_IDS.securityCode}`,
        expiryMonth: `#${CARD_FIELD_IDS.expiryMonth}`,
        expiryYear: `#${CARD_FIELD_IDS.expiryYear}`,
      },
    },
    session: access.sessionId,
    frameEmbeddingMitigation: ['javascript', 'x-frame-options', 'csp'],
    callbacks,
    interaction: { displayControl: { formatCard: 'EMBOSSED', invalidFieldCharacters: 'REJECT' } },
  });
  const update = () => {
    updateRequested();
    session.updateSessionFromForm('card');
  };
  session.onChange(['card.number', 'card.expiryYear', 'card.expiryMonth', 'card.securityCode'], update);
  session.onValidityChange(['card.number'], update);
}
