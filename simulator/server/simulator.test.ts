/*
 * Tests the whole simulator through its HTTP interface: signing in, which server can be reached,
 * scripted responses, the clock, the two sets of guest ids and the control page. Each test gets a
 * new simulator on a free port. Tests reach into `simulator.world` and `simulator.traffic` to
 * arrange a state that a request alone would not produce. `cloud` and `signIn` speak to the
 * cloud's address; requests to the ship use plain `fetch`.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { isoDate } from '../world/clock';
import { type Simulator, startSimulator } from './simulator';

/**
 * Tests that restart the simulator assign the new one here, so that `afterEach` closes the one
 * that is running.
 */
let simulator: Simulator;
beforeEach(async () => {
  simulator = await startSimulator();
});
afterEach(() => simulator.close());

const cloud = async (path: string, options: RequestInit = {}) => {
  const reply = await fetch(`http://127.0.0.1:${simulator.port}/ds-public/api${path}`, options);
  // A body that is not JSON, or that breaks off, becomes undefined, so a test can still look at
  // the status. A connection that fails before the response starts still rejects.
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
  // The new simulator has a new world, yet must accept the token that the earlier one gave out.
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
  // The sign-out shows in two ways: asking for the token itself finds nothing, and using it as a
  // header counts as not signed in.
  expect((await cloud(path)).status).toBe(404);
  expect((await cloud('/guest/v1.0.0/user/1001/party', { headers: { authToken: token } })).status).toBe(401);
});

test('a special e-mail address triggers the error code that it names', async () => {
  // The part before the @ comes back in capitals as the code.
  expect(await signIn('porta-9001@error.example')).toMatchObject({
    status: 400,
    body: { secondaryStatusCode: 'PORTA-9001' },
  });
});

test('only the servers in reach answer', async () => {
  // This path has no cloud prefix, so it stands for the ship's server.
  const ship = () => fetch(`http://127.0.0.1:${simulator.port}/myip`);
  simulator.world.place = 'ashore';
  // A server out of reach gives no HTTP answer at all, so `fetch` rejects instead of returning an
  // error status.
  await expect(ship()).rejects.toThrow();
  simulator.world.place = 'aboard';
  expect((await ship()).ok).toBe(true);
  await expect(cloud('/shipinfo/v1.0.0/ship')).rejects.toThrow();
});

test('a scripted response replaces the next real one', async () => {
  // The plan holds for one request. Its body is not JSON, so `cloud` returns undefined for it, and
  // the second request gets the real answer.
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
  // Signing in with the new password proves that the reset took effect although its answer never
  // arrived.
  expect((await signIn('ann@example.com', 'Changed8!')).status).toBe(200);
});

test('the ship and the voyage under way follow the clock', async () => {
  const get = async (path: string) => (await fetch(`http://127.0.0.1:${simulator.port}${path}`)).json();
  expect((await signIn('ann@example.com')).body.shipCode).toBe('AV');
  // Dora's voyage is the next one, so before the clock moves she has no ship.
  expect((await signIn('dora@example.com')).body).not.toHaveProperty('shipCode');

  // The control address answers wherever the guest is, so the clock can be moved before going
  // aboard.
  await fetch(`http://127.0.0.1:${simulator.port}/_sim/clock`, {
    method: 'POST',
    body: JSON.stringify({ voyage: 'next', day: 2 }),
  });
  expect((await signIn('dora@example.com')).body).toMatchObject({ principal: '1003', shipCode: 'EL' });
  // The requests below go to the ship's server, which answers only aboard.
  simulator.world.place = 'aboard';
  expect(await get('/qel-ds-ship/api/shipinfo/v1.0.0/ship')).toMatchObject({ code: 'EL' });
  const [firstDay] = await get('/qel-ds-ship/api/shipinfo/v1.0.0/shipItinerary');
  expect(firstDay.dayDescription).toBe('Seattle, Washington');
  expect((await get('/anchor/api/search?r=el&t=dresscode')).results).not.toEqual([]);
});

test('the reservation system knows the guests by other ids, and only what was bought before sailing', async () => {
  const { token, principal } = (await signIn('ann@example.com')).body;
  const get = async (path: string) => (await cloud(path, { headers: { authToken: token } })).body;
  const [onShip] = await get(`/guest/v1.0.0/user/${principal}/party`);
  const [ashore] = await get('/guest/v1.0.0/companyCode/QEL/bookingNumber/QX4711');
  expect(onShip).toMatchObject({ userID: '1001', sequenceNumber: 1, cabin: '7042' });
  // The same person has id 1001 on the ship and 5001 ashore, and `corvelId` ties the two together.
  // The sequence number is a number in one system and a string in the other.
  expect(ashore).toMatchObject({ userID: '5001', sequenceNumber: '1', corvelId: onShip.corvelId });
  for (const field of ['cabin', 'onBoardCC', 'resBoardCC']) expect(ashore).not.toHaveProperty(field);

  // Flattens the days into one list of what is planned, without the days and the schedule items
  // around it.
  const itemsOf = (days: { schedule: { data: { name: string }[] }[] }[]) =>
    days.flatMap(({ schedule }) => schedule.flatMap(({ data }) => data));
  const plans = itemsOf(await get(`/guest/v1.0.0/user/${principal}/schedule`));
  const purchases = await get('/shopping/v1.0.0/companyCode/QEL/purchases/bookingNumber/QX4711');
  expect(plans).toContainEqual(
    expect.objectContaining({ name: 'Copper Grill', passengers: ['1001', '1002'] }),
  );
  expect(purchases.guests).toEqual([{ id: '5001' }, { id: '5002' }]);
  // The list must match in length and order, so an extra item, such as the dinner at Copper Grill
  // that the ship knows of, would fail the test.
  expect(itemsOf(purchases.userSchedule)).toMatchObject([
    { name: 'Orchids and Truffles' },
    { name: 'Turtle Cove Sail and Snorkel', guestItemId: ['5001:8101', '5002:8101'] },
    { name: 'Deep Sea Massage', bookedUsers: ['5001'] },
    { name: 'Lunch with the Chief Engineer' },
  ]);
});

test.each([
  {
    way: 'the app has asked the ship',
    // One request aboard is enough. The guest then goes ashore again, because the schedule is read
    // through the cloud.
    board: async (headers: HeadersInit) => {
      simulator.world.place = 'aboard';
      await fetch(`http://127.0.0.1:${simulator.port}/qel-ds-ship/api/shipinfo/v1.0.0/ship`, { headers });
      simulator.world.place = 'ashore';
    },
  },
  {
    way: 'the ship has confirmed a ticket',
    board: async (headers: HeadersInit) => {
      const body = JSON.stringify({ eventId: simulator.world.programme.events[0]?.id });
      // With no delay the ticket does not have to wait for its decision.
      simulator.world.tickets.decideAfterMs = 0;
      await cloud('/myEvents/v1.0.0/user/1001/myEvent', { method: 'POST', headers, body });
    },
  },
])('on the first day the ship has no schedule for a guest until $way', async ({ board }) => {
  const { clock, voyages } = simulator.world;
  const headers = { authToken: (await signIn('ann@example.com')).body.token };
  const schedule = async () => (await cloud('/guest/v1.0.0/user/1001/schedule', { headers })).body;
  // The second day serves as a comparison: it shows that the guest has plans, so the empty
  // schedule on the first day comes from not having boarded.
  clock.set(`${isoDate(voyages.current.firstDay.plus({ days: 1 }))}T00:00`);
  expect(await schedule()).not.toEqual([]);
  clock.set(`${isoDate(voyages.current.firstDay)}T12:00`);
  expect(await schedule()).toEqual([]);
  // Nothing but this step lies between the empty and the filled schedule.
  await board(headers);
  expect(await schedule()).not.toEqual([]);
});

test('control requests add up, and tell the open app what changed', async () => {
  const changes: unknown[] = [];
  // The simulator from `beforeEach` has no listener for changes, so another one takes its place.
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
  // Going aboard is reported as a move with the place, while each change of flags asks the app to
  // restart.
  expect(changes).toEqual([{ type: 'move', place: 'aboard' }, { type: 'restart' }, { type: 'restart' }]);
  // The request for an unknown account fails with 404.
  expect((await control('expireWebAccess', { email: 'nobody@example.com' })).status).toBe(404);

  const page = await (await fetch(`http://127.0.0.1:${simulator.port}/_sim`)).text();
  // The second flags request named only the other flag, so OWNID must still be on.
  expect(page).toContain('name="OWNID" checked');
  expect(page).toContain('name="DAILY_PLANNER" >');
  expect(page).toMatch(/aria-pressed="true">\s*Aboard/);
});
