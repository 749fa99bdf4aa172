/*
 * Runs the header and the check-in routes in a browser and follows the header's arrow, once for
 * each variant of the home page.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { updateNetworkState } from '~/core/actions/app';
import { updateFeatureFlag } from '~/core/actions/flags';
import { navigatePush } from '~/core/actions/navigation';
import { loginSuccess } from '~/core/actions/session';
import { AppHeader } from '~/frame/header/AppHeader';
import { RouteTable } from '~/frame/routes/RouteTable';
import { CheckinRoutes } from './CheckinRoutes';

const signedIn = loginSuccess({ token: 't' });

test.each([
  ['home V1', [signedIn]],
  ['home V2', [signedIn, updateFeatureFlag('HOME_PAGE_V2', true), updateNetworkState('SHIP')]],
])(
  'the arrow of %s leads from a document form to the guest list, and elsewhere back',
  async (_home, past) => {
    // Starts outside check-in, so a plain step back from the form would end at `/dining/trattoria`
    // and fail the first expectation.
    const { dispatch, history } = showInApp(
      <>
        <AppHeader subHeaders={[]} />
        <RouteTable routes={[{ path: '/checkin', screen: CheckinRoutes }]} />
      </>,
      { path: '/dining/trattoria', past },
    );
    const arrow = page.getByLabelText('Go back');
    dispatch(navigatePush('/checkin/0/travelDocument/nexusCard'));
    await arrow.click();
    expect(history.location.pathname).toBe('/checkin/select');

    // Two pushes put the grill directly behind its menu. The arrow must now step back in the
    // history, which shows that the check-in target doesn't stick after leaving.
    dispatch(navigatePush('/dining/grill'));
    dispatch(navigatePush('/dining/grill/menu'));
    await arrow.click();
    expect(history.location.pathname).toBe('/dining/grill');
  },
);
