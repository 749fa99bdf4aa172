/**
 * Builds the dining paths, encoding restaurant keys: "a/b" becomes /dining/a%2Fb.
 */
export const DINING_AND_DRINKS_PATH = '/diningAndDrinks';

export const restaurantPath = (restaurantKey: string) =>
  `/dining/${encodeURIComponent(restaurantKey)}` as const;
