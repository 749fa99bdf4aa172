/*
 * Supplies the records for the coffee bar, for the amenities that a guest can order and for one
 * page that leads to both. `serviceContent` puts the list together. The page takes the label and
 * link of the coffee bar from its record, so they follow a change of name or id. The coffee bar is
 * built once, and each call returns the same object.
 */
import { type ContentRecord, picture, record } from './records';

/**
 * Each coffee gets the same choice of milk, with whole milk preset at no charge.
 */
const coffee = (id: string, name: string, price: number) => ({
  id,
  name,
  description: 'Freshly ground, to take away or to enjoy by the window.',
  image: picture('cafe', name),
  imageAltText: name,
  price,
  healthAdvisory: false,
  serviceChargeAdvisory: true,
  toGoCupAdvisory: true,
  addOnCategory: [
    {
      id: 'milk',
      name: 'Milk',
      selectableAddOns: true,
      addons: [
        { id: 'whole', name: 'Whole milk', price: 0, default: true },
        { id: 'oat', name: 'Oat milk', price: 0.75, default: false },
      ],
    },
  ],
});

const coffeeBar = record(
  'venues',
  'lanterncoffee',
  {
    description: 'Coffee, tea and pastries with a view of the bow.',
    logo: picture('logo', 'Lantern Coffee Bar'),
    logoalt: 'Lantern Coffee Bar',
    menus: [
      {
        id: 'coffee',
        name: 'Coffee',
        startTime: '06:00',
        endTime: '22:00',
        items: [coffee('latte', 'Latte', 4.5), coffee('flatwhite', 'Flat White', 4.75)],
      },
    ],
  },
  { name: 'Lantern Coffee Bar' },
);

/**
 * The name becomes the record's name and, in lower case with hyphens, its id: "Make up the
 * stateroom" gives "make-up-the-stateroom". The names must therefore stay distinct. The other
 * fields go into the data.
 */
const amenities = [
  { serviceType: 'delivery', name: 'Towels', maxQuantity: 6 },
  { serviceType: 'delivery', name: 'Pillows', maxQuantity: 4 },
  { serviceType: 'pickup', name: 'Laundry', maxQuantity: 1 },
  { serviceType: 'service', name: 'Make up the stateroom', maxQuantity: 1 },
];

/**
 * `shipRoot` serves as the id of the last record, not as its root, which stays "main".
 */
export const serviceContent = (shipRoot: string): ContentRecord[] => [
  coffeeBar,
  ...amenities.map(({ name, ...data }) =>
    record('ordering', name.toLowerCase().replaceAll(' ', '-'), { active: true, ...data }, { name }),
  ),
  record('atYourService', shipRoot, {
    active: true,
    header: { image: picture('stateroom', 'At your service'), text: 'At your service' },
    sectionContent: [
      {
        name: 'Order now',
        size: 'LARGE',
        actionLabel: 'My orders',
        actionLink: '/atYourService/viewOrders',
        sectionItems: [
          {
            label: coffeeBar.name,
            status: 'Pick up on Deck 11',
            link: `/atYourService/${coffeeBar.id}`,
            image: picture('cafe', coffeeBar.name),
          },
          {
            label: 'To your stateroom',
            status: 'Towels, pillows and more',
            link: '/inRoomOrdering',
            image: picture('stateroom', 'To your stateroom'),
          },
        ],
      },
    ],
  }),
];
