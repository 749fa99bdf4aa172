import { type Bench, openAs, report, times, timeToDraw } from './measure';

const GUESTS = 3000;
const FIRST_NAMES = ['Ann', 'Ben', 'Carla', 'Dan', 'Elena', 'Frank', 'Grace'];
const LAST_NAMES = [
  'Andersen',
  'Brandt',
  'Castano',
  'Dalton',
  'Eriksen',
  'Fontana',
  'Hansen',
  'Novak',
  'Lee',
];

/** These key presses first keep many matches, then narrow them down, then widen them again. */
const KEYS = [...'ansen (4', ...Array<string>(8).fill('Backspace')];

/** Measures how long a key press in the crew's guest picker takes to render on a full ship. */
export const benchCrewPicker = async (bench: Bench) => {
  const { world, traffic } = bench.simulator;
  world.place = 'aboard';
  const body = Array.from({ length: GUESTS }, (_, index) => ({
    userID: String(20_000 + index),
    firstName: FIRST_NAMES[index % FIRST_NAMES.length],
    lastName: LAST_NAMES[index % LAST_NAMES.length],
    cabin: String(4000 + Math.floor(index / 2)),
  }));
  traffic.planned.push({ path: '/crew/v1.0.0/users', body, times: Number.POSITIVE_INFINITY });

  const page = await openAs(bench, 'crew@example.com', '/crew');
  await page.getByRole('combobox').click();
  await page
    .getByRole('option', { name: /Andersen/ })
    .first()
    .waitFor();
  const measured = await times(KEYS.length, index =>
    timeToDraw(page, () => page.keyboard.press(KEYS[index] ?? '')),
  );
  report(`A key in the crew's picker of ${GUESTS} guests`, measured, 50);
  await page.close();
};
