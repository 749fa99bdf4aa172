import { theme } from '~/theme/theme';
import { Body3 } from '../typography/Typography';
import { EVENT_BUTTON_TYPES, EventRow } from './EventRow';

const tags = [
  { content: 'sold out' },
  { content: 'reservation required', backgroundColor: theme.tileBadge.secondaryBackground },
];

export const Events = () => (
  <>
    {Object.values(EVENT_BUTTON_TYPES).map(type => (
      <EventRow
        key={type}
        time="12:30 pm"
        name="Lunch in the Upper Dining Room"
        content={<Body3>Deck 3</Body3>}
        eventButton={{ type, label: `${type} lunch` }}
        tags={type === 'ADD' ? tags : undefined}
        alertMsg={type === 'REMOVE' ? 'Overlaps with another event' : undefined}
      />
    ))}
    <EventRow time="8:00 pm" name="A concert without a button" hideEventButton />
  </>
);
