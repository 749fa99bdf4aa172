/*
 * Renders tiles in the app and checks what becomes of the addresses they are given, both as links
 * and as pictures.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { ImageTile } from './ImageTile';
import { Tile } from './Tile';

test('follows the links of servers to the app and to the web only', async () => {
  // The mock keeps the browser from opening a real window and records the address.
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  const links = ['/spa', 'https://example.com/a', 'javascript:alert(1)', ' data:text/html,x', 'mailto:a@b.c'];
  const { history } = showInApp(
    links.map(link => <ImageTile key={link} title={link} image="" link={link} />),
  );
  const tile = (index: number) => page.getByTitle(links[index] ?? '').element() as HTMLAnchorElement;

  expect(links.map((_, index) => tile(index).getAttribute('href'))).toEqual([
    '#/spa',
    'https://example.com/a',
    null,
    null,
    null,
  ]);
  // The last three addresses have no href, so pressing them must leave the path at '/spa' and add
  // no call to `open`.
  for (const index of links.keys()) tile(index).click();
  expect(history.location.pathname).toBe('/spa');
  expect(open.mock.calls.map(([address]) => address)).toEqual(['https://example.com/a']);
});

test('keeps a picture’s address from changing other styles', async () => {
  // The quote and bracket in this address would end a CSS `url("…")` and start a `color` rule if
  // they were inserted as they are.
  const address = 'https://example.com/a"); color: red; b("\\.png';
  showInApp(<Tile tileTitle="Dining" backgroundImage={address} clickHandler={() => {}} />);
  const style = getComputedStyle(document.querySelector('[data-x-automate]') as HTMLElement);
  await expect.poll(() => style.backgroundImage).toContain('https://example.com/a');
  expect(style.color).not.toBe('rgb(255, 0, 0)');
});
