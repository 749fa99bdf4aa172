/*
 * Serves a booking's statement during and after the cruise, and the link to its survey. Both
 * statement routes use `statementOf`; they differ in how they find the booking, by guest or by
 * number.
 */
import { statementOf } from '../../world/statement';
import { lastDay } from '../../world/voyages';
import { bookingOf, createFamily, findBooking, Refusal, signedIn } from '../family';

const SURVEY_OPEN_FOR = { days: 14 };

/** The onboard statement, and what follows a cruise: the final statement and the survey. */
export const statement = createFamily()
  .post('/user/:userID/invoice', c => {
    signedIn(c);
    return c.json(statementOf(c.var.world, bookingOf(c.var.world, c.req.param('userID'))));
  })

  .get('/fms/finalStatement/:booking/:corvelId', c => {
    const { bookingNumbers, person } = signedIn(c);
    const booking = findBooking(c.var.world, c.req.param('booking'));
    // The booking must be on the signed-in account and the id in the path must be that person's
    // own; either mismatch refuses the request.
    if (!bookingNumbers.includes(booking.bookingNumber) || person.corvelId !== c.req.param('corvelId')) {
      throw new Refusal(403, 'PORTA-1002', 'This booking belongs to another guest.');
    }
    return c.json(statementOf(c.var.world, booking));
  })

  .get('/survey/corvelId/:corvelId/voyageId/:voyageId/bookingNumber/:booking', c => {
    signedIn(c);
    const { bookingNumber, voyage } = findBooking(c.var.world, c.req.param('booking'));
    // With a last day of 1 June the survey stays open until 15 June, by the world's clock and not
    // the computer's.
    if (lastDay(voyage).plus(SURVEY_OPEN_FOR) < c.var.world.clock.now()) {
      throw new Refusal(404, 'PORTA-9998', 'The survey has closed.');
    }
    return c.json({ url: `https://surveys.example/${voyage.id}/${bookingNumber}` });
  });
