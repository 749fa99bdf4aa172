import { randomUUID } from 'node:crypto';
import { type Booking, bookingSummary } from './bookings';
import type { Guest, Guests } from './guests';
import { DORAS_PAST_CRUISES } from './pastCruises';

export const DEMO_PASSWORD = 'SetSail7!';

/** The security questions that the registration form offers. */
export const SECURITY_QUESTIONS = [
  { questionId: '1', question: 'What was the name of your first pet?' },
  { questionId: '2', question: 'In which city were you born?' },
  { questionId: '3', question: 'What was your first ship?' },
  { questionId: '4', question: 'What is your favourite port?' },
];

export interface Account {
  userName: string;
  /** Absent for an account that was restored from its token after a restart of the simulator. */
  password?: string;
  roles: readonly string[];
  person: Pick<Guest, 'title' | 'firstName' | 'lastName' | 'birthDate' | 'countryCode' | 'postalCode'> &
    Partial<Guest>;
  /** The guest's id on the ship; absent until the account is matched to a voyage. */
  principal?: string;
  /** The id of an earlier voyage. The guest is signed in under it until the ship renews the token. */
  formerPrincipal?: string;
  bookingNumbers: string[];
  address: Record<string, string>;
  securityAnswers: Record<string, string>;
  /** Contact details, credits and the account pages stay locked until the guest re-enters the password. */
  mustConfirmPassword?: boolean;
  /** Issued for a correct security answer, and valid for one password change. */
  resetCode?: string;
}

export const createAccount = (fields: Pick<Account, 'userName' | 'person'> & Partial<Account>): Account => ({
  roles: ['MOBILE_GUEST_LOGGED_IN'],
  bookingNumbers: [],
  address: {},
  securityAnswers: {},
  ...fields,
});

const HOME = {
  addressLine1: '12 Harbour Steps',
  addressLine2: '',
  city: 'Seattle',
  state: 'WA',
  zip: '98101',
  country: 'US',
  phoneNumber: '2065550142',
};

export const createAccounts = ({ ann, ben, dora, emil, carl, greta, faye }: Guests): Account[] => {
  const demo = (person: Guest, fields: Partial<Account>) =>
    createAccount({
      userName: person.email,
      password: DEMO_PASSWORD,
      person,
      address: HOME,
      securityAnswers: { 1: 'Rex', 2: 'Seattle' },
      ...fields,
    });
  const bookingNumbers = ['QX3108', 'QX4711', 'QX5205'];
  return [
    demo(ann, { principal: ann.userID, bookingNumbers }),
    demo(ben, { principal: ben.userID, bookingNumbers, securityAnswers: {} }),
    demo(dora, { bookingNumbers: ['QX5318', ...DORAS_PAST_CRUISES.map(cruise => cruise.bookingNumber)] }),
    demo(emil, { bookingNumbers: ['QX5318'], mustConfirmPassword: true }),
    demo(carl, {}),
    demo(greta, { principal: greta.userID, bookingNumbers: ['QX4822'] }),
    demo(faye, { bookingNumbers: ['QX5440'] }),
    createAccount({
      userName: 'crew@example.com',
      password: DEMO_PASSWORD,
      roles: ['CREW', 'CREW_SHOREX', 'CREW_GUEST_SERVICES'],
      principal: '9001',
      person: {
        title: 'Ms',
        firstName: 'Cora',
        lastName: 'Finch',
        birthDate: '1992-06-01',
        countryCode: 'US',
        postalCode: '98101',
      },
    }),
  ];
};

/** The contents of a token: enough to keep the account signed in when the simulator restarts. */
type Session = Pick<Account, 'userName' | 'roles' | 'person' | 'principal' | 'bookingNumbers'>;

export const createToken = ({ userName, roles, person, principal, bookingNumbers }: Account): string => {
  const session: Session = { userName, roles, person, principal, bookingNumbers };
  return Buffer.from(JSON.stringify({ id: randomUUID(), session })).toString('base64url');
};

export const readToken = (token: string): Session | undefined => {
  try {
    return JSON.parse(Buffer.from(token, 'base64url').toString()).session;
  } catch {
    return undefined;
  }
};

const DAY_MS = 86_400_000;
const inDays = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString();

/** The response to every sign-in, token check and renewal. */
export const userRecord = (
  account: Account,
  { token, bookings, shipCode }: { token: string; bookings: readonly Booking[]; shipCode?: string },
) => {
  const webAccessEnds = inDays(account.mustConfirmPassword ? -1 : 365);
  return {
    token,
    expires: inDays(365),
    principal: account.formerPrincipal ?? account.principal,
    shipCode,
    roles: account.roles,
    corvelId: account.person.corvelId,
    glacenId: account.person.glacenId,
    registeredGuestToken: `registered-${account.userName}`,
    registeredGuestTokenExpiration: webAccessEnds,
    ssoRefreshToken: `sso-${account.userName}`,
    ssoRefreshTokenExpiration: webAccessEnds,
    myCruiseTokenExpiration: webAccessEnds,
    details: {
      userName: account.userName,
      title: account.person.title,
      firstName: account.person.firstName,
      lastName: account.person.lastName,
      birthDate: account.person.birthDate,
      countryCode: account.person.countryCode,
      postalCode: account.person.postalCode,
      corvelId: account.person.corvelId,
      loyaltyLevel: account.person.loyaltyLevel,
      bookings: bookings.map(bookingSummary),
    },
  };
};
