import { createReducer } from '@reduxjs/toolkit';
import { updateWineList } from '~/core/actions/dining';
import { resolveFile } from '~/core/helpers/contentRecords';
import type { ContentRecord, FileRef } from '~/state/types/content';
import type { Wine } from '~/state/types/dining';

type WineData = Omit<Wine, 'id' | 'name' | 'image'> & { image?: FileRef; imageAltText?: string };

const toWine = ({ id, name, data, files }: ContentRecord<WineData>): Wine => {
  const src = resolveFile(files, data.image);
  return {
    id,
    name,
    category: data.category,
    description: data.description,
    maxQuantity: data.maxQuantity,
    price: data.price,
    wineType: data.wineType,
    wineFamily: data.wineFamily,
    wineLocation: data.wineLocation,
    ...(src && { image: { alt: data.imageAltText ?? '', src } }),
  };
};

export const winelist = createReducer<readonly Wine[]>([], builder =>
  builder.addCase(updateWineList, (_state, { payload }) =>
    (payload as readonly ContentRecord<WineData>[]).map(toWine),
  ),
);
