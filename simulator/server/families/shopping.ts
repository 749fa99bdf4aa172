import { DateTime } from 'luxon';
import { scheduleOf } from '../../world/schedule';
import { isUnderWay } from '../../world/voyages';
import { createFamily, findBooking, signedIn } from '../family';

export const shopping = createFamily().get('/companyCode/:fleet/purchases/bookingNumber/:booking', c => {
  signedIn(c);
  const booking = findBooking(c.var.world, c.req.param('booking'));
  const onVoyage = c.var.world.schedule.filter(({ date }) =>
    isUnderWay(booking.voyage, DateTime.fromISO(date)),
  );
  const [first] = booking.guests;
  return c.json({
    userSchedule: first ? scheduleOf(onVoyage, first.userID) : [],
    guests: booking.guests.map(({ userID }) => ({ id: userID })),
  });
});
