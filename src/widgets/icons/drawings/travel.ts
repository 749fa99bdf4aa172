/*
 * Holds path data for icons, many of them built from a few shared strings. The connection icons
 * combine a shape, either arcs alone or a ship with something above it, with an optional fixed
 * colour, so a change to one shape reaches its coloured variants too. Each shared string starts
 * with an absolute `M` and can therefore follow any other path.
 */
import { box, circle, dot } from './drawing';

/**
 * Six curves, each 3 wide, run from x 3 to 21 while y swings between 20.5 and 19.5.
 */
const waves = 'M3 20.5c1.5 0 1.5-1 3-1s1.5 1 3 1 1.5-1 3-1 1.5 1 3 1 1.5-1 3-1 1.5 1 3 1';
/**
 * The three arcs are centred on x 12, as is the dot: the widest runs from 3 to 21, the smallest
 * from 9.5 to 14.5.
 */
const arcs = `M3 9.8a13 13 0 0 1 18 0M6.3 13.3a8.2 8.2 0 0 1 11.4 0M9.5 16.7a3.7 3.7 0 0 1 5 0${dot(12, 19.8)}`;
/**
 * The arcs have gaps for the slash: the outer one stops at x 6.3 and resumes at 11, and the slash
 * passes between. The smallest arc is left out.
 */
const arcsOff = `M3 9.8a13 13 0 0 1 3.3-2.4M11 6a13 13 0 0 1 10 3.8M6.3 13.3a8.2 8.2 0 0 1 3.4-2M16 12.2a8.2 8.2 0 0 1 1.7 1.1${dot(12, 18.5)}M4 3.5l16 17`;
/**
 * Stays at y 12 or lower, which leaves the space above it for the arcs or the cross.
 */
const ferry = 'M2.5 15.5h19l-2.7 5H5.5zM6 15.5V12h10.5l2 3.5';
const shipArcs = `${ferry}M6.5 6.3a7.5 7.5 0 0 1 10 0M9 9.2a3.8 3.8 0 0 1 5 0`;
const shipOff = `${ferry}M8 4l7 5M15 4l-7 5`;

/**
 * As a drawing's `color`, this takes the place of `currentColor`, so the icon no longer follows
 * the text around it. A `color` prop still wins, because `drawn` uses the drawing's colour only as
 * a default.
 */
const DARK = '#121A55';
const LIGHT = '#C4DBF7';
const RED = '#891613';

/** The icons for the ship, the shore and the connection. */
export const travel = {
  Ship: { line: `M5 12.5l7-3 7 3-1.8 5M5 12.5l1.8 5M12 9.5v8M8 11.2V6.5h8v4.7M12 6.5V3.5${waves}` },
  Ship2: { line: `M2.5 14h19l-3 6H5.5zM5 14v-3.5h11.5l2.5 3.5M8 10.5V7h6v3.5M11 7V4` },
  ShipInfo: {
    line: `${circle(12, 12, 5.8)}M12 2.5v19M2.5 12h19M5.2 5.2l2.7 2.7M18.8 5.2l-2.7 2.7M5.2 18.8l2.7-2.7M18.8 18.8l-2.7-2.7`,
  },
  AnchorJEX: {
    line: `${circle(12, 5.3, 2.3)}M12 7.6V20.5M8 11h8M3.5 13.5c.5 4.5 4 7 8.5 7s8-2.5 8.5-7M3.5 13.5L2.5 16M20.5 13.5l1 2.5`,
  },
  DeckPlans: { line: 'M12 2.5c3.3 2.5 5 5.7 5 9.5v9.5H7V12c0-3.8 1.7-7 5-9.5zM7 12.5h10M7 17h10M12 12.5V17' },
  DeckPlansVOQ: { line: 'M12 3.5l9 4.5-9 4.5L3 8zM3 12l9 4.5 9-4.5M3 16l9 4.5 9-4.5' },
  Length: { line: 'M3 4v16M21 4v16M6.5 12h11M9.5 9l-3 3 3 3M14.5 9l3 3-3 3' },
  Width: { line: 'M4 3h16M4 21h16M12 6.5v11M9 9.5l3-3 3 3M9 14.5l3 3 3-3' },
  Map: { line: 'M3.5 6.5L9 4l6 2.5L20.5 4v13.5L15 20l-6-2.5L3.5 20zM9 4v13.5M15 6.5V20' },
  Location: {
    line: `M12 21.5c-4.7-4.7-7-8.2-7-11.5a7 7 0 0 1 14 0c0 3.3-2.3 6.8-7 11.5z${circle(12, 10, 2.5)}`,
  },
  Globe: {
    line: `${circle(12, 12, 9)}M3 12h18M12 3c2.7 2.5 4 5.5 4 9s-1.3 6.5-4 9c-2.7-2.5-4-5.5-4-9s1.3-6.5 4-9z`,
  },
  Tours: { line: 'M12 2.5v19M12 4.5H6L3.5 7 6 9.5h6M12 11.5h6l2.5 2.5-2.5 2.5h-6M8.5 21.5h7' },
  ShoreExcursions: {
    line: 'M11 20.5c-.5-4.5.2-8.3 2-11.5M13 9C10.5 6 7 6 4 9.5M13 9c-.5-3-3-5-6.5-5M13 9c1-3.5 4-5 7-3.5M13 9c3.5-1 6.5.5 7.5 4.5M13 9c-3-.5-5.5 1.5-6 5M4 20.5h16',
  },
  Internet: { line: arcs },
  InternetVOQ: { line: `${box(4.5, 4.5, 15, 11, 1.5)}M2.5 19.5h19` },
  ComplimentarySites: { line: `${box(3, 4, 18, 16)}M3 9h18${dot(6, 6.5)}${dot(9, 6.5)}M9 14.5l2 2 4-4` },
  ComplimentarySitesVOQ: {
    line: `${box(3, 4, 18, 16)}M3 9h18${dot(6, 6.5)}${dot(9, 6.5)}M12 17.5l-2.7-2.5a1.6 1.6 0 0 1 2.7-1.7 1.6 1.6 0 0 1 2.7 1.7z`,
  },
  WiFiShip: { line: shipArcs },
  WiFiShipOffline: { line: shipOff },
  WiFiOffline: { line: arcsOff },
  InternetConnectedDark: { line: arcs, color: DARK },
  InternetConnectedLight: { line: arcs, color: LIGHT },
  InternetConnectedRed: { line: arcs, color: RED },
  ShipConnectedDark: { line: shipArcs, color: DARK },
  ShipConnectedLight: { line: shipArcs, color: LIGHT },
  ShipConnectedRed: { line: shipArcs, color: RED },
  WifiDisconnectedDark: { line: arcsOff, color: DARK },
  WifiDisconnectedLight: { line: arcsOff, color: LIGHT },
  WifiDisconnectedRed: { line: arcsOff, color: RED },
};
