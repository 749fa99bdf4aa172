import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { messages } from '~/messages/messages';
import { SanitizedHtml } from './SanitizedHtml';

test("keeps the links of our texts, which open in the phone's own browser", async () => {
  showInApp(<SanitizedHtml html={messages.noBoardingPass.defaultMessage} />);

  await expect.element(page.getByRole('link')).toHaveAttribute('target', '_system');
});

test('removes scripts and event handlers', async () => {
  showInApp(<SanitizedHtml html={`<b onclick="alert(1)">Bold</b><img src="x" onerror="alert(1)" alt="">`} />);

  await expect.element(page.getByText('Bold')).not.toHaveAttribute('onclick');
  expect(document.querySelector('[onerror]')).toBeNull();
});
