/*
 * Replays sequences of network states and waiting times against the banner and checks the text it
 * shows, first for a guest on a voyage and then for one ashore. Fake timers make the waits of 30
 * and 2 seconds exact and instant. The last two tests check where the focus goes, and that the
 * help opens a modal without leaving the screen.
 */
import { act } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { updateNetworkState } from '~/core/actions/app';
import { getPartySuccess } from '~/core/actions/bookings';
import { loginSuccess } from '~/core/actions/session';
import { updateShipTime } from '~/core/actions/ship';
import type { NetworkState } from '~/core/constants/states';
import { modalWiFi } from '~/state/modals';
import { shipClockAt } from '~/state/testing';
import { ConnectionBanner } from './ConnectionBanner';

beforeEach(() => void vi.useFakeTimers());

/**
 * Past actions that make the guest count as sailing: the session's principal matches the party
 * member's `userID`, and the ship time lies between embarkation and disembarkation.
 */
const ON_VOYAGE = [
  loginSuccess({ token: 't', principal: '1' }),
  getPartySuccess([
    {
      userID: '1',
      firstName: 'Ann',
      lastName: 'Lee',
      estimatedEmbarkationDate: '2031-05-01',
      estimatedDisembarkationDate: '2031-05-08',
    },
  ]),
  updateShipTime(shipClockAt('2031-05-04T09:30')),
];

/** A new network state, or a number of seconds to wait. */
type Step = NetworkState | number;

/**
 * The field and the link are there to hold the focus before the banner appears.
 */
const show = async (steps: readonly Step[], past = ON_VOYAGE) => {
  const app = showInApp(
    <>
      <input />
      <a href="#/spa">Spa</a>
      <ConnectionBanner />
    </>,
    { past },
  );
  const go = async (...next: readonly Step[]) => {
    // React expects this flag while `act` is in use, and with it set, warns of updates outside
    // `act`. So it is set only while the steps run.
    vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
    for (const step of next) {
      // Each step has its own `act`, so that the effects of a new state have started their timers
      // before the next step moves the clock.
      await act(async () => {
        if (typeof step === 'string') app.dispatch(updateNetworkState(step));
        else vi.advanceTimersByTime(step * 1000);
      });
    }
    vi.unstubAllGlobals();
  };
  await go(...steps);
  return { ...app, go };
};

const text = () => document.querySelector('[role=status] p')?.textContent;

// A `PENDING` state in between does not restart the countdown: 20 + 5 + 5 seconds make the 30
// after which the loss shows. Going from `OFFLINE` to `CLOUD` needs no second wait, but going from
// `SHIP` to `CLOUD` takes the full 30 seconds.
test.each<[Step[], string | undefined]>([
  [['SHIP'], undefined],
  [['OFFLINE', 29.9], undefined],
  [['OFFLINE', 30], 'No Connection'],
  [['OFFLINE', 3600], 'No Connection'],
  [['OFFLINE', 20, 'PENDING', 5, 'OFFLINE', 5], 'No Connection'],
  [['OFFLINE', 29, 'SHIP'], 'Connected to Ship Wi-Fi'],
  [['OFFLINE', 29, 'SHIP', 2], undefined],
  [['OFFLINE', 20, 'SHIP', 30], undefined],
  [['OFFLINE', 30, 'CLOUD', 0], 'Disconnected'],
  [['SHIP', 'CLOUD', 29.9], undefined],
  [['SHIP', 'CLOUD', 30], 'Disconnected'],
  [['SHIP', 'PENDING', 'SHIP'], undefined],
  [['CLOUD', 10, 'PENDING', 'SHIP'], 'Connected to Ship Wi-Fi'],
])('on a voyage %j shows %s', async (steps, shown) => {
  await show(steps);
  expect(text()).toBe(shown);
});

// With no past actions the guest is not sailing, so `CLOUD` is a good connection, announced only
// if a loss was on display. In the last case the ship's notice starts its own 2 seconds, so it
// still shows 3 seconds after the first good news.
test.each<[Step[], string | undefined]>([
  [['CLOUD', 60], undefined],
  [['OFFLINE', 29, 'CLOUD'], undefined],
  [['OFFLINE', 30, 'CLOUD'], 'Connected to Network'],
  [['OFFLINE', 30, 'CLOUD', 2], undefined],
  [['OFFLINE', 30, 'CLOUD', 1.5, 'SHIP', 1.5], 'Connected to Ship Wi-Fi'],
])('ashore %j shows %s', async (steps, shown) => {
  await show(steps, []);
  expect(text()).toBe(shown);
});

test('moves the focus to the banner and back, and opens the help', async () => {
  const { go, history, read } = await show(['SHIP']);
  const link = page.getByRole('link');
  link.element().focus();
  await go('OFFLINE', 30);
  await expect.element(page.getByText('No Connection')).toHaveFocus();
  await expect.element(page.getByRole('button', { name: 'close' })).not.toBeInTheDocument();

  await page.getByRole('button', { name: 'Connect to Wi-Fi' }).click();
  expect(read(modalWiFi)).toBe(true);
  expect(history.location.pathname).toBe('/');

  // The focus went from the link to the text and then to the help button, but the banner still
  // remembers the link as the place to return to.
  await go('SHIP', 2);
  expect(text()).toBe(undefined);
  await expect.element(link).toHaveFocus();
});

test('does not take the focus from a guest who is typing', async () => {
  const { go } = await show(['SHIP']);
  const field = page.getByRole('textbox');
  field.element().focus();
  await go('OFFLINE', 30);
  expect(text()).toBe('No Connection');
  await expect.element(field).toHaveFocus();
});
