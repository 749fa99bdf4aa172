/*
 * Drives the two onboard reservation forms and the form used before sailing in a browser. A test
 * starts from a list of actions that builds the state, may send more to imitate replies or the
 * passing of time, and then reads the screen, the recorded actions or the route. The onboard forms
 * share one set of tests, since both submit the same kind of reservation. The form before sailing
 * has its own fixtures, because its sittings, party and ways of buying differ. The recorded
 * actions keep growing after `open` returns, so an array taken early also shows what later clicks
 * dispatch.
 */
import { describe, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { doneWaitingFor, startWaitingFor, updateNetworkState } from '~/core/actions/app';
import {
  getPartySuccess,
  getPrecruisePartyAction,
  getPrecruisePartySuccess,
  getUserItinerarySuccess,
  linkBookingSuccess,
} from '~/core/actions/bookings';
import { cartActions } from '~/core/actions/cart';
import {
  refreshRestaurantAvailability,
  refreshRestaurantAvailabilityFailure,
  startDiningReservation,
  updateRestaurantAvailability,
  updateRestaurantAvailabilityPreCruiseSuccess,
} from '~/core/actions/dining';
import { aLaCartePurchaseAction } from '~/core/actions/purchase';
import { refreshCruiseItinerary, updateCruiseItinerary } from '~/core/actions/ship';
import type { AppAction } from '~/core/epics/types';
import { messages } from '~/messages/messages';
import { aboard, ann, atHome, ben, booking, clockAt, flags, party, withGrill } from '../testing/fixtures';
import { showDining } from '../testing/showDining';

/**
 * The actions in `past` set up the state the form opens with. What should happen while it is on
 * screen is dispatched on the returned app instead.
 */
const open = (...past: readonly AppAction[]) => showDining('/dining/grill/reserve', past);
/**
 * Exact matching keeps 'Ben' from also finding 'Ben Lee', on which the test of a guest without a
 * last name depends.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true });

/** The free seats by time, the same on the first two days. */
const catalog = (seats: Record<string, number>, closed = '') =>
  updateRestaurantAvailability({
    diningRestaurants: [
      {
        restaurantCode: 'GRILL-2',
        eventCode: 'GR',
        diningDays: ['2031-06-01', '2031-06-02'].map(diningDate => ({
          diningDate,
          available: true,
          diningAvailabilityList: Object.entries(seats).map(([diningTime, numberAvailable]) => ({
            diningTime,
            numberAvailable,
            mealPeriod: 'DINNER',
            available: diningTime !== closed,
          })),
        })),
      },
    ],
  });

test('asks for the itinerary when the sittings aboard wait for it', async () => {
  // Both itinerary actions are taken out of the otherwise complete onboard state, so the sittings
  // that follow have no cruise days to go with.
  const withoutDays = aboard.filter(
    action => !updateCruiseItinerary.match(action) && !getUserItinerarySuccess.match(action),
  );
  const { actions } = open(...withoutDays, party, withGrill(), ...flags({ X_DINING: true }));
  const asked = () => actions.filter(refreshCruiseItinerary.match).length;
  // Exactly one, so a new render must not ask again. Only the click below brings the count to two.
  expect(asked()).toBe(1);
  await button('Try Again').click();
  expect(asked()).toBe(2);
});

// Each row gives one form's controls, price text and wheelchair value, so the tests below are
// written once and run for both.
describe.each([
  {
    form: 'the classic form',
    DINING_UI_UPDATE: false,
    chooseTime: (time: string) => page.getByLabelText('Select available time').selectOptions(time),
    // Days count from zero in this select, so '1' is what the other form labels 'Day 2'.
    chooseSecondDay: () => page.getByLabelText('Date').selectOptions('1'),
    toggleBen: () => page.getByRole('checkbox', { name: 'Ben Lee' }).click(),
    price: '$59',
    wheelchairs: undefined,
  },
  {
    form: 'the day-picker form',
    DINING_UI_UPDATE: true,
    chooseTime: (time: string) => button(time).click(),
    chooseSecondDay: () => button('Day 2').click(),
    toggleBen: () => button('Ben Lee').click(),
    price: '$59.00 +18% service charge',
    wheelchairs: 0,
  },
])('$form', ({ DINING_UI_UPDATE, chooseTime, chooseSecondDay, toggleBen, price, wheelchairs }) => {
  const past = [...aboard, withGrill(), ...flags({ DINING_UI_UPDATE, X_DINING: false })];
  // For a party of two the first bookable time is 19:00: 18:00 has one seat, and 18:30 has four
  // but is closed. For a single guest 18:00 has seats enough too.
  const evening = catalog({ '18:00': 1, '18:30': 4, '19:00': 4, '19:30': 4 }, '18:30');
  // A locator looks its element up at each use, so this one can be made before a form is rendered.
  const confirm = button('Confirm Reservation');
  // Takes the last reservation, as a test may submit more than once, and gives undefined when none
  // was dispatched.
  const submit = async ({ actions }: ReturnType<typeof open>) => {
    await confirm.click();
    return actions.findLast(startDiningReservation.match);
  };

  test('makes its first choices when party and sittings arrive, and never offers a closed sitting', async () => {
    const app = open(...past);
    await expect.element(confirm).toBeDisabled();
    // Sittings and party arrive after the form has opened, so its first choices cannot be fixed at
    // mount. They have to follow once both are there.
    app.dispatch(evening);
    app.dispatch(party);
    await expect.poll(() => document.body.textContent).toContain(price);
    expect(await submit(app)).toMatchObject({
      time: '2031-06-01T19:00:00.000Z',
      restaurantCode: 'GRILL-2',
      selectedGuests: ['1001', '1002'],
      wheelchairs,
    });
  });

  test('says that there are no times only once the sittings have loaded', async () => {
    // Marks the request as running without any data. Ending the wait alone must turn the loading
    // text into the message that there are no times.
    const app = open(...past, party, startWaitingFor(refreshRestaurantAvailability.type));
    await expect.element(page.getByRole('status')).toHaveTextContent(/loading/i);
    app.dispatch(doneWaitingFor(refreshRestaurantAvailability.type));
    await expect.element(page.getByRole('status')).toHaveTextContent('Sorry, no available times.');

    // After a failed load, Try Again has to send the refresh as the newest action. With the
    // network at CLOUD the form goes back to the plain message.
    app.dispatch(refreshRestaurantAvailabilityFailure());
    await button('Try Again').click();
    expect(app.actions.at(-1)).toEqual(refreshRestaurantAvailability());
    app.dispatch(updateNetworkState('CLOUD'));
    await expect.element(page.getByRole('status')).toHaveTextContent('Sorry, no available times.');
  });

  test('keeps the chosen time while the list shifts, and has none once it is gone', async () => {
    const app = open(...past, party, evening);
    await chooseTime('7:30 PM');
    await toggleBen();
    // Among the times with room, 19:30 was second for two guests and became third when Ben left
    // and 18:00 fitted as well. Here 17:00 takes the place of 18:00, and the clock then passes it,
    // which makes 19:30 second again. The chosen time must survive all of these shifts.
    app.dispatch(catalog({ '17:00': 4, '19:00': 4, '19:30': 4 }));
    app.dispatch(clockAt('2031-06-01T17:45'));
    expect(await submit(app)).toMatchObject({ time: '2031-06-01T19:30:00.000Z', selectedGuests: ['1001'] });

    // Now 19:30 itself is gone. No other time may be picked in its place, so the button is
    // disabled until another day starts the choice anew with its first time, 19:00.
    app.dispatch(catalog({ '19:00': 4, '20:00': 4 }));
    await expect.element(confirm).toBeDisabled();
    await chooseSecondDay();
    expect(await submit(app)).toMatchObject({ time: '2031-06-02T19:00:00.000Z' });
  });

  test.each([
    ['CLOUD', messages.actionUnavailableOffShip],
    ['OFFLINE', messages.networkProblem],
    ['PENDING', messages.networkProblem],
  ] as const)('says why the extra-dining service cannot be reached while %s', async (network, words) => {
    // The sitting is open and has four seats for the two guests, which leaves the network as the
    // thing that stops the booking.
    const tables = updateRestaurantAvailability({
      diningRestaurants: [
        {
          eventCode: 'GR',
          diningDays: [
            {
              diningDate: '2031-06-01',
              available: true,
              diningAvailabilityList: [
                {
                  diningTime: '19:00',
                  mealPeriod: 'DINNER',
                  available: true,
                  numberAvailable: 4,
                  xDiningCapacity: [4],
                },
              ],
            },
          ],
        },
      ],
    });
    const app = open(...past, party, tables, ...flags({ X_DINING: true }), updateNetworkState(network));
    // Undefined means that no reservation was dispatched. The reason reaches the form as an error:
    // CLOUD has its own words, while OFFLINE and PENDING share one message.
    expect(await submit(app)).toBeUndefined();
    await expect.poll(() => page.getByTestId('error').element().textContent).toContain(words.defaultMessage);
  });
});

describe('the form before sailing', () => {
  const credit = (promoCode: string, amountLeft: number, restaurantId: string | number) => ({
    ssvItemType: 'DINING',
    promoCode,
    amountLeft,
    restaurantIds: [restaurantId],
  });
  // Of Ann's three credits one has nothing left and one belongs to restaurant 22, which leaves
  // 'ANN'. Ben's restaurant id is a number where Ann's are strings, and both kinds must match
  // because ids are compared as strings.
  const guests = getPrecruisePartySuccess([
    {
      ...ann,
      ssvPromoCodes: [credit('SPENT', 0, '21'), credit('ELSEWHERE', 1, '22'), credit('ANN', 1, '21')],
    },
    { ...ben, ssvPromoCodes: [credit('BEN', 1, 21)] },
  ]);
  // Each day gets its own `diningBlockId`, so a test can tell from it which day was sent.
  const day = (diningDay: string, diningBlockId: number, availablePlaces: number) => ({
    diningDay,
    eventCode: 'GR',
    diningAvailabilities: [
      {
        availableTime: '8:30',
        mealPeriod: 'BREAKFAST',
        price: 60,
        diningBlockId,
        availablePlaces,
        available: true,
        xDiningCapacity: [8],
      },
    ],
  });
  // `record` is spread last, so a case can add `alaCarte` or `usingXDining` to the restaurant
  // without repeating its days.
  const openWith = (PROMOTIONS: boolean, record: object = {}) =>
    open(
      ...atHome,
      guests,
      withGrill(),
      ...flags({ DINING_PURCHASE_PRECRUISE: true, PROMOTIONS }),
      updateRestaurantAvailabilityPreCruiseSuccess([
        {
          restaurantCode: 'grill',
          eventCode: 'GR',
          diningDayList: [day('2031-06-01', 1, 10), day('2031-06-02', 2, 2)],
          ...record,
        },
      ]),
    );
  // The form starts with one seat, so adding two gives a quantity of three. Each click is awaited,
  // so the next one meets the button as the last one left it.
  const addSeats = async (count: number) => {
    for (let added = 0; added < count; added++) await button('Increase').click();
  };

  // The first row is à la carte too and shows that the cart takes precedence. The last two end at
  // the card form, and extra dining sends a reservation as well.
  test.each([
    {
      PROMOTIONS: true,
      record: { alaCarte: true },
      sent: [cartActions.addItemToCart],
      path: '/dining/grill/reserve',
    },
    {
      PROMOTIONS: false,
      record: { alaCarte: true },
      sent: [aLaCartePurchaseAction],
      path: '/dining/grill/reserve',
    },
    { PROMOTIONS: false, record: {}, sent: [], path: '/purchase' },
    { PROMOTIONS: false, record: { usingXDining: true }, sent: [startDiningReservation], path: '/purchase' },
  ])('with PROMOTIONS $PROMOTIONS, $record goes one way only', async ({ PROMOTIONS, record, sent, path }) => {
    const { actions, history } = openWith(PROMOTIONS, record);
    await button(PROMOTIONS ? 'Add to Cart' : 'Continue').click();
    const bookings = [cartActions.addItemToCart, aLaCartePurchaseAction, startDiningReservation];
    // The result follows the order of `bookings`, not that of dispatch. An action from another way
    // of buying would make it differ from `sent`, so this also proves which ways were not taken.
    expect(bookings.filter(({ match }) => actions.some(match))).toEqual(sent);
    expect(history.location.pathname).toBe(path);
  });

  test('spends the credits that are left for this restaurant, and asks again when the seats drop', async () => {
    const { actions } = openWith(true);
    await addSeats(2);
    await page.getByRole('checkbox', { name: /use their credit/ }).click();
    // Three seats at 60 make 180, and with the credits of Ann and Ben in use 60 is left to pay.
    await expect.element(page.getByText('$60.00').last()).toBeInTheDocument();
    await button('Add to Cart').click();
    expect(actions.find(cartActions.addItemToCart.match)?.payload.data).toMatchObject([
      { quantity: 3, wheelchairs: 0, promos: [{ promoCode: 'ANN' }, { promoCode: 'BEN' }] },
    ]);

    // From three seats to two both credits still fit and stay chosen. From two to one they no
    // longer do, so the choice is emptied and the form asks. The single cart action counted below
    // is the one from before.
    await button('Decrease').click();
    await button('Decrease').click();
    await button('Add to Cart').click();
    await expect.element(page.getByText(/at least one guest credit/)).toBeVisible();
    expect(actions.filter(cartActions.addItemToCart.match)).toHaveLength(1);
    // Ben's credit fills the only seat, which is why Ann's button is then disabled.
    await button('Ben Lee').last().click();
    await expect.element(button('Ann Lee').last()).toBeDisabled();
  });

  test('books for the signed-in guest as the booking lists them, once that party has arrived', async () => {
    const { actions, dispatch } = openWith(true);
    // The ship's party lists Ann under the id 'ship', the party for purchases under her own. While
    // the latter is empty there is nobody to book for, so the button stays disabled.
    dispatch(linkBookingSuccess({ principal: 'ship', details: { bookings: [booking] } }));
    dispatch(getPartySuccess([{ ...ann, userID: 'ship' }]));
    dispatch(getPrecruisePartySuccess([]));
    await expect.element(button('Add to Cart')).toBeDisabled();
    await button('Try Again').click();
    expect(actions.at(-1)).toEqual(getPrecruisePartyAction({ force: true }));

    // Ann stands second here, so her pressed button shows that she was matched and not just taken
    // as the first. The cart must get her id from this list, not 'ship'.
    dispatch(getPrecruisePartySuccess([ben, ann]));
    await expect.element(button('Ann Lee')).toHaveAttribute('aria-pressed', 'true');
    await button('Add to Cart').click();
    expect(actions.findLast(cartActions.addItemToCart.match)?.payload.data).toMatchObject([
      { guestId: ann.userID },
    ]);
  });

  test('offers no table on a day that is over', async () => {
    const { dispatch } = openWith(true);
    await expect.element(button('Day 1')).toBeEnabled();
    // At one in the morning of 2 June the first day is over, while the 8:30 sitting of the second
    // is still to come.
    dispatch(clockAt('2031-06-02T01:00'));
    await expect.element(button('Day 1')).toBeDisabled();
    await expect.element(button('Day 2')).toBeEnabled();
  });

  test('names a guest who has no last name by the first', async () => {
    const { dispatch } = openWith(true);
    dispatch(getPrecruisePartySuccess([ann, { ...ben, lastName: undefined }]));
    await expect.element(button('Ben')).toBeVisible();
  });

  test('goes back from an unknown restaurant', async () => {
    // No restaurant is loaded, so the 'grill' in the path matches none and the form leaves for
    // '/'.
    const { history } = open(...atHome, guests, ...flags({ DINING_PURCHASE_PRECRUISE: true }));
    await expect.poll(() => history.location.pathname).toBe('/');
  });

  test('never has more seats than the sitting, also after a change of day', async () => {
    const { history } = openWith(false);
    await expect.element(button('8:30 AM')).toBeVisible();
    // One seat and five more make six, where Increase is disabled although the first day has ten
    // places.
    await addSeats(5);
    await expect.element(button('Increase')).toBeDisabled();
    // The second day has two places, so the quantity must come down from six to two. Block 2 shows
    // that the new day's sitting is the one sent.
    await button('Day 2').click();
    await button('Continue').click();
    expect(history.location.state).toMatchObject({ payload: { quantity: 2, slot: { diningBlockId: 2 } } });
  });
});
