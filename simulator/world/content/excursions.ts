import { ALL_TOURS, GENERAL_SUBJECTS } from '../excursions/tours';
import { picture, record } from './records';

/** The pictures of the tours, and the general ones. The scenic drives have none of their own. */
export const excursionContent = [
  ...ALL_TOURS.filter(({ name }) => !name.endsWith('Scenic Drive')).map(({ nbrTour, subject, name }) =>
    record('shorexImage', nbrTour, { image: picture(subject, name) }),
  ),
  ...GENERAL_SUBJECTS.map(subject =>
    record('shorexImage', `general-${subject}`, { fallback: true, image: picture(subject, 'A day ashore') }),
  ),
];
