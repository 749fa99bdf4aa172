/*
 * Builds a real `Network` on a scripted `fetch`, with a plain object as its store. Requests end at
 * the fake servers, and announced states flow back into `known`, where the client's getters read
 * them.
 */
import { vi } from 'vitest';
import type { NetworkState } from '../../constants/states';
import { Network } from '../network';

const roots = {
  shipNetworkCheck: 'https://ship.example/myip',
  cloudNetworkCheck: 'https://cloud.example/ds-public/api/shipinfo/v1.0.0/ship',
  shipNetworkApiRoot: 'https://ship.example/qel-ds-ship/api',
  cloudNetworkApiRoot: 'https://cloud.example/ds-public/api',
  cloudAemApiRoot: 'https://cloud.example/api',
  shipNetworkContentRoot: 'https://ship.example/content',
  cloudNetworkContentRoot: 'https://cloud.example/content',
  shipNetworkAnchorRoot: 'https://ship.example',
  cloudNetworkAnchorRoot: 'https://cloud.example/ds-public/api',
};

/**
 * An `Error` makes the fake `fetch` reject, as a failed connection does.
 */
type Answer = Response | Error;

/**
 * Creates an API client with its own network state. The fake servers answer by URL prefix, and never answer a URL
 * without an entry.
 */
export const createNetwork = (
  answers: Record<string, () => Answer | Promise<Answer>> = {},
  known: { state?: NetworkState; settled?: NetworkState; shipCode?: string; token?: string } = {},
) => {
  const send = vi.fn(async (address: string, _request: RequestInit): Promise<Response> => {
    // Looked up at each request, so a test can change `answers` midway. The first matching prefix
    // wins.
    const start = Object.keys(answers).find(start => address.startsWith(start));
    const answer = await (start ? answers[start]?.() : new Promise<never>(() => {}));
    if (!answer || answer instanceof Error) throw answer;
    return answer;
  });
  vi.stubGlobal('fetch', send);
  const network = new Network({
    ...roots,
    getShipCode: () => known.shipCode,
    getNetworkState: () => known.state,
    getSettledNetworkState: () => known.settled ?? known.state,
    getToken: () => known.token,
  });
  const states: NetworkState[] = [];
  network.onNetworkChanged(state => {
    // Without this the client would compare with an outdated state and announce the same one
    // again.
    known.state = state;
    states.push(state);
  });
  const addresses = () => send.mock.calls.map(([address]) => address);
  return { network, known, states, send, addresses };
};

/**
 * Returns a function because a response body can be read only once, so each request needs a new
 * `Response`.
 */
export const json =
  (body: unknown, status = 200) =>
  () =>
    new Response(JSON.stringify(body), { status, statusText: 'As scripted' });
