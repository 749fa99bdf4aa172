import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';

export const GATEWAY_API_VERSION = '72';

/** The simulated payment gateway's session script, for an app that reaches the cloud at this origin. */
export const sessionScript = cloudOrigin =>
  readFileSync(new URL('./session.js', import.meta.url), 'utf8').replace('%CLOUD%', cloudOrigin);

/** The value of the setting PAYMENT_SCRIPT_DIGESTS with which a build accepts that script. */
export const scriptDigests = cloudOrigin => {
  const digest = createHash('sha384').update(sessionScript(cloudOrigin)).digest('base64');
  return JSON.stringify({ [GATEWAY_API_VERSION]: `sha384-${digest}` });
};
