import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { FileLink } from './FileLink';

test('links documents of the app and of the web', () => {
  const addresses = [
    'menus/dinner.pdf',
    '/menus/dinner.pdf',
    'https://example.com/a.pdf',
    'java\nscript:alert(1)',
  ];
  showInApp(addresses.map(address => <FileLink key={address} fileName={address} title={address} />));
  const links = addresses.map(address => page.getByTitle(address, { exact: true }).element());
  expect(links.map(link => link.getAttribute('href'))).toEqual([...addresses.slice(0, 3), null]);
});
