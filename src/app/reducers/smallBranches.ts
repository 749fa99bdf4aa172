/**
 * The small branches of `app` that belong to no feature, such as the waiting list, errors and scroll targets.
 */
import { createReducer } from '@reduxjs/toolkit';
import {
  addPromptDate,
  applicationResume,
  applicationStart,
  clearScrollToIndex,
  doneWaitingFor,
  locationChanged,
  pageTitleActions,
  pullRefreshAddCallback,
  pullRefreshRemoveCallback,
  setScrollToIndex,
  startWaitingFor,
  updateVersion,
  userRatedAction,
} from '~/core/actions/app';
import { mainContentError } from '~/core/actions/errors';
import { refreshShip } from '~/core/actions/ship';
import { withoutKey } from '~/core/helpers/records';
import type { AppState } from '~/state/types/app';

const noErrors: AppState['errors'] = { mainContentError: false };

export const errors = createReducer(noErrors, builder =>
  builder
    .addCase(applicationStart, () => noErrors)
    .addCase(mainContentError, () => ({ mainContentError: true }))
    .addCase(locationChanged, () => noErrors)
    .addCase(refreshShip, () => noErrors),
);

export const lastVersion = createReducer<AppState['lastVersion']>(null, builder =>
  builder.addCase(updateVersion, (_state, { version }) => version),
);

/** The title of the shown screen. It stays until the next screen sets its own. */
export const pageTitle = createReducer('', builder =>
  builder.addCase(pageTitleActions.setPageTitle, (_state, { payload }) => payload ?? ''),
);

export const pullRefresh = createReducer<AppState['pullRefresh']>({}, builder =>
  builder
    .addCase(pullRefreshAddCallback, (state, { id, callback }) =>
      typeof callback === 'function' ? { ...state, [id]: callback } : state,
    )
    .addCase(pullRefreshRemoveCallback, () => ({})),
);

export const rating = createReducer<AppState['rating']>({ promptDates: [], userRated: false }, builder =>
  builder
    .addCase(userRatedAction, state => ({ ...state, userRated: true }))
    .addCase(addPromptDate, (state, { promptDate }) => ({
      ...state,
      promptDates: [...state.promptDates, promptDate],
    })),
);

export const scrollToIndex = createReducer<AppState['scrollToIndex']>({}, builder =>
  builder
    .addCase(applicationStart, () => ({}))
    .addCase(applicationResume, () => ({}))
    .addCase(clearScrollToIndex, (state, { key }) => withoutKey(state, key))
    .addCase(setScrollToIndex, (state, { key, index }) =>
      key ? { ...state, [key]: Number.isFinite(index) ? Math.max(0, index) : 0 } : state,
    ),
);

/**
 * The names of the running requests. A name may be listed more than once; the first release removes all its
 * entries.
 */
export const waiting = createReducer<AppState['waiting']>([], builder =>
  builder
    .addCase(applicationStart, () => [])
    .addCase(startWaitingFor, (state, { name }) => [...state, name])
    .addCase(doneWaitingFor, (state, { name }) => state.filter(waitingName => waitingName !== name)),
);
