/*
 * Defines the side menu as data: two top-level lists and the submenus that the first of them
 * opens. The order in the arrays is the order on the screen, and an entry may carry conditions
 * that decide whether a guest sees it.
 */
import { fleet } from '~/data/fleet';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { EntryConditions } from '../useAvailableEntries';

/** Leads to a page of the app or of the web, or opens a menu of such entries. */
export interface SideMenuEntry extends EntryConditions {
  label: Message;
  link?: string;
  subMenu?: SubMenu;
}

/**
 * The type would allow submenus within submenus, but the panel that shows these entries passes no
 * way to open one, so give them links.
 */
export interface SubMenu {
  title: Message;
  entries: readonly SideMenuEntry[];
}

const ACTIVITIES: SubMenu = {
  title: messages.activities,
  entries: [
    { label: messages.kvtToursTitle, link: '/shorex' },
    { label: messages.spa, link: '/spa' },
    { label: messages.diningAndDrinks, link: '/diningAndDrinks' },
    { label: messages.dailyPlanner, link: '/events' },
  ],
};

const FREE_RESOURCES: SubMenu = {
  title: messages.freeResources,
  entries: [
    { label: messages.websites, link: fleet.freeSitesUrl },
    { label: messages.newsAndMagazines, link: '/news' },
  ],
};

/**
 * An entry without `on` has no condition. The photo gallery appears only if the flag `PHOTOS` is
 * exactly true, so it stays hidden while the flags are not loaded.
 */
export const MAIN_ENTRIES: readonly SideMenuEntry[] = [
  { label: messages.bookActivities, subMenu: ACTIVITIES },
  { label: messages.freeResources, subMenu: FREE_RESOURCES },
  { label: messages.photoGallery, link: '/photos', on: { featureFlag: 'PHOTOS' } },
];

export const SECONDARY_ENTRIES: readonly SideMenuEntry[] = [
  { label: messages.about, link: '/info-about' },
  { label: messages.sendUsFeedback, link: '/feedback', on: { featureFlag: 'FEEDBACK' } },
];
