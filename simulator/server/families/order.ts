/*
 * Takes orders for the ship's venues and lists a guest's own. An order is checked for the guest,
 * the open venue and the items, in that order, and only then stored and charged to the statement.
 * The status in a reply is not kept up to date in the order but worked out by progressOf each
 * time. Menus, switched-off ids and stored orders all live in world.ordering.
 */
import type { Context } from 'hono';
import type { MenuData } from '../../world/content/ordering';
import {
  menusOf,
  newOrder,
  type OrderedItem,
  progressOf,
  togglesOf,
  VENUE_STAGES,
} from '../../world/ordering';
import { postCharge, roundToCents } from '../../world/statement';
import type { World } from '../../world/world';
import { createFamily, Refusal, type SimulatorEnv, signedIn } from '../family';

const SERVICE_CHARGE = 0.18;

interface OrderBody {
  fidelioId?: string;
  deptId: string;
  deptName?: string;
  items?: readonly OrderedItem[];
  totalPrice: number;
}

/** The id of the signed-in guest. Nobody may order or look in another guest's name. */
export const orderingGuest = (c: Context<SimulatorEnv>, fidelioId: string | undefined) => {
  const { userID } = signedIn(c).person;
  if (!userID || userID !== fidelioId) throw new Refusal(403, 'PORTA-3000', 'These are not your orders.');
  return userID;
};

/**
 * A menu whose end lies before its start runs past midnight. From 22:00 to 02:00, 23:30 passes by
 * the start and 01:00 by the end, while 02:00 is already closed. The text comparison needs times
 * with leading zeros.
 */
const isServed = ({ startTime, endTime }: MenuData, time: string) =>
  startTime <= endTime ? startTime <= time && time < endTime : startTime <= time || time < endTime;

const toReply = (order: World['ordering']['venueOrders'][number]) => {
  const { id, deptId, created, items } = order;
  const { status, modified } = progressOf(order, VENUE_STAGES);
  return { id, deptId, created, modified, statusDesc: status, items };
};

/**
 * Posts two entries, the order itself and its service charge, under the venue's name or, without
 * one, its id.
 */
const charge = (
  world: World,
  userID: string,
  { deptId, deptName = deptId, items = [], totalPrice }: OrderBody,
) => {
  // Only items marked with serviceChargeAdvisory count. With a marked item of 12.00 and an
  // unmarked one of 8.00, the service charge is 12.00 × 0.18 = 2.16.
  const drinks = items.reduce(
    (sum, item) => sum + (item.serviceChargeAdvisory ? (item.totalPrice ?? 0) : 0),
    0,
  );
  postCharge(world, { userID, location: deptName, amount: totalPrice });
  postCharge(world, {
    userID,
    location: `${deptName} service charge`,
    amount: roundToCents(drinks * SERVICE_CHARGE),
  });
};

export const order = createFamily()
  .get('/v1.0.0/orderToggles', c => c.json(togglesOf(c.var.world)))

  .get('/v1.0.0/companyCode/:fleet', c => {
    const guest = orderingGuest(c, c.req.query('fidelioId'));
    return c.json(c.var.world.ordering.venueOrders.filter(({ userID }) => userID === guest).map(toReply));
  })

  .post('/v1.0.0/companyCode/:fleet/create', async c => {
    const { world } = c.var;
    const body = await c.req.json<OrderBody>();
    const { deptId, items = [] } = body;
    const userID = orderingGuest(c, body.fidelioId);
    // Venues, items and add-ons share one set of switched-off ids, so this one test serves all
    // three.
    const isOff = (id = '') => world.ordering.switchedOff.has(id);

    const time = world.clock.now().toFormat('HH:mm');
    const openMenus = menusOf(world, deptId).filter(menu => isServed(menu, time));
    if (isOff(deptId) || openMenus.length === 0) throw new Refusal(400, 'CM-7008', 'The venue is closed.');
    if (items.length === 0) throw new Refusal(400, 'PORTA-9998', 'The order is empty.');

    // Items from every menu open now are allowed, so one order can mix menus that overlap in time.
    const served = new Set(openMenus.flatMap(menu => menu.items.map(({ id }) => id)));
    // An item is also unavailable when just one of its add-ons is switched off.
    const unavailable = items
      .filter(
        ({ id = '', addOns }) => !served.has(id) || isOff(id) || addOns?.some(one => isOff(one.itemAddOnId)),
      )
      .map(({ id }) => id);
    if (unavailable.length > 0) {
      // Answered directly and not by a Refusal, since the reply has to name the items: ids 12 and
      // 15 are sent as the text "[12,15]".
      return c.json(
        { secondaryStatusCode: 'CM-7009', optionalData: { items: `[${unavailable.join(',')}]` } },
        400,
      );
    }

    // Nothing is stored or charged before this point, so a refused order leaves no trace on the
    // statement.
    const created = { ...newOrder(world, userID), deptId, items };
    world.ordering.venueOrders.push(created);
    charge(world, userID, body);
    return c.json(toReply(created));
  });
