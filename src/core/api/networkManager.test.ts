/*
 * Drives the network check with fake servers and a fake clock, and compares the states it
 * announces and the requests it sends. A test scripts answers by URL prefix through
 * `createNetwork`, starts a check or a connection change, and moves the time forward where
 * timeouts, ages or rechecks matter. Announced states are written back to `known`, so later checks
 * see them as the store's state.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { PhoneBridge } from '../phone/bridge';
import { createNetwork, json } from './testing/createNetwork';

const SHIP = 'https://ship.example';
const CLOUD = 'https://cloud.example';
const refused = () => new Error('refused');

const seconds = (count: number) => vi.advanceTimersByTimeAsync(count * 1000);
/**
 * Errors resolve here, too; the fake `fetch` is what throws them.
 */
const answered = (count: number, answer: Response | Error) =>
  new Promise<Response | Error>(resolve => setTimeout(resolve, count * 1000, answer));
const connectedBy = (type: string) =>
  vi.stubGlobal('window', { phone: { isReady: true, connection: { type } } satisfies PhoneBridge });

beforeEach(() => void vi.useFakeTimers());

describe('a network check', () => {
  // A 500 still proves that the ship is there, while the cloud must send JSON that can be parsed.
  test.each([
    ['the ship answers, even with an error', { [SHIP]: json({}, 500) }, ['SHIP']],
    ['only the cloud answers', { [SHIP]: refused, [CLOUD]: json({ code: 'PUBLIC' }) }, ['CLOUD']],
    [
      'the cloud’s answer is no JSON',
      { [SHIP]: refused, [CLOUD]: () => new Response('<html>') },
      ['OFFLINE'],
    ],
    ['nobody answers', { [SHIP]: refused, [CLOUD]: refused }, ['OFFLINE']],
  ])('when %s', async (_case, answers, expected) => {
    const { network, states } = createNetwork(answers);
    await network.checkNetwork();
    expect(states).toEqual(expected);
  });

  test('waits five seconds for each server', async () => {
    const { network, states } = createNetwork();
    // Not awaited, because the time stands still until the test moves it: five seconds for the
    // ship, then five for the cloud.
    network.checkNetwork();
    await seconds(9.9);
    expect(states).toEqual([]);
    await seconds(0.1);
    expect(states).toEqual(['OFFLINE']);
  });

  test('is shared by concurrent callers', async () => {
    // `PENDING` makes each call due, so only the shared probe keeps the ten calls down to one
    // request.
    const { network, addresses } = createNetwork({ [SHIP]: json({}) }, { state: 'PENDING' });
    await Promise.all(Array.from({ length: 10 }, () => network.checkNetwork()));
    expect(addresses()).toEqual([`${SHIP}/myip`]);
  });

  test.each([
    { state: 'SHIP' as const, young: 59, old: 60 },
    { state: 'OFFLINE' as const, young: 0.5, old: 1 },
  ])('of the state $state is due after $old seconds', async ({ state, young, old }) => {
    const { network, known, send } = createNetwork({ [SHIP]: json({}) });
    await network.checkNetwork();
    known.state = state;
    await seconds(young);
    await network.checkNetwork();
    expect(send).toHaveBeenCalledTimes(1);
    await seconds(old - young);
    await network.checkNetwork();
    expect(send).toHaveBeenCalledTimes(2);

    // An hour back makes the age negative, which counts as due.
    vi.setSystemTime(Date.now() - 3_600_000);
    await network.checkNetwork();
    expect(send).toHaveBeenCalledTimes(3);
  });
});

test('rechecks a lost network at growing intervals until it is back', async () => {
  const answers = { [SHIP]: refused, [CLOUD]: refused as () => Response | Error };
  const { network, addresses, states } = createNetwork(answers);
  const probes = () => addresses().filter(address => address.endsWith('/myip')).length;
  await network.checkNetwork();
  // Nine rechecks follow the first probe. The next interval would be 512 seconds, over the limit
  // of 480, so the count stays at 10.
  await seconds(1 + 2 + 4 + 8 + 16 + 32 + 64 + 128 + 256);
  expect(probes()).toBe(10);
  await seconds(3600);
  expect(probes()).toBe(10);

  answers[CLOUD] = json({});
  await network.checkNetwork();
  expect(states).toEqual(['OFFLINE', 'CLOUD']);
  answers[CLOUD] = refused;
  await seconds(60);
  await network.checkNetwork();
  await seconds(1);
  // Finding the cloud has reset the interval: probe 11 finds it, probe 12 loses it after a minute,
  // and probe 13 follows just one second later.
  expect(probes()).toBe(13);
});

test('rechecks a lost network although a request has just made a check', async () => {
  const answers = { [SHIP]: refused as () => Response | Error, [CLOUD]: refused };
  const { network, states } = createNetwork(answers);
  await network.checkNetwork();
  await seconds(2.5);
  // The rechecks fall at 1 and 3 seconds. This check at 2.5 leaves the timer alone, but makes the
  // last check only 0.5 seconds old at 3, too young for another one unless the recheck resets that
  // time.
  await network.checkNetwork();
  answers[SHIP] = json({});
  await seconds(0.5);
  expect(states).toEqual(['OFFLINE', 'SHIP']);
});

test('a check ends although the body of the cloud’s answer never arrives', async () => {
  const { network, states } = createNetwork({
    [SHIP]: refused,
    // The headers arrive but the body stays open, so only the timeout around the whole request
    // ends the check.
    [CLOUD]: () => new Response(new ReadableStream()),
  });
  network.checkNetwork();
  await seconds(5);
  expect(states).toEqual(['OFFLINE']);
});

describe('the phone’s connection', () => {
  // The ship would answer in both cases; over `cellular` it is not asked.
  test.each([
    ['wifi', 'SHIP'],
    ['cellular', 'CLOUD'],
  ])('comes back over %s', async (type, expected) => {
    connectedBy(type);
    const { network, states } = createNetwork({ [SHIP]: json({}), [CLOUD]: json({}) }, { state: 'OFFLINE' });
    await network.nowOnline();
    expect(states).toEqual(['PENDING', expected]);
  });

  test.each([
    ['before the new one', 0.5],
    ['after the new one', 3],
  ])('changes during a check whose answer comes %s', async (_case, delay) => {
    const answers = { [SHIP]: () => answered(delay, refused()), [CLOUD]: json({}) };
    const { network, states, addresses } = createNetwork(answers);
    const request = network.getJson('/party');
    answers[SHIP] = () => answered(1, new Response('{}'));
    network.nowOnline();
    await seconds(5);
    await request;
    // The former probe falls through to the cloud, which answers, yet `CLOUD` is not announced
    // because a newer probe has replaced it.
    expect(states).toEqual(['PENDING', 'SHIP']);
    expect(addresses().at(-1)).toContain('https://ship.example/qel-ds-ship/api/party');
  });

  test('comes back: the next request goes out without another check', async () => {
    const { network, addresses } = createNetwork({ [SHIP]: json({}) });
    await network.nowOnline();
    await network.getJson('/party');
    expect(addresses()).toHaveLength(2);
  });

  test('goes offline at once when it is lost, unless a check is running', async () => {
    const { network, known, states } = createNetwork({ [SHIP]: json({}) }, { state: 'SHIP' });
    await network.nowOffline();
    // In this state the loss leads to a probe instead, and here the ship answers it.
    known.state = 'PENDING';
    await network.nowOffline();
    expect(states).toEqual(['OFFLINE', 'SHIP']);
  });
});
