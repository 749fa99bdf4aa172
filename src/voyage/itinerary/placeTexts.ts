import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { ShipEvent } from '~/state/types/events';

type Place = Pick<ShipEvent, 'location' | 'deck'>;

/** "Main Pool, Deck 9". A no-break space keeps the deck with its number. */
export const placeText = ({ location, deck }: Place) =>
  [location, deck && formatMessage(messages.deck, { deckNumber: deck }).replace(' ', '\u00a0')]
    .filter(Boolean)
    .join(', ');

/** The fallback text for an event without a description. It needs a location. */
export const invitation = (title: string | undefined, { location, deck }: Place) =>
  location &&
  formatMessage(deck ? messages.defaultEventDesc : messages.defaultEventDescShort, { location, deck, title });
