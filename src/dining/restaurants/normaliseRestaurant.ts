/*
 * Turns a raw content record into the `Restaurant` that the state holds. The meals go through
 * three steps whose order matters: one list from either shape, cleaned fields with lower-case
 * names, then the sample menu, whose owner is found by those lower-case names. Missing data, a
 * meal without a name or a file reference that leads nowhere throws, so a caller that reads many
 * records has to catch for each of them.
 */
import { asText, resolveFile } from '~/core/helpers/contentRecords';
import { isPriceUnclear, priceOf } from '~/core/helpers/priceTexts';
import { isRecord } from '~/core/helpers/records';
import type { ContentRecord, FileRef } from '~/state/types/content';
import type { Meal, Restaurant } from '~/state/types/dining';
import { asNumber } from '../content';
import { RESTAURANT_IMAGE_FOOD, RESTAURANT_IMAGE_LOGO, RESTAURANT_IMAGE_VENUE } from './imageKeys';

const MEAL_NAMES = ['breakfast', 'lunch', 'dinner'] as const;

type MealsByName = Partial<Record<(typeof MEAL_NAMES)[number], Omit<Meal, 'meal'>>>;

interface RestaurantData extends Omit<Restaurant, 'meals'> {
  meals?: readonly Meal[] | MealsByName;
  order?: number;
  sampleMenu?: FileRef;
  logo?: FileRef;
  food?: FileRef;
  venue?: FileRef;
}

const mealList = (meals: RestaurantData['meals']): readonly Meal[] => {
  if (Array.isArray(meals)) return meals;
  const byName = (meals ?? {}) as MealsByName;
  // The order of `MEAL_NAMES` decides the order of the list, and other keys are dropped: `{
  // dinner, brunch, lunch }` gives lunch, then dinner. `meal` comes after the spread so that the
  // key names the meal, whatever the value holds.
  return MEAL_NAMES.flatMap(meal => (byName[meal] ? [{ ...byName[meal], meal }] : []));
};

/** Editors write meals as a list or as an object keyed by meal. A meal without a name throws. */
const normaliseMeals = (meals: RestaurantData['meals']): readonly Meal[] =>
  mealList(meals).map(meal => ({
    ...meal,
    meal: meal.meal.toLowerCase(),
    title: asText(meal.title),
    menuName: asText(meal.menuName),
    pricing: priceOf(meal.pricing),
    // Several prices, such as "$59 / $79 with wine", are no fixed price, and not free either.
    isFixedPrice: meal.isFixedPrice && !isPriceUnclear(meal.pricing),
  }));

/** The sample menu belongs to dinner, or to lunch where no dinner is shown. */
const withSampleMenu = (meals: readonly Meal[], sampleMenuUrl: string | null) => {
  // The names compare exactly, which works because `normaliseMeals` has put them in lower case.
  const shown = (name: string) => meals.find(({ meal, showMeal }) => meal === name && showMeal);
  const owner = shown('dinner') ?? shown('lunch');
  // The owner is compared by identity, so of two shown dinners only the first gets the link.
  // Without an owner the meals stay as they are.
  return meals.map(meal => (meal === owner && sampleMenuUrl ? { ...meal, sampleMenuUrl } : meal));
};

/** The restaurant as screens read it. It throws for a record that cannot be read. */
export const normaliseRestaurant = (
  restaurantKey: string | undefined,
  record: ContentRecord | undefined,
  location?: unknown,
): Restaurant => {
  if (!restaurantKey || !isRecord(record?.data)) throw new TypeError('The entry names no restaurant');
  const { name, data, files } = record as ContentRecord<RestaurantData>;
  const pathOf = (file: FileRef | undefined) => {
    const path = asText(resolveFile(files, file));
    // A file that the data does not name gives null, but a `ref` without a path fails the whole
    // restaurant.
    if (file?.ref && !path) throw new TypeError(`The file ${file.ref} is missing`);
    return path ?? null;
  };
  // Anything but an array counts as no codes, so `includes` below also works for a record without
  // them.
  const codes = Array.isArray(data.additionalLocationCodes) ? data.additionalLocationCodes : [];
  return {
    restaurantKey,
    name: asText(name),
    cuisine: asText(data.cuisine),
    shortDescription: asText(data.shortDescription),
    longDescription: asText(data.longDescription),
    location: asText(location),
    showLocation: data.showLocation,
    bookable: data.bookable,
    hidePrecruise: data.hidePrecruise,
    hasMenus: data.hasMenus,
    sortOrder: asNumber(data.order),
    additionalLocationCodes: codes,
    secondaryFlowId: data.secondaryFlowId,
    silverwhereId: data.silverwhereId,
    isDiningRoom: restaurantKey === 'MAIN' || codes.includes('UPPER'),
    images: {
      [RESTAURANT_IMAGE_LOGO]: pathOf(data.logo),
      [RESTAURANT_IMAGE_FOOD]: pathOf(data.food),
      [RESTAURANT_IMAGE_VENUE]: pathOf(data.venue),
    },
    meals: withSampleMenu(normaliseMeals(data.meals), pathOf(data.sampleMenu)),
  };
};
