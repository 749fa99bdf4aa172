import { type ContentRecord, linkTo, paper, picture, record } from './records';

interface Restaurant {
  id: string;
  name: string;
  cuisine: string;
  text: string;
  location: string;
  code: string;
  flowId: string;
  price?: number;
  meals: readonly string[];
}

const restaurants: readonly Restaurant[] = [
  {
    id: 'main',
    name: 'The Dining Room',
    cuisine: 'International',
    text: 'Two floors, white linen and a menu that changes every evening.',
    location: 'Decks 2 and 3, aft',
    code: 'UPPER',
    flowId: '20',
    meals: ['breakfast', 'dinner'],
  },
  {
    id: 'coppergrill',
    name: 'Copper Grill',
    cuisine: 'Steak and seafood',
    text: 'Aged steaks and the catch of the day from the open grill.',
    location: 'Deck 2, midship',
    code: 'CGR',
    flowId: '21',
    price: 39,
    meals: ['lunch', 'dinner'],
  },
  {
    id: 'trattoriavelmo',
    name: 'Trattoria Velmo',
    cuisine: 'Italian',
    text: 'Fresh pasta and wood-fired pizza above the pool.',
    location: 'Deck 9, midship',
    code: 'TVE',
    flowId: '22',
    price: 15,
    meals: ['dinner'],
  },
];

const restaurantRecords = restaurants.map(
  ({ id, name, cuisine, text, code, flowId, price = 0, meals }, index) =>
    record(
      'dining',
      id,
      {
        additionalLocationCodes: [code],
        bookable: true,
        cuisine,
        hasMenus: true,
        hidePrecruise: false,
        shortDescription: text,
        longDescription: `<p>${text}</p>`,
        meals: meals.map(meal => ({
          meal,
          title: meal,
          showMeal: true,
          showMenu: true,
          isFixedPrice: price > 0,
          hidePrice: price === 0,
          pricing: price,
        })),
        order: index + 1,
        sampleMenu: paper(`${name} sample menu`),
        secondaryFlowId: flowId,
        silverwhereId: `SW${flowId}`,
        showLocation: true,
        logo: picture('logo', name),
        food: picture('dish', `${name} food`),
        venue: picture('diningRoom', name),
      },
      { name, order: index + 1 },
    ),
);

const lounges = [
  {
    id: 'tidewaterfern',
    name: 'Tidewater Fern',
    text: 'Classic cocktails and a trio at dusk.',
    location: 'Deck 3, midship',
  },
  {
    id: 'petrelperch',
    name: 'Petrel’s Perch',
    text: 'The widest view on the ship.',
    location: 'Deck 11, forward',
  },
].map(({ location, text, ...lounge }) => ({
  location,
  lounge: record(
    'lounges',
    lounge.id,
    {
      description: text,
      showLocation: true,
      image: picture('bar', lounge.name),
      logo: picture('logo', lounge.name),
      imageAltText: lounge.name,
      logoAltText: `${lounge.name} logo`,
      menus: [
        {
          menuName: 'Cocktails',
          menu: paper(`${lounge.name} cocktails`),
          accessibleMenu: paper(`${lounge.name} cocktails accessible`),
        },
      ],
    },
    { name: lounge.name },
  ),
}));

const wines = [
  {
    id: 'w1',
    name: 'Harbour Brut',
    price: 48,
    wineType: 'Sparkling',
    wineFamily: 'Brut',
    wineLocation: 'Oregon',
  },
  {
    id: 'w2',
    name: 'Northern Pinot',
    price: 56,
    wineType: 'Red',
    wineFamily: 'Pinot Noir',
    wineLocation: 'Oregon',
  },
];

const diningPage = (id: string) =>
  record('dininganddrinks', id, {
    active: true,
    header: { image: picture('diningRoom', 'Dining and drinks'), text: 'Dining and drinks' },
    sectionContent: [
      {
        name: 'Restaurants',
        size: 'LARGE',
        actionLabel: 'All restaurants',
        actionLink: '/dining',
        sectionItems: restaurants.map(restaurant => ({
          id: restaurant.id,
          label: restaurant.name,
          status: restaurant.cuisine,
          link: `/dining/${restaurant.id}`,
          image: picture('dish', `${restaurant.name} food`),
        })),
      },
      {
        name: 'Bars and lounges',
        size: 'MEDIUM',
        sectionItems: lounges.map(({ lounge, location }) => ({
          label: lounge.name,
          status: location,
          link: `/content/main/lounges/${lounge.id}`,
          image: picture('bar', lounge.name),
        })),
      },
    ],
  });

export const diningContent = (shipCode: string): ContentRecord[] => {
  const shipRoot = shipCode.toLowerCase();
  return [
    ...restaurantRecords,
    ...lounges.map(({ lounge }) => lounge),
    diningPage('default'),
    diningPage(shipRoot),
    record(
      'location',
      shipRoot,
      {
        restaurants: restaurantRecords.map((restaurant, index) => ({
          id: restaurant.id,
          location: restaurants[index]?.location,
          restaurant: linkTo(restaurant),
        })),
        lounges: lounges.map(({ lounge, location }) => ({ location, lounge: linkTo(lounge) })),
      },
      { name: shipCode },
    ),
    ...restaurantRecords.map(restaurant =>
      record(
        'menu',
        `${restaurant.id}-dinner`,
        {
          restaurant: linkTo(restaurant),
          meal: 'Dinner',
          menu: paper(`${restaurant.name} dinner`),
          accessibleMenu: paper(`${restaurant.name} dinner accessible`),
        },
        { root: shipRoot },
      ),
    ),
    ...wines.map(({ id, name, ...wine }) =>
      record(
        'wine',
        id,
        {
          ...wine,
          active: true,
          category: wine.wineType,
          description: `A ${wine.wineType.toLowerCase()} wine from ${wine.wineLocation}.`,
          image: picture('wine', name),
          imageAltText: name,
        },
        { root: shipRoot, name },
      ),
    ),
  ];
};
