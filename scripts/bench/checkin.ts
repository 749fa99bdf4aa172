import { type Bench, openAs, report, times, timeToDraw } from './measure';

/** Measures a key press in the flight number while both flights, with their four airport lists, are open. */
export const benchCheckin = async (bench: Bench) => {
  const page = await openAs(bench, 'faye@example.com', '/checkin/0/flightDetails');
  await page.getByLabel('Not taking a flight after the cruise').uncheck();
  await page.getByLabel('Flight Number').first().click();
  const measured = await times(20, index =>
    timeToDraw(page, () => page.keyboard.press(index % 2 === 0 ? '7' : 'Backspace')),
  );
  const options = await page.locator('option').count();
  report(`A key in the flight number, beside ${options} options`, measured, 50);
  await page.close();
};
