/*
 * Gallery pages for the lists: the same items in the three styled lists, List with separators and
 * with no data, EventRow with its kinds of button, and the placeholder rows.
 */
import { theme } from '~/theme/theme';
import { PlaceholderRows } from '../overlays/PlaceholderRows';
import { Body2, Body3 } from '../typography/Typography';
import { BulletList } from './BulletList';
import { EVENT_BUTTON_TYPES, EventRow } from './EventRow';
import { List } from './List';
import { NumberedStepList } from './NumberedStepList';
import { PlainList } from './PlainList';

const steps = ['Open the settings of your phone', 'Choose the network of the ship', 'Come back to this page'];
/**
 * The text of a step is its key, so the steps must differ.
 */
const items = steps.map(step => <li key={step}>{step}</li>);

export const Plain = () => (
  <>
    <PlainList>{items}</PlainList>
    <BulletList>{items}</BulletList>
    <NumberedStepList>{items}</NumberedStepList>
    <List
      data={steps}
      renderItem={step => <Body2>{step}</Body2>}
      ItemSeparatorComponent={<hr />}
      keyExtractor={step => step}
    />
    <List data={[]} renderItem={() => null} ListEmptyComponent={<Body2>Nothing planned yet</Body2>} />
  </>
);

/**
 * One tag keeps the default background and one sets its own, which shows both text colours.
 */
const tags = [
  { content: 'sold out' },
  { content: 'reservation required', backgroundColor: theme.tileBadge.secondaryBackground },
];

/**
 * Some types also show a further state: ADD has tags, PENDING is disabled and REMOVE has an alert.
 * The last row has no button, so its text gets the full remaining width.
 */
export const Events = () => (
  <>
    {Object.values(EVENT_BUTTON_TYPES).map(type => (
      <EventRow
        key={type}
        time="12:30 pm"
        name="Lunch in the Upper Dining Room"
        content={<Body3>Deck 3</Body3>}
        eventButton={{ type, label: `${type} lunch`, disabled: type === 'PENDING' }}
        tags={type === 'ADD' ? tags : undefined}
        alertMsg={type === 'REMOVE' ? 'Overlaps with another event' : undefined}
      />
    ))}
    <EventRow time="8:00 pm" name="A concert without a button" hideEventButton />
  </>
);

export const Loading = () => <PlaceholderRows count={3} />;
