import { createAction } from '@reduxjs/toolkit';
import type { ContentRecord } from '~/state/types/content';
import type { OfferedSpaCategory, OfferedSpaTreatment, SpaAvailability } from '~/state/types/spa';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

export const refreshSpaData = createAction<{ force?: boolean } | undefined>('refreshSpaData');
export const populateSpas = defineAction(ACTION_TYPES.POPULATE_SPAS, (spaData?: ContentRecord) => ({
  spaData,
}));

/** The dates are written as yyyyMMdd. */
interface SlotSearch {
  treatmentId: string;
  shipCodeSF: string;
  startDate: string;
  endDate: string;
}

/** What the spa of the booked ship offers before sailing. */
export const spaActions = {
  getPreCruiseSpaCategories: createAction('cruise/spa/getPreCruiseSpaCategories'),
  getPreCruiseSpaCategoriesSuccess: createAction<readonly OfferedSpaCategory[]>(
    'cruise/spa/getPreCruiseSpaCategoriesSuccess',
  ),
  getPreCruiseSpaCategoriesFailure: createAction('cruise/spa/getPreCruiseSpaCategoriesFailure'),

  /** The payload names the category. */
  getPreCruiseSpaTreatments: createAction<string>('cruise/spa/getPreCruiseSpaTreatments'),
  getPreCruiseSpaTreatmentsSuccess: createAction(
    'cruise/spa/getPreCruiseSpaTreatmentsSuccess',
    (treatments: readonly OfferedSpaTreatment[], serviceGroup: string) => ({
      payload: treatments,
      meta: serviceGroup,
    }),
  ),
  /** A failed availability request ends with this action too. */
  getPreCruiseSpaTreatmentsFailure: createAction('cruise/spa/getPreCruiseSpaTreatmentsFailure'),

  getPreCruiseSpaTreatmentAvailability: createAction<SlotSearch & { force?: boolean }>(
    'cruise/spa/getTreatmentAvailability',
  ),
  /** Reads slots again that are on the screen, with their prices. */
  rereadTreatmentAvailability: createAction<SlotSearch>('cruise/spa/rereadTreatmentAvailability'),
  getPreCruiseSpaTreatmentAvailabilitySuccess: createAction<readonly SpaAvailability[]>(
    'cruise/spa/getPreCruiseSpaTreatmentAvailabilitySuccess',
  ),
  /** Also aborts the availability requests that are still running. */
  clearTreatmentAvailability: createAction('cruise/spa/clearTreatmentAvailability'),
};
