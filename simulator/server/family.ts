import type { HttpBindings } from '@hono/node-server';
import { type Context, Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { type Account, createAccount, readToken } from '../world/accounts';
import { activeBooking, type Booking } from '../world/bookings';
import type { World } from '../world/world';

/** The back end is deployed twice: on the ship and in the cloud. */
export type Deployment = 'ship' | 'cloud';

export interface SimulatorEnv {
  Bindings: HttpBindings;
  Variables: { world: World; deployment: Deployment };
}

/** Creates a family: the Hono router for one area of the back end. */
export const createFamily = () => new Hono<SimulatorEnv>();

/**
 * An error as the back end reports it. Business errors use a status below 500, because forms treat 5xx as an
 * outage.
 */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly code: string,
    message = 'The request was refused.',
  ) {
    super(message);
  }
}

/** The fields of a body, whether it was sent as JSON or as a form, and whatever type it claims to have. */
export const readBody = async (c: Context): Promise<Record<string, string>> => {
  const text = await c.req.text();
  return /^\s*[{[]/.test(text) ? JSON.parse(text) : Object.fromEntries(new URLSearchParams(text));
};

export const findAccount = ({ accounts }: World, userName = ''): Account | undefined =>
  accounts.find(account => account.userName === userName.trim().toLowerCase());

export const accountOfToken = (world: World, token: string): Account | undefined => {
  const session = readToken(token);
  if (!session || world.signedOutTokens.has(token)) return undefined;
  const known = findAccount(world, session.userName);
  if (known) return known;
  const registeredBeforeRestart = createAccount(session);
  world.accounts.push(registeredBeforeRestart);
  return registeredBeforeRestart;
};

/** The account whose token came with the request; without one the request is refused. */
export const signedIn = (c: Context<SimulatorEnv>): Account => {
  const account = accountOfToken(c.var.world, c.req.header('authToken') ?? '');
  if (!account) throw new Refusal(401, 'PORTA-3000', 'Please sign in.');
  return account;
};

/** Returns the principal that a request names, and refuses the request unless that is the signed-in guest. */
export const ownPrincipal = (c: Context<SimulatorEnv>, named: string | undefined): string => {
  const { principal } = signedIn(c);
  if (!principal || principal !== named) throw new Refusal(403, 'PORTA-3000', 'This is another guest.');
  return principal;
};

/** The booking (and with it the voyage) that applies to a guest now; without one the request is refused. */
export const bookingOf = (world: World, userID: string | undefined): Booking => {
  const booking = activeBooking(world, userID);
  if (!booking) throw new Refusal(404, 'PORTA-1000', 'This guest has no cruise.');
  return booking;
};

/** The booking with this number; without one the request is refused. */
export const findBooking = ({ bookings }: World, number: string | undefined): Booking => {
  const booking = bookings.find(({ bookingNumber }) => bookingNumber === number);
  if (!booking) throw new Refusal(404, 'PORTA-9998', 'There is no such booking.');
  return booking;
};
