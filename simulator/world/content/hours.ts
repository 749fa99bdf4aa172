/*
 * Builds the opening hours of the venues and a dress code for each day of the voyage, all under
 * one root. Restaurants and lounges are taken from the lists that also make their content, and are
 * tied to it by path; the other venues are written out here. All dates are offsets from `today`.
 */
import type { DateTime } from 'luxon';
import { isoDate } from '../clock';
import { RESTAURANTS } from '../restaurants';
import { LOUNGES } from './dining';
import { type ContentRecord, record } from './records';

/**
 * Either end may be missing: the casino has a start only, and the change to the pool's hours has
 * an end only.
 */
const open = (startTime?: string, endTime?: string, subtext?: string) => ({ startTime, endTime, subtext });
const ALWAYS = { open24Hours: true };

/**
 * Needs a key for every meal that a restaurant serves, because the hours are looked up by meal.
 */
const MEAL_HOURS = {
  breakfast: open('07:00', '10:00', 'breakfast'),
  lunch: open('11:30', '14:00', 'lunch'),
  dinner: open('17:30', '21:30', 'dinner'),
};

/**
 * `more` is spread last, so it can add fields or replace the ones before it.
 */
const venue = (
  category: string,
  otherVenue: string,
  deckNumber: number | string,
  hours: object,
  more = {},
) => ({
  category,
  otherVenue,
  deckNumber,
  defaultHours: [hours],
  ...more,
});

/** The evenings whose dress code is not casual, by their offset in days from `today`. */
const SPECIAL_EVENINGS: Readonly<Record<number, object>> = {
  [-1]: { dresscodeType: 'FORMAL' },
  1: { dresscodeType: 'COCKTAIL' },
  2: { dresscodeType: 'MANUAL', manual: 'tropical colors' },
  3: { dresscodeType: 'FORMAL' },
};

/** The opening hours of 25 venues and the dress code of each evening. `today` is the voyage's fourth day. */
export const hoursContent = (today: DateTime, root: string): ContentRecord[] => {
  // These dates have no leading zeros, such as '2030-3-5'. The dress codes use `isoDate` instead.
  const on = (offsets: readonly number[], hours: object) => ({
    overrideHours: [{ ...hours, dates: offsets.map(days => today.plus({ days }).toFormat('yyyy-M-d')) }],
  });
  // The third and the seventh day of the voyage.
  const seaDays = [-1, 3];
  const shop = (name: string) =>
    venue('Shopping', name, 3, open('18:00', '22:30'), {
      ...on(seaDays, open('09:00', '22:30')),
      venueSubtext: 'Closed while the ship is in port.',
    });

  const venues = [
    ...RESTAURANTS.map(({ id, deck, meals }) => ({
      category: 'Dining',
      venue: { pathRef: `content/main/dining/${id}` },
      deckNumber: deck,
      link: `/dining/${id}`,
      defaultHours: meals.map(({ meal }) => MEAL_HOURS[meal]),
    })),
    venue('Dining', 'In Suite Dining', 1, ALWAYS, { link: '/inRoomOrdering' }),
    ...LOUNGES.map(({ id, deck }) => ({
      category: 'Drinks',
      venue: { pathRef: `content/main/lounges/${id}` },
      deckNumber: deck,
      link: `/content/main/lounges/${id}`,
      defaultHours: [open('16:00')],
      ...on(seaDays, open('11:00')),
    })),
    venue('Drinks', 'Pool Bar', 9, open('10:00', '19:00')),
    venue('Services', 'Guest Services', 3, ALWAYS),
    venue('Services', 'Shore Excursions Desk', 3, open('07:30', '19:00'), { link: '/shorex' }),
    venue('Services', 'Medical Center', 'A', open('08:00', '18:00'), {
      venueSubtext: 'In an emergency, call from any ship telephone at any hour.',
    }),
    venue('Services', 'Photo Studio', 2, open('17:00', '22:00'), { link: '/photos' }),
    venue('Activities', 'Main Pool', 9, open('08:00', '22:00'), on([4], open(undefined, '08:00'))),
    venue('Activities', 'Fitness Center', 9, open('06:00', '22:00')),
    venue('Activities', 'Spa and Salon', 9, open('08:00', '21:00'), { link: '/spa' }),
    venue('Activities', 'Folded Corner Library', 2, ALWAYS),
    venue('Activities', 'Sports Court', '11 & 12', open('08:00', '20:00')),
    venue('Casino', 'Casino', 2, open('20:00'), on(seaDays, open('10:00'))),
    shop('The Chandlery Shop'),
    shop('Pearlwick Jewelers'),
  ];

  // Id and sort order both come from the position, so a venue inserted in the middle renumbers
  // those after it.
  return [
    ...venues.map((data, index) =>
      record('hours', `venue-${index + 1}`, { ...data, sortOrder: index + 1 }, { root }),
    ),
    ...[-3, -2, -1, 0, 1, 2, 3, 4].map(days => {
      // A special evening overrides 'CASUAL' because it is spread later. For other days the lookup
      // gives undefined, which adds nothing.
      const date = isoDate(today.plus({ days }));
      const data = { date, active: true, dresscodeType: 'CASUAL', ...SPECIAL_EVENINGS[days] };
      return record('dresscode', date, data, { root });
    }),
  ];
};
