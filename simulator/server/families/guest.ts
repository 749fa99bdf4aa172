/*
 * Answers questions about guests and their bookings: the party, itinerary, schedule, keycard and
 * credits. The routes find a booking in one of two ways, through a guest's id with bookingOf or
 * through the booking's own number with findBooking, and then shape it with helpers of the world.
 * Nothing is written here.
 */
import { partyMembers } from '../../world/bookings';
import { demoCredits } from '../../world/credits';
import { bookingItinerary } from '../../world/itineraries';
import { scheduleOfBooking } from '../../world/schedule';
import { hasBoarded } from '../boarding';
import { bookingOf, createFamily, findBooking, Refusal, signedIn } from '../family';
import { partyAshore } from '../reservations';

export const guest = createFamily()
  .get('/fcc/companyCode/:fleet/corvelId/:corvelId', c => {
    const { guests, clock } = c.var.world;
    // Only the guest whose corvelId matches this one has demo credits; any other signed-in guest
    // gets an empty 204.
    const hasCredits = signedIn(c).person.corvelId === guests.ann.corvelId;
    return hasCredits ? c.json(demoCredits(clock.now())) : c.body(null, 204);
  })

  .get('/user/:userID/party', c => {
    const userID = c.req.param('userID');
    // An account's former id has an empty party. This must return before bookingOf, which would
    // look for a booking under that id.
    if (signedIn(c).formerPrincipal === userID) return c.json([]);
    return c.json(partyMembers(bookingOf(c.var.world, userID)));
  })
  .get('/user/:userID/itinerary', c => {
    signedIn(c);
    return c.json(bookingItinerary(bookingOf(c.var.world, c.req.param('userID'))));
  })
  .get('/user/:userID/schedule', c => {
    signedIn(c);
    const { world } = c.var;
    const { userID } = c.req.param();
    const booking = bookingOf(world, userID);
    // Until the guest has boarded the schedule is an empty list, not an error.
    return c.json(hasBoarded(world, userID, booking) ? scheduleOfBooking(world.schedule, booking) : []);
  })
  .get('/user/id/:code', c => {
    const found = Object.values(c.var.world.guests).find(
      ({ resBoardCC }) => resBoardCC === c.req.param('code'),
    );
    if (!found) throw new Refusal(404, 'PORTA-3005', 'No guest has this keycard.');
    return c.json({ id: found.userID });
  })

  .get('/companyCode/:fleet/bookingNumber/:booking', c => {
    signedIn(c);
    return c.json(partyAshore(c.var.world, findBooking(c.var.world, c.req.param('booking'))));
  })
  .get('/companyCode/:fleet/booking/:booking/birthdate/:birthDate', c => {
    signedIn(c);
    const party = partyMembers(findBooking(c.var.world, c.req.param('booking')));
    // The path carries the date without hyphens, so 1980-05-17 is compared as 19800517. One guest
    // with that date is enough, and the reply is then the whole party, not only the match.
    const found = party.filter(({ birthDate }) => birthDate.replaceAll('-', '') === c.req.param('birthDate'));
    if (found.length === 0) throw new Refusal(404, 'PORTA-1000', 'This booking has no such guest.');
    return c.json(party);
  })

  .get('/:booking/:voyageId/bookingVoyage', c => {
    signedIn(c);
    return c.json(partyMembers(findBooking(c.var.world, c.req.param('booking'))));
  });
