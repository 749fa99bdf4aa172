import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { pressBack } from '~/app/testing/pressBack';
import { showInApp } from '~/app/testing/showInApp';
import {
  fetchBookingVoyageAction,
  fetchBookingVoyageActionFailure,
  fetchBookingVoyageActionSuccess,
} from '~/core/actions/bookings';
import { navigatePush } from '~/core/actions/navigation';
import { aboard, atHome } from '~/dining/testing/fixtures';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { SecurityPhotoScreen } from './SecurityPhotoScreen';

vi.mock('~/settings', async importOriginal => ({
  ...(await importOriginal<typeof import('~/settings')>()),
  FLEET_CODE: 'JEX',
  byFleetCode: <Value,>(values: Record<string, Value>) => values.JEX,
}));

test('without a party, the third fleet names its e-mail address as a link', async () => {
  showInApp(<SecurityPhotoScreen />);
  const address = formatMessage(messages.securityPhotoNoGuestsEmail);
  await expect
    .element(page.getByRole('link', { name: address }))
    .toHaveAttribute('href', `mailto:${address}`);
});

test.each([
  ['after a failed load', [...atHome, fetchBookingVoyageActionFailure()], /unable to load/],
  ['after an empty answer', [...atHome, fetchBookingVoyageActionSuccess([])], /issue with your account/],
  ['aboard, where nothing loads it', aboard, /issue with your account/],
])('without a party %s, the screen asks for it and says why it is missing', async (_when, past, words) => {
  const { actions } = showInApp(<SecurityPhotoScreen />, { past });
  expect(actions).toContainEqual(fetchBookingVoyageAction());
  await expect.element(page.getByText(words)).toBeVisible();
});

test('without a party, the phone’s Back button leaves the page and does not sign the guest out', async () => {
  const { history } = showInApp(<SecurityPhotoScreen />, {
    past: [...aboard, navigatePush('/spa'), navigatePush('/account/securityPhoto')],
  });
  await expect.element(page.getByRole('dialog')).toBeVisible();
  pressBack();
  await expect.poll(() => history.location.pathname).toBe('/spa');
});
