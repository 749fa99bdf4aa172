import type { DateTime } from 'luxon';
import { diningContent } from './content/dining';
import { helpContent } from './content/help';
import { homeContent } from './content/home';
import { pageContent } from './content/pages';
import { type ContentRecord, record } from './content/records';
import { serviceContent } from './content/services';
import { shipContent } from './content/ship';

export const FLAG_FILE = 'feature-flags.json';

/** Everything the content server holds for the fleet and for the ship. */
export const createContent = (today: DateTime, shipCode: string): ContentRecord[] => {
  const shipRoot = shipCode.toLowerCase();
  return [
    record('featureFlags', 'flags', { active: true, file: { ref: FLAG_FILE } }),
    ...homeContent(today, shipRoot),
    ...pageContent,
    ...shipContent(today, shipRoot),
    ...diningContent(shipCode),
    ...serviceContent(shipRoot),
    ...helpContent(shipCode),
  ];
};
