/** The menus of the five restaurants that take orders. */
import type { Subject } from '../pictures/subjects';

/**
 * Leaving out the third value means that the add-on is not preset.
 */
type AddOnLine = readonly [name: string, price: number, isDefault?: boolean];

/**
 * Each run of characters other than a to z and 0 to 9 becomes one hyphen, so "Gluten free" gives
 * "gluten-free". Names that differ only in case or punctuation get the same id, and a name that
 * ends in such a character keeps a hyphen at its end.
 */
export const slug = (name: string) => name.toLowerCase().replace(/[^a-z0-9]+/g, '-');

/**
 * The ids come from the names, so renaming an add-on changes its id, and the names within a
 * category must still differ after `slug`. The number of presets is not checked here: where only
 * one add-on may be chosen, it is up to the lines to mark one at most.
 */
const category = (name: string, atMostOne: boolean, addOns: readonly AddOnLine[]) => ({
  id: slug(name),
  name,
  selectableAddOns: atMostOne,
  addons: addOns.map(([addOn, price, isDefault = false]) => ({
    id: slug(addOn),
    name: addOn,
    price,
    default: isDefault,
  })),
});

/**
 * The first line becomes an add-on with the id "whole-milk", price 0 and `default` true. The other
 * two get `default` false.
 */
const MILK = category('Milk', true, [
  ['Whole milk', 0, true],
  ['Skim milk', 0],
  ['Oat milk', 0.75],
]);
const COFFEE_EXTRAS = category('Extras', false, [
  ['Extra shot', 1.15],
  ['Vanilla syrup', 0.5],
  ['Whipped cream', 0],
]);
const CRUST = category('Crust', true, [
  ['Classic', 0, true],
  ['Gluten free', 2],
]);
const TOPPINGS = category('Toppings', false, [
  ['Burrata', 3],
  ['Olives', 0],
  ['Hot honey', 0.75],
]);
/**
 * A preset add-on need not be free: fries are the default at 1.5, while the other sides cost
 * nothing.
 */
const SIDE = category('Side', true, [
  ['Fries', 1.5, true],
  ['Slaw', 0],
  ['Green salad', 0],
]);
const GRILL_EXTRAS = category('On top', false, [
  ['Cheddar', 0.75],
  ['Bacon', 1.5],
  ['Pickles', 0],
]);
/**
 * A preset does not require `atMostOne`: soy sauce is marked in advance, and other dips can join
 * it.
 */
const DIPS = category('Dips', false, [
  ['Soy sauce', 0, true],
  ['Wasabi', 0],
  ['Chili crisp', 0.5],
]);

/**
 * Derived from `category`, so a change to what that function returns reaches `Traits` as well.
 */
type AddOnCategory = ReturnType<typeof category>;

/** What the items of one group have in common. */
interface Traits {
  subject: Subject;
  /** A word for the picture's title, which chooses what is drawn. */
  motif?: string;
  /**
   * The items of a group share this array by reference, so changing it through one item would
   * change it for the others.
   */
  addOnCategory?: readonly AddOnCategory[];
  /**
   * An advisory that is left out stays absent from the items; it does not become false.
   */
  healthAdvisory?: boolean;
  serviceChargeAdvisory?: boolean;
  toGoCupAdvisory?: boolean;
}

type ItemLine = readonly [name: string, price: number, description: string];

/**
 * The traits are spread last and would win over a line's own values, so `Traits` must not gain a
 * name, price or description. With HOT_DRINK, the line for Espresso becomes an item at price 3
 * with the subject "cafe" and two advisories.
 */
const group = (traits: Traits, lines: readonly ItemLine[]) =>
  lines.map(([name, price, description]) => ({ name, price, description, ...traits }));

/**
 * The groups are joined into one list in the order given, and the result no longer shows where one
 * ended: "Coffee and Tea" has 5 drinks with add-ons and 4 without, which makes 9 items. An end
 * before the start reaches past midnight, as in 22:00 to 06:00.
 */
const menu = (name: string, startTime: string, endTime: string, ...groups: ReturnType<typeof group>[]) => ({
  name,
  startTime,
  endTime,
  items: groups.flat(),
});

export type DemoMenu = ReturnType<typeof menu>;

/**
 * Groups that need add-ons spread this into a new object, which leaves the constant itself without
 * any for the plain teas and coffees.
 */
const HOT_DRINK: Traits = { subject: 'cafe', serviceChargeAdvisory: true, toGoCupAdvisory: true };
const COLD_DRINK: Traits = { subject: 'bar', serviceChargeAdvisory: true };
const SWEET: Traits = { subject: 'dessert' };

/**
 * "Coffee and Tea" ends at 22:00, just when the "Night Counter" begins, and that one ends at
 * 06:00, so some menu with hot drinks is on at any hour.
 */
const CAFE = [
  menu(
    'Coffee and Tea',
    '06:00',
    '22:00',
    group({ ...HOT_DRINK, addOnCategory: [MILK, COFFEE_EXTRAS] }, [
      ['Latte', 4.5, 'A double shot under silky steamed milk.'],
      ['Flat White', 4.75, 'Short, strong and smooth.'],
      ['Cappuccino', 4.1, 'Equal parts espresso, milk and foam.'],
      ['Mocha', 5, 'Espresso stirred into dark chocolate.'],
      ['Cortado', 3.9, 'Espresso with a splash of warm milk.'],
    ]),
    group(HOT_DRINK, [
      ['Espresso', 3, 'Roasted on board this week.'],
      ['Filter Coffee', 0, 'The house blend, brewed every half hour.'],
      ['Breakfast Tea', 2.75, 'Malty black tea, loose leaf.'],
      ['Mint Tea', 2.75, 'Fresh leaves and hot water.'],
    ]),
  ),
  menu(
    'From the Bakery',
    '06:00',
    '18:00',
    group(SWEET, [
      ['Butter Croissant', 0, 'Out of the oven before sunrise.'],
      ['Cardamom Bun', 2.5, 'Twisted, sticky and still warm.'],
      ['Lemon Tart', 3.5, 'Sharp curd in a crisp shell.'],
      ['Carrot Cake', 3.75, 'With walnuts and cream cheese.'],
      ['Chocolate Cake', 3.75, 'Three layers, no regrets.'],
      ['Berry Muffin', 0, 'With an oat crumble top.'],
    ]),
  ),
  menu(
    'Night Counter',
    '22:00',
    '06:00',
    group({ ...HOT_DRINK, addOnCategory: [MILK] }, [
      ['Decaf Latte', 4.5, 'All of the taste, and you still sleep.'],
      ['Hot Chocolate', 4, 'Melted from the bar, not from powder.'],
    ]),
    group(HOT_DRINK, [['Chamomile Tea', 2.75, 'Whole flowers and a spoon of honey.']]),
    group(SWEET, [
      ['Midnight Cookie', 0, 'Soft in the middle, with sea salt.'],
      ['Banana Cake', 2.5, 'A thick slice, toasted.'],
    ]),
  ),
];

/**
 * Both menus run until 02:00 on the following day. Only the pizzas offer a crust and toppings.
 */
const PIZZERIA = [
  menu(
    'Pizza',
    '11:00',
    '02:00',
    group({ subject: 'dish', motif: 'pizza', addOnCategory: [CRUST, TOPPINGS] }, [
      ['Margherita', 0, 'Tomato, mozzarella and basil.'],
      ['Marinara', 0, 'Tomato, garlic and oregano.'],
      ['Diavola', 6.5, 'Spicy salami and red chili.'],
      ['Four Cheeses', 6.5, 'A white pizza with a blue streak.'],
      ['Wild Mushroom', 7, 'With thyme and smoked cheese.'],
      ['Ham and Artichoke', 7, 'With black olives.'],
      ['Garden', 5.5, 'Grilled peppers, zucchini and eggplant.'],
      ['Fennel Sausage', 7.5, 'With bitter greens.'],
      ['Anchovy and Caper', 6, 'Salty as the sea outside.'],
      ['Fig and Prosciutto', 8.5, 'With arugula.'],
    ]),
  ),
  menu(
    'Drinks and Sweets',
    '11:00',
    '02:00',
    group(COLD_DRINK, [
      ['Blood Orange Soda', 3.25, 'Bittersweet, over ice.'],
      ['Sparkling Water', 2.5, 'With a slice of lemon.'],
      ['House Spritz', 9, 'Orange, bitter and cold.'],
    ]),
    group(SWEET, [
      ['Pistachio Ice Cream', 3, 'Churned every morning.'],
      ['Ricotta Cake', 3.5, 'With candied orange.'],
    ]),
  ),
];

/**
 * Breakfast gives way to the griddle at 11:00. The buns and burgers of the griddle form two groups
 * because the first has the health advisory and the extras on top, while the second has a side
 * only.
 */
const GRILL = [
  menu(
    'Breakfast',
    '06:30',
    '11:00',
    group({ subject: 'dish', motif: 'burger', healthAdvisory: true, addOnCategory: [GRILL_EXTRAS] }, [
      ['Egg Roll', 0, 'A runny egg in a soft bun.'],
      ['Sausage Muffin', 3.5, 'With egg and mustard.'],
      ['Avocado Bun', 4, 'With a poached egg and lime.'],
      ['Smoked Trout Bagel', 5.5, 'With dill and cream cheese.'],
    ]),
  ),
  menu(
    'From the Griddle',
    '11:00',
    '23:00',
    group({ subject: 'dish', motif: 'burger', healthAdvisory: true, addOnCategory: [SIDE, GRILL_EXTRAS] }, [
      ['Deck Burger', 0, 'Beef, lettuce, tomato and our own sauce.'],
      ['Double Gull', 5.5, 'Two patties and twice the onions.'],
      ['Blue Cheese Burger', 6, 'With pear relish.'],
      ['Lamb Burger', 6.5, 'With mint yogurt.'],
    ]),
    group({ subject: 'dish', motif: 'burger', addOnCategory: [SIDE] }, [
      ['Crispy Chicken Bun', 4.5, 'Brined in buttermilk.'],
      ['Black Bean Burger', 0, 'With smoked paprika.'],
      ['Fish Sandwich', 5, 'Battered cod and tartar sauce.'],
      ['Pulled Pork Bun', 5, 'Twelve hours in the smoker.'],
    ]),
    group(COLD_DRINK, [
      ['Lemonade', 3, 'Squeezed by the pool.'],
      ['Iced Tea', 0, 'Unsweetened, with peach.'],
      ['Mango Shake', 5.25, 'Thick enough for a spoon.'],
      ['Ginger Beer', 3.5, 'With a kick.'],
    ]),
  ),
];

/**
 * The two groups of sushi differ only in the health advisory, so moving a dish from one to the
 * other changes that and its position, but not its dips.
 */
const SUSHI = [
  menu(
    'Sushi to Go',
    '12:00',
    '22:00',
    group({ subject: 'dish', motif: 'sushi', healthAdvisory: true, addOnCategory: [DIPS] }, [
      ['Tuna Nigiri', 6, 'Four pieces.'],
      ['Yellowtail Nigiri', 6.5, 'Four pieces, with citrus.'],
      ['Spicy Tuna Roll', 7.5, 'Eight pieces, with scallion.'],
      ['Heron Roll', 9.5, 'Crab, avocado and torched bream.'],
      ['Sashimi Box', 14, 'Twelve slices of the best of the day.'],
      ['Rainbow Roll', 9, 'Five kinds of fish.'],
    ]),
    group({ subject: 'dish', motif: 'sushi', addOnCategory: [DIPS] }, [
      ['Cucumber Roll', 4, 'With toasted sesame.'],
      ['Avocado Roll', 4.5, 'With pickled ginger.'],
      ['Shrimp Tempura Roll', 7, 'Crisp and still warm.'],
      ['Tofu Pockets', 4.5, 'Sweet tofu filled with rice.'],
    ]),
    group(HOT_DRINK, [
      ['Green Tea', 2.75, 'Grassy and bright.'],
      ['Roasted Rice Tea', 2.75, 'Nutty and mild.'],
    ]),
  ),
];

/**
 * The pasta has neither add-ons nor advisories, so its items lack those fields altogether.
 */
const TRATTORIA = [
  menu(
    'Pasta to Go',
    '17:00',
    '22:00',
    group({ subject: 'dish', motif: 'pasta' }, [
      ['Tagliatelle with Ragout', 11, 'Simmered for six hours.'],
      ['Pesto Linguine', 9.5, 'With green beans and potato.'],
      ['Cheese and Pepper', 9, 'Three ingredients, done right.'],
      ['Clam Spaghetti', 13, 'White wine, garlic and parsley.'],
      ['Pumpkin Ravioli', 10.5, 'In sage butter.'],
      ['Tomato Penne', 8, 'With a little chili.'],
      ['Baked Lasagna', 11.5, 'A corner piece, if you ask.'],
      ['Lemon Gnocchi', 10, 'With peas and mint.'],
    ]),
    group(SWEET, [
      ['Almond Cake', 4.5, 'With a spoon of cream.'],
      ['Lemon Sorbet', 3.5, 'Sharp and cold.'],
    ]),
  ),
];

/** By the key of the restaurant. */
export const VENUE_MENUS: Readonly<Record<string, readonly DemoMenu[]>> = {
  bowlinebean: CAFE,
  fornobrezza: PIZZERIA,
  gullandgriddle: GRILL,
  gingerheron: SUSHI,
  trattoriavelmo: TRATTORIA,
};
