/*
 * Turns the spa's categories into a single content record when the module loads. Categories
 * without `isInContent` drop out before the numbering, so `order` runs from 1 without gaps. The
 * id, minutes and price of a treatment are converted to text on the way.
 */
import { SPA_CATEGORIES } from '../spa';
import { picture, record } from './records';

export const spaContent = record('spa', 'spa', {
  headerImage: picture('spa', 'The spa'),
  headerImageAltText: 'A treatment room with a view of the sea',
  headerDescription: 'Quiet rooms, warm stones and the sea outside the window.',
  categories: SPA_CATEGORIES.filter(({ isInContent }) => isInContent).map(
    ({ key, title, treatments }, index) => ({
      categoryId: key,
      categoryTitle: title,
      order: index + 1,
      categoryImage: picture('spa', title),
      categoryImageAltText: title,
      items: treatments.map(({ id, name, description, minutes, price }) => ({
        id: String(id),
        treatmentTitle: name,
        description,
        duration: String(minutes),
        price: String(price),
        howToBook: 'Call the spa from your stateroom, or visit its desk on Deck 9 between 8 am and 9 pm.',
        treatmentImage: picture('spa', name),
        treatmentImageAltText: name,
      })),
    }),
  ),
});
