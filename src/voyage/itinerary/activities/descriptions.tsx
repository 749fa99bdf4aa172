/*
 * Builds the descriptive text under an activity, with one component for each kind of schedule
 * item. Each collects its texts, of which some may be missing, and hands them to a shared
 * paragraph component that drops the empty ones. Names of booked guests come from matching the
 * item's user ids with the party in the store.
 */
import type { DateTime } from 'luxon';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { formatFullName, titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userCurrentParty } from '~/state/featureState';
import type {
  DiningEventItem,
  DiningItem,
  ShorexItem,
  SpaItem,
  TourStep,
  XDiningItem,
} from '~/state/types/schedule';
import { isForPerson } from '~/state/voyage/bookedGuests';
import { styled } from '~/theme/styled';

/**
 * pre-line turns the newlines of the joined texts into line breaks. The margin applies only
 * between two neighbouring blocks, so a single one adds no space.
 */
const Block = styled('span')({ display: 'block', whiteSpace: 'pre-line', '& + &': { marginTop: '0.75em' } });

/**
 * The falsy types let callers write a condition in front of a text. 0 is among them because a
 * guest count of 0 passes through such a condition; it is dropped, not printed.
 */
type Line = string | false | 0 | null | undefined;

/** One paragraph with a line for each text that is given. */
export const Lines = ({ of }: { of: readonly Line[] }): ReactNode =>
  of.some(Boolean) && <Block>{of.filter(Boolean).join('\n')}</Block>;

/** Returns a function that names the party members with the given ids, in party order. */
const useNames = () => {
  // Goes through the party and not the ids, so an id from outside the party yields no name, and no
  // match gives an empty string.
  const party = useSelector(userCurrentParty);
  const isBooked = useSelector(isForPerson);
  return (userIDs: readonly string[] | undefined) =>
    party
      .filter(member => isBooked(member, userIDs))
      .map(member => formatFullName(member))
      .join(', ');
};

/** Who is booked on an excursion, and who is on its waiting list. */
export const usePartyLines = ({ bookedUsers, waitingUsers }: ShorexItem<DateTime>) => {
  // The hook runs once, and the function it returns serves both lists.
  const namesOf = useNames();
  const [booked, waiting] = [namesOf(bookedUsers), namesOf(waitingUsers)];
  return [
    booked && formatMessage(messages.confirmedUsers, { users: booked }),
    waiting && formatMessage(messages.waitlistedUsers, { users: waiting }),
  ];
};

/**
 * Two separate blocks, so that the description stands apart from the guests as its own paragraph.
 */
export const ShorexActivityDescription = ({ event }: { event: ShorexItem<DateTime> }) => (
  <>
    <Lines of={usePartyLines(event)} />
    <Lines of={[event.description]} />
  </>
);

export const SpaGuestLine = ({ event }: { event: SpaItem }) => {
  // The first call is the hook, the second looks up the names. An empty result leaves out the
  // label as well.
  const names = useNames()(event.bookedUsers);
  return <Lines of={[names && `${formatMessage(messages.guest)}: ${names}`]} />;
};

export const SpaActivityDescription = ({ event }: { event: SpaItem }) => (
  <>
    <SpaGuestLine event={event} />
    <Lines of={[event.description]} />
  </>
);

export const DiningEventHostLine = ({
  hostName,
  guestNames,
}: Pick<DiningEventItem, 'hostName' | 'guestNames'>) => {
  // The host is removed by exact comparison, so this must come before the change to title case.
  const others = (guestNames ?? []).filter(name => name !== hostName).map(name => titleCase(name));
  return (
    <Lines
      of={[
        formatMessage(messages.hostedBy, { hostName: titleCase(hostName ?? '') }),
        formatMessage(messages.bookedFor, { guestNames: others.join(', ') }),
      ]}
    />
  );
};

/** "Dinner - Copper Lantern". */
export const mealAndVenue = ({ mealPeriod, displayName }: DiningItem<DateTime>) =>
  [mealPeriod, displayName].flatMap(text => (text ? titleCase(text) : [])).join(' - ');

/**
 * The type field tells these apart. After the two early returns below, only a DiningItem is left,
 * which is why its meal period and guest count can be read there.
 */
type Meal = DiningItem<DateTime> | DiningEventItem<DateTime> | XDiningItem<DateTime>;

export const DiningActivityDescription = ({ event }: { event: Meal }) => {
  if (event.type === 'DINING_EVENT') return <DiningEventHostLine {...event} />;
  if (event.type === 'XDINING') {
    // Also stands in for the location when the item has none.
    const title = event.displayName ?? event.name;
    return (
      <Lines
        of={[
          formatMessage(messages.defaultEventDescShort, { location: event.info?.location ?? title, title }),
        ]}
      />
    );
  }
  // Without a meal period the venue is left out too, as both share one line.
  const guestCount = event.totalGuests;
  return (
    <Lines
      of={[
        event.mealPeriod && mealAndVenue(event),
        guestCount && formatMessage(messages.diningReservationGuestCount, { guestCount }),
      ]}
    />
  );
};

/**
 * The disclaimer is a paragraph of its own and shows even when neither the arrival time nor the
 * reservation is known.
 */
export const FlightActivityDescription = ({ event }: { event: TourStep }) => {
  const { flightArrivalTime: time, flightAirlineReservation: reservation } = event;
  return (
    <>
      <Lines
        of={[
          time && formatMessage(messages.arrives, { time }),
          reservation && formatMessage(messages.flightReservation, { reservation }),
        ]}
      />
      <Lines of={[formatMessage(messages.flightDisclaimer)]} />
    </>
  );
};

/** The server's markup is shown as plain lines. */
export const TourActivityDescription = ({ event }: { event: TourStep }) => (
  <Lines of={(event.description ?? '').split('<br/>').map(piece => piece.replace(/<[^>]*>/g, '').trim())} />
);
