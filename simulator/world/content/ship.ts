import type { DateTime } from 'luxon';
import { getShipName } from '~/data/ships';
import { hoursContent } from './hours';
import { type ContentRecord, paper, picture, record } from './records';

const DECKS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11];

const fleet = [
  { code: 'AV', guests: 2650, suites: 116, length: '975 feet', beam: '115 feet' },
  { code: 'EL', guests: 2104, suites: 94, length: '936 feet', beam: '106 feet' },
].flatMap(({ code, ...figures }) => {
  const fullName = getShipName(code);
  const id = code.toLowerCase();
  return [
    record(
      'shipData',
      id,
      {
        fullName,
        displayName: fullName?.replace('ms ', ''),
        longCode: code,
        image: picture('ship', `${fullName}`),
        ...figures,
      },
      { name: code },
    ),
    record(
      'deckplan',
      id,
      {
        decks: DECKS.map(deck => ({
          name: `Deck ${deck}`,
          image: picture('deckPlan', `${code} deck ${deck}`),
        })),
        defaultDeckIndex: 3,
        deckplan: paper(`${code} all decks`),
        'accessible-routes': paper(`${code} accessible routes`),
        'routes-text': paper(`${code} accessible routes as text`),
      },
      { name: code },
    ),
  ];
});

const ports = [
  ['FLL', 'Fort Lauderdale', 'Canals, palms and a wide beach: the voyage begins and ends here.'],
  ['NAS', 'Nassau', 'Pastel houses, old forts and water as clear as glass.'],
  ['SJU', 'San Juan', 'Blue cobblestones lead through five hundred years of the old town.'],
  ['STT', 'St. Thomas', 'Steep green hills around one of the finest harbours in the Caribbean.'],
  ['POP', 'Puerto Plata', 'A cable car climbs from the amber coast into the clouds.'],
].map(([id = '', name = '', text]) =>
  record('ports', id, {
    name,
    notes: 'Tenders are not needed: the ship lies at the pier.',
    imageUrl: `/en/us/ports/${id.toLowerCase()}.jpg`,
    longDescription: `<p>${text}</p>`,
  }),
);

export const shipContent = (today: DateTime, shipRoot: string): ContentRecord[] => [
  ...fleet,
  ...ports,
  ...hoursContent(today, shipRoot),
  record('shorexImage', 'fallback-1', { fallback: true, image: picture('beach', 'Shore excursion') }),
  ...[
    ['4100', 'Turtle cove sail'],
    ['4101', 'Old town walk'],
  ].map(([tour = '', title = '']) =>
    record('shorexImage', tour, { image: picture(tour === '4100' ? 'snorkel' : 'oldTown', title) }),
  ),
];
