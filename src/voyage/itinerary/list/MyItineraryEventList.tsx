/*
 * Lists bookings as expandable rows, each with a time, a name that may be a link, and buttons. The
 * list first drops ticketed dinners if that feature is off, and shows the caller's `whenEmpty`
 * when nothing is left. A row derives its texts from the type of its item and hands the whole item
 * back through `onRemove` or `onAlert`; what happens next is up to the caller.
 */
import { memo, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { Link } from 'wouter';
import { joinTexts } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { isFeatureOn } from '~/state/app';
import { cruiseAllShorex } from '~/state/purchase/shorexTours';
import type { RootState } from '~/state/types/root';
import type { DatedScheduleItem, ScheduleType } from '~/state/types/schedule';
import { styled } from '~/theme/styled';
import { ExpansionPanel } from '~/widgets/collapsibles/ExpansionPanel';
import { EventRow } from '~/widgets/lists/EventRow';
import { Body3 } from '~/widgets/typography/Typography';
import { mealAndVenue } from '../activities/descriptions';
import { invitation } from '../placeTexts';
import { getEventChangeMessages } from './eventChanges';
import { RowContent } from './RowContent';
import { rowName, rowTime } from './rowTexts';

/** The link covers the whole row and lies below its buttons, so a tap on a button does not follow it. */
const RowLink = styled(Link)({
  color: 'inherit',
  textDecoration: 'none',
  '&::after': { content: '""', position: 'absolute', inset: 0 },
});

/**
 * The other types, such as `SHOREX` and `EVENT`, keep the button.
 */
const WITHOUT_REMOVE_BUTTON: readonly ScheduleType[] = ['GIFT', 'SPA', 'DINING_EVENT', 'DINING'];

/** An excursion that belongs to a block is not a link until its tour has loaded. */
const isClickable = (state: RootState, item: DatedScheduleItem) =>
  item.type !== 'SHOREX' ||
  !item.idBlockMgmt ||
  Boolean(cruiseAllShorex(state)[item.dateDprt ?? '']?.[item.idBlockMgmt]);

/**
 * The text inside the opened panel. Without one, the row passes no details to its panel.
 */
const detailsOf = (item: DatedScheduleItem) => {
  switch (item.type) {
    case 'SHOREX':
    case 'DINING_EVENT':
      return undefined;
    case 'GIFT':
      return item.desc;
    case 'DINING':
      return mealAndVenue(item);
    case 'XDINING':
      // `||` also replaces an empty description, which `??` would keep. The location of this type
      // lies in `info`, so it is passed separately, whereas the types below pass the item itself.
      return item.description || invitation(rowName(item), { location: item.info?.location });
    case 'EVENT':
    case 'XDINING_EVENT':
      return item.description || invitation(rowName(item), item);
    default:
      return item.description;
  }
};

export interface RowHandlers {
  onRemove(item: DatedScheduleItem): void;
  /** Handles a tap on the alert icon of an event that the ship has changed. */
  onAlert(item: DatedScheduleItem): void;
}

/**
 * Memoised, so callers should pass handlers that keep their identity; a new function on each
 * render would render all rows again.
 */
const MyItineraryEventRow = memo(({ item, onRemove, onAlert }: RowHandlers & { item: DatedScheduleItem }) => {
  // Yields the url or a falsy value, not an object, so a change elsewhere in the state does not
  // render the row again. Once the tour of a blocked excursion has loaded, the value changes and
  // the name becomes a link.
  const url = useSelector((state: RootState) => isClickable(state, item) && item.url);
  const name = rowName(item);
  const time = rowTime(item);
  const details = detailsOf(item);
  // Other types have no change messages to look up and show no alert.
  const hasChanged = item.type === 'EVENT' && getEventChangeMessages(item).length > 0;
  return (
    <ExpansionPanel
      role="listitem"
      name={joinTexts(' ', time, name)}
      details={details && <Body3>{details}</Body3>}
      summary={
        <EventRow
          time={time}
          name={url ? <RowLink to={url}>{name}</RowLink> : name}
          content={
            <Body3>
              <RowContent item={item} />
            </Body3>
          }
          alertMsg={hasChanged ? formatMessage(messages.eventChangeAlert) : undefined}
          alertHandler={() => onAlert(item)}
          hideEventButton={WITHOUT_REMOVE_BUTTON.includes(item.type)}
          eventButton={{
            type: 'REMOVE',
            label: formatMessage(messages.removeEventFromMyItinerary, { event: name }),
            onClick: () => onRemove(item),
          }}
        />
      }
    />
  );
});

interface MyItineraryEventListProps extends RowHandlers {
  items: readonly DatedScheduleItem[];
  /**
   * May be `false`, which renders nothing; the day view uses this while the schedule is missing.
   */
  whenEmpty: ReactNode;
}

/** The guest's bookings of one day. */
export const MyItineraryEventList = ({ items, whenEmpty, ...handlers }: MyItineraryEventListProps) => {
  const hasTicketing = useSelector(isFeatureOn('EVENT_TICKETING'));
  // Filtered before the check for emptiness, so a day whose sole booking is a ticketed dinner
  // counts as empty when the feature is off.
  const shown = items.filter(({ type }) => hasTicketing || type !== 'XDINING_EVENT');
  if (shown.length === 0) return whenEmpty;
  // The type is part of the key, so equal ids of two types do not clash. An item without an id
  // takes its first guest item id, and failing that its position.
  return (
    // biome-ignore lint/a11y/useSemanticElements: The panels are no `li` elements.
    <div role="list">
      {shown.map((item, index) => (
        <MyItineraryEventRow
          key={`${item.type}-${item.id ?? item.guestItemId?.[0] ?? index}`}
          item={item}
          {...handlers}
        />
      ))}
    </div>
  );
};
