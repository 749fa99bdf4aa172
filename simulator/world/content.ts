import type { DateTime } from 'luxon';
import { diningContent } from './content/dining';
import { excursionContent } from './content/excursions';
import { fleetContent } from './content/fleet';
import { helpContent } from './content/help';
import { homeContent } from './content/home';
import { orderingContent } from './content/ordering';
import { pageContent } from './content/pages';
import { type ContentRecord, record } from './content/records';
import { shipContent } from './content/ship';
import { spaContent } from './content/spa';
import type { Voyage } from './voyages';

export const FLAG_FILE = 'feature-flags.json';

/** The content of the fleet and of one ship. `today` is the fourth day of that ship's voyage. */
const contentFor = (today: DateTime, shipCode: string): ContentRecord[] => {
  const shipRoot = shipCode.toLowerCase();
  return [
    record('featureFlags', 'flags', { active: true, file: { ref: FLAG_FILE } }),
    ...homeContent(today, shipRoot),
    ...pageContent,
    ...fleetContent,
    ...excursionContent,
    ...shipContent(today, shipRoot),
    ...diningContent(shipCode),
    spaContent,
    ...orderingContent(shipRoot),
    ...helpContent(shipCode),
  ];
};

/** Everything the content server holds for the ships of these voyages. Of two records with one path, the first counts. */
export const createContent = (voyages: readonly Voyage[]): ContentRecord[] => {
  const records = new Map<string, ContentRecord>();
  for (const { firstDay, shipCode } of voyages) {
    for (const one of contentFor(firstDay.plus({ days: 3 }), shipCode)) {
      if (!records.has(one.path)) records.set(one.path, one);
    }
  }
  return [...records.values()];
};
