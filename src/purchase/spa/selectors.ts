/*
 * Answers what the spa screens ask about booking and loading, from the spa state and the waiting
 * list, where loads are listed under their action type.
 */
import { spaActions } from '~/core/actions/spa';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { userIsInPreBookingWindow } from '~/state/purchase/purchaseWindows';
import { spa, spaIsBookable } from '~/state/purchase/spa';
import type { RootState } from '~/state/types/root';
import { appWaitingV2, isWaitingFor } from '~/state/waiting';

export const isBookingOffered = (state: RootState) =>
  Boolean(spaIsBookable(state)) && userIsInPreBookingWindow(state);

/**
 * Covers both ways to load the catalog: the content server's key and the action type of the API
 * load.
 */
export const isLoadingCatalog = (state: RootState) =>
  Boolean(appWaitingV2(state, [WAITING_KEYS.SPA_DATA_LOAD, spaActions.getPreCruiseSpaCategories.type]));

export const haveTreatmentsFailed = (state: RootState) => Boolean(spa(state)?.hasLoadFailed);

export const isLoadingTreatments = isWaitingFor(spaActions.getPreCruiseSpaTreatments.type);
export const isLoadingAvailability = isWaitingFor(spaActions.getPreCruiseSpaTreatmentAvailability.type);
