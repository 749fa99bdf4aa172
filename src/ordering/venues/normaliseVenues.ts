import { asText, entriesOf, resolveFile } from '~/core/helpers/contentRecords';
import { isPriceUnclear, priceOf } from '~/core/helpers/priceTexts';
import type { ContentRecord, FileRef } from '~/state/types/content';
import type { MenuItem, OrderingState, OrderingVenue, VenueMenu } from '~/state/types/ordering';

interface ItemData extends Omit<MenuItem, 'image'> {
  image?: FileRef;
  imageAltText?: string;
}

type VenueRecord = ContentRecord<{
  description?: string;
  logo?: FileRef;
  logoalt?: string;
  menus?: readonly (Omit<VenueMenu, 'items'> & { items?: readonly ItemData[] })[];
}>;

/** Checks the name, and drops an `active` that an editor has set: only the toggles switch something on. */
const cleanEntry = <Entry extends { name?: string; active?: boolean }>({
  active: _active,
  ...entry
}: Entry) => ({
  ...entry,
  name: asText(entry.name),
});

/** An entry whose price is unclear would be ordered for nothing, so it is not on offer. */
const pricedEntries = <Entry extends { price?: unknown }>(entries: readonly Entry[] | undefined) =>
  entriesOf(entries).filter(({ price }) => !isPriceUnclear(price));

const toVenue = ({ id, name, data, files }: VenueRecord, generateId: () => string): OrderingVenue => {
  const toItem = (item: ItemData): MenuItem => ({
    ...cleanEntry(item),
    id: String(item.id || generateId()),
    description: asText(item.description),
    image: { alt: asText(item.imageAltText), src: resolveFile(files, item.image) },
    price: priceOf(item.price) ?? 0,
    addOnCategory: entriesOf(item.addOnCategory).map(category => ({
      ...cleanEntry(category),
      addons: pricedEntries(category.addons).map(addOn => ({
        ...cleanEntry(addOn),
        price: priceOf(addOn.price) ?? 0,
      })),
    })),
  });
  return {
    id,
    name: asText(name),
    description: asText(data.description),
    logo: { alt: asText(data.logoalt), src: resolveFile(files, data.logo) },
    menus: entriesOf(data.menus).map(menu => ({
      ...cleanEntry(menu),
      id: menu.id || generateId(),
      items: pricedEntries(menu.items).map(toItem),
    })),
  };
};

/** The venues of a content search, by id. `generateId` names the menus and items that have no id. */
export const normaliseVenues = (
  records: readonly ContentRecord[],
  generateId: () => string,
): OrderingState['venues'] =>
  Object.fromEntries(
    records.filter(({ id }) => id).map(record => [record.id, toVenue(record as VenueRecord, generateId)]),
  );
