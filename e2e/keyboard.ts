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
  if (left < 0 || right > innerWidth) return `partly off the screen: ${html}`;
  const middle = (from: number, to: number, limit: number) => (Math.max(from, 0) + Math.min(to, limit)) / 2;
  const onTop = document.elementFromPoint(middle(left, right, innerWidth), middle(top, bottom, innerHeight));
  return ringed.contains(onTop) || onTop?.contains(ringed) ? undefined : `out of sight: ${html}`;
};

/** Presses Tab until the target has the focus, and checks every stop on the way. */
export const tabTo = async (target: Locator) => {
  const page = target.page();
  await expect(target).toBeVisible();
  await untilIdle(page);
  const element = await target.elementHandle();
  const hasFocus = () => page.evaluate(wanted => wanted === document.activeElement, element);
  const focusProblem = () => page.evaluate(findFocusProblem);
  for (let stop = 0; stop < MOST_TAB_STOPS && !(await hasFocus()); stop++) {
    await page.keyboard.press('Tab');
    // The page may still be scrolling to the new stop.
    if (await focusProblem()) await expect.poll(focusProblem).toBeUndefined();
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
  await expect(target).toBeEnabled();
  await tabTo(target);
  await target.page().keyboard.press(key);
};

/** Presses the option's first letter until it is chosen: a browser forgets a whole word after a slow keystroke. */
export const choose = async (select: Locator, option: string) => {
  await tabTo(select);
  const chosen = () => select.evaluate((element: HTMLSelectElement) => element.selectedOptions[0]?.label);
  for (let left = await select.locator('option').count(); left > 0; left--) {
    if ((await chosen())?.startsWith(option)) return;
    await select.page().keyboard.press(option.charAt(0));
  }
  throw new Error(`The keyboard cannot choose "${option}"`);
};

/** Types into fields and chooses in selects, each found by its exact label. */
export const typeInto = async (page: Page, entries: Record<string, string>) => {
  for (const [label, text] of Object.entries(entries)) {
    const field = page.getByLabel(label, { exact: true });
    await expectFocusKept(page);
    if (await field.evaluate(({ tagName }) => tagName === 'SELECT')) await choose(field, text);
    else {
      await tabTo(field);
      await page.keyboard.type(text);
    }
  }
};
