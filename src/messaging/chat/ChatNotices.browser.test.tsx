/*
 * Checks in a browser what the chat routes show while the contacts are missing, as the network
 * state changes. Each run replays the `ABOARD` actions, opens one path, leaves the ship's network
 * and returns to it. The notices, the request for contacts and the page title are checked along
 * the way.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { updateNetworkState } from '~/core/actions/app';
import { getPartySuccess } from '~/core/actions/bookings';
import { getAllConversationsSuccess, startGetContacts } from '~/core/actions/chat';
import { updateFeatureFlag } from '~/core/actions/flags';
import { loginSuccess } from '~/core/actions/session';
import { updateShipTime } from '~/core/actions/ship';
import { RouteTable } from '~/frame/routes/RouteTable';
import { pageTitle } from '~/state/app';
import { shipClockAt } from '~/state/testing';
import { MESSAGING_ROUTES } from '../routes';

/** The ship's list of conversations has loaded by itself, but the contacts load only when the chat is opened. */
const ABOARD = [
  updateFeatureFlag('CHAT', true),
  loginSuccess({ token: 't', principal: 'me' }),
  getPartySuccess([
    {
      userID: 'me',
      firstName: 'Ann',
      lastName: 'Lee',
      estimatedEmbarkationDate: '2031-05-01',
      estimatedDisembarkationDate: '2031-05-08',
    },
  ]),
  updateShipTime(shipClockAt('2031-05-04T09:30')),
  updateNetworkState('SHIP'),
  getAllConversationsSuccess({
    convoList: [{ id: 'c1', participants: ['me', 'ben'] }],
    unreadCountMap: {},
    userMap: {},
  }),
];

/**
 * Locators look up the page anew at each expectation, so these two can be shared by all runs.
 */
const retry = page.getByRole('button', { name: 'Try Again' });
const wifiSteps = page.getByText('Turn Wi-Fi on');

test.each(['/chat', '/chat/contacts', '/chat/conversation/c1'])(
  'without contacts, %s offers a retry aboard, and elsewhere explains the ship’s Wi-Fi',
  async path => {
    const { actions, dispatch, read } = showInApp(<RouteTable routes={MESSAGING_ROUTES} />, {
      path,
      past: ABOARD,
    });
    await expect.element(retry).toBeVisible();

    // `PENDING` is tried after both `CLOUD` and `OFFLINE`, and comes last, so the return to `SHIP`
    // starts from it.
    for (const network of ['CLOUD', 'PENDING', 'OFFLINE', 'PENDING'] as const) {
      dispatch(updateNetworkState(network));
      await expect.element(wifiSteps).toBeVisible();
      await expect.element(retry).not.toBeInTheDocument();
    }

    // Empties the recorded actions in place, so the `startGetContacts` found below must come from
    // the return to the ship's network, not from opening the page.
    actions.length = 0;
    dispatch(updateNetworkState('SHIP'));
    expect(actions).toContainEqual(startGetContacts());
    await expect.element(retry).toBeVisible();
    // The Wi-Fi instructions set a title of their own, which must not be left behind.
    await expect.poll(() => read(pageTitle)).toMatch(/, Chat$/);
  },
);
