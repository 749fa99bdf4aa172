/*
 * Sends a tester the survey notice of an excursion without waiting for a real tour to end. The
 * departure id is typed or picked from the cruise's excursions, both inputs sharing one piece of
 * state. On a click a made-up tour is built around that id, turned into a notice, given a test id
 * and a trigger, and scheduled. A missing notice and a failed scheduling end in the same error
 * toast.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { addNotificationDestination } from '~/core/actions/notifications';
import { openErrorToast, openSuccessToast } from '~/core/actions/toasts';
import { formatUiTextTime } from '~/core/helpers/shorexTexts';
import { logApp } from '~/core/log';
import { createIntl } from '~/messages/format';
import { buildMedalliaSurveyNotification } from '~/messaging/notifications/shorexReminders';
import { userInfoPrincipal } from '~/state/account/account';
import { createSelector } from '~/state/createSelector';
import { cruiseAllShorex } from '~/state/purchase/shorexTours';
import { shipDateTime } from '~/state/ship';
import type { RootState } from '~/state/types/root';
import { Select } from '~/widgets/fields/Select';
import { TextInput } from '~/widgets/fields/TextInput';
import { formatMoment } from '../../formatMoment';
import { ToolButton } from '../../ToolButton';
import { asTestNotification, scheduleOrFail } from './testNotifications';

/**
 * Flattens the two levels of the cruise's excursions into one list of options, and is recomputed
 * when cruiseAllShorex returns a new value.
 */
const departureOptions = createSelector([cruiseAllShorex], days =>
  Object.values(days)
    .flatMap(tours => Object.values(tours))
    .map(({ departure, nameExcursion }) => {
      const date = formatMoment(departure.dateDprt, DateTime.DATE_SHORT);
      // Made a string because the id in the component's state comes from text inputs and is
      // compared with ===.
      const value = String(departure.idTourDprt);
      return { value, title: `${value} - ${nameExcursion} - ${date} ${formatUiTextTime(departure)}` };
    }),
);

/** The made-up tour names the guest as booked, so any departure id will do. */
const buildSurveyNotice = (state: RootState, departureId: string) => {
  // The ship's clock comes first; the current UTC time stands in while the state holds no ship
  // time.
  const now = shipDateTime(state) ?? DateTime.utc();
  const principal = userInfoPrincipal(state);
  const buildNotice = buildMedalliaSurveyNotification(state, createIntl(state.intl));
  // Date and time of departure both come from the same moment. toISO gives null for an invalid
  // moment, which becomes undefined here, and without a principal the list of booked users is
  // empty.
  return buildNotice({
    idTourDprt: departureId,
    dateDprt: now.toISO() ?? undefined,
    timeDprt: now,
    duration: -0.2,
    bookedUsers: principal ? [principal] : [],
  });
};

/** Schedules the survey notice of an excursion for one minute from now. */
export const SurveyNoticeTest = () => {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const options = useSelector(departureOptions);
  const [departureId, setDepartureId] = useState('');
  // Undefined while the typed id matches no option. The select then shows its disabled
  // placeholder, but the typed id is still the one that gets scheduled.
  const selected = options.find(({ value }) => value === departureId);

  const schedule = async () => {
    logApp('Selected excursion', selected);
    try {
      // Reads the state at the moment of the click, so the component need not render again on
      // every change of the store.
      const notice = buildSurveyNotice(store.getState(), departureId);
      logApp('Base notification:', notice);
      // Thrown inside the try, so that the tester gets the error toast and the log entry instead
      // of silence.
      if (!notice) throw new Error('The guest gets no survey notice; the notifications log says why');
      // Replaces any id, trigger and notifyTime of the notice, so it comes due in one minute
      // whatever the builder planned.
      const notification = asTestNotification(notice, 1);
      logApp('Setting notification:', notification);
      await scheduleOrFail(notification);
      dispatch(addNotificationDestination(notification.id, notification.data.destination));
      dispatch(openSuccessToast(`Notification for survey for excursion ${departureId} scheduled`));
    } catch (error) {
      dispatch(
        openErrorToast(
          `Survey notification scheduling for excursion ${departureId} failed, see AppLog for details.`,
        ),
      );
      logApp('Setting notification error:', error);
    }
  };

  return (
    <>
      <TextInput
        label="DepartureId:"
        value={departureId}
        onChange={event => setDepartureId(event.target.value)}
      />
      <Select
        label="Select Excursion:"
        value={selected?.value ?? ''}
        options={[{ value: '', title: 'Select an excursion', disabled: true }, ...options]}
        onChange={event => setDepartureId(event.target.value)}
      />
      <ToolButton onClick={schedule}>Set Medallia Shorex Notification</ToolButton>
    </>
  );
};
