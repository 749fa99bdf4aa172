/*
 * Plays the payment gateway in memory. A signed-in guest is given a session id, the session script
 * then posts the card into that session, and spendSession takes the card out when a purchase is
 * paid. The sessions live in the world's shop and expire by the world's clock. A session must
 * therefore be opened, filled and spent in that order and within its lifetime.
 */
import { randomUUID } from 'node:crypto';
import { GATEWAY_API_VERSION, sessionScript } from '../../gateway/script.mjs';
import type { World } from '../../world/world';
import { createFamily, Refusal, signedIn } from '../family';

const MERCHANT = 'SIMULATOR';
/** A little longer than the app's countdown, which starts later. */
const SESSION_LIFETIME_MS = 16 * 60_000;

/**
 * The declined card is stored in the session like a good one and fails only when it is spent. The
 * last three fail earlier, when the card is posted, and are not stored.
 */
export const TEST_CARDS = {
  accepted: '4111111111111111',
  declined: '4111111111111129',
  timesOut: '4111111111111137',
  systemError: '4111111111111145',
  noStatus: '4111111111111152',
};

const FAILED_UPDATES: Readonly<Record<string, object>> = {
  [TEST_CARDS.timesOut]: { status: 'request_timeout' },
  [TEST_CARDS.systemError]: { status: 'system_error' },
  [TEST_CARDS.noStatus]: {},
};

/**
 * The first match wins, so the AMEX prefixes 34 and 37 must stand before the general 3 of
 * DINERSCLUB.
 */
const BRANDS = [
  [/^4/, 'VISA'],
  [/^5/, 'MASTERCARD'],
  [/^6/, 'DISCOVER'],
  [/^3[47]/, 'AMEX'],
  [/^3/, 'DINERSCLUB'],
] as const;

const brandOf = (number: string) => BRANDS.find(([prefix]) => prefix.test(number))?.[1];

/**
 * Keeps the first six and last four digits: 4111111111111111 becomes 411111xxxxxx1111. The number
 * needs at least 10 digits, as repeat takes no negative count.
 */
const masked = (number: string) => number.slice(0, 6) + 'x'.repeat(number.length - 10) + number.slice(-4);

/**
 * An expired session is treated like an unknown one, and the moment of expiry itself already
 * counts as expired.
 */
const liveSession = ({ shop, clock }: World, id = '') => {
  const session = shop.gatewaySessions.get(id);
  return session && clock.now().toMillis() < session.expiresAt ? session : undefined;
};

/** Uses up the session, which must be alive and hold a card that the bank accepts. Returns that card. */
export const spendSession = (world: World, sessionId: string | undefined) => {
  // The empty object lets an unknown or expired session end in the same refusal as a session
  // without a card.
  const { cardNumber, expiry } = liveSession(world, sessionId) ?? {};
  if (!cardNumber || cardNumber === TEST_CARDS.declined)
    throw new Refusal(402, 'CM-3001', 'The card was declined.');
  // Deleted only after the checks, so a session whose card was declined stays open for another
  // card, while an accepted one cannot be spent twice.
  world.shop.gatewaySessions.delete(sessionId ?? '');
  return { brand: brandOf(cardNumber), lastFour: cardNumber.slice(-4), expiry };
};

/** The payment gateway, and the cruise line's endpoint that opens a session with it. */
export const gateway = createFamily()
  .get('/commerce/v1.0.0/gateway/companyCode/:fleet', c => {
    signedIn(c);
    const { shop, clock } = c.var.world;
    const sessionId = `SESSION${randomUUID().replaceAll('-', '')}`;
    shop.gatewaySessions.set(sessionId, { expiresAt: clock.now().toMillis() + SESSION_LIFETIME_MS });
    return c.json({ gatewayApiVersion: GATEWAY_API_VERSION, gatewayMID: MERCHANT, sessionId });
  })

  .get(`/mastercard/hosted/na-gateway/${GATEWAY_API_VERSION}/${MERCHANT}/session.js`, c => {
    signedIn(c);
    return c.text(sessionScript(new URL(c.req.url).origin));
  })

  // Only the session script calls this.
  .post('/mastercard/hosted/session', async c => {
    const { sessionId, card } = JSON.parse(await c.req.text());
    const session = liveSession(c.var.world, sessionId);
    if (!session) return c.json({ status: 'system_error' });
    // These cards return before anything is stored, so a card posted earlier stays in the session.
    // The empty reply for noStatus is still truthy and leaves here as well.
    const failure = FAILED_UPDATES[card.number];
    if (failure) return c.json(failure);
    session.cardNumber = card.number;
    session.expiry = { month: card.expiryMonth, year: card.expiryYear };
    // The session keeps month and year as they were entered, but the report shortens them: "05"
    // and "2030" become "5" and "30".
    const reported = {
      number: masked(card.number),
      brand: brandOf(card.number),
      fundingMethod: 'CREDIT',
      expiry: { month: String(Number(card.expiryMonth)), year: card.expiryYear.slice(-2) },
    };
    return c.json({
      status: 'ok',
      merchant: MERCHANT,
      version: GATEWAY_API_VERSION,
      session: { id: sessionId },
      sourceOfFunds: { provided: { card: reported } },
    });
  });
