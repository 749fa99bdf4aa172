/*
 * Builds the facts and deck plans of the ships, and the list of expedition documents.
 * `shipRecords` makes the records of one ship, and ships at sea take their figures and content
 * root from their fleet. Everything is computed once at load and depends on neither a voyage nor a
 * day.
 */
import { getShipName } from '~/data/ships';
import { FLEETS, SHIPS_AT_SEA } from '../ships';
import { type ContentRecord, paper, picture, record } from './records';

const DECKS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11];

/** Its plans are missing, as those of a new ship are. */
const SHIP_WITHOUT_PLANS = 'GA';

const FIGURES = {
  QEL: { guests: 2104, suites: 94, length: '936 feet', beam: '106 feet' },
  VOQ: { guests: 458, suites: 229, length: '650 feet', beam: '84 feet' },
  JEX: { guests: 2636, suites: 58, length: '290 m', beam: '36 m' },
};

/** The facts and the deck plans of a ship. With a `root` they belong to that fleet alone. */
const shipRecords = (code: string, figures: object, root?: string): ContentRecord[] => {
  // A code without a known name serves as the name itself.
  const fullName = getShipName(code) ?? code;
  const facts = {
    active: true,
    fullName,
    displayName: fullName.replace('ms ', ''),
    longCode: code,
    image: picture('ship', fullName),
    ...figures,
  };
  // As an index into `decks`, which starts at 0, 7 is 'Deck 8'. It must stay below the number of
  // decks.
  const plans = {
    decks: DECKS.map(deck => ({ name: `Deck ${deck}`, image: picture('deckPlan', `${code} deck ${deck}`) })),
    defaultDeckIndex: 7,
    deckplan: paper(`${code} all decks`),
    'accessible-routes': paper(`${code} accessible routes`),
    'routes-text': paper(`${code} accessible routes as text`),
  };
  const [id, options] = [code.toLowerCase(), { name: code, root }];
  // A ship yields two records, or one if it has no plans. The flag is added afterwards and is true
  // just for calls with a `root`.
  return [
    record('shipData', id, facts, options),
    ...(code === SHIP_WITHOUT_PLANS ? [] : [record('deckplan', id, plans, options)]),
  ].map(one => ({ ...one, isFleetsOwn: root !== undefined }));
};

const EXPEDITION_DOCUMENTS = [
  'Guidelines for visitors to the Antarctic',
  'Keeping seeds and soil off the ice',
  'Watching wildlife from a safe distance',
  'Landing by inflatable boat',
];

export const fleetContent: ContentRecord[] = [
  ...shipRecords('AV', { guests: 2650, suites: 116, length: '975 feet', beam: '115 feet' }),
  ...shipRecords('EL', FIGURES.QEL),
  ...SHIPS_AT_SEA.flatMap(({ code, fleet }) => shipRecords(code, FIGURES[fleet], FLEETS[fleet].contentRoot)),
  record(
    'iaato',
    'regulations',
    { active: true, documents: EXPEDITION_DOCUMENTS.map(name => ({ name, pdf: paper(name) })) },
    { root: 'trekora' },
  ),
];
