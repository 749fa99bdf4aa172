/** Brings venue orders and stateroom requests into the one shape that "Your Orders" lists. */
import { TIME_CONSTANTS } from '~/core/constants/time';
import { entryOf } from '~/core/helpers/records';
import { formatMessage } from '~/messages/format';
import { labels } from '~/messages/labels';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { currentOrders } from '~/state/account/account';
import { appAtYourServiceConfig } from '~/state/app';
import { venueOrders, venueRestaurant } from '~/state/ordering/ordering';
import type { ServiceOrder } from '~/state/types/account';
import type { VenueOrder } from '~/state/types/ordering';
import type { RootState } from '~/state/types/root';
import { parseServiceRequest } from '../amenities/amenityNote';

/**
 * The shape that OrderList draws: a venue order plus what has to be looked up for display, namely
 * the place's name, its picture and the progress.
 */
export interface OrderEntry extends Omit<VenueOrder, 'items'> {
  deptName: string;
  image: { src?: string };
  /**
   * The quantity may also be text here; the list merely tests and prints it, and does no
   * arithmetic with it.
   */
  items: readonly (Omit<NonNullable<VenueOrder['items']>[number], 'quantity'> & {
    quantity?: number | string;
  })[];
  statusInfo: { progress: number; text: string };
}

/**
 * Maps a status as the server words it to the filled percentage of the bar and the sentence below
 * it.
 */
type StatusTable = Readonly<Record<string, readonly [progress: number, text: Message]>>;

/**
 * A status that is not in the table, or is missing, counts as a new order with 33 percent, so a
 * new order needs no row here.
 */
const VENUE_STATUSES: StatusTable = {
  PROCESSING: [66, messages.venueOrderProcessing],
  READY: [100, messages.venueOrderReady],
  COMPLETE: [100, messages.venueOrderComplete],
};

const ROOM_STATUSES: StatusTable = {
  Postponed: [0, messages.roomOrderPostponed],
  Voided: [0, messages.roomOrderVoided],
  Assigned: [66, messages.roomOrderAssigned],
  Closed: [100, messages.roomOrderCompleted],
};

const NEW_ORDER_PROGRESS = 33;
/**
 * The word for the kind of request, passed to the room messages as orderType: a pickup reads
 * "picked up".
 */
const CLOSED_WORDS = { pickup: 'picked up', delivery: 'delivered', service: 'completed' };
const IN_ROOM_SECTION = 'In Room Amenities';

/**
 * Shows the last three characters: "12345" gives "#345", "7" gives "#7", and a missing id gives a
 * bare "#".
 */
export const orderNumber = (id: string | undefined) => `#${String(id ?? '').slice(-3)}`;

/** An order without a restaurant is not listed. */
const venueEntries = (state: RootState, order: VenueOrder): OrderEntry[] => {
  const { restaurantKey, name = '', location = '', images } = venueRestaurant(state, order.deptId);
  if (!restaurantKey) return [];
  const [progress, message] = entryOf(VENUE_STATUSES, order.statusDesc ?? '') ?? [
    NEW_ORDER_PROGRESS,
    messages.venueOrderNew,
  ];
  // A null picture becomes undefined, the only empty value that the entry's type allows.
  return [
    {
      ...order,
      deptName: name,
      image: { src: images?.venue ?? undefined },
      items: order.items ?? [],
      statusInfo: { progress, text: formatMessage(message, { venueName: name, venueLocation: location }) },
    },
  ];
};

const roomEntry = (state: RootState, order: ServiceOrder): OrderEntry => {
  const { kind, items } = parseServiceRequest(order.serviceRequest);
  // A request has no picture of its own, so it borrows that of the section's first item. If the
  // section or its image is absent, src stays undefined and the row is drawn without a picture.
  const section = appAtYourServiceConfig(state).content?.find(({ name }) => name === IN_ROOM_SECTION);
  const [progress, message] = entryOf(ROOM_STATUSES, order.statusDescription ?? '') ?? [
    NEW_ORDER_PROGRESS,
    messages.roomOrderNew,
  ];
  // No modified time is set, so a room entry becomes past through the status "Closed" and not
  // through its age.
  return {
    id: order.serviceOrderId,
    created: order.dateCreated,
    statusDesc: order.statusDescription,
    deptName: formatMessage(labels.inRoomOrdering),
    image: { src: section?.items[0]?.image?.src },
    items,
    statusInfo: { progress, text: formatMessage(message, { orderType: CLOSED_WORDS[kind] }) },
  };
};

/** The age of an order is measured by the phone's clock, not by the ship's. */
const isPast = ({ statusDesc, modified = '' }: OrderEntry) =>
  statusDesc === 'Closed' ||
  (statusDesc === 'COMPLETE' && Date.now() - Date.parse(modified) > TIME_CONSTANTS.ONE_HOUR_MS);

/** The guest's orders of both kinds, newest first. */
export const orderLists = (state: RootState) => {
  // Dates are compared as text, which follows time only while both kinds of order use the same
  // format. An entry without a date sorts last, and equal dates keep venue orders ahead of room
  // requests. The array is new, so sorting it leaves the store untouched.
  const entries = [
    ...(venueOrders(state) ?? []).flatMap(order => venueEntries(state, order)),
    ...(currentOrders(state) ?? []).map(order => roomEntry(state, order)),
  ].sort(({ created: one = '' }, { created: other = '' }) => Number(one < other) - Number(one > other));
  // "Closed" is past at once, while "COMPLETE" stays current until more than an hour after
  // modified. If that time is missing or unreadable the comparison with NaN is false and the entry
  // stays current, as do voided and postponed requests.
  return { current: entries.filter(entry => !isPast(entry)), past: entries.filter(isPast) };
};
