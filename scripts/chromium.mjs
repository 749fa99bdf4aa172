import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

/** The headless shell comes first, because it needs half the CPU time of the full browser. */
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

const isProgram = path => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** The Chromium that `CHROMIUM_PATH` names, or else the first one on the PATH. */
export const findChromium = () =>
  process.env.CHROMIUM_PATH ||
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap(folder => NAMES.map(name => join(folder, name)))
    .find(isProgram);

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

/** Finds Chromium or installs Debian's package. If both fail, it exits with instructions. */
export const requireChromium = () => {
  if (!findChromium() && run('sh', '-c', 'command -v apt-get')) installDebianPackage();
  const path = findChromium();
  if (path && isProgram(path)) return path;
  console.error(
    path
      ? `CHROMIUM_PATH names ${path}, which is no program: correct it or unset it.`
      : 'The browser tests need Chromium: install it, or name it in CHROMIUM_PATH.',
  );
  process.exit(1);
};
