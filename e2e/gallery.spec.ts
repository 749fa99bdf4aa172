import { test as base, expect } from '@playwright/test';
import { ARGS_FOR_TESTS, findChromium } from '../scripts/chromium.mjs';
import { accessibilityProblems } from './accessibility';
import { GALLERY_FOLDER } from './run';
import { serveFolder } from './servers';

const test = base.extend<{ openGallery(fleet: string): Promise<void> }>({
  launchOptions: { executablePath: findChromium(), args: ARGS_FOR_TESTS },
  openGallery: async ({ page }, use) => {
    const { address, close } = await serveFolder(GALLERY_FOLDER);
    await use(async fleet => {
      await page.goto(`${address}gallery.html?fleet=${fleet}`);
      await page.locator('section').first().waitFor();
    });
    close();
  },
});

/* Moving pictures, and a record of every key, would take most of the time. */
test.use({ contextOptions: { reducedMotion: 'reduce' }, trace: 'off' });
test.describe.configure({ timeout: 60_000 });

for (const fleet of ['QEL', 'VOQ', 'JEX']) {
  test(`every widget of ${fleet} is accessible`, async ({ openGallery, page }) => {
    await openGallery(fleet);
    expect(await accessibilityProblems(page)).toEqual([]);
  });
}

/** Whatever the app itself makes pressable. The browser's own links know Enter only. */
const PRESSABLE = ['button', '[role=button]', '[role=link]', '[role=tab]']
  .map(selector => `section ${selector}:not([tabindex="-1"], :disabled, [inert] *)`)
  .join();

/**
 * Lets each element note the keys that it answers, by a click or by taking the key for itself; the letter A leads
 * to the next one. The gallery learns of no click and so stays as it is.
 */
const noteAnswers = (elements: readonly Element[]) => {
  const queue = elements.values();
  const focusNext = () => (queue.next().value as HTMLElement | undefined)?.focus({ preventScroll: true });
  const focused = () => document.activeElement as HTMLElement;
  let key = '';
  const answer = () => {
    focused().dataset.answers = `${focused().dataset.answers ?? ''}${key} `;
  };
  const holdClick = (event: Event) => {
    event.preventDefault();
    event.stopImmediatePropagation();
    answer();
  };
  const noteKey = ({ code }: KeyboardEvent) => {
    key = code;
  };
  window.addEventListener('keydown', noteKey, true);
  window.addEventListener('keydown', ({ defaultPrevented }) => defaultPrevented && answer());
  window.addEventListener('click', holdClick, true);
  window.addEventListener('keyup', ({ code }) => code === 'KeyA' && focusNext());
  focusNext();
};

const findSilent = (elements: readonly HTMLElement[]) =>
  elements
    .filter(({ dataset }) => dataset.answers !== 'Enter Space ')
    .map(({ dataset, outerHTML }) => `${dataset.answers}: ${outerHTML.slice(0, 300)}`);

test('what can be pressed answers Enter and Space once, and no other key', async ({ openGallery, page }) => {
  await openGallery('QEL');
  // Looked up once, because the endless list adds items while the focus passes through it.
  const pressable = await page.evaluateHandle(
    selector => [...document.querySelectorAll<HTMLElement>(selector)],
    PRESSABLE,
  );
  await pressable.evaluate(noteAnswers);
  for (let left = await pressable.evaluate(({ length }) => length); left > 0; left--) {
    for (const key of ['Enter', 'Space', 'KeyA']) await page.keyboard.press(key);
  }
  expect(await pressable.evaluate(findSilent)).toEqual([]);
});
