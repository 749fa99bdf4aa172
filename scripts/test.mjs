/** `npm test`: needs nothing but Node.js. Ends with the totals of every test runner. */
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { requireChromium } from './chromium.mjs';
import { installPackages } from './install.mjs';

installPackages();
const chromium = requireChromium();

const results = mkdtempSync(join(tmpdir(), 'test-results-'));

const environment = { ...process.env, CHROMIUM_PATH: chromium, NO_COLOR: '1' };

/** Runs a command, and prints what it said if it has failed. */
const run = (name, command, settings = {}) =>
  new Promise(resolve => {
    const started = Date.now();
    const step = spawn(command, { shell: true, env: { ...environment, ...settings } });
    const output = [];
    for (const stream of [step.stdout, step.stderr]) stream.on('data', part => output.push(part));
    step.on('close', code => {
      const seconds = ((Date.now() - started) / 1000).toFixed(1);
      console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
      if (code !== 0) console.log(Buffer.concat(output).toString());
      resolve(code === 0);
    });
  });

const readResults = file => {
  try {
    return JSON.parse(readFileSync(join(results, file), 'utf8'));
  } catch {
    return {};
  }
};

/** A step without tests is counted only when it fails, and so is a runner that fails outside its tests. */
const total = (hasPassed, passed = 0, failed = 0) => ({
  passed,
  failed: hasPassed ? failed : Math.max(failed, 1),
});

const check = async (...step) => total(await run(...step));

const sampleKey = name => createHash('sha384').update(name).digest('base64');

/** The largest build there is: for testers, and with as many settings as a deployment has. */
const LARGEST_BUILD = {
  ENABLE_TEST_HOOKS: 'true',
  SHIP_BASE: 'https://guests.onboard.example',
  SHIP_SERVER: 'guests.onboard.example',
  CLOUD_SERVER: 'guests.cloud.example',
  WSS_BASE: 'wss://chat.onboard.example',
  BARCLAY_SERVER: 'https://cards.example/apply',
  HEALTH_QUESTIONNAIRE_URL: 'https://health.example/questionnaire',
  ANALYTICS_WEB_CONFIG: JSON.stringify({ apiKey: sampleKey('analytics'), appId: sampleKey('app') }),
  PASSKEY_APP_ID: sampleKey('passkey'),
  PAYMENT_SCRIPT_DIGESTS: JSON.stringify({ 72: `sha384-${sampleKey('gateway')}` }),
};

const firstScreenSize = fleet =>
  check(
    `size of the first screen for ${fleet}`,
    `npx vite build --bypass-lock --logLevel warn --outDir "${results}/${fleet}"`,
    {
      ...LARGEST_BUILD,
      FLEET_CODE: fleet,
      ENFORCE_BUDGET: 'true',
    },
  );

const unitTests = async () => {
  const hasPassed = await run(
    'unit tests',
    `npx vitest run --reporter=dot --reporter=json --outputFile.json="${results}/unit.json"`,
  );
  const { numPassedTests, numFailedTests } = readResults('unit.json');
  return total(hasPassed, numPassedTests, numFailedTests);
};

const browserTests = async (fleet, files = '') => {
  const report = `browser-${fleet}.json`;
  const hasPassed = await run(
    `browser tests for ${fleet}`,
    `npx playwright test ${files} --reporter=list,json`,
    {
      FLEET_CODE: fleet,
      PLAYWRIGHT_JSON_OUTPUT_FILE: `${results}/${report}`,
    },
  );
  const { expected = 0, flaky = 0, unexpected = 0 } = readResults(report).stats ?? {};
  return total(hasPassed, expected + flaky, unexpected);
};

// One step after the other: two at a time would take as long on eight cores, and far longer on two.
const totals = [
  await check('types', 'npx tsc'),
  await check('lint', 'npx biome check --error-on-warnings'),
  await check('direction of imports', 'node scripts/check-imports.mjs'),
  await check('unused code', 'npx knip'),
  await firstScreenSize('QEL'),
  await firstScreenSize('VOQ'),
  await firstScreenSize('JEX'),
  await unitTests(),
  await browserTests('QEL'),
  await browserTests('VOQ', 'e2e/mainScreens.spec.ts'),
  await browserTests('JEX', 'e2e/mainScreens.spec.ts'),
];

rmSync(results, { recursive: true });

const sum = key => totals.reduce((result, one) => result + one[key], 0);
console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
process.exit(sum('failed') > 0 ? 1 : 0);
