/*
 * Shows the guest's next activity, or explains why there is none, under a heading with a link to
 * the full itinerary. The parent picks the activity and passes it in. Without one, the store
 * decides between a placeholder, a failure message and the plain statement that nothing is
 * planned.
 */
import { useSelector } from 'react-redux';
import { rereadSchedule } from '~/core/actions/schedule';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { isForSignedInGuest } from '~/state/voyage/bookedGuests';
import { mayLackBookings } from '~/state/voyage/schedule';
import { isWaitingFor } from '~/state/waiting';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { useLinkHandler } from '~/widgets/hooks/useLinkHandler';
import { TextPlaceholder } from '~/widgets/info/TextPlaceholder';
import { Text } from '~/widgets/Text';
import { Body2, Body2Bold, Body3 } from '~/widgets/typography/Typography';
import type { Activity } from '../../itinerary/activities/toItineraryActivity';
import { placeText } from '../../itinerary/placeTexts';
import { TextLinkButton } from './TextLinkButton';

const Block = styled('div')({ display: 'grid', gap: '0.75rem' });

/**
 * The link keeps its full width, so a long heading wraps instead of squeezing it.
 */
const Header = styled('div')({
  display: 'flex',
  alignItems: 'baseline',
  justifyContent: 'space-between',
  gap: '0.5rem',
  '& > button': { flexShrink: 0 },
});

const Details = styled('div')({
  display: 'grid',
  gridTemplateColumns: 'fit-content(50%) minmax(0, 1fr)',
  gap: '1rem',
});

/** A schedule that may lack a booking does not tell whether the day is empty. */
const NoActivities = () => {
  const isIncomplete = useSelector(mayLackBookings);
  const isLoading = useSelector(isWaitingFor(rereadSchedule.type));
  // Handed to the translated message as a value, so each translation can place the link where its
  // sentence needs it.
  const button = (
    <TextLinkButton link="/events">
      <Text message={messages.dailyPlanner} />
    </TextLinkButton>
  );
  // The placeholder needs both conditions. A reread of a complete schedule keeps the text in
  // place, and an incomplete schedule with no reread running gets the failure message.
  if (isIncomplete && isLoading) return <TextPlaceholder />;
  return (
    <Body2 italic>
      <Text
        message={isIncomplete ? messages.unableToLoadContent : messages.noActivities}
        values={{ button }}
      />
    </Body2>
  );
};

const ActivityDetails = ({ activity }: { activity: Activity }) => {
  const { startTime, title, description, isLandTour, isFlight, url, bookedUsers } = activity;
  const openLink = useLinkHandler();
  const isBooked = useSelector(isForSignedInGuest);
  // Two things are required: a link into the wallet, and a booking that includes the signed-in
  // guest. An activity booked just for companions therefore shows no ticket button.
  const hasTicket = url?.includes('/wallet') && isBooked(bookedUsers);
  const place = placeText(activity);

  // A start at 14:30 reads "2:30 PM", but "PM" for a step of a land tour. A flight within a land
  // tour keeps its exact time, and a missing start time becomes the at-your-leisure text.
  return (
    <>
      <Details>
        <Body2 color="secondary">
          {/* A step of a land tour has no exact time, only a half of the day. */}
          {startTime?.toFormat(isLandTour && !isFlight ? 'a' : 'h:mm a') ??
            formatMessage(messages.atYourLeisure)}
        </Body2>
        <div>
          <Body2Bold color="secondary">{title}</Body2Bold>
          {description && <Body3 component="div">{description}</Body3>}
          {place && <Body3>{place}</Body3>}
        </div>
      </Details>
      {hasTicket && (
        <Button type="button" kind={BUTTON_KINDS.PRIMARY_CTA} onClick={() => openLink(url)}>
          <Text message={messages.viewExcursionTicket} />
        </Button>
      )}
    </>
  );
};

export const UpcomingActivity = ({ data }: { data?: Activity }) => (
  <Block>
    <Header>
      <Body2Bold component="h3" color="secondary">
        <Text message={messages.upcomingActivity} />
      </Body2Bold>
      <TextLinkButton link="/itinerary">
        <Text message={messages.viewItinerary} />
      </TextLinkButton>
    </Header>
    {data ? <ActivityDetails activity={data} /> : <NoActivities />}
  </Block>
);
