import { scheduleOfBooking } from '../../world/schedule';
import { createFamily, findBooking, signedIn } from '../family';

export const shopping = createFamily().get('/companyCode/:fleet/purchases/bookingNumber/:booking', c => {
  signedIn(c);
  const booking = findBooking(c.var.world, c.req.param('booking'));
  return c.json({
    userSchedule: scheduleOfBooking(c.var.world.schedule, booking),
    guests: booking.guests.map(({ userID }) => ({ id: userID })),
  });
});
