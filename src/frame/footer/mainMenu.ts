/*
 * Holds the content of the home V1 footer as plain data: five main entries, four of which open a
 * list of pages. The lists are constant, and conditions on the entries decide later, in
 * `useAvailableEntries`, what a guest sees. Order in a list is order on screen. Labels serve as
 * React keys and identify the open menu, so they must be unique within a list.
 */
import { FLEET_CODE, settings } from '~/settings';
import type { IconKey } from '~/widgets/icons/Icons';
import type { EntryConditions } from '../useAvailableEntries';

/** Leads to a page by its `link`, or opens the menu of its `options`. */
export interface MenuEntry extends EntryConditions {
  /** The same in every fleet. */
  label: string;
  /**
   * Required even with `brandIcon`, although the emblem is then drawn instead.
   */
  icon: IconKey;
  /** Shows the fleet's emblem in place of the icon. */
  brandIcon?: boolean;
  /**
   * Takes precedence over `options` when an entry has both.
   */
  link?: string;
  /**
   * Only one level works: the popover gives its items no `openMenu`, so options nested deeper
   * could not be opened.
   */
  options?: readonly MenuEntry[];
}

const PLAN: readonly MenuEntry[] = [
  { label: 'My Itinerary', icon: 'Itinerary', link: '/itinerary' },
  { label: 'Cruise Map', icon: 'Map', link: '/map', on: { featureFlag: 'CRUISE_MAP' } },
  { label: 'Deck Plans', icon: 'DeckPlans', link: '/deckplans' },
  { label: 'FAQ', icon: 'Faq', link: '/info-faqs' },
];

/**
 * Photo Gallery has a second condition outside fleet VOQ, `UNAUTHENTICATED`. The footer tests
 * expect either one to be enough: a signed-out guest sees the entry without the flag, a signed-in
 * guest needs PHOTOS.
 */
const EXPERIENCES: readonly MenuEntry[] = [
  { label: 'Daily Program', icon: 'HappeningOnBoard', link: '/events' },
  { label: 'Shore Excursions', icon: 'Tours', link: '/shorex' },
  { label: 'Dining & Drinks', icon: 'Dining', link: '/diningAndDrinks' },
  { label: 'Spa & Salon', icon: 'Spa', link: '/spa' },
  {
    label: 'Photo Gallery',
    icon: 'Photo',
    link: '/photos',
    on: { featureFlag: 'PHOTOS', featureState: FLEET_CODE === 'VOQ' ? [] : 'UNAUTHENTICATED' },
  },
  { label: 'Order Now', icon: 'Service', link: '/atYourService', on: { featureFlag: 'ORDERING' } },
  { label: 'About', icon: 'AboutVOQ', link: '/info-about' },
];

/**
 * Chat and Let Us Know depend on flags; with both off, three entries remain.
 */
const CONNECT: readonly MenuEntry[] = [
  { label: 'Internet', icon: 'Internet', link: '/internetplans' },
  { label: 'Chat', icon: 'Chat', link: '/chat', on: { featureFlag: 'CHAT' } },
  { label: 'Let Us Know', icon: 'Feedback', link: '/feedback', on: { featureFlag: 'FEEDBACK' } },
  { label: 'News & Magazines', icon: 'News', link: '/news' },
  { label: 'Websites', icon: 'ComplimentarySites', link: '/complimentary' },
];

/**
 * For Log out, `off` outweighs `on`: the footer tests expect no such entry in a production build
 * even with DEV_TOOLS on. `processEnv` is worked out once at load, and only the exact string
 * `true` counts.
 */
const ACCOUNT: readonly MenuEntry[] = [
  { label: 'My Account', icon: 'User2', link: '/account/profile' },
  { label: 'Wallet', icon: 'Wallet', link: '/account/wallet', on: { featureFlag: 'WALLET' } },
  { label: 'Statement', icon: 'Account', link: '/account/statement' },
  {
    label: 'Online Checkin',
    icon: 'OLCIBarArrival',
    link: '/checkin',
    on: { featureFlag: 'ONLINE_CHECKIN' },
  },
  {
    label: 'Log out',
    icon: 'Close',
    link: '/logout',
    on: {
      environment: 'DEV',
      featureFlag: 'DEV_TOOLS',
      processEnv: settings.ENABLE_DEV_TOOLS === 'true',
    },
    off: { environment: 'PROD' },
  },
];

/**
 * None of these has a condition, so there are always five, matching the five columns of the bar.
 * Adding or removing one means changing that grid. Experiences is third and so gets the wider
 * middle column.
 */
export const MAIN_MENU: readonly MenuEntry[] = [
  { label: 'Home', icon: 'Home', link: '/' },
  { label: 'Plan', icon: 'Itinerary', options: PLAN },
  { label: 'Experiences', icon: 'HappeningOnBoard', brandIcon: true, options: EXPERIENCES },
  { label: 'Connect', icon: 'ComplimentarySites', options: CONNECT },
  { label: 'Account', icon: 'User2', options: ACCOUNT },
];
