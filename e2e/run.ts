import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** What one run builds and records lies in a folder of its own, so that runs side by side do not meet. */
export const RUN_FOLDER = process.env.BROWSER_TESTS ?? join(tmpdir(), `browser-tests-${process.pid}`);

// The run's other processes take the same.
process.env.BROWSER_TESTS = RUN_FOLDER;

export const APP_FOLDER = join(RUN_FOLDER, 'app');
export const PHONE_FOLDER = join(RUN_FOLDER, 'phone');
export const GALLERY_FOLDER = join(RUN_FOLDER, 'gallery');
export const BARE_PAGE_FOLDER = join(RUN_FOLDER, 'bare');
export const RESULTS_FOLDER = join(RUN_FOLDER, 'results');

/** Names that every tested browser takes for its own stand-in servers. */
export const SERVERS = { ship: 'ship.test', cloud: 'cloud.test' };

/** Selects the screen that the running app has drawn, and not the one that came with the page. */
export const LIVE_SCREEN = 'main:not(#early-landing *)';
