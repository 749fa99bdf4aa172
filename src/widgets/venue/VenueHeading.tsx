import type { ReactNode } from 'react';
import { messages } from '~/messages/messages';
import type { DatedItineraryDay } from '~/state/types/itinerary';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { ItineraryDayTimes } from '../info/ItineraryDayTimes';
import { Body3, H2 } from '../typography/Typography';

const Block = styled('div')<{ $isOnPicture: boolean }>(
  {
    display: 'grid',
    gridTemplateAreas: '"times times" "title activity"',
    gridTemplateColumns: 'minmax(0, 1fr) auto',
    alignItems: 'baseline',
    marginBottom: '0.5rem',
  },
  ({ $isOnPicture }) => $isOnPicture && { textShadow: '2px 2px 2px rgba(0, 0, 0, 0.8)' },
);

const ArriveDepart = styled(Body3)({ gridArea: 'times', marginBottom: '0.25rem' });

const Title = styled(H2)({ gridArea: 'title' });

const ActivityBadge = styled(Body3)<{ $isOnPicture: boolean }>(
  {
    gridArea: 'activity',
    marginLeft: '1rem',
    padding: '0.125rem 0.5rem',
    borderRadius: '0.25rem',
    background: theme.shorex.detail.activity.background,
    textShadow: 'none',
  },
  ({ $isOnPicture }) => $isOnPicture && { boxShadow: '2px 2px 2px rgba(0, 0, 0, 0.5)' },
);

interface VenueHeadingProps {
  title: ReactNode;
  /** The day whose arrival and all-aboard times show above the title. A day at sea has none. */
  portDay?: DatedItineraryDay;
  /** The text of the badge beside the title, such as "Moderate". */
  activity?: string;
  /** White, shadowed text for the `header` of a `VenueLayout`. Otherwise it suits the `VenueSheet`. */
  isOnPicture?: boolean;
}

/** The main heading of a detail screen. */
export function VenueHeading({ title, portDay, activity, isOnPicture = false }: VenueHeadingProps) {
  const color = isOnPicture ? 'white' : 'secondary';
  return (
    <Block $isOnPicture={isOnPicture}>
      {portDay && (
        <ArriveDepart component="div" color={color}>
          <ItineraryDayTimes itineraryDay={portDay} departureLabel={messages.departure} align="flex-start" />
        </ArriveDepart>
      )}
      <Title component="h1" color={color}>
        {title}
      </Title>
      {activity && (
        <ActivityBadge color="secondary" $isOnPicture={isOnPicture}>
          {activity}
        </ActivityBadge>
      )}
    </Block>
  );
}
