/*
 * Gathers the ports, the hours for the given day and the excursion pictures into one list. The
 * ports are built once, when the module loads, and shared by all calls. Only the hours depend on
 * `today` and `shipRoot`.
 */
import type { DateTime } from 'luxon';
import { hoursContent } from './hours';
import { type ContentRecord, picture, record } from './records';

/**
 * The id also names the photo, in lower case: FLL gives /en/us/ports/fll.jpg. The text goes into
 * the HTML as it stands, so a row may carry markup, as the one for Monte Cristi does.
 */
const ports = [
  ['FLL', 'Fort Lauderdale', 'Canals, palms and a wide beach: the voyage begins and ends here.'],
  ['NAS', 'Nassau', 'Pastel houses, old forts and water as clear as glass.'],
  ['SJU', 'San Juan', 'Blue cobblestones lead through five hundred years of the old town.'],
  ['STT', 'St. Thomas', 'Steep green hills around one of the finest harbours in the Caribbean.'],
  ['POP', 'Puerto Plata', 'A cable car climbs from the amber coast into the clouds.'],
  [
    'MCR',
    'Monte Cristi',
    'Salt pans and <a href="/ports/mcr">mangroves</a> lie below a flat-topped mountain.',
  ],
  ['SEA', 'Seattle', 'Ferries, fish markets and a snowy volcano on the horizon.'],
  ['JNU', 'Juneau', 'No road leads to this capital between the mountains and the channel.'],
].map(([id = '', name = '', text]) =>
  record('ports', id, {
    name,
    notes: 'Tenders are not needed: the ship lies at the pier.',
    imageUrl: `/en/us/ports/${id.toLowerCase()}.jpg`,
    longDescription: `<p>${text}</p>`,
  }),
);

export const shipContent = (today: DateTime, shipRoot: string): ContentRecord[] => [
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
