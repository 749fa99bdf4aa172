/*
 * Finds what to show after something was put in the cart: the priced item itself and up to two
 * further offers. The type of the newest cart line selects an entry of KINDS, which names the list
 * to search and the order in which the three sources are tried. Each source reads the store, drops
 * what the cart already covers and returns finished suggestions with a link.
 */
import { getAnchorImageUrl, getItemImageUrl } from '~/core/helpers/contentUrls';
import { parseIsoUtc } from '~/core/helpers/dates';
import { lookupTable } from '~/data/lookupTable';
import { SPA_IMAGES } from '~/data/screenImages';
import {
  restaurantsHaveFutureAvailabilities,
  restaurantsWithAvailabilities,
} from '~/state/dining/diningAvailability';
import {
  cruiseCartDetails,
  cruiseCartGuestExcursionItems,
  cruiseCartGuestSpaItems,
  cruiseCartItems,
} from '~/state/purchase/cart';
import { shorexTourImage } from '~/state/purchase/shorex';
import { cruiseAllShorex } from '~/state/purchase/shorexTours';
import { spaServices } from '~/state/purchase/spa';
import { shipDate } from '~/state/ship';
import type { PurchaseImage } from '~/state/types/purchase';
import type { RootState } from '~/state/types/root';

interface Suggestion {
  name?: string;
  image: PurchaseImage;
  path: string;
}

/**
 * Takes the first two restaurants that are bookable, have a future availability and are not in the
 * cart. As long as the cart's lines are undefined, none is left out on their account.
 */
const restaurants = (state: RootState): Suggestion[] => {
  const inCart = cruiseCartItems(state)?.flatMap(line =>
    line.type === 'DINING' ? [line.restaurantCode] : [],
  );
  const hasRoom = restaurantsHaveFutureAvailabilities(state);
  return Object.entries(restaurantsWithAvailabilities(state))
    .filter(([key, { bookable }]) => bookable && hasRoom[key] && !inCart?.includes(key))
    .slice(0, 2)
    .map(([key, restaurant]) => ({
      name: restaurant.name,
      image: { src: getItemImageUrl(restaurant, 'food') },
      path: `/dining/${encodeURIComponent(key)}`,
    }));
};

/** Of excursions and treatments the third and the fourth are suggested, not the first two. */
const thirdAndFourth = <Item>(items: readonly Item[]) => items.slice(2, 4);

const excursions = (state: RootState): Suggestion[] => {
  // Whole days are taken, not single tours: an excursion in the cart on 5 May rules out every
  // other tour that departs on that day.
  const takenDays = cruiseCartGuestExcursionItems(state)?.map(item =>
    parseIsoUtc(item.serviceDate ?? '').toISODate(),
  );
  // The store keeps the tours of the last voyage when the next one is on the same ship.
  const today = shipDate(state);
  const tours = Object.values(cruiseAllShorex(state))
    .flatMap(day => Object.values(day))
    .filter(
      ({ departure: { okToBook, dateDprt } }) =>
        okToBook && !(today && dateDprt < today) && !takenDays?.includes(dateDprt.toISODate()),
    );
  // With two fitting tours or fewer this is empty and lastAddition moves on to its next source;
  // three tours give one suggestion, four or more give two.
  return thirdAndFourth(tours).map(({ nameExcursion, nbrTour, departure }) => ({
    name: nameExcursion,
    image: shorexTourImage(state, nbrTour),
    path: `/shorex/${departure.idTourDprt}`,
  }));
};

const treatments = (state: RootState): Suggestion[] => {
  // Ids are compared as strings on both sides, so 12 and '12' count as the same treatment.
  const inCart = cruiseCartGuestSpaItems(state)?.map(({ treatmentId }) => String(treatmentId));
  // Each treatment takes its serviceGroup along when the groups are flattened, since the link and
  // the fallback picture below need it.
  const others = (spaServices(state) ?? [])
    .flatMap(({ serviceGroup, treatments }) => treatments.map(treatment => ({ ...treatment, serviceGroup })))
    .filter(({ id }) => !inCart?.includes(String(id)));
  return thirdAndFourth(others).map(({ id, name, serviceGroup, treatmentImageUrl }) => ({
    name,
    image: {
      src: getAnchorImageUrl({ src: treatmentImageUrl ?? undefined }),
      fallbackSource: SPA_IMAGES[serviceGroup],
    },
    path: `/spa/${encodeURIComponent(serviceGroup)}/${encodeURIComponent(id)}`,
  }));
};

/** For each type of cart line: the list that holds its priced item, and the sources of suggestions in order. */
const KINDS = lookupTable({
  DINING: { list: 'guestDiningItems', sources: [restaurants, excursions, treatments] },
  EXCURSION: { list: 'guestExcursionItems', sources: [excursions, treatments, restaurants] },
  SPA: { list: 'guestSpaItems', sources: [treatments, excursions, restaurants] },
} as const);

/** The item that was added last, and at most two things that the guest might enjoy too. */
export function lastAddition(state: RootState) {
  const line = cruiseCartItems(state)?.at(-1);
  // An empty cart has no last line; the lookup with '' then finds no kind, and the result is an
  // undefined item with no suggestions.
  const kind = KINDS[line?.type ?? ''];
  // The first source that finds something supplies all suggestions; sources are not mixed. The
  // item comes from the priced details, so it can be undefined until the read after the addition
  // has arrived.
  return {
    item: kind && cruiseCartDetails(state)?.[kind.list]?.find(({ cartItemId }) => cartItemId === line?.id),
    suggestions: kind?.sources.map(source => source(state)).find(found => found.length > 0) ?? [],
  };
}
