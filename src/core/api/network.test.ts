/*
 * Runs the API client against a fake fetch whose replies are set per server address, and checks
 * the requests it sends, how it reads replies and which content URLs it builds. A test can change
 * the known state, such as the token or the network, between two calls. The first recorded call is
 * the network check that a request triggers, so the requests themselves come after it. Timers are
 * faked, so a time limit passes without real waiting.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Network } from './network';
import { createNetwork, json } from './testing/createNetwork';

const SHIP = 'https://ship.example';
const CLOUD = 'https://cloud.example';
const common = 'platform=app&version=unknown';

beforeEach(() => void vi.useFakeTimers());

describe('sending', () => {
  test('adds the common headers and parameters, and does not change the caller’s headers', async () => {
    const { network, known, send } = createNetwork({ [SHIP]: json({}) }, { shipCode: 'AV', token: 't1' });
    const headers = { 'Client-Id': 'ship' };
    // The GET in the options loses, because postJson sets its own method after spreading them.
    await network.postJson('/events?fromDate=20250601', { method: 'GET', headers, body: '{}' });
    // The second request must go out without authToken, which shows that the token is read for
    // each request and not kept from the first.
    known.token = undefined;
    await network.getJson('/events', { headers });

    const [address, request] = send.mock.calls[1] ?? [];
    expect(address).toBe(`${SHIP}/qel-ds-ship/api/events?fromDate=20250601&shipCode=AV&${common}`);
    expect(request).toMatchObject({ method: 'POST', credentials: 'include', body: '{}' });
    expect(request?.headers).toEqual({ 'Client-Id': 'ship', authToken: 't1', 'x-mobile-app': 'ship' });
    // Index 2 is the second request, so no further network check ran between the two.
    expect(send.mock.calls[2]?.[1].headers).toEqual({ 'Client-Id': 'ship', 'x-mobile-app': 'ship' });
    expect(headers).toEqual({ 'Client-Id': 'ship' });
  });

  test('encodes the whole query, the caller’s e-mail address included', async () => {
    const { network, addresses } = createNetwork({ [SHIP]: json({}) });
    await network.getContentJson('/anchor/api/search?r=main&q=data.active:true');
    await network.getJson('/verify', { searchParams: { email: 'ann+sea@example.com' } });
    // A bare plus sign in a query is read as a space, so the address would arrive changed unless
    // it is sent as %2B.
    expect(addresses().slice(1)).toEqual([
      `${SHIP}/anchor/api/search?r=main&q=data.active%3Atrue&shipCode=null&${common}`,
      `${SHIP}/qel-ds-ship/api/verify?email=ann%2Bsea%40example.com&shipCode=null&${common}`,
    ]);
  });

  test('chooses the server after the network check that the request triggers', async () => {
    const { network, addresses } = createNetwork({ [SHIP]: () => new Error('refused'), [CLOUD]: json({}) });
    await network.getJson('/party');
    // The ship refuses the check, so the request must use the cloud's root. A root read before the
    // check would still be the ship's.
    expect(addresses().at(-1)).toBe(`${CLOUD}/ds-public/api/party?shipCode=null&${common}`);
  });

  test('sends nothing without a network', async () => {
    const refused = () => new Error('refused');
    const { network, addresses } = createNetwork({ [SHIP]: refused, [CLOUD]: refused });
    await expect(network.getJson('/party')).rejects.toThrow('No Network');
    // The check itself does call both servers, so only the request's own path must be absent.
    expect(addresses().filter(address => address.includes('/party'))).toEqual([]);
  });

  test('gives up and aborts after the time limit', async () => {
    const { network, known, send } = createNetwork({ [`${SHIP}/myip`]: json({}) });
    const reply = network.getJson('/party', { timeout: 2000 });
    // The expectation is attached before the clock moves, so that the rejection already has a
    // handler when it happens.
    const outcome = expect(reply).rejects.toThrow('Network call timed out at 2000 ms');
    await vi.advanceTimersByTimeAsync(2000);
    await outcome;
    expect(send.mock.calls.at(-1)?.[1].signal?.aborted).toBe(true);
    // One slow request does not put the app offline or move it to the cloud.
    expect(known.state).toBe('SHIP');
  });

  test('omits the card offer’s API when it is not configured', async () => {
    const { network, known, addresses } = createNetwork({
      [SHIP]: json({}),
      [CLOUD]: json({ session: 's' }),
    });
    await expect(network.fetchJsonAem('/offer')).resolves.toBeUndefined();
    known.state = 'CLOUD';
    await expect(network.fetchJsonAem('/offer')).resolves.toEqual({ session: 's' });
    // One address is the network check and the other the cloud's offer. The call on the ship
    // resolved to undefined without sending.
    expect(addresses()).toHaveLength(2);
  });
});

describe('reading replies', () => {
  test('resolves to 204 for an empty success', async () => {
    // A Response with status 204 accepts no body but null, not even an empty string.
    const { network } = createNetwork({ [SHIP]: () => new Response(null, { status: 204 }) });
    await expect(network.deleteJson('/token')).resolves.toBe(204);
  });

  test.each([
    ['JSON', '{"secondaryStatusCode":"PORTA-9999"}', { secondaryStatusCode: 'PORTA-9999' }],
    ['a page', '<html></html>', '<html></html>'],
    ['nothing', '', ''],
  ])('fails with status and data when the server refuses with %s', async (_case, body, data) => {
    // A function, because the body of a Response can be read only once and each call needs a new
    // one.
    const refusal = () => new Response(body, { status: 404, statusText: 'Not Found' });
    const { network } = createNetwork({ [SHIP]: refusal });
    const failure = await network.getJson('/party').catch(error => error);
    expect(failure).toMatchObject({ message: 'Not Found', status: 404, data });
    // An Error's message is not enumerable, so JSON leaves it out and holds the status and data
    // alone.
    expect(JSON.parse(JSON.stringify(failure))).toEqual({ status: 404, data });
  });

  test('fails when a success is not JSON', async () => {
    const { network } = createNetwork({ [SHIP]: () => new Response('<html></html>') });
    await expect(network.getJson('/party')).rejects.toThrow(SyntaxError);
  });
});

describe('content URLs', () => {
  const at = (state: 'SHIP' | 'CLOUD', shipCode?: string) => createNetwork({}, { state, shipCode }).network;
  // The client writes these parameters into the URL itself, in another order than the common ones
  // of a request.
  const own = (shipCode: string) => `shipCode=${shipCode}&version=unknown&platform=app`;

  // Only the cloud adds the ship's folder, in small letters, and only with a known ship code. A
  // missing code still appears as the text null in the query. A path under /anchor gets neither
  // folder nor parameters.
  test.each([
    [at('SHIP', 'AV'), '/onboard_assets/a.pdf', `${SHIP}/content/onboard_assets/a.pdf?${own('AV')}`],
    [at('CLOUD', 'AV'), '/onboard_assets/a.pdf', `${CLOUD}/content/onboard_assets/av/a.pdf?${own('AV')}`],
    [at('CLOUD'), '/onboard_assets/a.pdf', `${CLOUD}/content/onboard_assets/a.pdf?${own('null')}`],
    [at('SHIP', 'AV'), '/a.pdf?page=1', `${SHIP}/content/a.pdf?page=1&${own('AV')}`],
    [at('CLOUD', 'AV'), '/anchor/api/a.png', `${CLOUD}/ds-public/api/anchor/api/a.png`],
  ])('%#: %s', (network, path, address) => {
    expect(network.__getContentURL(path)).toBe(address);
  });

  test('names the last server while a check is running', () => {
    const { network } = createNetwork({}, { state: 'PENDING', settled: 'CLOUD' });
    expect(network.__getContentURL('/anchor/api/a.png')).toBe(`${CLOUD}/ds-public/api/anchor/api/a.png`);
  });

  test('gives no URL without a file name', () => {
    expect(at('SHIP').getContentURLInPath('/anchor/api', '')).toBeNull();
    expect(at('SHIP').getContentURLInPath('/anchor/api', 'a.png')).toBe(`${SHIP}/anchor/api/a.png`);
  });

  test('gives a URL while offline', async () => {
    // Both servers fail, yet no error is thrown. Any state other than the cloud's leads to the
    // ship's root.
    const { network } = createNetwork({ [SHIP]: () => new Error(), [CLOUD]: () => new Error() });
    await expect(network.getContentURL('/a.pdf')).resolves.toContain(`${SHIP}/content/a.pdf`);
  });
});

test('names the first missing option', () => {
  // One option is given, so the error must name the next one that is absent.
  const getShipCode = () => null;
  expect(() => new Network({ getShipCode } as never)).toThrow(
    'Missing parameter getNetworkState when constructing new Network',
  );
});
