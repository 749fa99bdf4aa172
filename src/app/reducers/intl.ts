/*
 * Holds the locale and its messages, replaced together so that they cannot drift apart.
 */
import { createReducer } from '@reduxjs/toolkit';
import { setLocale } from '~/core/actions/app';
import type { IntlState } from '~/state/types/root';

export const intl = createReducer<IntlState>({}, builder =>
  builder.addCase(setLocale, (_state, { payload: { locale, messages } }) => ({ locale, messages })),
);
