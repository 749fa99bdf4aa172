/** Steps of a guest who has nothing but a keyboard. Each of them fails where the focus is lost or cannot be seen. */
import { expect, type Locator, type Page } from '@playwright/test';
import { untilIdle } from './steps';

/** More Tab stops than any screen has: after so many, the target is out of the keyboard's reach. */
const MOST_TAB_STOPS = 80;

/** Runs in the page. Says what keeps a guest from seeing where the focus is, if anything does. */
const findFocusProblem = () => {
  const focused = document.activeElement;
  // After the last stop of the page, the focus visits the browser's own controls.
  if (!focused || focused === document.body) return undefined;
  const hasRing = (element: Element) => {
    const { outlineStyle, boxShadow } = getComputedStyle(element);
    const { width, height } = element.getBoundingClientRect();
    const isDrawn = element.checkVisibility({ opacityProperty: true }) && width > 1 && height > 1;
    return isDrawn && (outlineStyle !== 'none' || (element === focused && /0px 0px 5px 3px/.test(boxShadow)));
  };
  let ringed: Element | null = focused;
  while (ringed && !hasRing(ringed)) ringed = ringed.parentElement;
  const html = focused.outerHTML.slice(0, 300);
  if (!ringed) return `no focus ring: ${html}`;

  const { left, right, top, bottom } = ringed.getClientRects()[0] ?? ringed.getBoundingClientRect();
  const middle = (from: number, to: number, limit: number) => (Math.max(from, 0) + Math.min(to, limit)) / 2;
  const onTop = document.elementFromPoint(middle(left, right, innerWidth), middle(top, bottom, innerHeight));
  return ringed.contains(onTop) || onTop?.contains(ringed) ? undefined : `out of sight: ${html}`;
};

const hasFocus = (target: Locator) => target.evaluate(element => element === document.activeElement);

/** Presses Tab until the target has the focus, and checks every stop on the way. */
export const tabTo = async (target: Locator) => {
  const page = target.page();
  await expect(target).toBeVisible();
  await expect(target).toBeEnabled();
  await untilIdle(page);
  for (let stop = 0; stop < MOST_TAB_STOPS && !(await hasFocus(target)); stop++) {
    await page.keyboard.press('Tab');
    await expect.poll(() => page.evaluate(findFocusProblem)).toBeUndefined();
  }
  await expect(target).toBeFocused();
};

/** After a lost focus, Tab and a screen reader would start again somewhere else. */
export const expectFocusKept = (page: Page) =>
  expect
    .poll(() => page.evaluate(() => document.activeElement?.tagName), 'the focused element')
    .not.toBe('BODY');

export const pressOn = async (target: Locator, key: 'Enter' | 'Space' = 'Enter') => {
  await expectFocusKept(target.page());
  await tabTo(target);
  await target.page().keyboard.press(key);
};

/** Types into fields, each found by its exact label. In a select, typing chooses the option that starts so. */
export const typeInto = async (page: Page, entries: Record<string, string>) => {
  for (const [label, text] of Object.entries(entries)) {
    await expectFocusKept(page);
    await tabTo(page.getByLabel(label, { exact: true }));
    await page.keyboard.type(text);
  }
};
