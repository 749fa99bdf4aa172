/*
 * Shows the card for the ship's current day: the port's picture with the all-aboard time, the date
 * and place, the guest's next activity, and shortcuts to the booking pages. The day and the port
 * come from the parent as props, while the day number, the next activity and the first itinerary
 * day come from the store. Either prop may be missing, and the card then falls back piece by piece
 * instead of disappearing. The port dialog opens through an action and a flag in the store, not
 * through local state.
 */
import { useDispatch, useSelector } from 'react-redux';
import { homePortInfoModalActions } from '~/core/actions/modals';
import { navigatePush } from '~/core/actions/navigation';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { homePortInfoModalSelector } from '~/state/modals';
import type { PortInfo } from '~/state/types/itinerary';
import { cruiseItineraryFull } from '~/state/voyage/itinerary';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { ActivityChip } from '~/widgets/button/ActivityChip';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { FullScreenDialog } from '~/widgets/dialogs/FullScreenDialog';
import { Icons } from '~/widgets/icons/Icons';
import { LazyPicture } from '~/widgets/media/LazyPicture';
import { Text } from '~/widgets/Text';
import { Body2Bold, Body3, H2 } from '~/widgets/typography/Typography';
import { portFallbackImage, portImage } from '../../ports/dayImages';
import { PortInfoContent } from '../../ports/PortInfoContent';
import { homeCard } from './homeCard';
import { type HomeDayInfo, homeDayNumber, upcomingActivity } from './selectors';
import { UpcomingActivity } from './UpcomingActivity';

const { tablet, laptop } = theme.devices;
const LINE = `1px solid ${theme.dividerColor}`;

/**
 * The chips appear in this order, and the route serves as the React key, so no two entries may
 * share a route.
 */
const ACTIVITY_LINKS = [
  { label: messages.excursions, route: '/shorex' },
  { label: messages.spa, route: '/spa' },
  { label: messages.diningAndDrinks, route: '/diningAndDrinks' },
  { label: messages.dailyPlanner, route: '/events' },
];

/**
 * From tablet width up, the picture gets a fixed column and the details take the rest. The minimum
 * of 0 lets the details shrink below the width of their longest word, which a plain 1fr would not,
 * and overflow cuts off whatever reaches past the card's edge.
 */
const Card = styled('section')({
  ...homeCard,
  display: 'grid',
  gridTemplateColumns: '100%',
  overflow: 'hidden',
  [`@media ${tablet}`]: { gridTemplateColumns: '335px minmax(0, 1fr)' },
  [`@media ${laptop}`]: { gridTemplateColumns: '400px minmax(0, 1fr)' },
});

const Picture = styled(LazyPicture)({ minHeight: '231px', padding: '1rem 0' });

const Badge = styled(Body3)({
  width: 'fit-content',
  padding: '0.25rem 0.75rem 0.25rem 1rem',
  background: theme.white,
  borderRadius: '0 1rem 1rem 0',
});

const Details = styled('div')({
  display: 'grid',
  gridTemplateColumns: '100%',
  gap: '1rem',
  padding: '1rem 1rem 1.25rem',
  [`@media ${laptop}`]: { gridTemplateColumns: 'minmax(0, 1fr) 10.5rem', padding: '1.5rem' },
});

const DayHeading = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '0.75rem',
  marginBottom: '1rem',
  paddingBottom: '1rem',
  borderBottom: LINE,
  color: theme.primary,
});

/**
 * The dividing line follows the layout: above the shortcuts while they sit under the activity, and
 * on their left once laptops put them in a second column.
 */
const Shortcuts = styled('div')({
  paddingTop: '1rem',
  borderTop: LINE,
  [`@media ${laptop}`]: { padding: '0 0 0 1rem', borderTop: 'none', borderLeft: LINE },
});

const Chips = styled('div')({
  display: 'flex',
  flexWrap: 'wrap',
  gap: '0.75rem 0.5rem',
  marginTop: '0.75rem',
});

/**
 * A given location wins over both messages. Without one, a day at sea reads as at sea unless it
 * belongs to a land tour, which reads as in port. A missing day takes the empty default and
 * therefore also reads as in port.
 */
const placeOf = ({ location, isAtSea, isLandTour }: Partial<HomeDayInfo> = {}) =>
  location ?? formatMessage(isAtSea && !isLandTour ? messages.atSea : messages.inPort);

interface OneDayItineraryProps {
  /** Absent when the itinerary has no entry for the ship's date. */
  dayItinerary?: HomeDayInfo;
  /**
   * May be absent, or present with an empty data object; the card treats both as nothing to open.
   */
  portInfo?: PortInfo;
}

/** Where the ship is today, what the guest does next, and the ways to book more. */
export const OneDayItinerary = ({ dayItinerary: day, portInfo }: OneDayItineraryProps) => {
  const dispatch = useDispatch();
  // Stands in for the date alone when today has no entry. An empty itinerary leaves it undefined,
  // and the date line is then omitted.
  const [firstDay] = useSelector(cruiseItineraryFull);
  const dayNumber = useSelector(homeDayNumber);
  const activity = useSelector(upcomingActivity);
  // The flag is in the store, so it outlasts this card, which the home screen unmounts during a
  // load. An unset flag counts as closed.
  const isPortInfoOpen = useSelector(homePortInfoModalSelector) ?? false;
  const setPortInfoOpen = (isOpen: boolean) => dispatch(homePortInfoModalActions.setModalState(isOpen));

  const date = (day ?? firstDay)?.date;
  // With day number 3 and the location "Cork", the parts are the word for day plus "3", then
  // "Cork", joined by " - ". The first part contains a space and so passes the filter every time;
  // the filter drops an empty place, which would otherwise leave a dangling dash.
  const heading = [`${formatMessage(messages.day)} ${dayNumber}`, placeOf(day)].filter(Boolean).join(' - ');
  // Guards both the button and the dialog, so the button cannot appear without a dialog to open.
  // It also lets TypeScript treat portInfo as present inside those branches.
  const hasPortInfo = portInfo && Object.keys(portInfo.data).length > 0;

  // The all-aboard time and the date are each checked with isValid before they are formatted, so
  // an unusable value leaves out its line instead of printing an error text.
  return (
    <Card>
      <Picture src={portImage(portInfo?.data.imageUrl)} fallbackSrc={portFallbackImage(day ?? {})}>
        {day?.allAboardTime?.isValid && (
          <Badge color="secondary" fontWeight={600}>
            <Text message={messages.allAboardTime} values={{ time: day.allAboardTime.toFormat('h:mm a') }} />
          </Badge>
        )}
      </Picture>
      <Details>
        <div>
          {date?.isValid && <Body3>{date.toFormat('cccc, LLLL d, yyyy')}</Body3>}
          <DayHeading>
            <H2 margin="0">{heading}</H2>
            {hasPortInfo && (
              <Button
                type="button"
                kind={BUTTON_KINDS.ICON}
                aria-label={formatMessage(messages.viewPortInfo)}
                onClick={() => setPortInfoOpen(true)}
              >
                <Icons.About width={24} height={24} display="block" />
              </Button>
            )}
          </DayHeading>
          <UpcomingActivity data={activity} />
        </div>
        <Shortcuts>
          <Body2Bold component="h3" color="secondary">
            <Text message={messages.needToAddAnActivity} />
          </Body2Bold>
          <Chips role="group" aria-label={formatMessage(messages.activityLinks)}>
            {ACTIVITY_LINKS.map(({ label, route }) => (
              <ActivityChip
                key={route}
                variant="secondary"
                label={<Text message={label} />}
                onClick={() => dispatch(navigatePush(route))}
              />
            ))}
          </Chips>
        </Shortcuts>
      </Details>
      {hasPortInfo && (
        <FullScreenDialog
          noPadding
          open={isPortInfoOpen}
          contentLabel={portInfo.data.name}
          onClose={() => setPortInfoOpen(false)}
        >
          <PortInfoContent dayInfo={day ?? {}} portInfo={portInfo} />
        </FullScreenDialog>
      )}
    </Card>
  );
};
