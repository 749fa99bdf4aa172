/*
 * Builds the routes through which the control page or a test changes the simulated world. The
 * handlers look up current.world on each request, so they act on whichever world is current.
 * Moving the phone, setting the clock, switching flags and resetting also report a change through
 * onChange, if one was given. Planned answers and the feature controls report none.
 */
import { Hono } from 'hono';
import { createFlags, type FlagChoices } from '../world/flags';
import { itinerary, type Voyages, voyageUnderWay } from '../world/voyages';
import { PLACES, type Place, type World } from '../world/world';
import { controlPage } from './controlPage';
import { featureControls } from './featureControls';
import type { PlannedAnswer, Traffic } from './traffic';

/**
 * A shipTime wins over the other fields. Otherwise the day counts from 1 within the voyage.
 */
interface ClockSetting {
  shipTime?: string;
  voyage?: keyof Voyages;
  day?: number;
  time?: string;
}

/**
 * The changes that the open app must be told of: the phone has moved, or data that it reads only at start-up has
 * changed.
 */
export type DemoChange = { type: 'move'; place: Place } | { type: 'restart' };

/** What `npm start` adds to the simulator. */
export interface Demo {
  appAddress?: string;
  onChange?(change: DemoChange): void;
}

/** Requests that change the world from outside: see `simulator/README.md`. */
export const createControl = (
  current: { world: World },
  traffic: Traffic,
  reset: () => void,
  { appAddress, onChange }: Demo,
) => {
  const control = new Hono();

  control.get('/', c => c.html(controlPage(current.world, appAddress)));

  for (const place of PLACES) {
    control.post(`/${place}`, c => {
      current.world.place = place;
      onChange?.({ type: 'move', place });
      return c.json({ place });
    });
  }

  control.post('/clock', async c => {
    const { shipTime, voyage, day, time }: ClockSetting = await c.req.json();
    // Without a voyage in the request, the day belongs to the one under way.
    const chosen = (voyage && current.world.voyages[voyage]) ?? voyageUnderWay(current.world);
    const date = day && itinerary(chosen)[day - 1]?.date;
    // Day 2 without a time gives the date of the itinerary's second entry, followed by "T12:00".
    const wallClock = shipTime ?? `${date}T${time ?? '12:00'}`;
    try {
      current.world.clock.set(wallClock);
    } catch (error) {
      // A time that the clock refuses answers 400, and the app is not told to restart.
      return c.json({ message: String(error) }, 400);
    }
    onChange?.({ type: 'restart' });
    return c.json(current.world.clock.reply());
  });

  control.post('/flags', async c => {
    const choices: FlagChoices = await c.req.json();
    // Keeps only the flags named in the request, so that the others retain their present state.
    const switched = createFlags(choices).filter(({ key }) => key in choices);
    current.world.flags = current.world.flags.map(
      flag => switched.find(({ key }) => key === flag.key) ?? flag,
    );
    onChange?.({ type: 'restart' });
    return c.json(current.world.flags);
  });

  control.post('/next', async c => {
    const answer: Partial<PlannedAnswer> = await c.req.json();
    if (!answer.path) return c.json({ message: 'Which path? Send {"path": "/party", "status": 500}.' }, 400);
    // An answer applies once unless the request gives its own times. Repeating the path after the
    // spread shows the compiler that it is present.
    traffic.planned.push({ times: 1, ...answer, path: answer.path });
    return c.json(traffic.planned);
  });

  control.get('/requests', c => {
    const path = c.req.query('path') ?? '';
    // Every path includes the empty text, so a request without a filter returns the whole list.
    return c.json(traffic.requests.filter(request => request.path.includes(path)));
  });

  control.post('/reset', c => {
    reset();
    onChange?.({ type: 'restart' });
    return c.json({ place: current.world.place });
  });

  for (const { name, defaults, run } of featureControls) {
    control.post(`/${name}`, async c => {
      // An empty body counts as {}, so the control then runs with its defaults alone.
      const body = JSON.parse((await c.req.text()) || '{}');
      return c.json((await run(current.world, { ...defaults, ...body })) ?? {});
    });
  }

  return control;
};
