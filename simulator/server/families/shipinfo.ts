import { compactDate } from '../../world/clock';
import { fleetStatus } from '../../world/fleet';
import { itinerary, SHIP } from '../../world/voyages';
import { createFamily, Refusal } from '../family';

export const shipinfo = createFamily()
  .get('/shipinfo/v1.0.0/ship', c =>
    c.json(c.var.deployment === 'ship' ? SHIP : { code: 'PUBLIC', name: 'Public' }),
  )
  .get('/shipinfo/v1.0.0/shipDateTime', c => c.json(c.var.world.clock.reply()))

  .get('/shipinfo/v1.0.0/shipItinerary', c => {
    const { from, to } = c.req.query();
    const { voyages } = c.var.world;
    const asked = Object.values(voyages).find(voyage => compactDate(voyage.firstDay) === from);
    return c.json(itinerary(from && to ? (asked ?? voyages.current) : voyages.current));
  })

  .get('/shipinfo/shipItinerary/companyCode/:fleet/bookingNumber/:booking', c => {
    const number = c.req.param('booking');
    const booking = c.var.world.bookings.find(({ bookingNumber }) => bookingNumber === number);
    if (!booking) throw new Refusal(404, 'PORTA-9998', 'There is no such booking.');
    return c.json(itinerary(booking.voyage));
  })

  .get('/shipinfo/v1.0.0/fleetStatus', c => c.json(fleetStatus(c.var.world.voyages, c.var.world.clock.now())))
  .get('/weather/v1.0.0/fleetStatus', c => c.json(fleetStatus(c.var.world.voyages, c.var.world.clock.now())));
