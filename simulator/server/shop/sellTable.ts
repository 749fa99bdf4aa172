import { sittingsOf, tableAt } from '../../world/sittings';
import type { Seller } from './sellers';

const MEAL_MINUTES = 90;

/** Sells seats at a sitting. The table is booked for the buyer and as many party members as it seats. */
export const sellTable: Seller = ({ blockId, quantity = 1 }, { world, booking, guest }) => {
  const sitting = sittingsOf(world, booking.voyage).find(({ id }) => id === Number(blockId));
  if (!sitting) return undefined;
  const { id, restaurant, date, time, price = 0, seatsLeft } = sitting;
  const book = () => {
    const guests = [...new Set([guest, ...booking.guests].map(({ userID }) => userID))].slice(0, quantity);
    const table = tableAt(sitting, { type: 'DINING', id: `D${id}-${world.schedule.length}`, guests });
    world.schedule.push({ ...table, data: { ...table.data, totalGuests: quantity } });
  };
  return {
    name: restaurant.name,
    start: `${date}T${time}`,
    minutes: MEAL_MINUTES,
    price,
    placesLeft: seatsLeft,
    details: { restaurantId: restaurant.flowId, restaurantCode: restaurant.id },
    book,
  };
};
