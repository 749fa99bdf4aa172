/*
 * Drives the app's panel of test hooks: its network switches, its notices and its push token. The
 * panel exists only in a build made with a flag, so the address fixture is replaced by one that
 * builds the app into a folder, serves it and removes both at the end. Before each test a guest
 * signs in aboard and opens the panel through the info page, so the tests begin on it with the
 * ship's network in reach.
 */
import { execFile } from 'node:child_process';
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { createFlags } from '../simulator/world/flags';
import { test as base, expect } from './fixtures';
import { RUN_FOLDER } from './run';
import { serveFolder } from './servers';

/** Only this file needs a test build, so its one worker makes it while the other journeys run. */
const test = base.extend({
  address: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names of a fixture's needs here
    async ({}, use, { workerIndex }) => {
      // The index of a worker is unique within a run, so a worker that replaces another after a
      // failure builds into a folder of its own.
      const folder = join(RUN_FOLDER, `test-build-${workerIndex}`);
      // The env option replaces the whole environment of the child process, so the present one is
      // copied in; without it npx would lack its PATH.
      const env = { ...process.env, ENABLE_TEST_HOOKS: 'true' };
      // A build that exits with an error rejects here, so the tests fail before anything is
      // served.
      await promisify(execFile)('npx', ['vite', 'build', '--outDir', folder], { env });
      const server = await serveFolder(folder);
      await use(server.address);
      server.close();
      rmSync(folder, { recursive: true });
    },
    { scope: 'worker', timeout: 180_000 },
  ],
});

// In this mode the tests run one after another in one worker, even where the configuration runs
// tests in parallel. Spread over several workers, they would make a build for each.
test.describe.configure({ mode: 'default' });
test.use({ phone: 'iOS' });

test.beforeEach(async ({ app, page, simulator }) => {
  simulator.world.place = 'aboard';
  simulator.world.flags = createFlags({ MEDALLIA_SHOREX_SURVEY: true });
  // An init script runs before the page's own scripts on each load, so the setting is there when
  // the app starts. The last test needs the log lines that it turns on.
  await page.addInitScript(() => localStorage.setItem('debug', 'app:notifications:fcm'));
  await app.signIn();
  await expect.poll(app.userName).toBe('ann@example.com');
  await expect(page).not.toHaveURL(/login/);
  await app.open('/info-about');
  await page.getByRole('button', { name: 'Go To Test Hooks' }).click();
});

test('a tester switches the networks, and finds the switches as they were left', async ({
  app,
  page,
  simulator,
}) => {
  const panel = page.getByRole('button', { name: 'Network', exact: true });
  const [offline, ship, cloud] = ['Offline', 'Ship network', 'Cloud network'].map(name =>
    page.getByRole('switch', { name }),
  ) as [typeof panel, typeof panel, typeof panel];
  await panel.click();
  // A switch that is pressed while the panel still opens moves away before it is released.
  await expect(page.getByText('Cloud network', { exact: true })).toBeInViewport();
  await ship.click();
  // The simulator's cloud answers only ashore.
  await expect.poll(app.network).toBe('OFFLINE');
  simulator.world.place = 'ashore';
  await page.getByRole('button', { name: 'Check Network' }).click();
  await expect.poll(app.network).toBe('CLOUD');
  await offline.click();
  await expect.poll(app.network).toBe('OFFLINE');
  await expect(cloud).toBeDisabled();
  // The second press lifts the block again. The ship's switch is still off from the first step, so
  // the app returns to the cloud.
  await offline.click();
  await expect.poll(app.network).toBe('CLOUD');

  await page.goBack();
  await expect(page).toHaveURL(/info-about$/);
  await page.goForward();
  // Going back and forward leaves the panel and opens it again, so a switch that kept its state
  // only in the panel would be on again here.
  await expect(ship).not.toBeChecked();
  simulator.world.place = 'aboard';
  await ship.click();
  await expect.poll(app.network).toBe('SHIP');

  simulator.world.place = 'ashore';
  // This press also signs the guest out and turns off the ship's switch, which was turned on just
  // before.
  await page.getByRole('button', { name: 'Precruise' }).click();
  await expect.poll(app.userName).toBeUndefined();
  await expect(ship).not.toBeChecked();
  await expect.poll(app.network).toBe('CLOUD');
});

test('a tester schedules a survey notice, and a notification whose tap opens its destination', async ({
  page,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await button('Medallia').click();
  await page.getByLabel('DepartureId:').fill('4711');
  await button('Notifications').click();
  await expect(page).toHaveURL(/panel=medallia%2Cnotifications$/);
  await expect(page.getByText('Medallia initialized? yes')).toBeVisible();
  await button('Set Medallia Shorex Notification').click();
  await expect(page.getByText('Notification for survey for excursion 4711 scheduled')).toBeVisible();

  await button('Schedule Notification').click();
  await page.getByLabel('Title').fill('Hello');
  await page.getByRole('textbox', { name: 'Destination' }).fill('/info-about');
  await page.getByRole('spinbutton').fill('2');
  await button('Schedule').click();
  const row = page.getByRole('row').filter({ hasText: '/info-about' });
  await expect(row).toContainText('2 minute');
  await expect(page.getByRole('main')).not.toContainText('Invalid DateTime');

  const id = await row.getByRole('cell').first().textContent();
  // The two minutes match the delay entered above, so the notification is due when it is tapped.
  // Its id is the text of the row's first cell.
  await page.evaluate(`simulatedPhone.passTime(2); simulatedPhone.tapNotification(${id})`);
  await expect(page).toHaveURL(/info-about$/);
});

test('the push token is shown, but not logged', async ({ app, page }) => {
  const lines: Promise<string>[] = [];
  // The arguments of a console line live in the page and are fetched asynchronously, so promises
  // are collected here and awaited at the end. One that can no longer be read counts as an empty
  // text instead of failing the test.
  page.on('console', line =>
    lines.push(Promise.all(line.args().map(value => value.jsonValue())).then(JSON.stringify, () => '')),
  );
  await app.restart();
  await page.getByRole('button', { name: 'Firebase Cloud Messaging (FCM)' }).click();
  await expect(page.getByRole('button', { name: 'Copy to Clipboard' })).toBeVisible();
  const token = await page.evaluate<string>('new Promise(done => phone.push.getToken(done))');
  await expect(page.getByText(token)).toBeVisible();
  const log = (await Promise.all(lines)).join();
  // This shows that the log was on and was caught. With an empty log the next check would pass
  // without proving anything.
  expect(log).toContain('fcmToken');
  expect(log).not.toContain(token);
});
