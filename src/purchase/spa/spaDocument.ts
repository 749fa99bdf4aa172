/*
 * Turns the content server's spa document into the part of the state that holds the header and the
 * services. It first checks that the document is complete, then converts categories and their
 * items, resolving each picture through the document's `files`. The check covers the whole
 * document, so a caller gets either a full replacement or undefined, and can keep what it has.
 */
import { asText, entriesOf, resolveFile } from '~/core/helpers/contentRecords';
import { textOf } from '~/core/helpers/shape';
import type { ContentRecord, FileRef } from '~/state/types/content';
import type { SpaService, SpaState, SpaTreatment } from '~/state/types/spa';
import { durationOf } from './fields';

/** The physician's programme is recognised by its title. Its treatments show neither price nor duration. */
const PHYSICIAN_CATEGORY_TITLE = 'Dr. Osric Dravik';
/**
 * Stands in for the category's own id, so routes to the programme do not depend on the id in the
 * document.
 */
const PHYSICIAN_SERVICE_GROUP = 'drdravik';

interface ItemData {
  id?: string;
  treatmentTitle?: string;
  description?: string;
  duration?: string;
  price?: string;
  howToBook?: string;
  treatmentImage?: FileRef;
  treatmentImageAltText?: string;
}

interface CategoryData {
  categoryId?: string;
  categoryTitle?: string;
  order?: number;
  categoryImage?: FileRef;
  categoryImageAltText?: string;
  items?: readonly ItemData[];
}

interface SpaData {
  headerImage?: FileRef;
  headerImageAltText?: string;
  headerDescription?: string;
  categories?: readonly CategoryData[];
}

type Files = ContentRecord['files'];

/**
 * For the programme the keys `duration` and `price` are absent, not just undefined. An item
 * without an id gets an empty one here, by which the caller then filters it out.
 */
const toTreatment = (item: ItemData, files: Files, isProgramme: boolean): SpaTreatment => ({
  id: textOf(item.id) ?? '',
  name: asText(item.treatmentTitle) ?? '',
  description: [asText(item.description) ?? ''],
  ...(!isProgramme && { duration: durationOf(item.duration), price: textOf(item.price) }),
  howToBook: asText(item.howToBook) ?? null,
  treatmentImageUrl: resolveFile(files, item.treatmentImage) ?? null,
  treatmentImageAltText: asText(item.treatmentImageAltText) ?? null,
});

const toService = (category: CategoryData, files: Files): SpaService => {
  // The title has to match exactly. With any other spelling the category counts as an ordinary
  // one, with its own id and with prices.
  const isProgramme = category.categoryTitle === PHYSICIAN_CATEGORY_TITLE;
  return {
    title: asText(category.categoryTitle) ?? '',
    sortOrder: category.order,
    serviceGroup: isProgramme ? PHYSICIAN_SERVICE_GROUP : (textOf(category.categoryId) ?? ''),
    serviceImageUrl: resolveFile(files, category.categoryImage) ?? null,
    serviceImageAltText: asText(category.categoryImageAltText) ?? null,
    treatments: entriesOf(category.items)
      .map(item => toTreatment(item, files, isProgramme))
      .filter(({ id }) => id),
  };
};

/**
 * Lists the category's own picture first, then one entry per item. Entries may be undefined, which
 * the check on completeness allows for.
 */
const picturesOf = ({ categoryImage, items }: CategoryData) => [
  categoryImage,
  ...entriesOf(items).map(({ treatmentImage }) => treatmentImage),
];

/** Converts the content server's spa document into state. Returns undefined for an incomplete document. */
export function readSpaDocument(document: ContentRecord | undefined): Partial<SpaState> | undefined {
  const { data, files } = (document ?? {}) as Partial<ContentRecord<SpaData>>;
  const headerImageUrl = resolveFile(files, data?.headerImage);
  if (!headerImageUrl || !Array.isArray(data?.categories)) return undefined;
  const categories = entriesOf<CategoryData>(data.categories);
  // One picture that is named but has no file rejects the whole document. A category or item that
  // names no picture passes.
  if (categories.flatMap(picturesOf).some(file => file?.ref && !resolveFile(files, file))) return undefined;
  // Categories without an id are left out, because no route could name them. The programme always
  // has one.
  return {
    headerImageUrl,
    headerImageAltText: asText(data.headerImageAltText),
    headerDescription: asText(data.headerDescription),
    services: categories
      .map(category => toService(category, files))
      .filter(({ serviceGroup }) => serviceGroup),
  };
}
