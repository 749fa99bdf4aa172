import { compareBy } from '~/core/helpers/compareBy';
import { formatTime, parseDateUtc } from '~/core/helpers/dates';
import { formatMessage } from '~/messages/format';
import { labels } from '~/messages/labels';
import { messages } from '~/messages/messages';
import { byFleetCode } from '~/settings';
import type { OpeningHours } from '~/state/types/content';

const VENUE_CATEGORY_ORDER = byFleetCode({
  QEL: ['dining', 'services', 'activities', 'drinks', 'shopping'],
  VOQ: ['dining', 'bars', 'spa', 'shopping', 'casino', 'services', 'medical'],
  JEX: [
    'bars',
    'casino',
    'dining',
    'edge',
    'entertainment',
    'future cruises',
    'guest services',
    'gym',
    'medical',
    'photo',
    'retail',
    'shore tours',
    'spa',
  ],
});

/** Categories that the fleet does not list come last, in the order in which they appear. */
export const compareVenueCategories = compareBy((category: string) =>
  VENUE_CATEGORY_ORDER.includes(category) ? VENUE_CATEGORY_ORDER.indexOf(category) : Number.NaN,
);

/** Sorts after every "HH:mm". */
const OPEN_END = '99:99';

/** The key orders by time, then puts a range that only closes first, then orders by the closing time. */
const sortKeyOf = ({ open24Hours, startTime, endTime }: OpeningHours) => {
  if (open24Hours) return '';
  return startTime ? `${startTime} ${endTime || OPEN_END}` : (endTime ?? '');
};

export const compareVenueHours = (first: OpeningHours, second: OpeningHours) => {
  const [a, b] = [sortKeyOf(first), sortKeyOf(second)];
  return Number(a > b) - Number(a < b);
};

const formatVenueTime = (text = '') => {
  const time = parseDateUtc(text, 'HH:mm');
  return time.isValid ? formatTime(time) : text;
};

export const formatVenueHours = ({ open24Hours, startTime, endTime }: OpeningHours) => {
  if (open24Hours) return formatMessage(labels.open24Hours);
  const start = startTime ? `${formatVenueTime(startTime)} -` : formatMessage(messages.closesAt);
  return `${start} ${formatVenueTime(endTime) || formatMessage(messages.close)}`;
};

/** The title of the hours dialog and of its link. Only the QEL catalogue has the text "Venue Hours". */
export const venueHoursTitle = () =>
  formatMessage(messages.venueHours) || formatMessage(messages.hoursForDiningAndDrinks);
