/*
 * Builds what the home screen shows: a homepage per phase of the cruise, shortcuts, advice cards,
 * notifications, tiles and offers. The homepages, shortcuts and cards are fixed and made once at
 * load. `homeContent` joins them with the records whose dates are counted from `today`. Of all
 * these, only the tiles and the offers are stored under the root of the ship.
 */
import type { DateTime } from 'luxon';
import { isoDate } from '../clock';
import type { Subject } from '../pictures/subjects';
import { type ContentRecord, picture, record } from './records';

/**
 * The label is also the title of the picture, so a new label changes the picture as well.
 */
const tile = (label: string, link: string, subject: Subject) => ({
  label,
  link,
  image: picture(subject, label),
});

/**
 * The category is a word that tiles in `homeContent` carry too, as is 'ashore' in the next
 * section. Renaming it in one place would break the match.
 */
const explore = {
  name: 'Explore the ship',
  size: 'SMALL',
  category: ['explore'],
  actionLabel: 'Deck plans',
  actionLink: '/deckplans',
  sectionItems: [
    tile('Dining and drinks', '/diningAndDrinks', 'diningRoom'),
    tile('Spa and salon', '/spa', 'spa'),
    tile('Life on board', '/lifeonboard', 'pool'),
    tile('Where our ships are', '/map', 'sailing'),
    tile('Expedition documents', '/trekora/iaato', 'glacier'),
  ],
};

const ashore = {
  name: 'Ashore',
  size: 'MEDIUM',
  category: ['ashore'],
  actionLabel: 'All excursions',
  actionLink: '/shorex',
  sectionItems: [tile('Turtle coves', '/shorex', 'snorkel'), tile('Old town walks', '/shorex', 'oldTown')],
};

/**
 * Used in the layouts before the cruise only; on board, `ashore` takes its place.
 */
const dealsAhead = {
  name: 'Make it yours',
  size: 'MEDIUM',
  category: ['deals'],
  actionLabel: 'My bookings',
  actionLink: '/account/bookings',
  sectionItems: [
    tile('Shore excursions', '/shorex', 'rainforest'),
    tile('Speciality dining', '/diningAndDrinks', 'dish'),
    tile('Questions and answers', '/info-faqs', 'ship'),
  ],
};

/**
 * Both sets of homepages are made from this list, so one more entry adds a record to each. The
 * order of `sections` is the order in which they are stored.
 */
const layouts = [
  { phase: 'NO_CRUISE', header: 'Where to next?', menu: 'Get started', sections: [dealsAhead, explore] },
  {
    phase: 'PRE_CRUISE',
    header: 'Bon voyage',
    menu: 'Before you sail',
    sections: [dealsAhead, explore],
  },
  { phase: 'ON_CRUISE', header: 'Welcome aboard', menu: 'Today', sections: [ashore, explore] },
];

/**
 * 'PRE_CRUISE' becomes the id 'pre-cruise'. `replace` with a string changes the first underscore
 * only, which is enough while each phase has just one.
 */
const homepages = layouts.map(({ phase, header, menu, sections }) =>
  record('homepage', phase.toLowerCase().replace('_', '-'), {
    active: true,
    category: [phase],
    header: { image: picture('horizon', header), text: header },
    menu: {
      text: menu,
      ...(phase === 'ON_CRUISE' && { actionLabel: 'See all', actionLink: '/itinerary' }),
      menuItems: [],
    },
    sectionContent: sections,
  }),
);

/**
 * The same ids as in `homepages`, kept apart by the record type. The section objects are shared
 * between both sets, so changing one in place would show in the other. The header serves as the
 * title of the copy block here, and `menu` is not used.
 */
const homepagesV2 = layouts.map(({ phase, header, sections }) =>
  record('homepageV2', phase.toLowerCase().replace('_', '-'), {
    active: true,
    category: [phase],
    sectionContent: sections,
    copyBlock: {
      copyBlockTitle: header,
      copy: 'Seven nights, five ports and a sunset that keeps its own time.',
      urlLink: '/itinerary',
      urlTitle: 'See the itinerary',
    },
    crewAppreciation: { standardContribution: 17, suiteContribution: 19 },
  }),
);

/**
 * A window in which an action is offered: `active` names the event to count from and `days` is the
 * offset to it. This one has no offsets, so it spans the cruise itself.
 */
const embarkationToDisembarkation = {
  on: { active: 'embarkation', days: 0 },
  off: { active: 'disembarkation', days: 0 },
};

/**
 * Opens 365 days before embarkation and closes at embarkation, the point where
 * `embarkationToDisembarkation` starts.
 */
const beforeSailing = { on: { active: 'embarkation', days: -365 }, off: { active: 'embarkation', days: 0 } };

/**
 * 'Excursions' is listed twice, once per window, so that it is there both before and during the
 * cruise. The health questions have a window of their own, from three days before embarkation
 * until 18:00 on the day itself. Actions for guests without a booking have no window, as there is
 * no cruise to count from.
 */
const guestActions = [
  record('guestAction', 'with-booking', {
    active: true,
    state: 'HAS_BOOKING',
    actions: [
      {
        icon: 'healthAssessment',
        label: 'Health questions',
        link: '/healthQuestionnaire',
        on: { active: 'embarkation', days: -3 },
        off: { active: 'embarkation', days: 0, time: '18:00' },
      },
      { icon: 'boardingPass', label: 'Check in', link: '/checkin', ...beforeSailing },
      { icon: 'securityPhoto', label: 'Security photo', link: '/account/securityPhoto', ...beforeSailing },
      { icon: 'shorex', label: 'Excursions', link: '/shorex', ...beforeSailing },
      { icon: 'spaAndSalon', label: 'Spa', link: '/spa', ...beforeSailing },
      { icon: 'packing', label: 'What to pack', link: '/content/main/pages/packing', ...beforeSailing },
      { icon: 'myItinerary', label: 'My itinerary', link: '/itinerary', ...embarkationToDisembarkation },
      { icon: 'shorex', label: 'Excursions', link: '/shorex', ...embarkationToDisembarkation },
      { icon: 'dining', label: 'Dining', link: '/diningAndDrinks', ...embarkationToDisembarkation },
      { icon: 'statement', label: 'Statement', link: '/account/statement', ...embarkationToDisembarkation },
      { icon: 'deckplans', label: 'Deck plans', link: '/deckplans', ...embarkationToDisembarkation },
    ],
  }),
  record('guestAction', 'without-booking', {
    active: true,
    state: 'NO_BOOKING',
    actions: [
      { icon: 'deckplans', label: 'Deck plans', link: '/deckplans' },
      { icon: 'faq', label: 'FAQ', link: '/info-faqs' },
    ],
  }),
];

/**
 * Items carry their sequence in `order`, which need not follow their position: 'What to pack'
 * comes first in the list but has order 2, after 'Travel documents' with 1. The option at the end
 * of each record orders the cards themselves.
 */
const cruise101 = [
  record(
    'cruise101',
    'before-you-sail',
    {
      title: 'Before you sail',
      active: true,
      items: [
        {
          title: 'What to pack',
          icon: 'luggage',
          copy: '<p>Pack <strong>medicine and travel papers</strong> in your hand luggage.</p>',
          linkLabel: 'More questions',
          linkDestination: '/info-faqs',
          order: 2,
        },
        {
          title: 'Travel documents',
          icon: 'checkList',
          copy: '<p>Bring a passport that is valid for six months after the cruise.</p>',
          order: 1,
        },
      ],
    },
    { order: 1 },
  ),
  record(
    'cruise101',
    'on-the-ship',
    {
      title: 'On the ship',
      active: true,
      items: [
        {
          title: 'Stay in touch',
          icon: 'wifi',
          copy: '<p>This app is free to use on the ship’s Wi-Fi.</p>',
          highlightedSection: {
            highlightedTitle: 'Airplane mode',
            highlightedCopy: '<p>Switch it on to avoid roaming charges at sea.</p>',
            highlightedIcon: 'flightsMode',
            linkLabel: 'Internet plans',
            linkDestination: '/internetplans',
          },
          order: 1,
        },
        {
          title: 'Back on board in time',
          icon: 'schedule',
          copy: '<p>Be at the gangway by the <strong>all-aboard time</strong>. The ship keeps its own clock.</p>',
          linkLabel: 'See the itinerary',
          linkDestination: '/itinerary',
          order: 2,
        },
        {
          title: 'If you feel unwell',
          icon: 'heartCheck',
          copy: '<p>The medical centre on deck 1 is open around the clock.</p>',
          linkLabel: 'Find it on the deck plan',
          linkDestination: '/deckplans?deck=1',
          order: 3,
        },
        {
          title: 'Smoking and vaping',
          icon: 'vapeFree',
          copy: '<p>Both are allowed at the stern of deck 9 only.</p>',
          order: 4,
        },
      ],
    },
    { order: 2 },
  ),
];

/**
 * `days` counts from the event in `from`: -30 with 'EMBARKATION' is thirty days before boarding.
 * 'DATE' needs a `date` beside it; if `today` is 10 June, `days: 2` means 12 June. Some texts
 * repeat the offset in words, such as 'Thirty days to go', and must change with it. The ids are
 * the same for every ship and no root is set.
 */
const notifications = (today: DateTime) => [
  record('notifications', 'excursions', {
    active: true,
    from: 'EMBARKATION',
    days: -30,
    time: '10:00',
    title: 'Thirty days to go',
    message: 'The best excursions fill up early. Have a look at what is on offer.',
    link: '/shorex',
  }),
  record('notifications', 'packing', {
    active: true,
    from: 'EMBARKATION',
    days: -2,
    time: '09:00',
    title: 'Time to pack',
    message: 'Remember your travel documents, and print your luggage tags.',
    link: '/info-faqs',
  }),
  record('notifications', 'newVoyages', {
    active: true,
    from: 'DATE',
    date: isoDate(today),
    days: 2,
    time: '11:00',
    title: 'New voyages are out',
    message: "Next season's voyages can be booked from today.",
    link: 'https://example.com/voyages',
  }),
  record('notifications', 'farewell', {
    active: true,
    from: 'DISEMBARKATION',
    days: -1,
    time: '17:00',
    title: 'Your last evening on board',
    message: 'Have a look at your statement before you go ashore tomorrow.',
    link: '/account/statement',
  }),
];

/**
 * `today` is the fourth day of the voyage, so the offers, from offset -3 to 4, run from its first
 * day to its eighth. A tile starts and ends on one date, and its priority is its place in the
 * list, from 1.
 */
export const homeContent = (today: DateTime, shipRoot: string): ContentRecord[] => {
  // The rows of the tiles have a field `day` as well. It is renamed to `offset` where they are
  // unpacked, since it would otherwise hide this function.
  const day = (offset: number) => isoDate(today.plus({ days: offset }));
  return [
    ...homepages,
    ...homepagesV2,
    ...guestActions,
    ...cruise101,
    ...notifications(today),
    ...[
      { id: 'deck-party', text: 'Deck party tonight', category: 'explore', url: '/events', day: 0 },
      { id: 'san-juan', text: 'A day in San Juan', category: 'ashore', url: '/shorex', day: 0 },
      { id: 'chart-room', text: 'A look behind the bridge', category: 'explore', url: '/events', day: 1 },
    ].map(({ id, text, category, url, day: offset }, index) =>
      record(
        'tiles',
        id,
        {
          active: true,
          category,
          text,
          url,
          image: picture(category === 'ashore' ? 'oldTown' : 'pool', text),
          priority: index + 1,
          startdate: day(offset),
          enddate: day(offset),
        },
        { root: shipRoot },
      ),
    ),
    record(
      'offerscarousel',
      'this-week',
      {
        active: true,
        sectionContent: [
          tile('Two for one at the spa', '/spa', 'deal'),
          tile('Sunset cocktails', '/diningAndDrinks', 'deal'),
          tile('Sail to a hidden beach', '/shorex', 'deal'),
        ].map(({ label, link, image }) => ({
          image,
          altText: label,
          startDate: day(-3),
          endDate: day(4),
          urlLink: link,
        })),
      },
      { root: shipRoot },
    ),
  ];
};
