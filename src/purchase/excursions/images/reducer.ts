import { createReducer } from '@reduxjs/toolkit';
import { shorexImagesActions } from '~/core/actions/shorex';
import { resolveFile } from '~/core/helpers/contentRecords';
import type { ContentRecord, FileRef } from '~/state/types/content';
import type { ShorexState } from '~/state/types/shorex';

/** The name and the picture's path of each record that has a picture. */
const picturesOf = (records: readonly ContentRecord[]) =>
  (records as readonly ContentRecord<{ image?: FileRef }>[]).flatMap(({ name, data, files }) => {
    const path = resolveFile(files, data.image);
    return path ? [{ name, path }] : [];
  });

export const images = createReducer<ShorexState['images']>({ fallbacks: [], sources: {} }, builder =>
  builder
    .addCase(shorexImagesActions.fetchShorexImageUrlsSuccess, (state, { payload }) => ({
      ...state,
      sources: {
        ...state.sources,
        ...Object.fromEntries(picturesOf(payload).map(({ name, path }) => [name, path])),
      },
    }))
    // The stored fallbacks stay until a new first page replaces them, so that a failed search loses nothing.
    .addCase(shorexImagesActions.fetchFallbackShorexImageUrlsSuccess, (state, { payload }) => ({
      ...state,
      fallbacks: [
        ...(payload.isFirstPage ? [] : state.fallbacks),
        ...picturesOf(payload.results).map(({ path }) => path),
      ],
    })),
);
