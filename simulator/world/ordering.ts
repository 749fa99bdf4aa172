/** The orders at venues and to the stateroom, and the toggles that say what can be ordered. */

import type { DateTime } from 'luxon';
import { wallClock } from './clock';
import type { MenuData } from './content/ordering';
import type { Guests } from './guests';
import type { World } from './world';

/** Each state of an order, with the number of seconds after which it is reached. */
type Stages = readonly (readonly [seconds: number, status: string])[];

/**
 * The seconds must ascend, because `progressOf` takes the last stage whose time has come. The
 * entry at 0 gives a new order its status at once.
 */
export const VENUE_STAGES: Stages = [
  [0, 'NEW'],
  [20, 'PROCESSING'],
  [60, 'READY'],
  [300, 'COMPLETE'],
];
export const SERVICE_STAGES: Stages = [
  [0, 'Open'],
  [20, 'Assigned'],
  [120, 'Closed'],
];

/**
 * Common to venue and stateroom orders, so `progressOf` can serve both with their own stages.
 */
interface Order {
  id: string;
  userID: string;
  /** The ship's wall clock. */
  created: string;
  /** The real time in milliseconds, because the app compares it with the phone's clock. */
  placedAt: number;
  /** The earlier orders of the demo stay in one state. */
  fixedStatus?: string;
}

export interface OrderedItem {
  id?: string;
  name: string;
  quantity: number;
  notes?: string;
  totalPrice?: number;
  serviceChargeAdvisory?: boolean;
  /**
   * The id is optional because the demo's earlier orders give only names.
   */
  addOns?: readonly { itemAddOnId?: string; itemAddOnName: string }[];
}

type VenueOrder = Order & { deptId: string; items: readonly OrderedItem[] };
type ServiceOrder = Order & { serviceRequest: string };

/** The state that an order has reached by now, and the real time at which it did. */
export const progressOf = ({ placedAt, fixedStatus }: Order, stages: Stages) => {
  // Nothing advances an order in the background; its state is worked out from the real time on
  // each call. A venue order placed 75 seconds ago has passed 0, 20 and 60, so it is READY,
  // modified 60 seconds after it was placed.
  const reached = stages.findLast(([seconds]) => placedAt + seconds * 1000 <= Date.now());
  // A fixed status wins over the elapsed time and counts as reached when the order was placed.
  const [seconds, status] = fixedStatus || !reached ? [0, fixedStatus] : reached;
  return { status, modified: new Date(placedAt + seconds * 1000).toISOString() };
};

/** The fields that every new order starts with. */
export const newOrder = ({ ordering, clock }: World, userID: string): Order => ({
  id: String(++ordering.lastId),
  userID,
  created: wallClock(clock.now()),
  placedAt: Date.now(),
});

/**
 * An unknown venue, or one without menus, gives an empty list, so callers can loop without a
 * check.
 */
export const menusOf = ({ content }: World, venueId: string) =>
  (content.find(({ type, id }) => type === 'venues' && id === venueId)?.data.menus ??
    []) as readonly MenuData[];

/**
 * Venues are identified by `deptId`, the other types by `id`.
 */
interface Toggle {
  type: string;
  deptId?: string;
  id?: string;
  active: boolean;
}

export const togglesOf = (world: World): Toggle[] => {
  // One set holds the ids of all types, so an id in it switches off every target that bears it.
  const isOn = (id: string) => !world.ordering.switchedOff.has(id);
  // The same item or add-on can occur in several menus; the set leaves one toggle for each id.
  const toggles = (type: string, targets: readonly { id: string }[]) =>
    [...new Set(targets.map(({ id }) => id))].map(id => ({ type, id, active: isOn(id) }));
  const venues = world.content.filter(({ type }) => type === 'venues');
  const items = venues.flatMap(({ id }) => menusOf(world, id)).flatMap(menu => menu.items);
  const categories = items.flatMap(item => item.addOnCategory ?? []);
  return [
    ...venues.map(({ id }) => ({ type: 'venue', deptId: id, active: isOn(id) })),
    ...toggles('service', [{ id: 'inRoomOrdering' }]),
    ...toggles('item', items),
    ...toggles('addOnCategory', categories),
    ...toggles(
      'addOn',
      categories.flatMap(({ addons }) => addons),
    ),
  ];
};

export const createOrdering = (now: DateTime, { ann }: Guests) => {
  // `earlier` raises this with each call, so the order of the lists below decides the ids: 480101
  // to 480105 for the venues, then 480106 to 480110 for the stateroom.
  let lastId = 480_100;
  // Goes back the same number of minutes on the ship's clock and in real time, so `created` and
  // `placedAt` agree.
  const earlier = (minutes: number, fixedStatus: string): Order => ({
    id: String(++lastId),
    userID: ann.userID,
    created: wallClock(now.minus({ minutes })),
    placedAt: Date.now() - minutes * 60_000,
    fixedStatus,
  });
  const atVenue = (order: Order, deptId: string, ...items: OrderedItem[]): VenueOrder => ({
    ...order,
    deptId,
    items,
  });
  const inRoom = (order: Order, serviceRequest: string): ServiceOrder => ({ ...order, serviceRequest });
  const addOns = (...names: string[]) => names.map(itemAddOnName => ({ itemAddOnName }));

  const venueOrders = [
    atVenue(
      earlier(1500, 'COMPLETE'),
      'bowlinebean',
      { name: 'Flat White', quantity: 2, addOns: addOns('Oat milk', 'Extra shot') },
      { name: 'Cardamom Bun', quantity: 1 },
    ),
    atVenue(earlier(25, 'COMPLETE'), 'gullandgriddle', {
      name: 'Lemonade',
      quantity: 2,
      notes: 'No ice, please',
    }),
    atVenue(earlier(12, 'READY'), 'GHE', { name: 'Heron Roll', quantity: 1, addOns: addOns('Wasabi') }),
    atVenue(earlier(8, 'PROCESSING'), 'fornobrezza', {
      name: 'Diavola',
      quantity: 1,
      addOns: addOns('Classic'),
    }),
    atVenue(earlier(3, 'NEW'), 'bowlinebean', { name: 'Mint Tea', quantity: 1 }),
  ];
  // Voided and Postponed are not among `SERVICE_STAGES`, so an order can show them only through
  // its fixed status.
  const serviceOrders = [
    inRoom(earlier(2900, 'Closed'), 'Delivery:\nPillows: 2, Blanket: 1\n\n'),
    inRoom(earlier(1400, 'Voided'), 'Pick up:\nDry cleaning'),
    inRoom(earlier(200, 'Postponed'), 'Service Request:\nAdjust the temperature'),
    inRoom(earlier(40, 'Assigned'), 'Pick up:\nRoom service tray, Shoes to shine'),
    inRoom(earlier(15, 'Open'), 'Delivery:\nCoat hangers: 4\n\n'),
  ];
  // `lastId` is copied here, after both lists have drawn their ids. `newOrder` counts on from the
  // copy, so the first new order gets 480111.
  return {
    lastId,
    venueOrders,
    serviceOrders,
    switchedOff: new Set(['trattoriavelmo', 'fornobrezza-fig-and-prosciutto']),
  };
};
