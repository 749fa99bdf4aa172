/*
 * Checks which ecosystem flags detectDevice sets for a user agent and a number of touch points.
 * The Mac text appears twice, because the touch points alone tell an iPad (5) from a Mac (0).
 */
import { expect, test } from 'vitest';
import { detectDevice } from './userAgent';

const WEBKIT = 'AppleWebKit/605.1.15 (KHTML, like Gecko)';
const MAC = `Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) ${WEBKIT} Version/17.4 Safari/605.1.15`;
const IPHONE = `Mozilla/5.0 (iPhone; CPU iPhone OS 17_4 like Mac OS X) ${WEBKIT} Mobile/15E148`;
const ANDROID = `Mozilla/5.0 (Linux; Android 14; K; wv) ${WEBKIT} Chrome/120.0.1.2 Mobile Safari/537.36`;

test.each([
  [IPHONE, 5, ['isIOS', 'isIOS13', 'isIPhone13', 'isMobile']],
  [MAC, 5, ['isIOS', 'isIOS13', 'isIPad13', 'isMobile', 'isTablet']],
  [MAC, 0, ['isMacOs']],
  [ANDROID, 5, ['isAndroid', 'isMobile']],
  ['Unknown', 0, []],
])('%s with %i touch points', (userAgent, maxTouchPoints, expected) => {
  const { ecosystem } = detectDevice({ userAgent, maxTouchPoints });
  // Keeps the names of the flags that are true, in the order in which detectDevice lists them, so
  // the expected arrays must follow that order.
  expect(Object.entries(ecosystem).flatMap(([name, holds]) => (holds ? name : []))).toEqual(expected);
});
