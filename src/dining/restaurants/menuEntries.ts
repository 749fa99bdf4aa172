/*
 * Turns the meals of a restaurant into entries that hold the links and texts a menu list needs.
 * Meals without showMenu are dropped and the rest keep their order.
 */
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Restaurant } from '~/state/types/dining';
import { mealLabel } from '../meals';

/** The menus that a restaurant offers: the ship's own to a guest with a cruise, else the sample menu. */
export const menuEntries = ({ meals = [], name }: Restaurant, hasCruise: boolean) =>
  meals
    .filter(({ showMenu }) => showMenu)
    .map(meal => {
      const mealString = mealLabel(meal);
      // The two alternative texts differ only in the file type, so both are built here from the
      // same name and meal.
      const describe = (fileType: string) =>
        formatMessage(messages.menuAltText, { restaurantName: name, mealString, fileType });
      // An entry is made even when its meal has no menu link, and missingText is there for that
      // case. Only the name and the primary link depend on the cruise; the accessible link is the
      // same for every guest.
      return {
        meal: meal.meal,
        menuName: hasCruise ? meal.menuName : formatMessage(messages.sampleMenu, { mealName: meal.meal }),
        primaryMenuUrl: hasCruise ? meal.menuUrl : meal.sampleMenuUrl,
        buttonAltText: describe('PDF'),
        accessibleMenuUrl: meal.accessibleMenuUrl,
        accessibleLinkText: formatMessage(messages.accessibleMenu, { menuName: meal.menuName }),
        accessibleAltText: describe('DOC'),
        missingText: formatMessage(messages.noMenu, { mealString: mealString.toLowerCase() }),
      };
    });

/**
 * Derived from the function, so a field added above reaches the type by itself.
 */
export type MenuEntry = ReturnType<typeof menuEntries>[number];
