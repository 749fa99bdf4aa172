/*
 * Signs guests in to the simulator by password, passkey or keycard, and looks up, renews and
 * retires their tokens. The sign-in routes first settle on an account or throw a Refusal, then
 * hand the account to signIn, which builds the user record from its bookings. State lives in the
 * world: keycard accounts are added there, and retired tokens are collected in signedOutTokens.
 * Signing in can also change an account, by giving it a principal or lifting the need to confirm
 * the password.
 */
import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { type Account, createAccount, createToken, userRecord } from '../../world/accounts';
import { activeBooking } from '../../world/bookings';
import { vouchFor } from '../../world/passkeys';
import { isUnderWay, voyageUnderWay } from '../../world/voyages';
import type { World } from '../../world/world';
import {
  accountOfToken,
  createFamily,
  findAccount,
  Refusal,
  readBody,
  type SimulatorEnv,
  signedIn,
} from '../family';

/**
 * "porta-9001@error.example" is refused with that code and "502@error.example" with that status, so that every
 * message of a form can be seen.
 */
export const refuseErrorAddress = (email = ''): void => {
  // An address that does not match leaves code undefined, so ordinary sign-ins pass through
  // untouched.
  const [, code] = /^(.+)@error\.example$/i.exec(email.trim()) ?? [];
  if (!code) return;
  // "502" becomes both the status and the code, while "porta-9001" is sent as status 400 with the
  // code "PORTA-9001". Three digits that start with another number than 4 or 5 count as a code,
  // not as a status.
  const isStatus = /^[45]\d\d$/.test(code);
  throw new Refusal(isStatus ? (Number(code) as ContentfulStatusCode) : 400, code.toUpperCase());
};

/**
 * The ship's server sends its own code. The cloud sends that of the guest's ship, once the account is matched to a
 * voyage.
 */
const shipCodeFor = ({ world, deployment }: SimulatorEnv['Variables'], { principal }: Account) => {
  if (deployment === 'ship') return voyageUnderWay(world).shipCode;
  // Without a principal the result is undefined, so the record has no ship code. A matched guest
  // without an active booking gets the ship of the voyage under way.
  return principal && (activeBooking(world, principal)?.voyage ?? voyageUnderWay(world)).shipCode;
};

/** The user record under a new token, or under the one that the guest holds. */
export const signIn = (c: Context<SimulatorEnv>, account: Account, token?: string) => {
  const { world } = c.var;
  const bookings = world.bookings.filter(({ bookingNumber }) =>
    account.bookingNumbers.includes(bookingNumber),
  );
  // An account is matched to its guest when one of its voyages begins.
  if (bookings.some(({ voyage }) => isUnderWay(voyage, world.clock.now()))) {
    // This has to happen before shipCodeFor runs below, because that reads the principal. An
    // account that already has one keeps it.
    account.principal ??= account.person.userID;
  }
  return userRecord(account, {
    token: token ?? createToken(account),
    bookings,
    shipCode: shipCodeFor(c.var, account),
  });
};

const findByPassword = ({ accounts }: World, login = '', password = ''): Account | undefined => {
  const name = login.trim().toLowerCase();
  // The typed name is trimmed and lowercased, and may be either the user name or the corvelId of
  // the person. Only the first account that fits has its password compared.
  const account = accounts.find(({ userName, person }) => userName === name || person.corvelId === name);
  return account?.password === password ? account : undefined;
};

/** A passkey counts as a freshly entered password. */
const findByPasskey = (world: World, email = '', statement = ''): Account | undefined => {
  const account = statement === vouchFor(email) ? findAccount(world, email) : undefined;
  // The change stays on the stored account, so it outlasts this request.
  if (account) account.mustConfirmPassword = false;
  return account;
};

const findByKeycard = (world: World, code = '') => {
  // Keycards count only for the voyage under way, so a card of any other voyage ends in the
  // refusal below.
  for (const booking of world.bookings.filter(({ voyage }) => voyage === voyageUnderWay(world))) {
    const guest = booking.guests.find(({ resBoardCC }) => resBoardCC === code);
    if (guest) return { guest, booking };
  }
  throw new Refusal(404, 'PORTA-3005', 'No guest has this keycard.');
};

/** A keycard sign-in gets a separate account, which holds only this voyage. */
const keycardAccount = (world: World, code: string | undefined, secret: string | undefined): Account => {
  const { guest, booking } = findByKeycard(world, code);
  // The secret is the cabin, a colon and the birth date exactly as the booking stores them;
  // another spelling of the date is refused.
  if (secret !== `${booking.cabin}:${guest.birthDate}`) {
    throw new Refusal(401, 'PORTA-3006', 'The details do not match.');
  }
  const account = createAccount({
    userName: guest.resBoardCC,
    roles: ['KEYCARD_GUEST_LOGGED_IN'],
    person: guest,
    principal: guest.userID,
    bookingNumbers: [booking.bookingNumber],
  });
  // Once the account is in the world, later requests can find it by its token. No earlier account
  // of the same card is looked up, so every keycard sign-in adds one.
  world.accounts.push(account);
  return account;
};

/**
 * Hono tries routes in the order of their registration, so "ownId" has to stay ahead of ":token",
 * which would otherwise take it for a token.
 */
export const authentication = createFamily()
  .post('/companyCode/:fleet', async c => {
    const { key, secret, ownIdToken } = await readBody(c);
    // For a keycard, key and secret hold the card's code and the guest's details, so this branch
    // comes before the checks of address and password.
    if (c.req.header('Client-Id') === 'keyCard') {
      return c.json(signIn(c, keycardAccount(c.var.world, key, secret)));
    }
    refuseErrorAddress(key);
    const account = ownIdToken
      ? findByPasskey(c.var.world, key, ownIdToken)
      : findByPassword(c.var.world, key, secret);
    if (!account) throw new Refusal(401, 'PORTA-5150', 'Name or password is wrong.');
    return c.json(signIn(c, account));
  })

  .post('/companyCode/:fleet/myCruiseRefresh', async c => {
    const { key, secret, priorToken } = await readBody(c);
    const account = findByPassword(c.var.world, key, secret);
    if (!account) throw new Refusal(401, 'PORTA-9999', 'The password is wrong.');
    account.mustConfirmPassword = false;
    // The guest goes on with the token from before; if the body has none, signIn creates one.
    return c.json(signIn(c, account, priorToken));
  })

  .post('/companyCode/:fleet/ssoLinkBooking', c => c.json({}))

  .get('/companyCode/:fleet/keyCard/validate/:code', c => {
    const { firstName, lastName } = findByKeycard(c.var.world, c.req.param('code')).guest;
    return c.json({ guestName: `${firstName} ${lastName}` });
  })

  .get('/companyCode/:fleet/ownId', c => c.json({ email: signedIn(c).userName, token: randomUUID() }))

  .get('/companyCode/:fleet/:token', c => {
    const token = c.req.param('token');
    const account = accountOfToken(c.var.world, token);
    if (!account) throw new Refusal(404, 'PORTA-5150', 'This token is not valid.');
    return c.json(signIn(c, account, token));
  })

  .delete('/companyCode/:fleet/:token', c => {
    // The token is not looked up first, so an unknown one gets the same 204.
    c.var.world.signedOutTokens.add(c.req.param('token'));
    return c.body(null, 204);
  })

  .put('/refresh/:token', c => {
    const token = c.req.param('token');
    const account = accountOfToken(c.var.world, token);
    if (!account) throw new Refusal(404, 'PORTA-5150', 'This token is not valid.');
    // The old token is retired here, and since signIn is called without a token, the guest leaves
    // with a new one.
    c.var.world.signedOutTokens.add(token);
    account.formerPrincipal = undefined;
    return c.json(signIn(c, account));
  });
