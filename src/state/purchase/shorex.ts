import { WAITING_KEYS } from '~/core/constants/waiting';
import { getAnchorImageUrl } from '~/core/helpers/contentUrls';
import { hashString } from '~/core/helpers/text';
import { app, network } from '../app';
import { createSelector } from '../createSelector';
import { NO_ENTRIES, NO_ITEMS } from '../empty';
import type { RootState } from '../types/root';
import type { ShorexState } from '../types/shorex';
import { isWaitingFor } from '../waiting';

export const appShorex = (state: RootState): Partial<ShorexState> | undefined => app(state)?.shorex;
export const shorexSelectedIndex = (state: RootState) => appShorex(state)?.selectedIndex;
export const shorexTicketData = (state: RootState) => appShorex(state)?.shorexTicket;

/** The booking that is under way, or the one just made. */
export const shorexPendingReservations = (state: RootState) =>
  appShorex(state)?.reservations?.pendingReservation;
export const shorexErrors = (state: RootState) => appShorex(state)?.reservations?.errors;
export const refreshShorexFailure = (state: RootState) => appShorex(state)?.reservations?.refreshError;
export const appWaitingBookShorex = isWaitingFor(WAITING_KEYS.BOOK_SHOREX);

export const shorexImages = (state: RootState): Partial<ShorexState['images']> =>
  appShorex(state)?.images ?? NO_ENTRIES;
export const shorexImagesFallbacks = (state: RootState) => shorexImages(state).fallbacks ?? NO_ITEMS;
export const shorexImagesSources = (state: RootState) => shorexImages(state).sources ?? NO_ENTRIES;

/** The cache size: the most tours that a list shows at once, each with its own picture. */
const TOURS_IN_A_LIST = 100;

/** The URLs of a tour's picture and of its fallback picture. */
export const shorexTourImage = createSelector(
  [
    shorexImagesSources,
    shorexImagesFallbacks,
    (_state: RootState, tourId: string | number) => String(tourId),
    // The URLs depend on which server the app can reach.
    network,
  ],
  (sources, fallbacks, tourId) => ({
    src: getAnchorImageUrl({ src: sources[tourId] }),
    fallbackSource: getAnchorImageUrl({ src: fallbacks[hashString(tourId) % fallbacks.length] }),
  }),
  { memoizeOptions: { maxSize: TOURS_IN_A_LIST } },
);
