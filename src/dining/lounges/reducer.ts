/*
 * Keeps three maps that the screens look up by lounge id: the content of the lounges, their places
 * on the ship, and the names of the ships that have them. The first two are rebuilt from each
 * reply, while the third gains one lounge at a time.
 */
import { createReducer } from '@reduxjs/toolkit';
import { cruiseLoungesActions, loungesActions, shipsForLoungeActions } from '~/core/actions/lounges';
import { asText, entriesOf, resolveFile } from '~/core/helpers/contentRecords';
import { getPathSegmentAfter } from '~/core/helpers/paths';
import type { AppState } from '~/state/types/app';
import type { ContentRecord, FileRef } from '~/state/types/content';
import type { CruiseState } from '~/state/types/cruise';
import type { Lounge } from '~/state/types/dining';
import { shipNamesOf } from '../content';

/**
 * The fields as the content delivers them, each of them optional. The flag showLocation is not
 * copied by toLounge; it is read from the lounge records that a ship's record refers to.
 */
interface LoungeData {
  description?: string;
  showLocation?: boolean;
  image?: FileRef;
  imageAltText?: string;
  logo?: FileRef;
  logoAltText?: string;
  menus?: readonly { menu?: FileRef; accessibleMenu?: FileRef; menuName?: string }[];
}

/**
 * The ship's record holds the locations and points to each lounge by path. The lounge records
 * themselves lie in its references under the same path.
 */
type LocationRecord = ContentRecord<{
  lounges?: readonly { location?: string; lounge?: { pathRef?: string } }[];
}>;

const toLounge = ({ id, name, data, files }: ContentRecord<LoungeData>): Lounge => ({
  id,
  name: asText(name),
  description: asText(data.description),
  logo: { alt: asText(data.logoAltText), src: resolveFile(files, data.logo) },
  image: { alt: asText(data.imageAltText), src: resolveFile(files, data.image) },
  menus: entriesOf(data.menus).map(({ menu, menuName, accessibleMenu }) => ({
    menu: resolveFile(files, menu),
    menuName: asText(menuName),
    accessibleMenu: resolveFile(files, accessibleMenu),
  })),
});

/** The fleet's lounges by id. */
export const lounges = createReducer<AppState['lounges']>({}, builder =>
  builder.addCase(loungesActions.fetchLoungesActionSuccess, (_state, { payload }) =>
    Object.fromEntries(
      (payload as readonly ContentRecord<LoungeData>[]).map(record => [record.id, toLounge(record)]),
    ),
  ),
);

/** Where the lounges lie on the guest's ship. */
export const cruiseLounges = createReducer<CruiseState['lounges']>({}, builder =>
  builder.addCase(cruiseLoungesActions.populateLoungesAction, (_state, { payload }) => {
    // An empty search reply arrives here as undefined and leaves an empty map.
    const ship = payload as LocationRecord | undefined;
    // The path serves twice: whole, to find the lounge's record in the references, and by its
    // segment after "lounges", as the key of the map. An entry that lacks either returns an empty
    // array, which flatMap removes.
    const entries = entriesOf(ship?.data.lounges).flatMap(({ location, lounge }) => {
      const path = asText(lounge?.pathRef) ?? '';
      const key = getPathSegmentAfter(path, 'lounges');
      const record = ship?.references?.[path] as ContentRecord<LoungeData | undefined> | undefined;
      if (!key || !record) return [];
      return [
        [
          key,
          { name: asText(record.name), showLocation: record.data?.showLocation, location: asText(location) },
        ],
      ];
    });
    // If two entries name the same lounge, the later one wins.
    return Object.fromEntries(entries);
  }),
);

/**
 * A list of ships is stored under its lounge and leaves the other lounges as they are. Data that
 * is not an array empties the whole map, not just the entry of the lounge asked for.
 */
export const shipsForLounge = createReducer<CruiseState['shipsForLounge']>({}, builder =>
  builder.addCase(
    shipsForLoungeActions.populateShipsForLoungeAction,
    (state, { payload: { lounge, data } }) =>
      Array.isArray(data) ? { ...state, [lounge]: shipNamesOf(data) } : {},
  ),
);
