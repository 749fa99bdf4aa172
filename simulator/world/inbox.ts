/*
 * Fills the simulated inbox with messages dated relative to the moment it is created, so the demo
 * looks recent whenever it starts. `createInbox` builds the list, removes what doesn't suit the
 * fleet, and adds an empty record of who has read what. The dates are worked out once and don't
 * move on with the clock. The messages are common to all guests, while later reading is recorded
 * per guest.
 */
import type { DateTime } from 'luxon';
import type { InboxMessage } from '~/state/types/inbox';
import { isoDate } from './clock';

/** The gift offers that the inbox announces, with the days from today to their last day. */
export const GIFT_OFFERS = {
  active: { offerId: 'gift-spa-50', daysLeft: 3 },
  expired: { offerId: 'gift-cafe-10', daysLeft: -1 },
};

/** What the ship has written to every guest: one message of each kind. */
const createMessages = (now: DateTime): InboxMessage[] => {
  // Older messages count back from midnight, which gives them a plausible hour whatever the time
  // is now: 7 hours before is 17:00 yesterday, and 14.5 hours before is 09:30.
  const today = now.startOf('day');
  const utc = (time: DateTime) => time.toUTC().toISO() ?? '';
  // Local time without an offset. At 17:00 on a ship four hours behind UTC this gives 17:00, while
  // `utc` gives 21:00 with a Z.
  const shipClock = (time: DateTime) => time.toISO({ includeOffset: false }) ?? '';
  // Both fields describe the same instant, so they are made together from one time.
  const sent = (time: DateTime) => ({ created: utc(time), sentShipDateTime: shipClock(time) });
  // An attachment is a string, so the offer is serialized here. With `daysLeft` at -1 the last day
  // was yesterday, which makes the offer expired.
  const gift = ({ offerId, daysLeft }: typeof GIFT_OFFERS.active) =>
    JSON.stringify({ offerId, expirationDate: isoDate(today.plus({ days: daysLeft })) });

  // Newest first, at any hour: the first three count back at most two hours from now, and the
  // others at least seven from midnight. Keep new entries in that order, since nothing here sorts
  // them.
  return [
    {
      id: 'deck-works',
      type: 'ship',
      title: 'Promenade deck closed at dawn',
      body: 'We are varnishing the rails on the port side tomorrow from five to eight. The starboard side stays open.',
      created: utc(now.minus({ minutes: 25 })),
    },
    {
      id: 'stargazing',
      type: 'invitation',
      title: 'Stargazing with the navigator',
      body: 'Join us on the top deck tonight when the lights go down.',
      attachment: JSON.stringify({
        headline: 'Stargazing with the navigator',
        subhead: 'Tonight at ten, top deck forward',
        body: '<p>We dim the deck lights for an hour, and our navigator shows you the stars that sailors steer by.</p><p><b>Blankets and cocoa</b> are on us.</p>',
        link: { text: 'See the daily program', url: '/events' },
      }),
      ...sent(now.minus({ minutes: 70 })),
    },
    {
      id: 'evening-show',
      type: 'reminder',
      title: 'The show begins soon',
      body: 'The doors of the theatre open in half an hour.',
      created: utc(now.minus({ hours: 2 })),
      deliverTime: shipClock(now.plus({ hours: 2 })),
    },
    {
      id: 'gift-active',
      type: 'marketing_offer',
      title: 'A gift for you',
      body: 'Thank you for sailing with us again. Enjoy a treat at the spa.',
      attachment: gift(GIFT_OFFERS.active),
      ...sent(today.minus({ hours: 7 })),
    },
    {
      id: 'crew-appreciation',
      type: 'eu_crew_appreciation',
      title: 'Your crew appreciation',
      body: 'Please tell us what you would like to contribute.',
      link: '/crewAppreciation',
      ...sent(today.minus({ hours: 11 })),
    },
    {
      id: 'sea-day-spa',
      type: 'offer',
      title: 'A quiet morning at the spa',
      body: 'There are still appointments before noon.',
      link: '/spa',
      read: true,
      ...sent(today.minus({ hours: 14.5 })),
    },
    {
      id: 'clocks',
      type: 'reminder',
      title: 'Keep to the ship’s time',
      body: 'Your phone may switch to the local time in port. All aboard times follow the ship’s clock.',
      read: true,
      ...sent(today.minus({ hours: 28 })),
    },
    {
      id: 'gift-expired',
      type: 'marketing_offer',
      title: 'Coffee on us',
      body: 'Start the voyage with a cup from the café.',
      attachment: gift(GIFT_OFFERS.expired),
      read: true,
      ...sent(today.minus({ hours: 39 })),
    },
    {
      id: 'luggage',
      type: 'message',
      title: 'Your luggage has arrived',
      body: 'All your bags are in your stateroom. Guest Services are glad to help if anything is missing.',
      read: true,
      ...sent(today.minus({ hours: 54 })),
    },
    {
      id: 'welcome',
      type: 'announcement',
      title: 'Welcome aboard',
      body: 'The captain and the whole crew wish you a wonderful voyage.',
      read: true,
      ...sent(today.minus({ hours: 57 })),
    },
  ];
};

/** Only QEL offers crew appreciation. */
const suitsFleet = ({ type }: InboxMessage) =>
  type !== 'eu_crew_appreciation' || (process.env.FLEET_CODE ?? 'QEL') === 'QEL';

/**
 * A `read: true` in a message holds for every guest, whereas `readAt` starts empty and is keyed by
 * guest and message.
 */
export const createInbox = (now: DateTime) => ({
  messages: createMessages(now).filter(suitsFleet),
  /** When a guest has read a message, by "<guest id> <message id>". */
  readAt: new Map<string, string>(),
});
