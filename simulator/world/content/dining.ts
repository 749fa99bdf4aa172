/*
 * Builds the content records for eating and drinking, from single restaurants and lounges to the
 * pages and menus that list them. The records of the restaurants and lounges depend on no ship, so
 * they are made once, when the module loads, and `diningContent` adds what differs per ship. The
 * location and menu records do not copy a restaurant but link to that same record through
 * `linkTo`. `LOUNGES` and `foodPicture` also serve the opening hours and the ordering venues.
 */
import { type DemoRestaurant, isBookable, RESTAURANTS } from '../restaurants';
import { type ContentRecord, linkTo, paper, picture, record } from './records';
import { wineContent } from './wines';

/**
 * 'dinner' becomes 'Dinner'. An empty word stays empty, since `charAt(0)` then gives ''.
 */
const capitalised = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** The word in a picture's title chooses the dish that is drawn. */
const SIGNATURE_DISHES: Readonly<Record<string, string>> = {
  main: 'salmon',
  coppergrill: 'steak',
  trattoriavelmo: 'pasta',
  gingerheron: 'sushi',
  ninthsalt: 'scallops',
  fornobrezza: 'pizza',
  gullandgriddle: 'burger',
};

/**
 * A restaurant with no signature dish gets a café picture that carries its name: `gingerheron`
 * gives a dish titled 'sushi', an id outside the table gives '<name> food'.
 */
export const foodPicture = ({ id, name }: DemoRestaurant) =>
  SIGNATURE_DISHES[id] ? picture('dish', SIGNATURE_DISHES[id]) : picture('cafe', `${name} food`);

/**
 * `index` is the position in `RESTAURANTS`, so reordering that list changes the `order` of the
 * records. The first restaurant gets 1.
 */
const restaurantRecord = (restaurant: DemoRestaurant, index: number) => {
  const { id, name, cuisine, teaser, story, code, flowId, hidePrecruise = false, meals } = restaurant;
  // A meal counts as fixed price when a price is given at all, even 0. Without one, `pricing` is 0
  // too, so `isFixedPrice` is what tells a free meal from one without a price.
  const data = {
    additionalLocationCodes: [code],
    bookable: isBookable(restaurant),
    cuisine,
    hasMenus: true,
    hidePrecruise,
    shortDescription: teaser,
    longDescription: `<p>${story}</p>`,
    meals: meals.map(({ meal, price, hidePrice = false }) => ({
      meal,
      // The schedule shows a table under its meal's title.
      title: name,
      menuName: `${capitalised(meal)} Menu`,
      showMeal: true,
      showMenu: true,
      isFixedPrice: price !== undefined,
      hidePrice,
      pricing: price ?? 0,
    })),
    order: index + 1,
    sampleMenu: paper(`${name} sample menu`),
    secondaryFlowId: flowId,
    silverwhereId: `SW${flowId}`,
    showLocation: true,
    logo: picture('logo', name),
    food: foodPicture(restaurant),
    venue: picture(cuisine === 'Café' ? 'cafe' : 'diningRoom', name),
  };
  return record('dining', id, data, { name, order: index + 1 });
};

/**
 * The ids end up in record ids and in links, here and in the opening hours.
 */
export const LOUNGES = [
  {
    id: 'tidewaterfern',
    name: 'Tidewater Fern',
    text: 'Classic cocktails among the ferns, and a jazz trio from dusk until late.',
    deck: 3,
    place: 'midship',
    menus: ['Cocktails', 'Bar Snacks'],
  },
  {
    id: 'petrelperch',
    name: 'Petrel’s Perch',
    text: 'The widest view on the ship, with deep armchairs and a long list of whiskies.',
    deck: 11,
    place: 'forward',
    menus: ['Drinks'],
  },
  {
    id: 'limeandledger',
    name: 'Lime and Ledger',
    text: 'Forty rums, a wall of old shipping ledgers and a tasting every afternoon.',
    deck: 2,
    place: 'forward',
    menus: ['Rum List'],
  },
];

/**
 * Deck and place stay out of this record, because the location record of each ship holds them.
 * Each menu yields two papers, such as 'Petrel’s Perch Drinks' and 'Petrel’s Perch Drinks
 * accessible'.
 */
const loungeRecord = ({ id, name, text, menus }: (typeof LOUNGES)[number]) =>
  record(
    'lounges',
    id,
    {
      description: text,
      showLocation: true,
      image: picture('bar', name),
      logo: picture('logo', name),
      imageAltText: name,
      logoAltText: `${name} logo`,
      menus: menus.map(menuName => ({
        menuName,
        menu: paper(`${name} ${menuName}`),
        accessibleMenu: paper(`${name} ${menuName} accessible`),
      })),
    },
    { name },
  );

const locationOf = ({ deck, place }: { deck: number; place: string }) => `Deck ${deck}, ${place}`;

/**
 * Each entry keeps its own fields beside its finished record, so later code can read a deck or a
 * meal and link to the record without building it again.
 */
const restaurants = RESTAURANTS.map((one, index) => ({ ...one, content: restaurantRecord(one, index) }));
const lounges = LOUNGES.map(one => ({ ...one, content: loungeRecord(one) }));

const restaurantTile = (restaurant: DemoRestaurant) => ({
  id: restaurant.id,
  label: restaurant.name,
  status: restaurant.cuisine,
  link: `/dining/${restaurant.id}`,
  image: foodPicture(restaurant),
});

const wineTile = {
  label: 'Wine List',
  status: 'Sixty bottles to explore',
  link: '/dining/winelist',
  image: picture('wine', 'Wine list'),
};

/** The default page is for guests without a ship, who have no wine list and no hours to look at. */
const diningPage = (id: string) => {
  const hasShip = id !== 'default';
  // With a ship every restaurant passes. Without one, those marked `hidePrecruise` drop out.
  const shown = RESTAURANTS.filter(({ hidePrecruise }) => hasShip || !hidePrecruise);
  const loungeTiles = LOUNGES.map(lounge => ({
    label: lounge.name,
    status: hasShip ? locationOf(lounge) : undefined,
    link: `/content/main/lounges/${lounge.id}`,
    image: picture('bar', lounge.name),
  }));
  // `isBookable` splits the shown restaurants, so each of them lands in exactly one of the first
  // two sections. Spreading `false` adds no keys, which is how the default page goes without the
  // link to the hours.
  return record('dininganddrinks', id, {
    active: true,
    header: { image: picture('diningRoom', 'Dining and drinks'), text: 'Dining & Drinks' },
    sectionContent: [
      {
        name: 'Restaurants',
        size: 'LARGE',
        actionLabel: 'See all',
        actionLink: '/dining',
        sectionItems: shown.filter(isBookable).map(restaurantTile),
      },
      {
        name: 'Casual Dining',
        size: 'MEDIUM',
        ...(hasShip && { actionLabel: 'Hours', actionLink: '/hours' }),
        sectionItems: shown.filter(one => !isBookable(one)).map(restaurantTile),
      },
      {
        name: 'Bars and Wine',
        size: 'MEDIUM',
        sectionItems: [...(hasShip ? [wineTile] : []), ...loungeTiles],
      },
    ],
  });
};

/**
 * One record per meal of each restaurant: the id `main` and the meal `dinner` give 'main-dinner'.
 * The ids are equal for every root, so only `root` keeps the general menus and those of a ship
 * apart.
 */
const menuRecords = (root: string) =>
  restaurants.flatMap(({ id, name, meals, content }) =>
    meals.map(({ meal }) =>
      record(
        'menu',
        `${id}-${meal}`,
        {
          restaurant: linkTo(content),
          meal: capitalised(meal),
          menu: paper(`${name} ${meal}`),
          accessibleMenu: paper(`${name} ${meal} accessible`),
        },
        { root },
      ),
    ),
  );

/**
 * The shared records come back on every call, as the same objects. `createContent` keeps one
 * record per path, so a second ship does not double them.
 */
export const diningContent = (shipCode: string): ContentRecord[] => {
  const shipRoot = shipCode.toLowerCase();
  return [
    ...[...restaurants, ...lounges].map(({ content }) => content),
    diningPage('default'),
    diningPage(shipRoot),
    record(
      'location',
      shipRoot,
      {
        restaurants: restaurants.map(one => ({
          id: one.id,
          location: locationOf(one),
          restaurant: linkTo(one.content),
        })),
        lounges: lounges.map(one => ({ location: locationOf(one), lounge: linkTo(one.content) })),
      },
      { name: shipCode },
    ),
    ...menuRecords('main'),
    ...menuRecords(shipRoot),
    ...wineContent(shipRoot),
  ];
};
