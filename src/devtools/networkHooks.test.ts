/*
 * Runs the network hooks against a fake network with fake timers, and checks which network the
 * manager settles on. With both switched on the ship wins; the cloud is the second choice.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { getNetworkApi } from '~/core/api/networkApi';
import { createNetwork, json } from '~/core/api/testing/createNetwork';
import { networkHooks } from './networkHooks';

vi.mock('~/core/api/networkApi');

beforeEach(() => void vi.useFakeTimers());

const start = (shipAnswer: () => Response | Promise<Response> = json({})) => {
  const { network, known } = createNetwork({
    'https://ship.example': shipAnswer,
    'https://cloud.example': json({}),
    'https://network-disabled.invalid': () => new Error('Unknown host'),
  });
  vi.mocked(getNetworkApi).mockReturnValue(network);
  return { network, known };
};

// The hooks run in order, then the expected state. The fourth row shows that disabling twice still
// needs only one enabling.
test.each<[(keyof typeof networkHooks)[], string]>([
  [['disableShipNetwork'], 'CLOUD'],
  [['disableCloudNetwork'], 'SHIP'],
  [['disableShipNetwork', 'disableCloudNetwork'], 'OFFLINE'],
  [['disableShipNetwork', 'disableShipNetwork', 'enableShipNetwork'], 'SHIP'],
  [['disableShipNetwork', 'disableCloudNetwork', 'enableCloudNetwork'], 'CLOUD'],
  [['enableCloudNetwork'], 'SHIP'],
])('%j leads to %s', async (hooks, state) => {
  const { known } = start();
  for (const hook of hooks) {
    networkHooks[hook]();
    expect(known.state).toBe('PENDING');
    // Lets the probes finish before the next hook runs.
    await vi.advanceTimersByTimeAsync(10);
  }
  expect(known.state).toBe(state);
});

test('a switch during a probe is followed by a new probe', async () => {
  // The ship answers after 500 ms, so the switch below falls into the running probe, whose late
  // success must not count.
  const { network, known } = start(() => new Promise(resolve => setTimeout(resolve, 500, new Response())));
  void network.checkNetwork();
  networkHooks.disableShipNetwork();
  await vi.advanceTimersByTimeAsync(600);
  expect(known.state).toBe('CLOUD');
});
