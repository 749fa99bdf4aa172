/*
 * Times two taps in each of five rounds on a massage's booking page: one on the day with 60 slots,
 * then one on a slot of that day. Each round ends on day 1, so that the next tap on day 2 is a
 * change again.
 */
import { type Bench, openAs, report, slowDown, times, timeToDraw } from './measure';

/** Measures how long a tap takes to render on a day with 60 slots, with the CPU throttled. */
export const benchSpa = async (bench: Bench): Promise<void> => {
  const page = await openAs(bench, 'dora@example.com', '/spa/massagetherapies/101/book');
  const day = (number: number) => page.getByLabel(`Select cruise day ${number},`);
  await page.getByLabel('Select cruise day 2, 60 treatments').waitFor();
  await slowDown(page);

  const rounds = await times(5, async round => {
    const dayTap = await timeToDraw(page, () => day(2).click(), 'Day 2,');
    // Rounds 0 to 4 choose the slots from 1:15 to 5:15 pm, another one each time.
    const slotTap = await timeToDraw(page, () => page.getByLabel(new RegExp(`^${round + 1}:15.pm`)).click());
    await day(1).click();
    return { dayTap, slotTap };
  });
  await page.close();

  report(
    'Choosing a day with 60 spa slots',
    rounds.map(({ dayTap }) => dayTap),
    100,
  );
  report(
    'Choosing one of its slots',
    rounds.map(({ slotTap }) => slotTap),
    100,
  );
};
