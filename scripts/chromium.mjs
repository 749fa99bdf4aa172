import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, join } from 'node:path';

/** The headless shell comes first, because it needs half the CPU time of the full browser. */
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

/** macOS keeps its programs off the PATH. */
const CHROME_OF_MACOS = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

const isProgram = path => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** Playwright is loaded here and not above, because `npm test` loads this file before it installs the packages. */
const downloadedChromium = () => {
  const path = createRequire(import.meta.url)('@playwright/test').chromium.executablePath();
  return isProgram(path) ? path : undefined;
};

/** The Chromium that `CHROMIUM_PATH` names, or else the first one that is installed or was downloaded. */
export const findChromium = () =>
  process.env.CHROMIUM_PATH ||
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap(folder => NAMES.map(name => join(folder, name)))
    .concat(CHROME_OF_MACOS)
    .find(isProgram) ||
  downloadedChromium();

/** A test's page lives for seconds. V8's optimizing compilers would take more time than they save. */
export const ARGS_FOR_TESTS = ['--js-flags=--no-maglev --no-turbofan'];

const run = (program, ...args) =>
  spawnSync(program, args, { stdio: ['ignore', 'ignore', 'inherit'] }).status === 0;

const LOCK_TIMEOUT_SECONDS = 600;

const installDebianPackage = () => {
  const asRoot = process.getuid?.() === 0 ? ['env'] : ['sudo', '-n'];
  const apt = (...args) => run(...asRoot, 'DEBIAN_FRONTEND=noninteractive', 'apt-get', '-qq', ...args);
  console.log('Installing Chromium…');
  // The result is ignored, because a partly failed update is usually enough to install from.
  apt('update');
  // On a new machine another apt-get may still be running. Only `install` can wait for it.
  const waiting = ['-o', `DPkg::Lock::Timeout=${LOCK_TIMEOUT_SECONDS}`];
  ['chromium-headless-shell', 'chromium'].some(name =>
    apt(...waiting, 'install', '-y', '--no-install-recommends', name),
  );
};

/** Playwright does not tell where its headless shell lies, so this downloads the full browser. */
const downloadChromium = () => {
  console.log('Downloading Chromium…');
  run('npx', 'playwright', 'install', '--no-shell', 'chromium');
};

/** Finds Chromium, or else installs Debian's package or downloads one. If all fail, it exits with instructions. */
export const requireChromium = () => {
  if (!findChromium() && run('sh', '-c', 'command -v apt-get')) installDebianPackage();
  if (!findChromium()) downloadChromium();
  const path = findChromium();
  if (path && isProgram(path)) return path;
  console.error(
    path
      ? `CHROMIUM_PATH names ${path}, which is no program: correct it or unset it.`
      : 'The browser tests need Chromium: install it, or name it in CHROMIUM_PATH.',
  );
  process.exit(1);
};
