import { afterEach, beforeEach, expect, test } from 'vitest';
import { type Simulator, startSimulator } from './simulator';

let simulator: Simulator;
beforeEach(async () => {
  simulator = await startSimulator();
});
afterEach(() => simulator.close());

const cloud = async (path: string, options: RequestInit = {}) => {
  const reply = await fetch(`http://127.0.0.1:${simulator.port}/ds-public/api${path}`, options);
  return { status: reply.status, body: await reply.json().catch(() => undefined) };
};

const signIn = (key: string, secret = 'SetSail7!') =>
  cloud('/authentication/v2.0.0/companyCode/QEL', {
    method: 'POST',
    body: new URLSearchParams({ key, secret }),
  });

test('a signed-in guest finds the party, and stays signed in when the simulator starts anew', async () => {
  const { token, principal } = (await signIn('ann@example.com')).body;
  await simulator.close();
  simulator = await startSimulator();
  expect(await cloud(`/authentication/v2.0.0/companyCode/QEL/${token}`)).toMatchObject({
    status: 200,
    body: { token, principal },
  });
  const party = await cloud(`/guest/v1.0.0/user/${principal}/party`, { headers: { authToken: token } });
  expect(party.body).toMatchObject([{ userID: principal }, { firstName: 'Ben' }]);
});

test('a token is refused after its sign-out', async () => {
  const { token } = (await signIn('ann@example.com')).body;
  const path = `/authentication/v2.0.0/companyCode/QEL/${token}`;
  await cloud(path, { method: 'DELETE' });
  expect((await cloud(path)).status).toBe(404);
  expect((await cloud('/guest/v1.0.0/user/1001/party', { headers: { authToken: token } })).status).toBe(401);
});

test('a special e-mail address triggers the error code that it names', async () => {
  expect(await signIn('porta-9001@error.example')).toMatchObject({
    status: 400,
    body: { secondaryStatusCode: 'PORTA-9001' },
  });
});

test('only the servers in reach answer', async () => {
  const ship = () => fetch(`http://127.0.0.1:${simulator.port}/myip`);
  simulator.world.place = 'ashore';
  await expect(ship()).rejects.toThrow();
  simulator.world.place = 'aboard';
  expect((await ship()).ok).toBe(true);
  await expect(cloud('/shipinfo/v1.0.0/ship')).rejects.toThrow();
});

test('a scripted response replaces the next real one', async () => {
  simulator.traffic.planned.push({ path: '/ship', times: 1, body: '<html>' });
  expect((await cloud('/shipinfo/v1.0.0/ship')).body).toBeUndefined();
  expect((await cloud('/shipinfo/v1.0.0/ship')).body).toMatchObject({ code: 'PUBLIC' });
});

test.each([
  { lostAs: 'a broken connection', plan: {}, outcome: { body: undefined } },
  { lostAs: 'a gateway time-out', plan: { status: 504 }, outcome: { status: 504 } },
] as const)('a request is carried out although its answer is lost as $lostAs', async ({ plan, outcome }) => {
  simulator.traffic.planned.push({ path: '/resetPassword', times: 1, lose: true, ...plan });
  const reply = await cloud('/registration/v2.0.0/companyCode/QEL/mycruise/resetPassword', {
    method: 'POST',
    body: JSON.stringify({ email: 'ann@example.com', resetCode: '2468', newPassword: 'Changed8!' }),
  });
  expect(reply).toMatchObject(outcome);
  expect((await signIn('ann@example.com', 'Changed8!')).status).toBe(200);
});

test('the ship and the voyage under way follow the clock', async () => {
  const get = async (path: string) => (await fetch(`http://127.0.0.1:${simulator.port}${path}`)).json();
  expect((await signIn('ann@example.com')).body.shipCode).toBe('AV');
  expect((await signIn('dora@example.com')).body).not.toHaveProperty('shipCode');

  await fetch(`http://127.0.0.1:${simulator.port}/_sim/clock`, {
    method: 'POST',
    body: JSON.stringify({ voyage: 'next', day: 2 }),
  });
  expect((await signIn('dora@example.com')).body).toMatchObject({ principal: '1003', shipCode: 'EL' });
  simulator.world.place = 'aboard';
  expect(await get('/qel-ds-ship/api/shipinfo/v1.0.0/ship')).toMatchObject({ code: 'EL' });
  const [firstDay] = await get('/qel-ds-ship/api/shipinfo/v1.0.0/shipItinerary');
  expect(firstDay.dayDescription).toBe('Seattle, Washington');
  expect((await get('/anchor/api/search?r=el&t=dresscode')).results).not.toEqual([]);
});

test('control requests add up, and tell the open app what changed', async () => {
  const changes: unknown[] = [];
  await simulator.close();
  simulator = await startSimulator(0, { onChange: change => changes.push(change) });
  const control = (request: string, body = {}) =>
    fetch(`http://127.0.0.1:${simulator.port}/_sim/${request}`, {
      method: 'POST',
      body: JSON.stringify(body),
    });

  await control('aboard');
  await control('flags', { OWNID: true });
  await control('flags', { DAILY_PLANNER: false });
  expect(changes).toEqual([{ type: 'move', place: 'aboard' }, { type: 'restart' }, { type: 'restart' }]);
  expect((await control('expireWebAccess', { email: 'nobody@example.com' })).status).toBe(404);

  const page = await (await fetch(`http://127.0.0.1:${simulator.port}/_sim`)).text();
  expect(page).toContain('name="OWNID" checked');
  expect(page).toContain('name="DAILY_PLANNER" >');
  expect(page).toMatch(/aria-pressed="true">\s*Aboard/);
});
