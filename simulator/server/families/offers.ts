/*
 * Serves the gift offers of the inbox and plays both sides of a card application. The card offer's
 * API opens a session for the applicant and hands out its details with a signature; the issuer's
 * page then receives session and signature in a form post and checks them. Both sides share
 * world.cardSessions and signatureOf, so a session must be opened with the API before the page
 * accepts it.
 */
import { randomBytes } from 'node:crypto';
import { html } from 'hono/html';
import { isoDate } from '../../world/clock';
import { GIFT_OFFERS } from '../../world/inbox';
import { createFamily, Refusal, readBody, signedIn } from '../family';

/**
 * The spread entries of GIFT_OFFERS bring the offerId and daysLeft that the route below relies on.
 */
const GIFTS = [
  {
    ...GIFT_OFFERS.active,
    offerTitle: 'An hour to yourself',
    offer: 'Spa Gift Card',
    amount: 50,
    location: 'the spa',
  },
  {
    ...GIFT_OFFERS.expired,
    offerTitle: 'Coffee on us',
    offer: 'Café Gift Card',
    amount: 10.5,
    location: 'the café',
  },
];

/** The gift offers that the inbox announces. */
export const offers = createFamily().get('/guest/v1.0.0/offer/:id', c => {
  const { firstName, lastName } = signedIn(c).person;
  const found = GIFTS.find(({ offerId }) => offerId === c.req.param('id'));
  if (!found) throw new Refusal(404, 'PORTA-9998', 'There is no such offer.');
  // daysLeft is kept out of the reply and turned into a date instead, counted from the world's
  // clock at each request.
  const { daysLeft, ...gift } = found;
  return c.json({
    ...gift,
    firstName,
    lastName,
    offerMessage: `Thank you for sailing with us, ${firstName}. Please enjoy this gift at ${gift.location}.`,
    expirationDate: isoDate(c.var.world.clock.now().plus({ days: daysLeft })),
    terms: 'Good for one visit on this voyage. It cannot be transferred or exchanged for cash.',
  });
});

/**
 * The same session gives the same signature, so nothing has to be stored for the issuer to
 * compare: "ab" becomes "signed-6162".
 */
const signatureOf = (session: string) => `signed-${Buffer.from(session).toString('hex')}`;

/** The card offer's API. Its sessions contain characters that have to be URL-encoded. */
export const cardOffer = createFamily()
  .post('/onboard', async c => {
    signedIn(c);
    const { firstName = '', lastName, corvelId = '', bookingNumber, offerId } = await readBody(c);
    if (!bookingNumber || !offerId) throw new Refusal(400, 'PORTA-9998', 'The application is incomplete.');
    // The 18 hex digits make the session unique; the ending tests the caller. In a query or form a
    // bare + is read as a space and & ends the value, so an unencoded session is not found again.
    const session = `${randomBytes(9).toString('hex')}+/&==`;
    c.var.world.cardSessions.set(session, { name: `${firstName} ${lastName}`, corvelId });
    return c.json({ session });
  })
  .get('/session', c => {
    // The query value arrives decoded and must equal the stored key exactly.
    const session = c.req.query('session') ?? '';
    const applicant = c.var.world.cardSessions.get(session);
    if (!applicant) throw new Refusal(404, 'PORTA-9998', 'There is no such session.');
    return c.json({
      session,
      sessionDetails: 'details-of-the-session',
      returnUrl: new URL('/', c.req.url).href,
      memberNumber: applicant.corvelId,
      secureDetails: Buffer.from(applicant.name).toString('base64'),
      keyId: 'key-1',
      signature: signatureOf(session),
      signKeyId: 'sign-key-1',
    });
  });

/** The card issuer's application page, which accepts only a session that the card offer's API has signed. */
export const cardIssuer = createFamily().post('/:offerId', async c => {
  // The form's field names are in capitals and must match exactly.
  const { SESSION = '', SIGNATURE, RETURL } = await readBody(c);
  const applicant = c.var.world.cardSessions.get(SESSION);
  // A known session is not enough: an unknown one and a wrong or missing signature get the same
  // answer.
  if (!applicant || SIGNATURE !== signatureOf(SESSION)) return c.text('This application is not valid.', 403);
  // Hono's html tag escapes the inserted values, so a name with special characters shows as text.
  return c.html(html`<!doctype html><html lang="en"><meta charset="utf-8"><title>Card application</title>
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <body style="font-family: sans-serif; max-width: 30rem; margin: 2rem auto; padding: 0 1rem">
    <h1>Apply for your card, ${applicant.name}</h1>
    <p>This page stands in for the card issuer. It has received your details for offer ${c.req.param('offerId')}.</p>
    <p><a href="${RETURL}">Back to the app</a></p></body></html>`);
});
