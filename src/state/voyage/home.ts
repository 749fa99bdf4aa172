import { CRUISE_STATUS } from '~/core/constants/states';
import { app, appHomepage, appHomepageConfig, appPageCollection, isFeatureOn } from '../app';
import { createSelector } from '../createSelector';
import { NO_ENTRIES, NO_ITEMS } from '../empty';
import { appCruiseStatus } from '../featureState';
import { routeParam, type ScreenRoute } from '../router';
import { shipDate } from '../ship';
import type { HomeLayout, HomeTile, LayoutSection } from '../types/content';
import type { CrewContribution } from '../types/home';
import type { RootState } from '../types/root';

export const appHomeConfig = (state: RootState) => appHomepage(state)?.config;

/** Whether home V2, with its own header and menus, is active. */
export const isHomePageV2 = (state: RootState) =>
  isFeatureOn('HOME_PAGE_V2')(state) && appCruiseStatus(state) === CRUISE_STATUS.ON_CRUISE;

/** The date part of an ISO string. */
const dayOf = (text: string | undefined) => text?.slice(0, 'yyyy-MM-dd'.length);

/** The tiles that editors have scheduled for the ship's date, or all tiles while that date is unknown. */
export const appHomeTiles = createSelector(
  [(state: RootState) => app(state)?.homeTiles, shipDate],
  (tiles, shipDay): readonly HomeTile[] | null => {
    const today = shipDay?.toISODate();
    if (!tiles || !today) return tiles ?? null;
    return tiles.filter(
      ({ data }) => (dayOf(data.startdate) || today) <= today && today <= (dayOf(data.enddate) || today),
    );
  },
);

/** Puts the tiles of a section's categories before its own items. Sections that stay empty are dropped. */
const fillSections = (
  sections: readonly LayoutSection[] = NO_ITEMS,
  tiles: readonly HomeTile[] | null,
): readonly LayoutSection[] =>
  sections
    .map(section => {
      const matching = (tiles ?? NO_ITEMS).filter(({ data }) =>
        [data.category ?? []].flat().some(category => section.category?.includes(category)),
      );
      return { ...section, items: [...matching.map(({ item }) => item), ...(section.items ?? NO_ITEMS)] };
    })
    .filter(({ items }) => items.length > 0);

/** The home screen's layout for the present phase; on the voyage it is filled with the tiles of the day. */
export const appHomepageContent = createSelector(
  [appHomepageConfig, appCruiseStatus, appHomeTiles],
  (layouts, phase, tiles): HomeLayout => {
    const layout = layouts?.[phase];
    if (!layout || phase !== CRUISE_STATUS.ON_CRUISE) return layout ?? NO_ENTRIES;
    return { ...layout, content: fillSections(layout.content, tiles) };
  },
);

/** The sections of home V2, filled with the tiles of the day. */
export const appHomeTilesContent = createSelector(
  [appHomeConfig, appCruiseStatus, appHomeTiles],
  (layouts, phase, tiles): readonly LayoutSection[] => {
    const sections = layouts?.[phase]?.content ?? NO_ITEMS;
    return phase === CRUISE_STATUS.ON_CRUISE ? fillSections(sections, tiles) : sections;
  },
);

export const homeCrewAppreciation = (state: RootState) => appHomepage(state)?.crewAppreciation;

/** The suggested crew appreciation for the current cruise phase. */
export const crewAppreciationContribution = (state: RootState): CrewContribution | undefined => {
  const contributions = homeCrewAppreciation(state);
  return contributions?.[appCruiseStatus(state)] ?? contributions?.DEFAULT;
};

/** The content page that the open screen names. */
export const anchorPage = (state: RootState, route?: ScreenRoute) =>
  appPageCollection(state)?.[routeParam('id')(state, route) ?? ''];

export const appDisplayUpdateAlert = (state: RootState) => app(state)?.modals?.appUpdate?.displayAlert;

/** The state of the credit card offer: the application and its pending redirect. */
export const barclaysApplication = (state: RootState) => app(state)?.barclays?.application;
export const barclaysReroute = (state: RootState) => app(state)?.barclays?.reroute;
