/*
 * Renders a dress-code section in a real browser page to check that its body replaces the
 * description.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { DressCodeSection } from './DressCodeSection';

// Both props are given on purpose, since the description would be shown if the body were left out.
test('a body takes the place of the description', async () => {
  await showInApp(
    <DressCodeSection
      title={messages.dressCodeFormal}
      description={messages.dressCodeFormalText}
      body={[
        { type: 'subtitle', content: messages.dinner },
        { type: 'bullet', content: [messages.breakfast, messages.lunch] },
      ]}
    />,
  );
  await expect.element(page.getByRole('heading', { name: 'Dinner' })).toBeVisible();
  // One bullet item with two messages makes one list with two entries.
  expect(page.getByRole('listitem').elements()).toHaveLength(2);
  expect(document.body.textContent).not.toContain(formatMessage(messages.dressCodeFormalText));
});
