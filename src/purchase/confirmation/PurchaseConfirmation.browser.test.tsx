/*
 * Runs the confirmation page in a browser for several kinds of purchase. A purchase is put into
 * the route state by a past navigation, as the checkout does it; the test then opens the details,
 * looks for the expected texts and follows the button. A second test covers the drag that opens
 * the details.
 */
import { flushSync } from 'react-dom';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { navigatePush } from '~/core/actions/navigation';
import type { ConfirmationRouteState } from '~/state/types/purchase';
import { PurchaseConfirmation } from './PurchaseConfirmation';

const dora = { userID: '11', firstName: 'Dora', lastName: 'Meyer' };
/**
 * The reply is null here, so these confirmations have to get by on the route state alone.
 */
const paid = { response: null, confirmedGuests: [dora] };

/**
 * Kept apart from the table below because the drag test uses it too.
 */
const EVENT: ConfirmationRouteState = {
  type: 'event',
  payload: {
    response: { bookingId: 1, tableNumbers: [4, 5] },
    title: 'Wine Evening',
    location: 'Deck 3',
    startTime: '2031-05-04T22:30:00.000Z',
    endTime: '2031-05-04T23:45:00.000Z',
    guestInfo: [dora],
  },
};

const show = (state: ConfirmationRouteState) =>
  showInApp(<PurchaseConfirmation />, { past: [navigatePush({ pathname: '/purchase/confirm', state })] });

// Each row holds a route state, the texts to find and the path the button leads to. For the table,
// a quantity of 3 shows as the guest +2 and a total of 0 is still printed. In the cart, the item
// at 00:07 appears as 'At your leisure' instead of a clock time.
test.each<[ConfirmationRouteState, RegExp[], string]>([
  [
    {
      type: 'dining',
      payload: {
        ...paid,
        restaurant: { restaurantKey: 'grill', name: 'Grill' },
        prospectiveRestaurant: { serviceDate: '2031-05-04T23:30:00.000Z' },
        quantity: 3,
        totalPrice: 0,
      },
    },
    [
      /Your booking for Grill is confirmed/,
      /Dora Meyer \+2/,
      /May 4, 2031/,
      /11:30\sPM/,
      /Total Price: \$0.00/,
    ],
    '/diningAndDrinks',
  ],
  [
    {
      type: 'spa',
      payload: {
        ...paid,
        treatment: { id: '3', name: 'Massage' },
        prospectiveTreatment: { serviceDate: '2031-05-04', serviceTime: '09:30:00.000Z' },
        totalPrice: 149,
      },
    },
    [/May 4, 2031/, /9:30\sAM/, /\$149.00/],
    '/spa',
  ],
  [
    {
      type: 'cart',
      payload: {
        cartDetails: {
          guestExcursionItems: [
            { cartItemId: '1', name: 'City Walk', serviceDate: '2031-05-04T09:30:00' },
            { cartItemId: '2', name: 'Beach Day', serviceDate: '2031-05-05T00:07:00' },
          ],
        },
      },
    },
    [/9:30\sAM/, /May 5, 2031/, /At your leisure/],
    '/itinerary',
  ],
  [EVENT, [/10:30\sPM - 11:45\sPM/, /Location: Deck 3/, /Seats: 4, 5/, /not a ticket/], '/account/wallet'],
])('confirms purchase %# and leads on', async (state, texts, next) => {
  const { actions } = show(state);
  // The details are not in the page until this click, so it must come before the search for texts.
  await page.getByRole('button', { name: 'view details' }).click();
  for (const text of texts) await expect.element(page.getByText(text)).toBeVisible();
  // The label differs with the kind of purchase; the pattern accepts each of the three.
  await page.getByRole('button', { name: /Book More|View Wallet|Go to My Itinerary/ }).click();
  expect(actions).toContainEqual(navigatePush(next));
});

test('a drag reveals the details only past 100 pixels', async () => {
  show(EVENT);
  // Each call begins with its own press at 400, so a drag of 120 ends at 280.
  const dragUp = (pixels: number) => {
    window.dispatchEvent(new PointerEvent('pointerdown', { clientY: 400 }));
    // flushSync renders any change before the call returns. Without it, the check after the short
    // drag could see the hint just before it disappears, and pass wrongly.
    flushSync(() =>
      window.dispatchEvent(new PointerEvent('pointermove', { clientY: 400 - pixels, buttons: 1 })),
    );
  };
  // 80 pixels stay below the limit, so the hint must still be there.
  dragUp(80);
  await expect.element(page.getByText('Scroll to view details')).toBeVisible();
  dragUp(120);
  await expect.element(page.getByText('Location: Deck 3')).toBeVisible();
});
