/*
 * Checks in a browser that the excursion screen tells an itinerary that has not loaded from one
 * that loaded without any days.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { annSignedIn, bookingOf } from '~/account/testing/guest';
import { showInApp } from '~/app/testing/showInApp';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { getPreCruiseItineraryAction } from '~/core/actions/bookings';
import { cruiseItineraryFailure, updateCruiseItinerary } from '~/core/actions/ship';
import { pullRefreshCallbacks } from '~/state/app';
import { ShorexLanding } from './ShorexLanding';

const NO_TOURS = 'There are currently no Shore Excursions scheduled on this day.';

test('before sailing, a missing itinerary is asked for, and is not taken for a day without tours', async () => {
  const lastVoyage = updateCruiseItinerary([{ date: '2024-02-01' }]);
  // The stored itinerary is from February and the booking from June, so the old days must not keep
  // the screen from asking for the new voyage.
  const past = [...annSignedIn({ bookings: [bookingOf('QX1', '20240601', '20240608')] }), lastVoyage];
  const { actions, dispatch, read } = showInApp(<ShorexLanding />, { past });
  const asked = () => actions.filter(getPreCruiseItineraryAction.match).length;
  const notice = page.getByRole('alert');
  const noTours = page.getByText(NO_TOURS);
  expect(asked()).toBe(1);

  // While the request is still marked as waiting, the failure alone must bring up neither message;
  // the notice may appear once the waiting ends.
  dispatch(startWaitingFor(getPreCruiseItineraryAction.type));
  dispatch(cruiseItineraryFailure());
  await expect.element(noTours).not.toBeInTheDocument();
  await expect.element(notice).not.toBeInTheDocument();
  dispatch(doneWaitingFor(getPreCruiseItineraryAction.type));
  await expect.element(notice).toBeVisible();

  // One request from mounting, one from the button and one from the pull make 3.
  await page.getByRole('button', { name: 'Try Again' }).click();
  for (const pull of read(pullRefreshCallbacks)) pull();
  expect(asked()).toBe(3);

  // An empty list is a valid answer, so now the text about no tours is right.
  dispatch(updateCruiseItinerary([]));
  await expect.element(noTours).toBeVisible();
  await expect.element(notice).not.toBeInTheDocument();
});
