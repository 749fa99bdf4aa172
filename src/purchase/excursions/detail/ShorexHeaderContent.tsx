/*
 * Renders the head of an excursion's details from the excursion itself and the itinerary day that
 * matches its departure date. The port times depend on that match, while the name shows in any
 * case.
 */
import type { DateTime } from 'luxon';
import { useSelector } from 'react-redux';
import { formatTime, isSameDay } from '~/core/helpers/dates';
import { portTimes } from '~/core/helpers/portTimes';
import { getActivityLevel } from '~/core/helpers/shorexTexts';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { DatedShorex } from '~/state/types/shorex';
import { cruiseItineraryFullShipOnly } from '~/state/voyage/itinerary';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Body3, H2 } from '~/widgets/typography/Typography';

const PortDayLine = styled('div')({ display: 'flex', flexWrap: 'wrap', columnGap: '1rem' });

const TitleRow = styled('div')({
  display: 'flex',
  alignItems: 'baseline',
  justifyContent: 'space-between',
  gap: '1rem',
  margin: '0.25rem 0 0.5rem',
});

/**
 * The badge keeps its width, so a long tour name wraps instead of squeezing it.
 */
const ActivityBadge = styled(Body3)({
  flexShrink: 0,
  padding: '0.125rem 0.5rem',
  borderRadius: '0.25rem',
  background: theme.shorex.detail.activity.background,
});

/**
 * A null or undefined time gives no element, so the label never stands without a time.
 */
const timeText = (label: Message, time: DateTime | null | undefined) =>
  time && <Body3 color="secondary">{`${formatMessage(label)}: ${formatTime(time)}`}</Body3>;

/** When the ship is in port on the tour's day, the tour's name, and how much it asks of the guest. */
export function ShorexHeaderContent({ excursion }: { excursion: DatedShorex }) {
  const days = useSelector(cruiseItineraryFullShipOnly);
  const day = days.find(({ date }) => isSameDay(date, excursion.departure.dateDprt));
  // Without a matching day the empty object leaves all three times undefined. The line above the
  // title is then empty, and nothing fails.
  const { arrival, allAboard, departure } = day ? portTimes(day) : {};
  const activityLevel = getActivityLevel(excursion.codeActivityLevel);
  // The name looks like a second-level heading but is an `h1` in the markup, so a page using this
  // should not add another.
  return (
    <>
      <PortDayLine>
        {timeText(messages.arrive, arrival)}
        {timeText(messages.allAboard, allAboard)}
        {timeText(messages.departure, departure)}
      </PortDayLine>
      <TitleRow>
        <H2 component="h1" color="secondary">
          {excursion.nameExcursion}
        </H2>
        {activityLevel && <ActivityBadge color="secondary">{formatMessage(activityLevel)}</ActivityBadge>}
      </TitleRow>
    </>
  );
}
