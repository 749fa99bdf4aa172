import { scheduleOf } from '../../world/schedule';
import { createFamily, Refusal, signedIn } from '../family';

export const shopping = createFamily().get('/companyCode/:fleet/purchases/bookingNumber/:booking', c => {
  signedIn(c);
  const { bookings, schedule, voyages } = c.var.world;
  const booking = bookings.find(({ bookingNumber }) => bookingNumber === c.req.param('booking'));
  if (!booking) throw new Refusal(404, 'PORTA-9998', 'There is no such booking.');
  const [first] = booking.guests;
  return c.json({
    userSchedule: first && booking.voyage === voyages.current ? scheduleOf(schedule, first.userID) : [],
    guests: booking.guests.map(({ userID }) => ({ id: userID })),
  });
});
