/*
 * Runs the whole V1 home in a browser and checks what the guest sees or which actions are
 * dispatched. Each test of the screen puts the store into a starting state through `past`, then
 * moves one of two separate clocks: the phone's, which drives the countdown, or the ship's, which
 * drives the displayed time and the Wi-Fi guide.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { updateNetworkState } from '~/core/actions/app';
import { fetchHomepageConfigSuccess } from '~/core/actions/content';
import { refreshMapSuccess } from '~/core/actions/fleetMap';
import { guidedFeatureActions } from '~/core/actions/guidedFeatures';
import { loginSuccess } from '~/core/actions/session';
import { updateActiveShip, updateShipTime } from '~/core/actions/ship';
import { shipClockAt } from '~/state/testing';
import { FlipCountdown } from './FlipCountdown';
import { HomeScreenV1 } from './HomeScreenV1';

/**
 * Only `Date` is faked, so timers keep running in real time. A time without a zone is read as the
 * phone's local time.
 */
const phoneClockAt = (localTime: string) => vi.useFakeTimers({ now: new Date(localTime), toFake: ['Date'] });
const shipClock = (time: string) => updateShipTime(shipClockAt(time));

const booking = { bookingNumber: 'B1', sailDate: '20250530', disembarkationDate: '20250606' };
const booked = loginSuccess({ token: 't1', details: { bookings: [booking] } });
const ashore = updateNetworkState('CLOUD');

// From 22:58:30 on the 27th to midnight at the start of the 30th is 2 days, 1 hour, 1 minute and
// 30 seconds; the seconds are dropped. From that midnight on, there is no countdown.
test.each([
  ['2025-05-27T22:58:30', 'Your journey starts in 2 days 1 hour 1 minute'],
  ['2025-05-30T03:00:00', undefined],
  ['2025-05-31T00:00:00', undefined],
])('at %s on the phone the countdown reads: %s', (now, text) => {
  phoneClockAt(now);
  // The ship's clock is set to noon on purpose: a countdown that used it would read 2 days 12
  // hours.
  showInApp(<HomeScreenV1 />, { past: [ashore, shipClock('2025-05-27T12:00'), booked] });
  expect(page.getByText('Your journey').query()?.textContent).toBe(text);
});

test('the countdown is right as soon as the phone wakes', async () => {
  phoneClockAt('2025-05-27T22:00:00');
  showInApp(<HomeScreenV1 />, { past: [ashore, shipClock('2025-05-27T12:00'), booked] });
  // Nine hours pass at once, as if the phone had slept. The menu's timer ticks every fifteen real
  // minutes, so within this test only the resume event can correct the text.
  phoneClockAt('2025-05-28T07:00:00');
  document.dispatchEvent(new Event('resume'));
  await expect.element(page.getByText('Your journey starts in 1 day 17 hours 0 minutes')).toBeVisible();
});

// The labels follow their counts, hence "day" and "hour" in the singular. The second row lies
// after the date and shows zeros instead of negative numbers.
test.each([
  ['2025-05-28T22:54:30', '01day01hour05minutes'],
  ['2025-06-02T10:10:00', '00days00hours00minutes'],
])('at %s the flip cards read %s', (now, text) => {
  phoneClockAt(now);
  showInApp(
    <p data-testid="cards">
      <FlipCountdown value="20250530" />
    </p>,
  );
  expect(page.getByTestId('cards').element().textContent).toBe(text);
});

// A reading of zero is easily lost in a truthiness check, which is why the test uses it.
test('0 °C is a reading, which a guest who is signed out ashore does not see', async () => {
  const Content = [
    { CompanyCode: 'Q', FidelioCode: 'AV', MeteoInfo: { Temperature: { Value: '0', Unit: 'Celsius' } } },
  ];
  const { dispatch } = showInApp(<HomeScreenV1 />, {
    past: [
      updateNetworkState('SHIP'),
      updateActiveShip({ code: 'AV' }),
      shipClock('2025-05-27T13:05'),
      refreshMapSuccess({ Content }, 0),
    ],
  });
  await expect.element(page.getByText('32°F | 0°C')).toBeVisible();
  await expect.element(page.getByText('Ship Time 1:05 PM')).toBeVisible();
  dispatch(ashore);
  expect(page.getByText(/°|Ship Time/).elements()).toEqual([]);
});

test('off the ship’s Wi-Fi on embarkation day, the guide opens from 16:00 once an hour', () => {
  // The ship's clock starts after 16:00 but on the day before embarkation, so the guide must not
  // open yet.
  const { dispatch, actions } = showInApp(<HomeScreenV1 />, {
    past: [ashore, shipClock('2025-05-29T18:00'), booked],
  });
  const openings = () => actions.filter(guidedFeatureActions.activeActions.guidedFeatureSetActive.match);
  // 15:59 is too early and 16:00 opens the guide. At 16:59 only 59 minutes have passed, and at
  // 17:00 the full hour is up, so it opens again.
  const counts = ['15:59', '16:00', '16:59', '17:00'].map(time => {
    dispatch(shipClock(`2025-05-30T${time}`));
    return openings().length;
  });
  expect(counts).toEqual([0, 1, 1, 2]);
  expect(openings()[0]?.payload.featureId).toBe('main-connectWifi');

  // At 19:00 the last opening is two hours old, so the guide would open again if a pending network
  // after the ship's counted as being off it.
  dispatch(updateNetworkState('SHIP'));
  dispatch(updateNetworkState('PENDING'));
  dispatch(shipClock('2025-05-30T19:00'));
  expect(openings()).toHaveLength(2);
});

// A guest without a cruise is in the phase NO_CRUISE. A layout for another phase does not help, so
// the notice appears.
test.each([
  ['NO_CRUISE', 0],
  ['ON_CRUISE', 1],
])('with a layout for %s only, a guest without a cruise gets %i "could not load" notices', (phase, count) => {
  const layout = { id: 'home', name: 'home', data: { active: true, category: [phase] } };
  showInApp(<HomeScreenV1 />, { past: [ashore, fetchHomepageConfigSuccess([layout])] });
  expect(page.getByRole('button', { name: 'Try Again' }).elements()).toHaveLength(count);
});
