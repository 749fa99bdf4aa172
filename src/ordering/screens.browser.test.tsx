import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { fetchAtYourServiceConfigAction, fetchAtYourServiceConfigSuccess } from '~/core/actions/content';
import {
  addRemoveToOrder,
  fetchOrderingStatus,
  fetchOrderingVenueSuccess,
  saveError,
  setInitialGuestOrder,
} from '~/core/actions/ordering';
import { aboard } from '~/dining/testing/fixtures';
import { addedEntries } from '~/state/ordering/ordering';
import { AtYourServiceScreen } from './atYourService/AtYourServiceScreen';
import { VenueOrderingRoutes } from './VenueOrderingRoutes';

const refusal = (items: string) =>
  saveError({ _error: { message: '', data: { secondaryStatusCode: 'CM-7009', optionalData: { items } } } });

/** The tea has been added, but is on no menu. */
const showWithTea = (path: string) =>
  showInApp(
    <div style={{ height: '100vh' }}>
      <VenueOrderingRoutes />
    </div>,
    {
      path: `/content/main/venues/cafe/${path}`,
      past: [
        ...aboard,
        setInitialGuestOrder({ venueId: 'cafe', item: { id: 'A1', name: 'Tea' } }),
        addRemoveToOrder({ venueId: 'cafe', itemId: 'A1' }),
        refusal('[A1]'),
      ],
    },
  );

test('an added item that has left the menus can be removed', async () => {
  const { read } = showWithTea('A1');
  await page.getByRole('button', { name: 'Remove From Order' }).click();
  expect(read(state => addedEntries(state, 'cafe'))).toEqual([]);
});

test('only a refusal that arrives while the summary is open shows the dialog, with a line for each item', async () => {
  const { dispatch } = showWithTea('order');
  await expect.element(page.getByRole('heading', { name: 'Order Summary' })).toBeVisible();
  expect(page.getByRole('dialog').query()).toBeNull();

  dispatch(refusal('[A1,B2]'));
  const message = page.getByText(/no longer available/);
  await expect.element(message).toBeVisible();
  // biome-ignore lint/performance/useDomNodeTextContent: the rendered line breaks are what is tested
  expect((message.element() as HTMLElement).innerText).toMatch(/to continue\.\nTea\s*$/);
});

test('the hub forces its loads only when it opens', () => {
  const { dispatch, actions } = showInApp(<AtYourServiceScreen />, { past: aboard });
  dispatch(fetchAtYourServiceConfigSuccess([]));
  dispatch(fetchOrderingVenueSuccess({}));
  for (const load of [fetchAtYourServiceConfigAction, fetchOrderingStatus]) {
    expect(actions.filter(load.match).map(({ payload }) => payload?.force)).toEqual([true, false, false]);
  }
});
