import { Hono } from 'hono';
import { createFlags } from '../world/flags';
import { itinerary, type Voyages, voyageUnderWay } from '../world/voyages';
import { PLACES, type World } from '../world/world';
import type { PlannedAnswer, Traffic } from './traffic';

interface ClockSetting {
  shipTime?: string;
  voyage?: keyof Voyages;
  day?: number;
  time?: string;
}

/** Requests that change the world from outside: see the README of this folder. */
export const createControl = (current: { world: World }, traffic: Traffic, reset: () => void) => {
  const control = new Hono();

  for (const place of PLACES) {
    control.post(`/${place}`, c => {
      current.world.place = place;
      return c.json({ place });
    });
  }

  control.post('/clock', async c => {
    const { shipTime, voyage, day, time }: ClockSetting = await c.req.json();
    const chosen = (voyage && current.world.voyages[voyage]) ?? voyageUnderWay(current.world);
    const date = day && itinerary(chosen)[day - 1]?.date;
    const wallClock = shipTime ?? `${date}T${time ?? '12:00'}`;
    try {
      current.world.clock.set(wallClock);
    } catch (error) {
      return c.json({ message: String(error) }, 400);
    }
    return c.json(current.world.clock.reply());
  });

  control.post('/flags', async c => {
    current.world.flags = createFlags(await c.req.json());
    return c.json(current.world.flags);
  });

  control.post('/next', async c => {
    const answer: Partial<PlannedAnswer> = await c.req.json();
    if (!answer.path) return c.json({ message: 'Which path? Send {"path": "/party", "status": 500}.' }, 400);
    traffic.planned.push({ times: 1, ...answer, path: answer.path });
    return c.json(traffic.planned);
  });

  control.get('/requests', c => {
    const path = c.req.query('path') ?? '';
    return c.json(traffic.requests.filter(request => request.path.includes(path)));
  });

  control.post('/reset', c => {
    reset();
    return c.json({ place: current.world.place });
  });

  return control;
};
