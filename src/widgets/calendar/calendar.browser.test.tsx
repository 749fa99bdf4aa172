/*
 * Runs the calendar and the confirmation panel together in a browser, joined by a small parent
 * that holds the chosen day. One test covers the bounds, choosing by keyboard and confirming; the
 * other zooms out to the century and back in to a day.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { Calendar } from './Calendar';
import { DaySelectPanel } from './DaySelectPanel';

const march = (day: number) => DateTime.utc(2024, 3, day);

const DayPicker = ({ onTake, ...bounds }: { onTake(day: string | null): void; maxDate?: DateTime }) => {
  const [day, setDay] = useState<DateTime>(march(5));
  return (
    <>
      <Calendar value={day} onChange={setDay} minDate={march(3)} {...bounds} />
      <DaySelectPanel
        dayIndex={3}
        date={day}
        location="Bergen"
        onClickAcceptAndSubmit={taken => onTake(taken.toISODate())}
      />
    </>
  );
};

/**
 * The match must be exact, or "Mar" and "2024" would also find day tiles such as "March 5, 2024".
 */
const button = (name: string) => page.getByRole('button', { name, exact: true });
const tiles = () => [...document.querySelectorAll<HTMLButtonElement>('[data-testid^=calendar-tile]')];

test('offers the days of the voyage, in whole weeks from Sunday', async () => {
  const onTake = vi.fn();
  showInApp(<DayPicker onTake={onTake} maxDate={march(17)} />);
  // March 1, 2024 is a Friday, so the grid has 5 days of February, 31 of March and 6 of April,
  // which makes 42.
  expect(tiles()).toHaveLength(42);
  expect(tiles()[0]).toHaveAccessibleName('February 25, 2024');
  expect(tiles().flatMap(tile => (tile.disabled ? [] : Number(tile.textContent)))).toEqual(
    Array.from({ length: 15 }, (_, index) => index + 3),
  );
  await expect.element(button('previous')).toBeDisabled();
  await expect.element(button('next')).toBeDisabled();

  button('March 17, 2024').element().focus();
  await userEvent.keyboard('{Enter}');
  await expect.element(button('March 17, 2024')).toHaveAttribute('aria-current', 'date');
  // The 3 is the fixed `dayIndex` from `DayPicker`, not worked out from the date.
  await expect.element(page.getByText('Day 3 - Sun Mar 17 2024')).toBeVisible();
  await button('Select & close').click();
  expect(onTake.mock.calls).toEqual([['2024-03-17']]);
});

test('leads from a month to the years around it and back', async () => {
  showInApp(<DayPicker onTake={vi.fn()} />);
  await button('Mar').click();
  expect(
    tiles()
      .map(tile => tile.textContent)
      .join(' '),
  ).toBe('Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec');
  await button('2024').click();
  // The decade view has two buttons named 2024, the year label and a tile. The label comes first
  // in the document and opens the century.
  await button('2024').first().click();
  expect(tiles().map(tile => tile.textContent)).toContain('2021 – 2030');
  await button('2021 – 2030').click();
  // 2023 ends before March 3, 2024, the first day to choose from.
  await expect.element(button('2023')).toBeDisabled();
  await button('2025').click();
  await button('February 2025').click();
  // February 2025 begins on a Saturday: 6 days of January, 28 of February and 1 of March make five
  // weeks.
  expect(tiles()).toHaveLength(35);
  await button('previous').click();
  await expect.element(button('January 1, 2025')).toBeEnabled();
});
