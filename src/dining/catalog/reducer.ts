import { createReducer } from '@reduxjs/toolkit';
import { diningAndDrinksActions } from '~/core/actions/dining';
import { asText, lastActiveLayout } from '~/core/helpers/contentRecords';
import type { ContentLayout } from '~/state/types/content';

/** The layout of the "Dining and Drinks" page. A tile's `id` is the key of its restaurant. */
export const diningAndDrinks = createReducer<ContentLayout>({}, builder =>
  builder.addCase(diningAndDrinksActions.fetchDiningAndDrinksSuccess, (_state, { payload }) =>
    lastActiveLayout(payload, ({ id, status }) => ({ id: asText(id) ?? '', status: asText(status) })),
  ),
);
