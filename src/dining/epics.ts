/*
 * Gathers the epics of the dining topics into one flat list for registration.
 */
import type { AppEpic } from '~/core/epics/types';
import { availabilityEpics } from './availability/epics';
import { fetchDiningAndDrinksEpic } from './catalog/epics';
import { fetchOpeningHours } from './hours/epics';
import { loungeEpics } from './lounges/epics';
import { reservationEpics } from './reservation/epics';
import { restaurantEpics } from './restaurants/epics';
import { fetchWineList } from './wine/epics';

/**
 * Topics with several epics export a list that is spread here, while single epics are named
 * directly.
 */
export const diningEpics: readonly AppEpic[] = [
  ...restaurantEpics,
  ...availabilityEpics,
  ...reservationEpics,
  ...loungeEpics,
  fetchDiningAndDrinksEpic,
  fetchOpeningHours,
  fetchWineList,
];
