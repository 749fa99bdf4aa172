/*
 * Builds what guests can order: venues with their menus, amenities for the stateroom, and the page
 * that leads to both. The venues are the restaurants that have an entry in `VENUE_MENUS`. Their
 * records and their tiles both take the id from `venueIdOf`, so the links meet the records.
 */
import { type DemoRestaurant, RESTAURANTS } from '../restaurants';
import { foodPicture } from './dining';
import { type ContentRecord, picture, record } from './records';
import { type DemoMenu, slug, VENUE_MENUS } from './venueMenus';

/** The order service knows Ginger Heron by its location code, and the others by their key. */
const venueIdOf = ({ id, code }: DemoRestaurant) => (id === 'gingerheron' ? code : id);

/**
 * `subject` and `motif` only go into the picture and are left out of the item. Without a motif,
 * `trim` removes the space before the name. The venue in the id keeps equal dishes of two venues
 * apart.
 */
const menuData = (venueId: string, { items, ...menu }: DemoMenu) => ({
  ...menu,
  id: slug(menu.name),
  items: items.map(({ subject, motif = '', ...item }) => ({
    ...item,
    id: `${venueId}-${slug(item.name)}`,
    image: picture(subject, `${motif} ${item.name}`.trim()),
    imageAltText: item.name,
  })),
});

export type MenuData = ReturnType<typeof menuData>;

/**
 * Menus are looked up by the restaurant's own id, not by `venueId`, which differs for
 * `gingerheron`.
 */
const venueRecord = (restaurant: DemoRestaurant) => {
  const { id, name, teaser } = restaurant;
  const venueId = venueIdOf(restaurant);
  const menus = VENUE_MENUS[id]?.map(menu => menuData(venueId, menu));
  return record(
    'venues',
    venueId,
    { description: teaser, logo: foodPicture(restaurant), logoalt: name, menus },
    { name },
  );
};

const venueTile = (restaurant: DemoRestaurant) => ({
  label: restaurant.name,
  status: `Pick up on Deck ${restaurant.deck}`,
  link: `/content/main/venues/${venueIdOf(restaurant)}`,
  image: foodPicture(restaurant),
});

/**
 * The numbers become `maxQuantity`; pickups and services have none.
 */
const DELIVERIES = {
  'Bath towels': 6,
  'Beach towels': 4,
  Bathrobe: 2,
  Blanket: 2,
  'Coat hangers': 10,
  'Ice bucket': 1,
  Pillows: 4,
  Shampoo: 3,
  'Slippers [pair]': 2,
  'Water 1.5 l': 6,
};
const PICKUPS = ['Dry cleaning', 'Laundry', 'Misc. items', 'Room service tray', 'Shoes to shine'];
const SERVICES = [
  'Adjust the temperature',
  'Make up the stateroom',
  'Open the safe',
  'Refill the minibar',
  'Turn down the bed',
];

/**
 * The id comes from the name alone, so a name must be unique across all three lists.
 */
const amenity = (serviceType: string, name: string, maxQuantity?: number) =>
  record('ordering', slug(name), { active: true, serviceType, maxQuantity }, { name });

/**
 * Follows the order of `VENUE_MENUS`. A key without a restaurant yields nothing.
 */
const venues = Object.keys(VENUE_MENUS).flatMap(key => RESTAURANTS.filter(({ id }) => id === key));

export const orderingContent = (shipRoot: string): ContentRecord[] => [
  ...venues.map(venueRecord),
  ...Object.entries(DELIVERIES).map(([name, maxQuantity]) => amenity('delivery', name, maxQuantity)),
  ...PICKUPS.map(name => amenity('pickup', name)),
  ...SERVICES.map(name => amenity('service', name)),
  record('atYourService', shipRoot, {
    active: true,
    header: { image: picture('pool', 'At your service'), text: 'At Your Service' },
    sectionContent: [
      {
        name: 'Food and Drinks',
        size: 'MEDIUM',
        actionLabel: 'Hours',
        actionLink: '/hours',
        sectionItems: venues.map(venueTile),
      },
      {
        name: 'In Room Amenities',
        size: 'MEDIUM',
        sectionItems: [
          {
            label: 'To your stateroom',
            status: 'Towels, laundry and more',
            link: '/inRoomOrdering',
            image: picture('stateroom', 'To your stateroom'),
          },
        ],
      },
    ],
  }),
];
