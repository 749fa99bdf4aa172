/** A meal of a restaurant. Without a `price` it is paid à la carte; with 0 it is included in the fare. */
interface DemoMeal {
  meal: 'breakfast' | 'lunch' | 'dinner';
  price?: number;
  hidePrice?: boolean;
  /** The times that can be reserved. A restaurant without any takes no reservations. */
  sittings?: readonly string[];
}

export interface DemoRestaurant {
  /** The restaurant's key in routes and content paths. */
  id: string;
  name: string;
  cuisine: string;
  teaser: string;
  story: string;
  deck: number;
  place: 'forward' | 'midship' | 'aft';
  /** The code by which the ship's reservation services know it. */
  code: string;
  /** The id by which the shop and dining credits know it. */
  flowId: string;
  /** Shown only to guests on the voyage. */
  hidePrecruise?: boolean;
  meals: readonly DemoMeal[];
}

const LUNCH = ['12:00', '12:30', '13:00'];
const DINNER = ['17:30', '18:00', '18:30', '19:00', '19:30', '20:00', '20:30'];

/** The restaurants of every ship, with each kind of price among them. */
export const RESTAURANTS: readonly DemoRestaurant[] = [
  {
    id: 'main',
    name: 'The Dining Room',
    cuisine: 'International',
    teaser: 'Two floors, white linen and a menu that changes every evening.',
    story: 'Windows on three sides look out over the wake, and each port brings something new to the table.',
    deck: 2,
    place: 'aft',
    code: 'UPPER',
    flowId: '20',
    meals: [
      { meal: 'breakfast', price: 0 },
      { meal: 'dinner', price: 0, sittings: DINNER },
    ],
  },
  {
    id: 'coppergrill',
    name: 'Copper Grill',
    cuisine: 'Steak and seafood',
    teaser: 'Aged steaks and the catch of the day from the open grill.',
    story: 'Our beef ages for four weeks before it meets the charcoal. Leave room for the burnt honey tart.',
    deck: 2,
    place: 'midship',
    code: 'CGR',
    flowId: '21',
    meals: [
      { meal: 'lunch', price: 19, sittings: LUNCH },
      { meal: 'dinner', price: 39, sittings: DINNER },
    ],
  },
  {
    id: 'trattoriavelmo',
    name: 'Trattoria Velmo',
    cuisine: 'Italian',
    teaser: 'Fresh pasta and slow sauces, served to share.',
    story: 'The pasta is rolled every afternoon behind the counter, and the plates come as they are ready.',
    deck: 9,
    place: 'midship',
    code: 'TVE',
    flowId: '22',
    meals: [{ meal: 'dinner', price: 29.5, sittings: DINNER }],
  },
  {
    id: 'gingerheron',
    name: 'Ginger Heron',
    cuisine: 'Sushi and small plates',
    teaser: 'Sushi, dumplings and skewers, priced by the plate.',
    story: 'Sit at the counter and watch the knives at work, or take a table on the terrace under the stars.',
    deck: 10,
    place: 'aft',
    code: 'GHE',
    flowId: '23',
    meals: [{ meal: 'dinner', sittings: DINNER }],
  },
  {
    id: 'ninthsalt',
    name: 'The Ninth Salt',
    cuisine: 'Tasting menu',
    teaser: 'Nine courses, twelve chairs and one sitting a night.',
    story: 'The chef cooks what the markets had that morning. Ask our staff for the price of tonight’s menu.',
    deck: 3,
    place: 'forward',
    code: 'NSA',
    flowId: '24',
    hidePrecruise: true,
    meals: [{ meal: 'dinner', price: 95, hidePrice: true, sittings: ['19:00'] }],
  },
  {
    id: 'fornobrezza',
    name: 'Forno Brezza',
    cuisine: 'Pizzeria',
    teaser: 'Thin, blistered pizza from the stone oven, until late.',
    story: 'The dough rests for two days and bakes in ninety seconds. Order ahead and pick yours up hot.',
    deck: 9,
    place: 'aft',
    code: 'FBR',
    flowId: '25',
    meals: [
      { meal: 'lunch', price: 0 },
      { meal: 'dinner', price: 0 },
    ],
  },
  {
    id: 'bowlinebean',
    name: 'Bowline and Bean',
    cuisine: 'Café',
    teaser: 'Coffee, tea and pastries with a view of the bow.',
    story: 'The beans are roasted on board, and the first croissants leave the oven before sunrise.',
    deck: 11,
    place: 'forward',
    code: 'BAB',
    flowId: '26',
    meals: [{ meal: 'breakfast' }, { meal: 'lunch' }],
  },
  {
    id: 'gullandgriddle',
    name: 'Gull and Griddle',
    cuisine: 'Poolside grill',
    teaser: 'Burgers, tacos and fries, ten steps from the pool.',
    story: 'No table and no shoes needed. After dark the griddle stays hot for the Sailcloth Cinema.',
    deck: 9,
    place: 'forward',
    code: 'GAG',
    flowId: '27',
    meals: [{ meal: 'lunch', price: 0 }, { meal: 'dinner' }],
  },
];

export const isBookable = ({ meals }: DemoRestaurant) => meals.some(({ sittings }) => sittings);
