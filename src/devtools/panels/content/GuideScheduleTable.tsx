/*
 * Lists the scheduled guided features with their planned time and status, and lets a developer
 * schedule or unschedule one of them or all. The rows come straight from the store's `schedule`
 * object, and the buttons only dispatch actions, so a row changes when the store does. Scheduling
 * uses one action for both cases: without an argument for all entries, and with a list of one key
 * for a single row.
 */
import { DateTime } from 'luxon';
import type { ComponentProps } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { guidedFeatureActions } from '~/core/actions/guidedFeatures';
import { GUIDED_FEATURE_STATUSES, type GuidedFeatureStatus } from '~/core/constants/guidedFeatures';
import { formatTime, parseIsoUtc } from '~/core/helpers/dates';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { appGuidedFeatures } from '~/state/app';
import type { ScheduledGuidedFeature } from '~/state/types/content';
import { openingTime } from '~/voyage/guidedFeatures/guidesDueToday';
import { Icon } from '~/widgets/icons/Icon';
import { type IconDrawing, Icons } from '~/widgets/icons/Icons';
import { formatMoment } from '../../formatMoment';
import { ToolButton } from '../../ToolButton';
import { TitledTable } from '../layout';

const { scheduleAllGuidedFeatures, setScheduledFeatureStatus } = guidedFeatureActions.scheduleActions;
const { UNSCHEDULED } = GUIDED_FEATURE_STATUSES;

/**
 * `satisfies` makes the compiler demand a colour for each known status. The looser declared type
 * admits a lookup by any string, which may give undefined, and the row then falls back to white.
 */
const STATUS_COLORS: Partial<Record<string, string>> = {
  SCHEDULED: 'yellow',
  OPENED: 'gold',
  COMPLETED: 'lightgreen',
  DISMISSED: 'red',
  UNSCHEDULED: 'lightgrey',
} satisfies Record<GuidedFeatureStatus, string>;

interface IconButtonProps extends ComponentProps<typeof ToolButton> {
  label: string;
  Drawing: IconDrawing;
}

/**
 * The button holds only a drawing, so `label` supplies both the tooltip and the accessible name.
 * The other props are spread after these two and can therefore override them.
 */
const IconButton = ({ label, Drawing, ...buttonProps }: IconButtonProps) => (
  <ToolButton title={label} aria-label={label} {...buttonProps}>
    <Icon IconComponent={<Drawing />} width={16} height={16} />
  </ToolButton>
);

/** Shows a fixed date, or the offset in days with the date that it gives for the next booking. */
const PlannedTime = ({ entry }: { entry: ScheduledGuidedFeature }) => {
  // The selector has to run before the early return below, since React needs the same hooks in the
  // same order at each render. The current time is taken anew at each render too.
  const opening = formatMoment(openingTime(entry, useSelector(nextUpcomingBooking), DateTime.utc()));
  if (entry.from === 'DATE') return opening;
  return (
    <>
      {entry.days} ({formatTime(parseIsoUtc(entry.time ?? ''))})
      <br />
      {opening}
    </>
  );
};

export const GuideScheduleTable = () => {
  const dispatch = useDispatch();
  const schedule = useSelector(appGuidedFeatures)?.schedule ?? {};
  // `void` drops the result of the dispatch, so nobody waits for it. The single parameter also
  // lets `forEach` call this directly, as the index and the array that it adds are ignored.
  const unschedule = (key: string) => void dispatch(setScheduledFeatureStatus(key, UNSCHEDULED));

  // The four names and the two button cells of the header line up with the six cells of a row, so
  // a new column has to be added in both places.
  return (
    <TitledTable
      title="Guided Features Schedule"
      columns={['Name', 'From', 'Days +/- (time)\nDate', 'Status']}
      buttons={
        <>
          <th>
            <IconButton
              label="Unschedule All"
              Drawing={Icons.Close}
              onClick={() => Object.keys(schedule).forEach(unschedule)}
            />
          </th>
          <th>
            <IconButton
              label="Schedule All"
              Drawing={Icons.Duration}
              onClick={() => dispatch(scheduleAllGuidedFeatures())}
            />
          </th>
        </>
      }
    >
      {Object.entries(schedule).map(([key, entry]) => {
        // The two buttons of a row exclude each other: an entry with the status UNSCHEDULED can
        // only be scheduled, and one with another status can only be unscheduled.
        const { status, guidedFeature } = entry;
        // The name is for display only. The actions identify an entry by its key in `schedule`.
        const name = guidedFeature.name ?? guidedFeature.id;
        return (
          <tr key={key} style={{ background: STATUS_COLORS[status] ?? 'white' }}>
            <td>{name}</td>
            <td>{entry.from}</td>
            <td>
              <PlannedTime entry={entry} />
            </td>
            <td>{status}</td>
            <td>
              <IconButton
                label={`Unschedule: ${name}`}
                Drawing={Icons.Close}
                disabled={status === UNSCHEDULED}
                onClick={() => unschedule(key)}
              />
            </td>
            <td>
              <IconButton
                label={`Schedule: ${name}`}
                Drawing={Icons.Duration}
                disabled={status !== UNSCHEDULED}
                onClick={() => dispatch(scheduleAllGuidedFeatures([key]))}
              />
            </td>
          </tr>
        );
      })}
    </TitledTable>
  );
};
