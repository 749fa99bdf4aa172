/*
 * Creates accounts and changes them: registration, password reset, contact data and the link to a
 * booking. An account can exist without a booking; it gets its principal and booking number either
 * at registration, when guest and cabin match the voyage under way, or later through linkBooking.
 * A password reset first obtains a code by a security question, or uses the one from Guest
 * Services, and then sends it with the new password. Routes that change who is signed in answer
 * through signIn.
 */
import { randomUUID } from 'node:crypto';
import { DateTime } from 'luxon';
import { type Account, createAccount, SECURITY_QUESTIONS } from '../../world/accounts';
import { voyageUnderWay } from '../../world/voyages';
import type { World } from '../../world/world';
import { createFamily, findAccount, Refusal, readBody, signedIn } from '../family';
import { refuseErrorAddress, signIn } from './authentication';

/** The code that Guest Services hand to a guest who cannot read e-mail on board. */
const GUEST_SERVICES_CODE = '2468';

/** What the reset-code form shows for a code that is itself an error code. */
const RESET_ERRORS = ['1710', '1711'];

const LEAST_AGE = 13;

/** Guests with a booking are known by their keycard, or by name and date of birth. */
const findGuest = (
  { guests }: World,
  { fidelioId, firstName, lastName, birthDate }: Record<string, string>,
) =>
  Object.values(guests).find(
    guest =>
      guest.userID === fidelioId ||
      (guest.firstName === firstName &&
        guest.lastName === lastName &&
        guest.birthDate.replaceAll('-', '') === birthDate),
  );

/**
 * Checks address and age, then adds the account. All refusals come before the push, so a failed
 * registration leaves no account behind.
 */
const register = (world: World, values: Record<string, string>): Account => {
  refuseErrorAddress(values.userName);
  const { userName = '', password, birthDate = '', cabinNumber } = values;
  if (findAccount(world, userName)) throw new Refusal(409, 'PORTA-5016', 'This address is registered.');
  const guest = findGuest(world, values);
  // For a known guest the recorded date of birth counts, even if the form holds none or another
  // one.
  const born = guest ? DateTime.fromISO(guest.birthDate) : DateTime.fromFormat(birthDate, 'yyyyMMdd');
  if (!born.isValid) throw new Refusal(400, 'PORTA-5002', 'The date of birth is missing.');
  // Someone who turns 13 today passes, as midnight of the birth date is not later than this moment
  // 13 years ago.
  if (born > DateTime.now().minus({ years: LEAST_AGE })) throw new Refusal(400, 'PORTA-1001', 'Too young.');
  // The booking is attached only if the guest belongs to it, it is for the voyage under way and
  // the cabin fits. With a wrong cabin the account is still created, but without principal and
  // bookings.
  const booking = world.bookings.find(({ voyage, guests, cabin }) =>
    Boolean(guest && voyage === voyageUnderWay(world) && guests.includes(guest) && cabin === cabinNumber),
  );
  const account = createAccount({
    userName: userName.trim().toLowerCase(),
    password,
    person: guest ?? {
      title: '',
      firstName: values.firstName ?? '',
      lastName: values.lastName ?? '',
      birthDate: born.toFormat('yyyy-MM-dd'),
      countryCode: values.countryCode ?? '',
      postalCode: values.postalCode ?? '',
    },
    principal: booking && guest?.userID,
    bookingNumbers: booking ? [booking.bookingNumber] : [],
    securityAnswers: {
      [values.secretQuestionCode ?? '']: values.secretAnswer ?? '',
      [values.secretQuestion2Code ?? '']: values.secretAnswer2 ?? '',
    },
  });
  world.accounts.push(account);
  return account;
};

/**
 * The shape shared by reading and saving contact data, so the app gets the same fields from both.
 */
const contactOf = ({ userName, person, address }: Account) => ({
  emailAddress: userName,
  userInformation: {
    ...address,
    firstName: person.firstName,
    lastName: person.lastName,
    title: person.title,
    gender: person.gender,
  },
});

export const registration = createFamily()
  .get('/mycruise/questions', c => c.json(SECURITY_QUESTIONS))

  .post('/', async c => c.json(signIn(c, register(c.var.world, await readBody(c)))))
  .post('/multiAuth', async c => c.json(signIn(c, register(c.var.world, await readBody(c)))))

  .get('/mycruise/verify', c => {
    const email = c.req.query('email') ?? '';
    // Only this address produces its error here; other addresses are simply reported as registered
    // or not.
    if (/^porta-5017@/i.test(email)) refuseErrorAddress(email);
    return c.json({ verified: findAccount(c.var.world, email) !== undefined });
  })

  .post('/mycruise/resetPasswordOption', async c => {
    const { email, useEmail } = await readBody(c);
    // Choosing e-mail returns before the account is looked up, so it works the same for an unknown
    // address.
    if (useEmail) return c.json({ data: { emailOption: email } });
    // An unknown address yields no answers and ends in the same refusal as an account without
    // security questions.
    const answers = findAccount(c.var.world, email)?.securityAnswers ?? {};
    // Only questions that this account has answered are offered, and the answers themselves stay
    // out of the reply.
    const securityQuestions = SECURITY_QUESTIONS.filter(({ questionId }) => answers[questionId]).map(
      ({ questionId, question }) => ({ code: questionId, description: question }),
    );
    if (securityQuestions.length === 0) throw new Refusal(400, 'PORTA-5006', 'No security questions.');
    return c.json({ data: { securityOption: { securityQuestions } } });
  })

  .post('/mycruise/verifySecurityQuestion', async c => {
    const { email, code = '', answer = '' } = await readBody(c);
    const account = findAccount(c.var.world, email);
    const wanted = account?.securityAnswers[code]?.toLowerCase();
    // Capital letters do not matter. A question the account has not answered gives undefined,
    // which equals no text and is refused.
    if (!account || wanted !== answer.toLowerCase()) {
      throw new Refusal(400, 'PORTA-5005', 'The answer is wrong.');
    }
    // Each right answer replaces the code, so one obtained earlier no longer matches.
    account.resetCode = randomUUID();
    return c.json({ data: { confirmationResetCode: account.resetCode } });
  })

  .post('/mycruise/resetPassword', async c => {
    const { email, resetCode = '', newPassword } = await readBody(c);
    // Comes before the account lookup, so these codes show their error whatever the address is.
    if (RESET_ERRORS.includes(resetCode)) throw new Refusal(400, resetCode);
    const account = findAccount(c.var.world, email);
    // An account without a pending code holds undefined here, which cannot equal the text from the
    // form.
    if (!account || ![GUEST_SERVICES_CODE, account.resetCode].includes(resetCode)) {
      throw new Refusal(400, 'PORTA-5006', 'The code does not match.');
    }
    account.password = newPassword;
    // Clearing the code makes it good for a single reset.
    account.resetCode = undefined;
    return c.body(null, 204);
  })

  .get('/contact', c => c.json(contactOf(signedIn(c))))

  .post('/contact/token/:token', async c => {
    const account = signedIn(c);
    const { newEmailAddress, firstName, lastName, title, gender, ...contact } = await readBody(c);
    const { addressLine1, addressLine2, city, state, postalCode, countryCode, phoneNumber } = contact;
    // The address is replaced as a whole: a field missing from the form becomes empty and does not
    // keep its old value. The form's postalCode and countryCode are stored as zip and country.
    account.address = Object.fromEntries(
      Object.entries({
        addressLine1,
        addressLine2,
        city,
        state,
        phoneNumber,
        zip: postalCode,
        country: countryCode,
      }).map(([field, value]) => [field, value ?? '']),
    );
    // Unlike the address, missing names and titles keep their old values, and a gender other than
    // F or M is ignored. A title gets a capital, so "mrs" becomes "Mrs". A new object is made
    // because the account may share its person with the world's guest, whose record must not
    // change.
    account.person = {
      ...account.person,
      firstName: firstName ?? account.person.firstName,
      lastName: lastName ?? account.person.lastName,
      title: title?.replace(/^./, letter => letter.toUpperCase()) ?? account.person.title,
      gender: gender === 'F' || gender === 'M' ? gender : account.person.gender,
    };
    // The address is also the user name, so changing it puts the token from the path among the
    // signed-out ones.
    if (newEmailAddress) {
      account.userName = newEmailAddress.toLowerCase();
      c.var.world.signedOutTokens.add(c.req.param('token'));
    }
    return c.json(contactOf(account));
  })

  .post('/mycruise/linkBooking', async c => {
    const account = signedIn(c);
    const { bookingNumber = '', firstName, lastName } = await readBody(c);
    const booking = c.var.world.bookings.find(candidate => candidate.bookingNumber === bookingNumber);
    const guest = booking?.guests.find(one => one.firstName === firstName && one.lastName === lastName);
    // An unknown booking number and a name that is not in the booking both end here, because the
    // guest is undefined either way.
    if (!guest) throw new Refusal(404, 'PORTA-1002', 'This booking has no such guest.');
    account.principal = guest.userID;
    // The set keeps a booking that is linked twice from being listed twice.
    account.bookingNumbers = [...new Set([...account.bookingNumbers, bookingNumber])];
    // The account must be updated before this call, so that signIn is given the new principal and
    // bookings.
    return c.json(signIn(c, account, c.req.header('authToken')));
  })

  .put('/syncUserData/corvelId/:corvelId', c => c.json(signIn(c, signedIn(c), c.req.header('authToken'))));
