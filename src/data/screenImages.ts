import { imagesIn } from './images';

/** The addresses of the pictures that only later screens show. */
const pictures: Record<string, string> = import.meta.glob(
  ['~fleet/{loyalty,ships,tickets,wallet}/*.svg', './images/shared/{days,sections,spa,stores,tours}/*.svg'],
  { eager: true, import: 'default', query: '?url&no-inline' },
);

export const LOYALTY_TIER_IMAGES = imagesIn('loyalty', pictures);
/** By ship code; the fleet whose dress codes name ships adds a badge for each (`CW_badge`). */
export const SHIP_PHOTOS = imagesIn('ships', pictures);
export const TICKET_BACKGROUNDS = imagesIn('tickets', pictures);
export const WALLET_PASS_IMAGES = imagesIn('wallet', pictures);

/** By the page key of a feature that a guest cannot use yet. */
export const SECTION_IMAGES = imagesIn('sections', pictures);
/** A port day, a sea day, a day ashore on a land tour, an event. */
export const DAY_IMAGES = imagesIn('days', pictures);
/** `fallback` lies behind every picture of a tour. */
export const TOUR_IMAGES = imagesIn('tours', pictures);
export const STORE_BADGES = imagesIn('stores', pictures);
/** By the key of a spa service group, `header`, and the wellness programme's `servicesMenu`. */
export const SPA_IMAGES = imagesIn('spa', pictures);
