import { expect, test } from './fixtures';
import { RECOVERY } from './steps';

test('the app comes through an outage of all servers by itself', async ({ app, simulator }) => {
  const { world, traffic } = simulator;
  const hasAnswered = (path: string) => traffic.requests.some(request => request.path.endsWith(path));

  world.place = 'offline';
  await app.open();
  world.place = 'aboard';
  await expect.poll(app.shipCode, RECOVERY).toBe('AV');

  await app.signIn();
  await expect.poll(() => hasAnswered('/party')).toBe(true);
  world.place = 'offline';
  traffic.requests.length = 0;
  await app.restart();
  world.place = 'aboard';
  await expect.poll(() => hasAnswered('/party'), RECOVERY).toBe(true);
});
