/*
 * Draws line pictograms from SVG path strings and gathers them, together with shared ready-made
 * icons, in one table that is read by key. A drawing that two keys need is built once above the
 * table and entered under both.
 */
import { lookupTable } from '~/data/lookupTable';
import { box, circle } from '~/widgets/icons/drawings/drawing';
import { drawn, Icons } from '~/widgets/icons/Icons';
import { WifiIcon } from '~/widgets/icons/WifiIcon';

/**
 * A single outline that z closes where it began, so the stroke has no gap.
 */
const handset =
  'M5 4h3.5l1.5 4.5L8 10a12 12 0 0 0 6 6l1.5-2 4.5 1.5V19a1.5 1.5 0 0 1-1.5 1.5A16 16 0 0 1 3.5 5.5 1.5 1.5 0 0 1 5 4z';

/**
 * The hand-written strokes follow the two shapes in one path. Each begins with an absolute M, so
 * it does not depend on where the shape before it ended.
 */
const ContactPhone = drawn({
  line: `${box(2.5, 5, 19, 14)}${circle(8.5, 10.5, 1.8)}M5.5 16c.5-2.3 5.5-2.3 6 0M17.5 8.5c-2.3 2-2.3 5 0 7`,
});

/** The pictograms of Cruise 101, by the key that editors give an item. */
export const CRUISE101_ICONS = lookupTable({
  anchor: Icons.AnchorJEX,
  call: drawn({ line: handset }),
  checkList: drawn({ line: 'M3 7l2 2 3.5-4M3 16l2 2 3.5-4M12.5 7H21M12.5 16.5H21' }),
  contactPhone: ContactPhone,
  cruise: Icons.Ship,
  directions: drawn({ line: 'M12 2.5l9.5 9.5-9.5 9.5L2.5 12zM9 14.5V11h6M13 9l2 2-2 2' }),
  flightsMode: drawn({
    line: 'M12 2.5c1 0 1.5 1 1.5 2.5v4l7.5 4.5v2l-7.5-2v4l2 2v1.5L12 20l-3.5 1v-1.5l2-2v-4l-7.5 2v-2L10.5 9V5c0-1.5.5-2.5 1.5-2.5z',
  }),
  heartCheck: drawn({ line: 'M12 20.5l-7.5-7.7A4.9 4.9 0 0 1 12 6.5a4.9 4.9 0 0 1 7.5 6.3zM9 12l2 2 4-4' }),
  importContacts: drawn({
    line: 'M12 6.5C9.5 4.5 6 4.5 3 5.5v13c3-1 6.5-1 9 1 2.5-2 6-2 9-1v-13c-3-1-6.5-1-9 1zv13',
  }),
  info: Icons.About,
  liftToTalk: drawn({ line: `${box(4, 3, 10, 18)}M8 17.5h2M17 9a4 4 0 0 1 0 6M19.5 6.5a7.5 7.5 0 0 1 0 11` }),
  lightBulb: drawn({ line: 'M9 17c0-3-3-4-3-8a6 6 0 0 1 12 0c0 4-3 5-3 8zM10 20.5h4' }),
  luggage: drawn({
    line: `${box(6, 7, 12, 12.5)}M9.5 7V3.5h5V7M10 10.5V16M14 10.5V16M8.5 19.5V21M15.5 19.5V21`,
  }),
  ordering: Icons.Service,
  phoneContact: ContactPhone,
  schedule: Icons.Duration,
  vaccines: drawn({ line: 'M17 3l4 4M19 5l-3 3M13 5l6 6M14 6l-8 8v4h4l8-8M6 18l-3 3M11 9l2 2M8.5 11.5l2 2' }),
  vapeFree: drawn({
    line: 'M3 14.5h15V18H3zM21 14.5V18M18 11c0-2.5-3-2-3-4.5M21 11c0-4-3-3.5-3-7M4 5l15 16',
  }),
  wifi: WifiIcon,
});

/**
 * Stands outside the table, so no item key leads to it. The three strokes are the arrow's head,
 * its shaft, and a frame left open at the corner where the arrow leaves.
 */
export const OpenOutsideIcon = drawn({ line: 'M14 4h6v6M20 4l-9 9M18 14v6H4V6h6' });
