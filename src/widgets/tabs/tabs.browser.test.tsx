/*
 * Renders the tab selector in its two modes, one where it keeps the selection itself and one where
 * a parent holds it, and reads the panel by its role.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { TabSelector } from './TabSelector';

const tabOptions = [
  { id: 'about', title: 'About', content: 'Open daily' },
  { id: 'menus', title: 'Menus', content: 'Three courses' },
  { id: 'wine', title: 'Wine', label: <b>Wines</b>, hidden: true },
];

const tab = (name: string) => page.getByRole('tab', { name });
const panel = page.getByRole('tabpanel');

test('shows the first tab, then the one that is pressed', async () => {
  showInApp(<TabSelector tabOptions={tabOptions} />);
  await expect.element(panel).toHaveTextContent('Open daily');
  await tab('Menus').click();
  await expect.element(panel).toHaveTextContent('Three courses');
  // 'Wines' is the label of the hidden tab, so this query would find it if it were rendered.
  expect(tab('Wines').elements()).toEqual([]);
});

test('lets a parent control the selected tab', async () => {
  const setStateValue = vi.fn();
  showInApp(<TabSelector tabOptions={tabOptions} stateValue="menus" setStateValue={setStateValue} />);
  await tab('About').click();
  expect(setStateValue.mock.calls).toEqual([['about']]);
  // The mock never changes `stateValue`, so the panel has to stay on 'menus' after the press.
  await expect.element(panel).toHaveTextContent('Three courses');
});
