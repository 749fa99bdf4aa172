import { expect, test, vi } from 'vitest';
import { scheduleOf, startOnPhone, table, tour } from './testing/phoneWithReminders';

vi.mock('~/settings', async importOriginal => ({
  ...(await importOriginal<typeof import('~/settings')>()),
  FLEET_CODE: 'VOQ',
}));

test('VOQ reminds of tours but not of tables, and still cancels the reminder of a lost table', async () => {
  const { plugin, play, setClock, pendingNotifications } = startOnPhone();
  const data = { reservationId: 'gone', notifyTime: '2031-05-04T09:00Z' };
  plugin.schedule({ id: 1, title: 'Old', data, trigger: { in: 180, unit: 'minute' } });
  await setClock();
  await play(scheduleOf(table(), tour()));
  expect(pendingNotifications().map(({ title }) => title)).toEqual(['Turtle Cove']);
});
