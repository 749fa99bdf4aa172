/*
 * Checks which settings from the environment are tidied, accepted or refused. Two tables feed
 * `readSettings` directly, with one test for each value, and the last tests run the npm commands
 * to see how a mistake ends them.
 */
import { spawnSync } from 'node:child_process';
import { expect, test } from 'vitest';
import { defaultSettings, type Settings } from '../../settings.defaults';
import { scriptDigests } from '../../simulator/gateway/script.mjs';
import { readSettings } from './readSettings';

const DIGESTS = scriptDigests('https://cloud.example');

/**
 * The third item is the value after tidying. Without it, the value has to come through unchanged.
 */
const ACCEPTED: readonly (readonly [keyof Settings, string, string?])[] = [
  ['FLEET_CODE', ' VOQ\n', 'VOQ'],
  ['SHIP_BASE', 'https://ship.example ', 'https://ship.example'],
  ['SHIP_BASE', 'HTTPS://ship.example:8443/app// ', 'https://ship.example:8443/app'],
  ['SHIP_BASE', 'http://[fd00::1]:8080'],
  ['SHIP_SERVER', 'ship.test/', 'ship.test'],
  ['SHIP_SERVER', 'localhost:4600'],
  ['CLOUD_SERVER', 'http://cloud.test/', 'http://cloud.test'],
  ['WSS_BASE', 'ws://ship.test/', 'ws://ship.test'],
  ['BARCLAY_SERVER', 'https://cards.example/apply/', 'https://cards.example/apply'],
  ['BARCLAY_SERVER', ' ', ''],
  ['HEALTH_QUESTIONNAIRE_URL', 'https://health.example/#/start/'],
  ['SMART_BANNER_APP_URL', 'market://details?id=example'],
  ['SCRIPT_HOSTS', "https://tags.example/scripts/  *.example 'strict-dynamic'"],
  ['SCRIPT_HOSTS', ''],
  ['DISABLED_PROBE_URL', ''],
  ['ADDITIONAL_HEADER', 'X-Site: https://ship.example/'],
  ['ANALYTICS_WEB_CONFIG', '{"apiKey":"key"}\n', '{"apiKey":"key"}'],
  ['PAYMENT_SCRIPT_DIGESTS', DIGESTS],
  ['PAYMENT_SCRIPT_DIGESTS', ''],
  ['ENABLE_TEST_HOOKS', 'false'],
  ['ENVIRONMENT_PRIORITY', '3'],
];

// The default applies only to a missing third item, so an expected `''` still counts.
for (const [name, value, expected = value] of ACCEPTED)
  test(`${name} accepts "${value}"`, () => {
    // Comparing the whole object also shows that no other setting has moved from its default.
    expect(readSettings({ [name]: value })).toEqual({ ...defaultSettings, [name]: expected });
  });

/**
 * An empty text is refused only where the default is not empty, as for `FLEET_CODE`. `"key"` and
 * `null` are valid JSON, but do not start with a brace.
 */
const REFUSED: readonly (readonly [keyof Settings, ...string[]])[] = [
  ['FLEET_CODE', 'XYZ', 'voq', ''],
  [
    'SHIP_BASE',
    'ship.example',
    '',
    ' ',
    'https://',
    'https:/ship.example',
    'https://ship .example',
    '"https://a.example"',
  ],
  ['SHIP_SERVER', '//ship.example', 'https//ship.example', 'wss://ship.example'],
  ['CLOUD_SERVER', 'http://https://cloud.example', 'a.example,b.example', 'cloud.example?x=1', '$CLOUD'],
  ['WSS_BASE', 'https://ship.example', 'ship.example'],
  ['BARCLAY_SERVER', 'cards.example'],
  ['PASSWORD_RESET', 'www.example/password'],
  ['SCRIPT_HOSTS', 'https://a.example, https://b.example', 'https://a.example; https://b.example'],
  ['ADDITIONAL_HEADER', 'X-Site', 'X Site:1', ':1'],
  ['ANALYTICS_WEB_CONFIG', 'apiKey=key', '"key"', 'null'],
  ['PAYMENT_SCRIPT_DIGESTS', DIGESTS.slice(1), DIGESTS.replace('384', '256'), `[${DIGESTS}]`, '{"72":null}'],
  ['CREW_ROLES_COOKIE', '', 'crew roles'],
];

for (const [name, ...values] of REFUSED)
  test.each(values)(`${name} refuses "%s"`, value => {
    // `toThrow` looks for this text within the message, so the example after it is not compared.
    expect(() => readSettings({ [name]: value })).toThrow(`The setting ${name} has to look like this: `);
  });

test.each(['npm run build', 'npm start'])('"%s" stops with one line', command => {
  // `npm run build` becomes `npm --silent run build`, which keeps npm's own lines out of the
  // output compared below.
  const [program = '', ...args] = command.split(' ');
  const env = { ...process.env, SHIP_BASE: 'ship.example' };
  // This call blocks the test runner, so it needs its own time limit. A command that kept running
  // would be killed, and its status would then be `null` instead of 1.
  const { status, stdout, stderr } = spawnSync(program, ['--silent', ...args], {
    env,
    encoding: 'utf8',
    timeout: 30_000,
  });
  expect({ status, stdout, stderr }).toEqual({
    status: 1,
    stdout: '',
    stderr: 'The setting SHIP_BASE has to look like this: https://ship.qelmara.example\n',
  });
});
