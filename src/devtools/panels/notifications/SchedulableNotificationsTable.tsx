/*
 * Lists the pre-booking notices from the store and turns each into the initial values of the
 * notification builder, whose result goes to the caller's onSchedule. Title, message and link are
 * carried over; the planned date and time are only displayed, as the tester picks the delay in the
 * dialog.
 */
import { DateTime } from 'luxon';
import { useSelector } from 'react-redux';
import { formatTime, parseIsoUtc } from '~/core/helpers/dates';
import type { AppNotification } from '~/messaging/notifications/records';
import { getPrebookingNotifications } from '~/state/app';
import type { PrebookingNotice } from '~/state/types/inbox';
import { formatMoment } from '../../formatMoment';
import { TitledTable } from '../layout';
import { TestNotificationBuilderButton } from './TestNotificationBuilderButton';

const PlannedDay = ({ from, date = '', days }: PrebookingNotice['data']) => {
  // Without a fixed date there is no calendar day to work out, so the origin and the offset are
  // shown as they are, with a missing one left blank.
  if (from !== 'DATE') return `${from ?? ''} ${days ?? ''}`;
  // A missing or non-numeric offset counts as 0 days. The date 2031-05-04 with an offset of -3
  // gives 1 May 2031 in brackets.
  const day = formatMoment(parseIsoUtc(date).plus({ days: Number(days) || 0 }), DateTime.DATE_MED);
  return (
    <>
      {date} {days}
      <br />
      {day && `(${day})`}
    </>
  );
};

/** Lists the editors' definitions of the notifications before a voyage. */
export const SchedulableNotificationsTable = ({
  onSchedule,
}: {
  onSchedule(notification: AppNotification): void;
}) => (
  <TitledTable title="Schedulable Notifications" columns={['Name', 'Message', 'Date', 'Time', 'Destination']}>
    {useSelector(getPrebookingNotifications).map(({ id, data }) => (
      <tr key={id}>
        <td>{data.title}</td>
        <td>{data.message}</td>
        <td>
          <PlannedDay {...data} />
        </td>
        <td>{formatTime(parseIsoUtc(data.time ?? ''))}</td>
        <td>{data.link}</td>
        <td>
          <TestNotificationBuilderButton
            initialValues={{ title: data.title, text: data.message, destination: data.link }}
            onSchedule={onSchedule}
          >
            Test
          </TestNotificationBuilderButton>
        </td>
      </tr>
    ))}
  </TitledTable>
);
