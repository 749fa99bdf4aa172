import { readFileSync } from 'node:fs';
import { test as base, expect, type Page } from '@playwright/test';
import type { RootState } from '~/state/types/root';
import { ARGS_FOR_TESTS } from '../scripts/chromium.mjs';
import { type Simulator, startSimulator } from '../simulator/server/simulator';
import { DEMO_PASSWORD } from '../simulator/world/accounts';
import { APP_FOLDER, LIVE_SCREEN, PHONE_FOLDER } from './run';
import { launchOptions, serveFolder } from './servers';
import { HOME } from './steps';

interface WorkerFixtures {
  /** This worker's own stand-in servers. */
  servers: Simulator;
  /** Where this worker serves the built app. */
  address: string;
}

interface TestFixtures {
  /** "iOS" or "Android" runs the app inside the stand-in phone, undefined in a plain browser. */
  phone: 'iOS' | 'Android' | undefined;
  /** The stand-in servers with a fresh world. Change it directly: `simulator.world.place = 'aboard'`. */
  simulator: Simulator;
  app: App;
}

/** What a guest does on every journey. */
export class App {
  constructor(
    readonly page: Page,
    readonly address: string,
  ) {}

  /** Opens the app at a route, as after a tap on its icon. */
  async open(route = '/'): Promise<void> {
    await this.page.goto(`${this.address}#${route}`);
    await this.hasStarted();
  }

  async restart(): Promise<void> {
    await this.page.reload();
    await this.hasStarted();
  }

  /** Waits for a screen of the running app. The early landing shows without it. */
  async hasStarted(): Promise<void> {
    await this.page.locator(LIVE_SCREEN).waitFor();
  }

  /** What the app holds in its state, for what no screen shows. */
  private readState<Value>(read: (state: RootState) => Value): Promise<Value> {
    return this.page.evaluate(`(${read})(testHooks.store.getState())`);
  }

  lastVersion = () => this.readState(state => state.app.lastVersion);
  network = () => this.readState(state => state.app.network);
  shipCode = () => this.readState(state => state.ship.code);
  texts = () => this.readState(state => state.intl.messages);
  userName = () => this.readState(state => state.account.user.details?.userName);

  /** Whether the server's feature flags have arrived. Until then some screens do not open. */
  private hasFeatureFlags = () =>
    this.readState(({ app }) => app.flagFilePath !== '' && !app.waiting.includes('LOAD_FEATURE_FLAGS'));

  async signIn(email?: string): Promise<void> {
    await this.open('/login');
    await expect.poll(this.hasFeatureFlags).toBe(true);
    await this.fillInLogin(email);
  }

  /** Signs in, waits for the home screen and goes on to a route. */
  async openSignedIn(route: string, email?: string): Promise<void> {
    await this.signIn(email);
    await expect(this.page).toHaveURL(HOME);
    await this.open(route);
  }

  /** Sends the login form that is open. */
  async fillInLogin(email = 'ann@example.com', password = DEMO_PASSWORD): Promise<void> {
    await this.page.getByLabel('Email').fill(email);
    await this.page.getByLabel('Password', { exact: true }).fill(password);
    await this.page.getByRole('button', { name: 'Log in', exact: true }).click();
  }
}

/**
 * Playwright scrolls what it taps into view, even inside a section that is still unfolding. No guest can do that. The
 * section then moves between press and release, and the tap is lost.
 */
const keepUnfoldingSectionsStill = () => {
  const style = new CSSStyleSheet();
  style.replaceSync('.MuiCollapse-root:not(.MuiCollapse-entered) { overflow: clip; }');
  document.adoptedStyleSheets.push(style);
};

export const test = base.extend<TestFixtures, WorkerFixtures>({
  servers: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names of a fixture's needs here
    async ({}, use) => {
      const simulator = await startSimulator();
      await use(simulator);
      await simulator.close();
    },
    { scope: 'worker' },
  ],

  address: [
    // biome-ignore lint/correctness/noEmptyPattern: as above
    async ({}, use) => {
      const server = await serveFolder(APP_FOLDER);
      await use(server.address);
      server.close();
    },
    { scope: 'worker' },
  ],

  launchOptions: [({ servers }, use) => use(launchOptions(servers, ARGS_FOR_TESTS)), { scope: 'worker' }],

  phone: [undefined, { option: true }],

  simulator: async ({ servers }, use) => {
    // Otherwise a test would depend on the time of day, and break when the ship's midnight passes.
    servers.reset('10:00');
    await use(servers);
  },

  app: async ({ page, phone, address, simulator: _freshWorld }, use) => {
    if (phone) {
      const body = readFileSync(`${PHONE_FOLDER}/phone.js`, 'utf8');
      await page.route('**/scripts/bridge.js', route =>
        route.fulfill({ body, contentType: 'text/javascript' }),
      );
    }
    await page.addInitScript(keepUnfoldingSectionsStill);
    const missing: string[] = [];
    page.on('response', reply => {
      if (reply.status() === 404 && reply.url().startsWith(new URL(address).origin))
        missing.push(reply.url());
    });
    const uncaught: string[] = [];
    page.on('pageerror', ({ stack, message }) => uncaught.push(stack ?? message));
    await use(new App(page, phone ? `${address}?phone=${phone}` : address));
    expect(missing, 'files that the page asked for in vain').toEqual([]);
    expect(uncaught, 'errors that nobody has caught').toEqual([]);
  },
});

export { expect };
