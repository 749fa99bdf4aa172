import { expect, test } from './fixtures';
import { RECOVERY } from './steps';

test('the app comes through an outage of all servers by itself', async ({ app, simulator }) => {
  const { world, traffic } = simulator;
  const hasAnswered = (path: string) => traffic.requests.some(request => request.path.endsWith(path));
  /**
   * Waits until the app has noticed the outage. In a plain browser, requests do not wait for its first check. If the outage
   * ended during that check, they would have failed without the app knowing why, and nothing would repeat them.
   */
  const endOutage = async () => {
    await expect.poll(app.network).toBe('OFFLINE');
    world.place = 'aboard';
  };

  world.place = 'offline';
  await app.open();
  await endOutage();
  await expect.poll(app.shipCode, RECOVERY).toBe('AV');

  await app.signIn();
  await expect.poll(() => hasAnswered('/party')).toBe(true);
  world.place = 'offline';
  traffic.requests.length = 0;
  await app.restart();
  await endOutage();
  await expect.poll(() => hasAnswered('/party'), RECOVERY).toBe(true);
});
