/** Keys of a restaurant's pictures. */
export const RESTAURANT_IMAGE_FOOD = 'food';
export const RESTAURANT_IMAGE_LOGO = 'logo';
export const RESTAURANT_IMAGE_VENUE = 'venue';
