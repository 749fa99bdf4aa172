/*
 * Replaces the whole layout with the one built from the latest reply. Each item also carries a
 * status, passed through asText like other texts.
 */
import { createReducer } from '@reduxjs/toolkit';
import { fetchAtYourServiceConfigSuccess } from '~/core/actions/content';
import { asText, lastActiveLayout } from '~/core/helpers/contentRecords';
import type { ContentLayout } from '~/state/types/content';

export const atYourServiceConfig = createReducer<ContentLayout>({}, builder =>
  builder.addCase(fetchAtYourServiceConfigSuccess, (_state, { payload }) =>
    lastActiveLayout(payload, ({ status }) => ({ status: asText(status) })),
  ),
);
