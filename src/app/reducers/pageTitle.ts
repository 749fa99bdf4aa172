import { createReducer } from '@reduxjs/toolkit';
import { pageTitleActions } from '~/core/actions/app';

/** The title of the shown screen. It stays until the next screen sets its own. */
export const pageTitle = createReducer('', builder =>
  builder.addCase(pageTitleActions.setPageTitle, (_state, { payload }) => payload ?? ''),
);
