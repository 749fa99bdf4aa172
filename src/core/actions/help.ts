import { createAction } from '@reduxjs/toolkit';
import type { ContentRecord } from '~/state/types/content';

export const faqActions = {
  fetchFaq: createAction<{ force: boolean }>('faq/fetchFaq'),
  fetchFaqSuccess: createAction<readonly ContentRecord[] | undefined>('faq/fetchFaqSuccess'),
};

/** The "life on board" content as editors write it. Any part of it may lack its id. */
export interface LifeOnboardContent {
  id?: string;
  title?: string;
  sections?: readonly {
    id?: string;
    title?: string;
    topics?: readonly { id?: string; title?: string; description?: string }[];
  }[];
}

export const lifeOnboardActions = {
  refreshLifeOnboard: createAction<{ force: boolean }>('lifeOnboard/refresh'),
  refreshLifeOnboardSuccess: createAction<readonly LifeOnboardContent[]>(
    'lifeOnboard/refreshLifeOnboardSuccess',
  ),
};

/** The regulatory documents of expedition voyages. */
export const iaatoActions = {
  fetchIaatoDocs: createAction<{ force: boolean } | undefined>('iaato/fetchIaatoDocs'),
  fetchIaatoDocsSuccess: createAction<readonly ContentRecord[]>('iaato/fetchIaatoDocsSuccess'),
};
