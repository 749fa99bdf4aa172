import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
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
