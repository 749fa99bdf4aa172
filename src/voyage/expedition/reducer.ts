/*
 * Keeps the IAATO documents as one object from document name to file, ready for the list and the
 * opener to search.
 */
import { createReducer } from '@reduxjs/toolkit';
import { iaatoActions } from '~/core/actions/help';
import { asText, entriesOf } from '~/core/helpers/contentRecords';
import type { AppState } from '~/state/types/app';
import type { ContentRecord, FileRef } from '~/state/types/content';

interface DocumentList {
  documents?: readonly { name?: string; pdf?: FileRef }[];
}

/** A document whose file is missing could not be opened, so it is left out. */
const documentsOf = ({ data, files }: ContentRecord) =>
  entriesOf((data as DocumentList).documents).flatMap(({ name, pdf }) => {
    const file = files?.[pdf?.ref ?? ''];
    // The empty array makes flatMap drop the entry, while a kept one becomes a pair for
    // Object.fromEntries.
    return name && file && asText(file.name) && asText(file.path) ? [[name, file] as const] : [];
  });

/**
 * A later document replaces an earlier one of the same name, and each load replaces the whole set.
 */
export const iaato = createReducer<AppState['iaato']>({}, builder =>
  builder.addCase(iaatoActions.fetchIaatoDocsSuccess, (_state, { payload }) =>
    Object.fromEntries(payload.flatMap(documentsOf)),
  ),
);
