import { createAction } from '@reduxjs/toolkit';
import type { ContentRecord } from '~/state/types/content';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

export const refreshSpaData = createAction<{ force?: boolean } | undefined>('refreshSpaData');
export const populateSpas = defineAction(ACTION_TYPES.POPULATE_SPAS, (spaData?: ContentRecord) => ({
  spaData,
}));
