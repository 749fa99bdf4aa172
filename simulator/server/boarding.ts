import type { MiddlewareHandler } from 'hono';
import { activeBooking, type Booking } from '../world/bookings';
import { isUnderWay } from '../world/voyages';
import type { World } from '../world/world';
import { accountOfToken, type SimulatorEnv } from './family';

/** Notes that a guest has boarded, if their voyage is under way. */
export const board = (world: World, userID: string | undefined): void => {
  const voyage = activeBooking(world, userID)?.voyage;
  if (userID && voyage && isUnderWay(voyage, world.clock.now())) world.boarded.set(userID, voyage);
};

/** The first request to the ship's server shows that the guest has boarded. */
export const noteBoarding: MiddlewareHandler<SimulatorEnv> = (c, next) => {
  const { world, deployment } = c.var;
  if (deployment === 'ship') board(world, accountOfToken(world, c.req.header('authToken') ?? '')?.principal);
  return next();
};

/** By the second day of the voyage everybody has boarded. */
export const hasBoarded = ({ boarded, clock }: World, userID: string, { voyage }: Booking): boolean =>
  boarded.get(userID) === voyage || clock.now() >= voyage.firstDay.plus({ days: 1 });
