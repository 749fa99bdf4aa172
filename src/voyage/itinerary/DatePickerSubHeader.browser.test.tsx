/*
 * Runs the day picker in a browser with two ports on one date, and checks that the choice and the
 * times shown belong to the same port.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { updateCruiseItinerary, updateShipTime } from '~/core/actions/ship';
import { shipClockAt } from '~/state/testing';
import { DatePickerSubHeader } from './DatePickerSubHeader';

/**
 * The first three letters give the ports different codes: Nas, Pue and Mon.
 */
const call = (date: string, dayDescription: string, allAboardTime: string) => ({
  date,
  dayDescription,
  allAboardTime,
  portCode: dayDescription.slice(0, 3),
  shipDay: true,
});

test('of two ports on one date, each can be chosen and shows its own times', async () => {
  showInApp(<DatePickerSubHeader />, {
    path: '/hours',
    past: [
      updateCruiseItinerary([
        call('2024-03-01', 'Nassau', '17:30'),
        call('2024-03-02', 'Puerto Plata', '15:30'),
        call('2024-03-02', 'Monte Cristi', '22:30'),
      ]),
      updateShipTime(shipClockAt('2024-03-01T09:00')),
    ],
  });
  const picker = page.getByLabelText('Select events date');
  await picker.selectOptions('Mar 02 - Monte Cristi');
  // 22:30 on the 12-hour clock, the time of the second port.
  await expect.element(page.getByText(/10:30/)).toBeVisible();
  await expect.element(picker).toHaveDisplayValue('Mar 02 - Monte Cristi');
  // The bare date is the value of the date's first port; the second has a number after it.
  await picker.selectOptions('2024-03-02');
  await expect.element(page.getByText(/3:30/)).toBeVisible();
  await expect.element(picker).toHaveDisplayValue('Mar 02 - Puerto Plata');
});
