/*
 * Checks in a browser which addresses become links, and how a press on one leaves the app. The
 * first test reads the href that FileLink puts on its anchor. The second replaces the phone global
 * and presses a FileLink and a PillLink, which must both end in the same browser.open call.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { PillLink } from '../button/PillSelectButton';
import { FileLink } from './FileLink';

test('links documents of the app and of the web', () => {
  const addresses = [
    'menus/dinner.pdf',
    '/menus/dinner.pdf',
    'https://example.com/a.pdf',
    'java\nscript:alert(1)',
  ];
  showInApp(addresses.map(address => <FileLink key={address} fileName={address} title={address} />));
  // The match is exact because 'menus/dinner.pdf' is also a part of '/menus/dinner.pdf'.
  const links = addresses.map(address => page.getByTitle(address, { exact: true }).element());
  // The last address hides a script scheme behind a line break and must get no href, hence the
  // null.
  expect(links.map(link => link.getAttribute('href'))).toEqual([...addresses.slice(0, 3), null]);
});

test.each([
  { platform: 'iOS', target: '_blank' },
  { platform: 'Android', target: '_system' },
])('opens documents outside the app on $platform', async ({ platform, target }) => {
  const open = vi.fn<(address: string, target: string) => void>();
  vi.stubGlobal('phone', { isReady: true, device: { platform }, browser: { open } });
  const address = 'https://example.com/a.doc';
  showInApp([
    <FileLink key="file" fileName={address}>
      File
    </FileLink>,
    <PillLink key="pill" href={address}>
      Pill
    </PillLink>,
  ]);
  for (const name of ['File', 'Pill']) await page.getByRole('link', { name }).click();
  // Further arguments of open are cut off, so they do not matter here.
  expect(open.mock.calls.map(call => call.slice(0, 2))).toEqual([
    [address, target],
    [address, target],
  ]);
});
