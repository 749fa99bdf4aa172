/*
 * Builds the shore excursions of the simulated cruise ports by crossing two tables: the ports with
 * their place names, and the kinds of tour with their times, prices and limits. `toursOf` looks up
 * a port, then turns each kind into a tour by choosing a look for the port's region, joining a
 * place to the tour's name and deriving a number from the port and the kind's position. Nothing is
 * stored per port, so a new row in either table is enough to add tours. `ALL_TOURS` runs this once
 * for all ports when the module loads, so the tables have to stand above it.
 */
import type { ShorexDeparture, ShorexPricingImpactors } from '~/state/types/shorex';
import type { Subject } from '../pictures/subjects';

/** The places after which a port's tours are named. `hundreds` begins their tour numbers: 41 gives 4100 to 4114. */
interface Port {
  hundreds: number;
  /**
   * Selects the second look of a kind, if it has one. When absent, the port gets the tropical
   * look.
   */
  isNorthern?: boolean;
  /**
   * The order matters, because a kind refers to these by position through `at`.
   */
  places: readonly [cove: string, town: string, hill: string];
}

/**
 * The keys are the port codes that `toursOf` accepts. Each `hundreds` must be unique, or two ports
 * would share tour numbers. The northern ports from 61 to 65 are direct neighbours, which leaves
 * room for 100 kinds before 6100 + index runs into 6200.
 */
const PORTS: Readonly<Record<string, Port>> = {
  FLL: { hundreds: 11, places: ['Ibis Inlet', 'Canal Quarter', 'Sawgrass Rise'] },
  NAS: { hundreds: 21, places: ['Conch Sound', 'Coral Row', 'Lantern Hill'] },
  SJU: { hundreds: 31, places: ['Firefly Lagoon', 'Blue Cobble Lane', 'Tree Frog Ridge'] },
  STT: { hundreds: 41, places: ['Turtle Cove', 'Old Rum Wharf', 'Trade Wind Peak'] },
  POP: { hundreds: 51, places: ['Amber Shoal', 'Gingerbread Square', 'Cacao Heights'] },
  SEA: { hundreds: 61, isNorthern: true, places: ['Heron Sound', 'Cannery Steps', 'Fir Crest'] },
  JNU: { hundreds: 62, isNorthern: true, places: ['Humpback Reach', 'Prospector Row', 'Blue Crown'] },
  SIT: { hundreds: 63, isNorthern: true, places: ['Otter Narrows', 'Bell Tower Lane', 'Raven Ridge'] },
  KTN: { hundreds: 64, isNorthern: true, places: ['Mist Arm', 'Stilt House Quay', 'Eagle Spur'] },
  VIC: { hundreds: 65, isNorthern: true, places: ['Seal Rock Bay', 'Rose Mews', 'Arbutus Hill'] },
};

/** A tour's name after its place, what its picture shows, and what guests do. */
type Look = readonly [name: string, subject: Subject, summary: string];

/**
 * Apart from `at` and `looks`, which `toursOf` consumes, the fields here pass unchanged into the
 * finished tour.
 */
interface Kind {
  /** The index into the port's three places. */
  at: 0 | 1 | 2;
  /**
   * The northern look can be left out when the tropical one suits both regions, as with the
   * walking tour.
   */
  looks: readonly [tropical: Look, northern?: Look];
  /**
   * Departures as HH:mm. Where a kind gives `places`, that list is as long as this one: the kayak
   * has 11:15 and 13:45 with capacities 0 and 12. A capacity of 0 is a real value, different from
   * leaving the list out.
   */
  times: readonly string[];
  hours: number;
  level?: '1' | '2' | '3';
  /** The capacity of each departure. The default is 24. */
  places?: readonly number[];
  prices: Partial<ShorexDeparture>;
  impactors?: ShorexPricingImpactors;
  maxWeightAllowed?: number;
  limitedAvailability?: boolean;
}

/**
 * The child price falls back to the adult price only when it is omitted: `prices(89.95)` charges
 * both the same, while `prices(74, 0)` keeps 0 for children. A kind without any child price has to
 * write its object by hand, as the distillery does.
 */
const prices = (adultPrice: number, childPrice = adultPrice) => ({ adultPrice, childPrice });

/** Every port has one tour of each kind, and between them they have every kind of price. */
// biome-ignore format: one kind on two lines reads as a table.
const KINDS: readonly Kind[] = [
  { at: 0, times: ['09:30'], hours: 3.5, level: '2', prices: prices(89.95),
    looks: [['Sail and Snorkel', 'snorkel', 'Sail to a quiet cove and swim with green sea turtles.'], ['Whale Watch', 'wildlife', 'Drift with the engines off while whales feed around the boat.']] },
  { at: 1, times: ['09:00', '11:30', '14:00'], hours: 2, level: '1', prices: prices(60, 30), impactors: { eligibleForDiscount: true },
    looks: [['Walking Tour', 'oldTown', 'Stroll through the oldest streets with a guide who grew up in them.']] },
  { at: 2, times: ['11:30', '14:00'], hours: 1, level: '1', places: [6, 3], prices: prices(329), limitedAvailability: true,
    impactors: { priceIsWeightDependent: true, surchargeWeightLimit: 250, surchargeAmount: 95 },
    looks: [['by Helicopter', 'rainforest', 'See reefs, ridges and your own ship from a window seat.'], ['by Helicopter', 'glacier', 'Fly over blue ice and land for a short walk on it.']] },
  { at: 2, times: ['11:15', '14:15'], hours: 1.5, level: '3', prices: prices(139, 99), maxWeightAllowed: 270,
    looks: [['Zip Line', 'rainforest', 'Glide through the treetops on seven lines and cross two rope bridges.']] },
  { at: 1, times: ['12:00'], hours: 3, level: '1', prices: prices(74, 0), impactors: { unescoCode: 37, unescoDonationAmount: 5 },
    looks: [['Heritage Trail', 'oldTown', 'Go behind the scenes with the people who look after a protected site.']] },
  { at: 0, times: ['12:30'], hours: 3, level: '1', places: [2], prices: prices(690), impactors: { priceIsPerEquipment: true },
    looks: [['Private Yacht', 'sailing', 'A skipper, a picnic and a boat for your party alone.']] },
  { at: 0, times: ['13:00'], hours: 2.5, level: '2', places: [0], prices: prices(159, 119),
    looks: [['Reef Discovery Dive', 'snorkel', 'Take your first breaths under water beside an instructor.'], ['Bear Lookout', 'wildlife', 'Watch bears fish from a raised walkway.']] },
  { at: 0, times: ['00:07'], hours: 0, level: '1', places: [80], prices: prices(35, 20),
    looks: [['Beach Day Pass', 'beach', 'A lounger, a sunshade and a shuttle that runs all day.'], ['Ferry Day Pass', 'ship', 'Hop on and off the little harbour ferries all day.']] },
  { at: 1, times: ['11:15'], hours: 1, places: [40], prices: prices(0),
    looks: [['Market Visit', 'shop', 'Meet weavers, carvers and spice sellers, as our guest.']] },
  { at: 1, times: ['12:15'], hours: 3, level: '1', prices: { ...prices(110, 70), adultPromoPriceAvailable: true, adultPromoPrice: 88, childPromoPriceAvailable: false },
    looks: [['Tasting Trail', 'dish', 'Five family kitchens, five small plates and the stories behind them.']] },
  { at: 1, times: ['14:00'], hours: 1.5, level: '1', prices: { adultPrice: 79 },
    looks: [['Distillery Visit', 'bar', 'Tour the copper stills, then taste what comes out of them.']] },
  { at: 0, times: ['11:15', '13:45'], hours: 2, level: '2', places: [0, 12], prices: prices(84, 54), limitedAvailability: true,
    looks: [['Kayak Outing', 'sailing', 'Paddle along a sheltered shore in a stable two-seater.']] },
  { at: 2, times: ['11:15'], hours: 4, level: '3', prices: prices(95), impactors: { eligibleForDiscount: true },
    looks: [['Summit Hike', 'rainforest', 'Climb through the forest to the best view of the harbour.'], ['Summit Hike', 'glacier', 'Climb past the tree line to a view of ice and sea.']] },
  { at: 2, times: ['11:30', '13:45'], hours: 2, level: '1', places: [44, 44], prices: prices(49, 29),
    looks: [['Scenic Drive', 'beach', 'A comfortable coach, three photo stops and hardly any steps.'], ['Scenic Drive', 'glacier', 'A comfortable coach, three photo stops and hardly any steps.']] },
  { at: 1, times: ['13:00'], hours: 2, level: '1', places: [4], prices: prices(68, 48),
    looks: [['Chocolate Workshop', 'dessert', 'Roast, grind and pour a bar of your own to take aboard.']] },
];

/** The tours of a port. A day at sea has none. */
export const toursOf = (portCode: string) => {
  const port = PORTS[portCode];
  // Any code that is not a key of `PORTS` ends here too, such as the evening port MCR.
  if (!port) return [];
  // `at` and `looks` are taken out so that they don't end up in the tour. The index becomes part
  // of the tour number, so inserting or moving a kind renumbers those after it in every port.
  return KINDS.map(({ at, looks: [tropical, northern], ...kind }, index) => {
    const [name, subject, summary] = (port.isNorthern && northern) || tropical;
    // For STT, index 2 gives 41 * 100 + 2, so "4102", and place 2 gives "Trade Wind Peak by
    // Helicopter". The spread is shallow: the same kind's tours in all ports share their `times`,
    // `places`, `prices` and `impactors` objects, so changing one in place would change the
    // others.
    return {
      ...kind,
      nbrTour: String(port.hundreds * 100 + index),
      name: `${port.places[at]} ${name}`,
      subject,
      summary,
    };
  });
};

/**
 * Derived from the result, so a field added to `Kind` appears here without further work.
 */
export type Tour = ReturnType<typeof toursOf>[number];

export const ALL_TOURS = Object.keys(PORTS).flatMap(toursOf);

/** What the general pictures show, which stand in for a tour's own. */
export const GENERAL_SUBJECTS: readonly Subject[] = [
  'beach',
  'sailing',
  'oldTown',
  'rainforest',
  'ship',
  'glacier',
  'snorkel',
];
