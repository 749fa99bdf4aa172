/*
 * Turns the records of a wine search into `Wine` objects, and each reply replaces the whole list.
 */
import { createReducer } from '@reduxjs/toolkit';
import { updateWineList } from '~/core/actions/dining';
import { asText, resolveFile } from '~/core/helpers/contentRecords';
import { isPriceUnclear, priceOf } from '~/core/helpers/priceTexts';
import type { ContentRecord, FileRef } from '~/state/types/content';
import type { Wine } from '~/state/types/dining';

type WineData = Omit<Wine, 'id' | 'name' | 'image'> & { image?: FileRef; imageAltText?: string };

/**
 * An unclear price is kept as text instead of going through `priceOf`, so readers of `price` have
 * to handle both forms. `image` is left out when the file has no path, which lets the screens test
 * `wine.image` alone.
 */
const toWine = ({ id, name, data, files }: ContentRecord<WineData>): Wine => {
  const src = resolveFile(files, data.image);
  return {
    id,
    name: asText(name) ?? '',
    category: asText(data.category),
    description: asText(data.description),
    maxQuantity: data.maxQuantity,
    price: isPriceUnclear(data.price) ? asText(data.price) : priceOf(data.price),
    wineType: asText(data.wineType),
    wineFamily: asText(data.wineFamily),
    wineLocation: asText(data.wineLocation),
    ...(src && { image: { alt: asText(data.imageAltText) ?? '', src } }),
  };
};

export const winelist = createReducer<readonly Wine[]>([], builder =>
  builder.addCase(updateWineList, (_state, { payload }) =>
    (payload as readonly ContentRecord<WineData>[]).map(toWine),
  ),
);
