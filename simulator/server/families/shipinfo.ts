/*
 * Answers questions about the ship, its clock, the itineraries and the state of the fleet from the
 * world as it stands at each request. Where no voyage is singled out, `voyageUnderWay` supplies
 * the one to describe.
 */
import { getShipName } from '~/data/ships';
import { compactDate } from '../../world/clock';
import { fleetStatus } from '../../world/fleet';
import { bookingItinerary, shipItinerary } from '../../world/itineraries';
import { voyageUnderWay } from '../../world/voyages';
import { createFamily, findBooking } from '../family';

export const shipinfo = createFamily()
  .get('/shipinfo/v1.0.0/ship', c => {
    if (c.var.deployment === 'cloud') return c.json({ code: 'PUBLIC', name: 'Public' });
    const { shipCode } = voyageUnderWay(c.var.world);
    return c.json({ code: shipCode, name: getShipName(shipCode) });
  })
  .get('/shipinfo/v1.0.0/shipDateTime', c => c.json(c.var.world.clock.reply()))

  .get('/shipinfo/v1.0.0/shipItinerary', c => {
    const { from, to } = c.req.query();
    const { voyages } = c.var.world;
    const asked = Object.values(voyages).find(voyage => compactDate(voyage.firstDay) === from);
    // `to` only has to be present; its value is not compared. Without it, or when no voyage starts
    // on `from`, the reply describes the voyage under way.
    return c.json(shipItinerary(to && asked ? asked : voyageUnderWay(c.var.world)));
  })

  .get('/shipinfo/shipItinerary/companyCode/:fleet/bookingNumber/:booking', c =>
    c.json(bookingItinerary(findBooking(c.var.world, c.req.param('booking')))),
  )

  .get('/shipinfo/v1.0.0/fleetStatus', c => c.json(fleetStatus(c.var.world)))
  .get('/weather/v1.0.0/fleetStatus', c => c.json(fleetStatus(c.var.world)));
