/*
 * Takes written requests from guests and reports how far each has got. Both routes settle the
 * guest through `orderingGuest` and share `world.ordering.serviceOrders`: the first appends to it,
 * the second filters it by that guest. Progress is worked out by `progressOf` at each status
 * request.
 */
import { newOrder, progressOf, SERVICE_STAGES } from '../../world/ordering';
import { createFamily, Refusal, readBody } from '../family';
import { orderingGuest } from './order';

/** The pick-ups, deliveries and services for the stateroom. */
export const serviceRequest = createFamily()
  .post('/order', async c => {
    const { world } = c.var;
    const { fidelioId, serviceRequest: note } = await readBody(c);
    const userID = orderingGuest(c, fidelioId);
    if (world.ordering.switchedOff.has('inRoomOrdering'))
      throw new Refusal(400, 'CM-7008', 'No requests are taken now.');
    if (!note) throw new Refusal(400, 'PORTA-9998', 'The request is empty.');
    const created = { ...newOrder(world, userID), serviceRequest: note };
    world.ordering.serviceOrders.push(created);
    return c.json({ serviceOrderId: created.id });
  })

  .post('/status', async c => {
    const guest = orderingGuest(c, (await readBody(c)).fidelioId);
    const serviceOrders = c.var.world.ordering.serviceOrders
      .filter(({ userID }) => userID === guest)
      .map(order => {
        // When there is no status, `statusCode` and `statusDescription` are both undefined and so
        // drop out of the JSON reply.
        const { status, modified } = progressOf(order, SERVICE_STAGES);
        return {
          serviceOrderId: order.id,
          serviceRequest: order.serviceRequest,
          statusCode: status?.toUpperCase(),
          statusDescription: status,
          dateCreated: order.created,
          dateModified: modified,
        };
      });
    return c.json({ serviceOrders });
  });
