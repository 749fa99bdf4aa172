import { expect, type Page } from '@playwright/test';
import { untilIdle } from './steps';

type Phone = NonNullable<Window['simulatedPhone']>;

/** Calls an operation of the stand-in phone. */
export const onPhone = <Name extends Exclude<keyof Phone, 'calls'>>(
  page: Page,
  name: Name,
  ...given: Parameters<Phone[Name]>
) => page.evaluate<ReturnType<Phone[Name]>>(`simulatedPhone.${name}(...${JSON.stringify(given)})`);

/** Waits for the app first: a run that is still under way would set the notifications' times back. */
export const passTime = async (page: Page, minutes: number) => {
  await untilIdle(page);
  await onPhone(page, 'passTime', minutes);
};

export const pending = async (page: Page, title: string) =>
  (await onPhone(page, 'pendingNotifications')).filter(notification => notification.title === title);

/** Waits until the tray shows this title, and returns the id of its last notification. */
export const shown = async (page: Page, title: string) => {
  const find = async () => (await onPhone(page, 'shownNotifications')).findLast(one => one.title === title);
  await expect.poll(find).toBeDefined();
  return (await find())?.id ?? 0;
};

/** Which of the texts the app has stored. The stand-in phone's own memory is no part of the app's storage. */
export const foundInStorage = async (page: Page, texts: readonly string[]) => {
  const { simulatedPhone: _keychain, ...stored } = await page.evaluate(() => ({ ...localStorage }));
  return texts.filter(text => JSON.stringify(stored).includes(text));
};
