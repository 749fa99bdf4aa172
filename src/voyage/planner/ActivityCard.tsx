import { memo, useState } from 'react';
import { useSelector } from 'react-redux';
import { formatTime } from '~/core/helpers/dates';
import { formatPrice } from '~/core/helpers/numbers';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { eventActivityStatusSelector } from '~/state/app';
import type { RootState } from '~/state/types/root';
import { isPastActivity } from '~/state/voyage/activities';
import { isAddPending, offersAddButton, plannedEventOf } from '~/state/voyage/plannedEvents';
import { bareButton } from '~/theme/bareButton';
import { theme } from '~/theme/theme';
import { keepFocusNearby } from '~/widgets/page/keepFocusNearby';
import { textVariants } from '~/widgets/typography/textVariants';
import { type Activity, shipEventIdOf } from '../itinerary/activities/toItineraryActivity';
import { placeText } from '../itinerary/placeTexts';
import { ActivityAction, type ActivityState } from './ActivityAction';
import { ActivityAvatar } from './ActivityAvatar';
import { ActivityToast } from './ActivityToast';
import { NARROW_PHONE } from './pieces';

/** The look of a card. Emotion serialises a style for each element, so the list applies it once for all its cards. */
export const CARD_STYLE = {
  ...textVariants.body3,
  ...theme.boxShadow,
  position: 'relative',
  padding: '0.75rem',
  border: `1px solid ${theme.dividerColor}`,
  borderRadius: '6px',
  background: theme.white,
  overflowWrap: 'anywhere',
  // Cards outside the screen are not laid out. That clips a card's content, so one with a tooltip is exempt.
  '&[data-pending=false]': { contentVisibility: 'auto', containIntrinsicSize: 'auto 80px' },
  '&[data-outlined=true]': { borderColor: theme.primary },
  '&[data-past=true]': { background: theme.sectionBackground, boxShadow: 'none', filter: 'grayscale(1)' },
  '& .header': { display: 'flex', alignItems: 'flex-start', gap: '0.6rem' },
  '& .header > svg': { flex: 'none', color: theme.primary },
  // On a narrow phone the icon is hidden to make room for the title.
  [NARROW_PHONE]: { '& .header > svg': { display: 'none' } },
  '& .when': { flex: 'none', width: '4.25rem', '& > *': { display: 'block' } },
  '& .what': { flex: 1, minWidth: 0, display: 'grid', justifyItems: 'start' },
  '& b': { color: theme.primary },
  '& .title': {
    ...bareButton,
    cursor: 'auto',
    font: 'inherit',
    fontSize: '1rem',
    lineHeight: 1.3,
    color: theme.primary,
    textAlign: 'left',
  },
  '& button.title': { cursor: 'pointer', textDecoration: 'underline', textUnderlineOffset: '2px' },
  '& .details': {
    display: 'grid',
    gridTemplateRows: '0fr',
    visibility: 'hidden',
    transition: 'grid-template-rows 0.2s, visibility 0.2s',
    '&[data-open=true]': { gridTemplateRows: '1fr', visibility: 'visible' },
    '& > div': { overflow: 'hidden' },
    '& hr': { margin: '0.75rem 0', border: 0, borderTop: `1px solid ${theme.dividerColor}` },
    '& b': { display: 'block', marginTop: '0.5rem' },
  },
} as const;

const MINUTES_PER_HOUR = 60;

const durationText = (minutes: number) =>
  minutes < MINUTES_PER_HOUR
    ? formatMessage(messages.durationValueMinutes, { duration: minutes })
    : formatMessage(messages.durationValueHours, {
        duration: Number((minutes / MINUTES_PER_HOUR).toFixed(2)),
      });

/** Splitting at this pattern puts the amounts at the odd indexes. */
const AMOUNT = /(\$\d+(?:.\d{1,9})?)/;

const withBoldAmounts = (title: string) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: The pieces of a text have no other identity.
  title.split(AMOUNT).map((piece, index) => (index % 2 ? <b key={index}>{piece}</b> : piece));

const isAmount = (value: unknown): value is number => typeof value === 'number' && value > 0;

/** Which action the card offers, if any. Of the guest's bookings only events and excursions can be removed. */
const stateOf = (state: RootState, activity: Activity, isMyItinerary = false): ActivityState | undefined => {
  const id = shipEventIdOf(activity);
  if (eventActivityStatusSelector(state, id).isLoading) return 'LOADING';
  if (isMyItinerary) return activity.type === 'EVENT' || activity.type === 'SHOREX' ? 'OPTIONS' : undefined;
  if (plannedEventOf(state, id)) return 'OPTIONS';
  if (isAddPending(state, id)) return 'PENDING';
  return id && offersAddButton(state) ? 'DEFAULT' : undefined;
};

interface ActivityCardProps {
  data: Activity;
  isMyItinerary?: boolean;
  /** Marks a tour at leisure as past, since its card has no start time. */
  isOver?: boolean;
  onAdd?(activity: Activity): void;
  /** Left out where the card offers no options. */
  onOptions?(activity: Activity): void;
}

/** One activity of the ship's programme or of the guest's own day. It renders again only when its own look changes. */
export const ActivityCard = memo(({ data, isMyItinerary, isOver, onAdd, onOptions }: ActivityCardProps) => {
  const { type, title, description, startTime, duration, cost, location, isLandTour, isFlight } = data;
  const id = shipEventIdOf(data);
  const [isOpen, setIsOpen] = useState(false);
  const isPast = useSelector((state: RootState) => isOver || isPastActivity(state, startTime));
  const state = useSelector((root: RootState) => stateOf(root, data, isMyItinerary));
  const progress = useSelector((root: RootState) => eventActivityStatusSelector(root, id));

  const price = !isLandTour && isAmount(cost) && formatPrice(cost);
  const heading = withBoldAmounts(title ?? '');
  const onPress = isMyItinerary || state === 'OPTIONS' ? onOptions : onAdd;
  const toggleLabel = isOpen ? messages.collapseItemDetails : messages.expandItemDetails;
  return (
    <li
      ref={keepFocusNearby}
      data-outlined={isMyItinerary || state === 'OPTIONS'}
      data-past={isPast}
      data-pending={state === 'PENDING'}
    >
      <div className="header">
        <ActivityAvatar activity={data} />
        {(!isLandTour || isFlight) && (
          <div className="when">
            <b>{formatTime(startTime) || (type === 'SHOREX' && formatMessage(messages.atYourLeisure))}</b>
            {isAmount(duration) && <small>{durationText(duration)}</small>}
          </div>
        )}
        <div className="what">
          {description ? (
            <button
              type="button"
              className="title"
              aria-expanded={isOpen}
              aria-label={formatMessage(toggleLabel, { item: title })}
              onClick={() => setIsOpen(!isOpen)}
            >
              {heading}
            </button>
          ) : (
            <span className="title">{heading}</span>
          )}
          {price && <b>{price}</b>}
          {location && <span>{placeText(data)}</span>}
        </div>
        {state && onPress && !isLandTour && !isPast && (
          <ActivityAction state={state} title={title} onPress={() => onPress(data)} />
        )}
      </div>
      {description && (
        <div className="details" data-open={isOpen}>
          <div>
            <hr />
            {description}
            {price && <b>{formatMessage(messages.additionalCost, { cost: price })}</b>}
          </div>
        </div>
      )}
      {progress.eventAction && <ActivityToast id={id} progress={progress} />}
    </li>
  );
});
