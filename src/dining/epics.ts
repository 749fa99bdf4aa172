import type { AppEpic } from '~/core/epics/types';
import { availabilityEpics } from './availability/epics';
import { fetchDiningAndDrinksEpic } from './catalog/epics';
import { fetchOpeningHours } from './hours/epics';
import { loungeEpics } from './lounges/epics';
import { restaurantEpics } from './restaurants/epics';
import { fetchWineList } from './wine/epics';

export const diningEpics: readonly AppEpic[] = [
  ...restaurantEpics,
  ...availabilityEpics,
  ...loungeEpics,
  fetchDiningAndDrinksEpic,
  fetchOpeningHours,
  fetchWineList,
];
