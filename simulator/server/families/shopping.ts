/*
 * Lists what the guests of a booking bought before sailing, and answers 204 when there is nothing
 * to list.
 */
import { createFamily, findBooking, signedIn } from '../family';
import { purchasesOf } from '../reservations';

export const shopping = createFamily().get('/companyCode/:fleet/purchases/bookingNumber/:booking', c => {
  signedIn(c);
  const purchases = purchasesOf(c.var.world, findBooking(c.var.world, c.req.param('booking')));
  return purchases.userSchedule.length > 0 ? c.json(purchases) : c.body(null, 204);
});
