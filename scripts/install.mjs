import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const readLock = path => (existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')).packages : {});

/** Whether the packages that npm has recorded in node_modules match the lock file. */
const isInstalled = () => {
  const installed = readLock('node_modules/.package-lock.json');
  return Object.entries(readLock('package-lock.json')).every(
    ([path, { version, optional }]) => path === '' || optional || installed[path]?.version === version,
  );
};

/** Installs the project's packages when they are missing or not the ones of the lock file. */
export const installPackages = () => {
  process.chdir(fileURLToPath(new URL('..', import.meta.url)));
  // With the shell's NODE_ENV=production, npm would leave out the development packages, and React what tests need.
  delete process.env.NODE_ENV;
  if (isInstalled()) return;
  console.log('Installing packages…');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], { stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
};
