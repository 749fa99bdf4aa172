/*
 * Shows the given notifications with their trigger and due moment, and offers to read them again
 * or to repeat one. The due moment is notifyTime where there is one; otherwise it is put together
 * in UTC, so 20310504, 09:30 and an offset of -2 give 2 May 2031 at 09:30. The table keeps no
 * state: both buttons call back to the parent, which supplies the new rows.
 */
import { parseDateUtc, parseIsoUtc } from '~/core/helpers/dates';
import { type AppNotification, inMinutes, type NotificationData } from '~/messaging/notifications/records';
import { formatMoment } from '../../formatMoment';
import { ToolButton } from '../../ToolButton';
import { TitledTable } from '../layout';

/**
 * The row for an empty list spans these five columns and the one for the buttons, six in all.
 */
const COLUMNS = ['Id', 'Message', 'Trigger In', 'Datetime', 'Destination'];

/** A pre-booking notification names a date, a time and an offset in place of one moment. */
const dueTime = ({ notifyTime, date, time, days }: NotificationData) =>
  notifyTime
    ? parseIsoUtc(String(notifyTime))
    : parseDateUtc(`${date}-${time}`, 'yyyyMMdd-HH:mm').plus({ days: Number(days) || 0 });

interface ScheduledNotificationsTableProps {
  notifications: readonly AppNotification[];
  onSync(): void;
  /**
   * Receives a copy of the row's notification with the same id and a trigger of one minute.
   */
  onSchedule(notification: AppNotification): void;
}

export const ScheduledNotificationsTable = ({
  notifications,
  onSync,
  onSchedule,
}: ScheduledNotificationsTableProps) => (
  <TitledTable
    title="Scheduled Notifications"
    columns={COLUMNS}
    buttons={
      <th>
        <ToolButton onClick={onSync}>Sync Notifications</ToolButton>
      </th>
    }
  >
    {notifications.map(notification => {
      const { id, text, trigger, data } = notification;
      return (
        <tr key={id}>
          <td>{id}</td>
          <td>{text}</td>
          <td>
            {trigger?.in} {trigger?.unit}
          </td>
          <td>{formatMoment(dueTime(data))}</td>
          <td>{data.destination}</td>
          <td>
            <ToolButton onClick={() => onSchedule({ ...notification, trigger: inMinutes(1) })}>
              Test
            </ToolButton>
          </td>
        </tr>
      );
    })}
    {notifications.length === 0 && (
      <tr>
        <td colSpan={COLUMNS.length + 1}>No notifications set</td>
      </tr>
    )}
  </TitledTable>
);
