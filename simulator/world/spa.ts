/** The spa's menu, which the content server and the spa API both publish, and its available appointments. */
import { compactDate, isoDate } from './clock';
import type { ScheduleItem } from './schedule';
import type { Voyage } from './voyages';

/** Name, minutes, dollars or a price in words, and one sentence. */
type Entry = readonly [name: string, minutes: number, price: number | string, summary: string];

/**
 * Order matters here, because treatment ids are worked out from positions and not stored.
 * Inserting or moving a category or an entry renumbers what follows it, so ids already held
 * elsewhere would point to other treatments. The empty relaxation category still takes the tenth
 * place, which makes the first acupuncture entry 1101. A category has room for 99 entries before
 * its ids run into the next hundred. Two of the keys are also compared literally when
 * `SPA_CATEGORIES` is built, so renaming one of those here changes the result there.
 */
const MENU: readonly (readonly [key: string, title: string, entries: readonly Entry[]])[] = [
  [
    'massagetherapies',
    'Massage Therapies',
    [
      ['Deep Sea Massage', 50, 149, 'Warm stones and sea salt loosen tired muscles.'],
      ['Warm Slate Massage', 75, 195, 'Heated slate rests along the spine while long strokes ease the back.'],
      ['Slack Tide Massage', 50, 139, 'Light, slow pressure for guests who want to drift off.'],
      ['Driftwood Roller Massage', 75, 185, 'Smooth wooden rollers work deep into legs and shoulders.'],
      ['Shore Leave Leg Massage', 25, 79, 'Cooling mint revives calves and feet after a day in port.'],
      ['Nodding Buoy Scalp Massage', 15, 39, 'A short, seated massage of head and neck.'],
      ['Four Winds Oil Massage', 100, 245, 'Choose one of four scented oils for our longest massage.'],
      ['Lookout Back Massage', 25, 85, 'Firm work on the knots between neck and waist.'],
    ],
  ],
  [
    'facialtreatments',
    'Facial Treatments',
    [
      ['Morning Mist Facial', 50, 129, 'A cool mist and a rich mask restore skin dried by wind.'],
      ['Kelp Garden Facial', 50, 139, 'A fresh kelp mask calms and softens.'],
      ['Pearl Light Facial', 75, 189, 'A fine polish brightens dull skin.'],
      ['Sundeck Rescue Facial', 25, 75, 'Aloe and cucumber soothe a face that has had too much sun.'],
      ['Glacier Clay Facial', 50, 135, 'Fine grey clay cleans deep into the pores.'],
      ['Night Watch Eye Care', 25, 59, 'Chilled pads and a gentle massage refresh tired eyes.'],
      ['Captain’s Table Facial', 75, 199, 'A firming treatment for the afternoon before a gala.'],
    ],
  ],
  [
    'detoxwrapsbodytherap',
    'Wraps and Body Therapies',
    [
      ['Tide Pool Wrap', 75, 179, 'Warm algae cover you from shoulders to toes.'],
      ['Salt Flat Body Scrub', 25, 89, 'Coarse salt and citrus oil leave the skin smooth.'],
      ['Cedar Steam Wrap', 50, 145, 'Linen steeped in cedar warms you through.'],
      ['Honey and Oat Wrap', 50, 139, 'A mild wrap for sensitive skin.'],
      ['Black Sand Body Polish', 50, 129, 'Volcanic sand, then a long warm rinse.'],
      ['Harbour Mud Bath', 40, 109, 'Soak in mineral mud with a view of the wake.'],
    ],
  ],
  [
    'wellnessprogramme',
    'Dr. Osric Dravik',
    [
      ['Wellness Consultation', 45, 120, 'Talk through sleep, food and movement, and leave with a plan.'],
      ['Sound Sleep Session', 60, 150, 'Learn an evening routine that travels home with you.'],
      ['Guided Breathing', 30, 65, 'Simple exercises that settle the mind.'],
      ['Posture and Balance Review', 45, 110, 'Find out how you stand, sit and walk.'],
      ['Eating Well at Sea', 45, 95, 'Plan a week of menus that suit you.'],
    ],
  ],
  [
    'couplestreatments',
    'Couples Treatments',
    [
      ['Two Anchors Massage', 50, 289, 'Side by side in our corner room.'],
      ['Sunset Bath for Two', 40, 169, 'A deep tub by the window, timed for the evening light.'],
      ['Twin Lanterns Facial', 50, 259, 'Two facials by candlelight.'],
      ['Long Crossing Ritual', 100, 449, 'A scrub, a bath and a massage for both of you.'],
      ['Massage Lesson for Two', 60, 219, 'A therapist shows you how to look after each other.'],
    ],
  ],
  [
    'hairservices',
    'Hair Services',
    [
      ['Wash and Blow-Dry', 40, 49, 'Smooth or full, as you like it.'],
      ['Cut and Finish', 60, 79, 'A consultation, a cut and a blow-dry.'],
      ['Gala Night Hair', 45, 85, 'An evening style that survives the open deck.'],
      ['Salt and Sun Hair Mask', 30, 45, 'Deep care after days in the water.'],
      ['Full Hair Colour', 90, 'Priced on consultation', 'The price depends on the length of your hair.'],
      ['Fringe Trim', 15, 15, 'In and out between two appointments.'],
      ['Sea Breeze Braids', 45, 55, 'Keeps long hair tidy on a windy excursion.'],
    ],
  ],
  [
    'nailservices',
    'Nail Services',
    [
      ['Seashell Manicure', 45, 55, 'Shape, cuticle care and polish.'],
      ['Sandbar Pedicure', 50, 69, 'A soak, a scrub and polish.'],
      ['Long-Wear Manicure', 60, 75, 'A finish that lasts until you are home.'],
      ['Warm Wax Hand Care', 30, 45, 'Softens dry hands.'],
      ['Polish Change', 20, 25, 'A new colour for the evening.'],
      ['Hands and Feet Together', 90, 115, 'Manicure and pedicure in one visit.'],
    ],
  ],
  [
    'mensservices',
    'Men’s Services',
    [
      ['Bosun’s Hot Towel Shave', 45, 65, 'A close shave with a straight razor.'],
      ['Beard Shaping', 25, 35, 'Trimmed, lined and oiled.'],
      ['Barber’s Cut', 30, 42, 'Scissors or clippers, with a wash.'],
      ['Deckhand Facial', 50, 119, 'A deep clean for weathered skin.'],
      ['Cut and Shave', 75, 99, 'Everything before dinner, in one chair.'],
    ],
  ],
  [
    'fitnessprogram',
    'Fitness',
    [
      ['Personal Training', 60, 95, 'An hour built around your own goals.'],
      ['Private Yoga', 60, 85, 'On the open deck when the weather allows.'],
      ['Assisted Stretching', 30, 55, 'A trainer takes each joint through its range.'],
      ['Running Style Review', 45, 69, 'Filmed on the treadmill and talked through.'],
      ['Pool Workout', 45, 59, 'Hard on the muscles and easy on the knees.'],
      ['Boxing Basics', 45, 65, 'Pads, gloves and footwork for beginners.'],
    ],
  ],
  ['relaxationareas', 'Relaxation Areas', []],
  [
    'acupunctureservices',
    'Acupuncture',
    [
      ['First Acupuncture Visit', 60, 165, 'A consultation and a first treatment.'],
      ['Sea Legs Acupuncture', 30, 89, 'A short session for guests new to the ship’s motion.'],
      ['Back and Shoulder Acupuncture', 50, 149, 'For tension that a massage does not reach.'],
      ['Cupping', 30, 79, 'Warm glass cups along the back.'],
    ],
  ],
];

/** Treatments have the ids 101, 102, … in the first category, 201, … in the second, and so on. */
export const SPA_CATEGORIES = MENU.map(([key, title, entries], position) => ({
  key,
  /** The API's key. It differs from the content's for the physician's programme only. */
  apiKey: key === 'wellnessprogramme' ? 'drdravik' : key,
  title,
  isInContent: key !== 'acupunctureservices',
  treatments: entries.map(([name, minutes, price, summary], index) => ({
    id: (position + 1) * 100 + index + 1,
    name,
    minutes,
    price,
    summary,
    description: `<p>${summary}</p><p>Please come to <b>Deck 9</b> fifteen minutes early. A robe and slippers are waiting for you.</p>`,
  })),
}));

/**
 * Derived from the mapped menu, so a field added to the mapping appears here by itself. `price`
 * stays a number or a string, and code that calculates with it has to narrow it first.
 */
type Treatment = (typeof SPA_CATEGORIES)[number]['treatments'][number];

/**
 * Searches all categories as one flat list. The id is converted with `Number`, so "605" from a
 * request finds the same treatment as 605. A missing or non-numeric id becomes NaN, which equals
 * nothing, and the result is then undefined, as it is for an unknown number.
 */
export const findTreatment = (treatmentId: unknown) =>
  SPA_CATEGORIES.flatMap(({ treatments }) => treatments).find(({ id }) => id === Number(treatmentId));

/** Mornings in port cost a fifth less. A treatment with a price in words has no slots. */
export const lowestPrice = ({ price }: Treatment) =>
  typeof price === 'number' ? Math.round(price * 0.8) : null;

/**
 * Sixty starts in HHmm form, four to the hour from 800 to 2245. The hour and the quarter are
 * computed apart because HHmm numbers do not count on evenly: n = 5 gives 9 * 100 + 15 = 915, and
 * n = 59 gives 2245.
 */
const EVERY_QUARTER_HOUR = Array.from({ length: 60 }, (_, n) => (8 + Math.floor(n / 4)) * 100 + (n % 4) * 15);
/**
 * The starts for each day of the voyage that has no list of its own in `START_TIMES`. They are
 * HHmm numbers too, so 930 is half past nine.
 */
const USUAL_DAY = [800, 900, 930, 1030, 1100, 1300, 1400, 1430, 1610, 1700, 1830, 2000];

/** Start times as HHmm, by the number of the day. */
const START_TIMES: Record<number, readonly number[]> = {
  1: [1400, 1500, 1530, 1700, 1800, 1930],
  2: EVERY_QUARTER_HOUR,
  5: [],
  8: [800, 830],
};

/** Every slot of a treatment on a voyage, sold or not. */
export const slotsOf = (treatment: Treatment, { calls, firstDay }: Voyage) =>
  calls.flatMap(({ arrives }, index) => {
    // `arrives` belongs to the call of this day, while these three are the same for the whole
    // voyage.
    const { id, price, minutes } = treatment;
    // A price in words gives no slots on any day, as with treatment 605. The check also narrows
    // `price` to a number for the slots below.
    if (typeof price !== 'number') return [];
    // The index counts from 0, so the first call falls on `firstDay` itself. Luxon's `plus`
    // returns a new date and leaves the voyage's own unchanged.
    const day = firstDay.plus({ days: index });
    // The table counts days from 1, hence the added one. The fallback applies only to days without
    // an entry: the empty list of day 5 is kept, so that day has no slots. Each slot's `resHoldId`
    // joins treatment, day and start time, which keeps it unique within the voyage. The time goes
    // in as a plain number, so eight o'clock ends in 800 and not in 0800.
    return (START_TIMES[index + 1] ?? USUAL_DAY).map(startTime => {
      // HHmm numbers sort like the times they stand for, so this comparison means before noon. A
      // day whose call has no `arrives` keeps full prices. With an arrival on day 2, a massage at
      // 149 costs Math.round(119.2) = 119 at 1145 and 149 again at 1200. Day 1 starts at 1400, so
      // it has no reduced slot even in port.
      const bestPrice = Boolean(arrives) && startTime < 1200;
      return {
        date: isoDate(day),
        resHoldId: `${id}-${compactDate(day)}-${startTime}`,
        startTime,
        price: (bestPrice && lowestPrice(treatment)) || price,
        bestPrice,
        guestDuration: minutes,
      };
    });
  });

/**
 * Whether a slot is taken is read from the schedule at each call and stored nowhere else, so
 * removing the spa item frees the slot again. A booking counts only if its `serviceId` is exactly
 * the `resHoldId` that `slotsOf` built, which means a change to that format must reach whatever
 * writes the booking. `slotsOf` itself does not look at the schedule, so callers combine the two.
 */
export const isSold = (schedule: readonly ScheduleItem[], resHoldId: string) =>
  schedule.some(({ type, data }) => type === 'SPA' && data.serviceId === resHoldId);
