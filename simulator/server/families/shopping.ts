import { scheduleOfBooking } from '../../world/schedule';
import { createFamily, findBooking, signedIn } from '../family';

export const shopping = createFamily().get('/companyCode/:fleet/purchases/bookingNumber/:booking', c => {
  signedIn(c);
  const booking = findBooking(c.var.world, c.req.param('booking'));
  const userSchedule = scheduleOfBooking(c.var.world.schedule, booking);
  if (userSchedule.length === 0) return c.body(null, 204);
  return c.json({ userSchedule, guests: booking.guests.map(({ userID }) => ({ id: userID })) });
});
