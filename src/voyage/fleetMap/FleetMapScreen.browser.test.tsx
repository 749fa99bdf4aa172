import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { fetchFleetShipDataSuccess } from '~/core/actions/decks';
import { refreshMapSuccess } from '~/core/actions/fleetMap';
import { updateActiveShip } from '~/core/actions/ship';
import { FleetMapScreen } from './FleetMapScreen';

const Ports = [
  { Id: 'BMBDA', Name: 'Bermuda', DepartureTimeLT: '2024-05-01 17:00:00' },
  { Id: 'NOWHERE', Name: 'Far Harbour', ArrivalTimeLT: '2024-05-03 12:30:00' },
];

const status = (FidelioCode: string, ShipName: string, latitude: string) => ({
  CompanyCode: 'Q',
  FidelioCode,
  ShipName,
  NauticalInfo: { Position: { Latitude: { Value: latitude }, Longitude: { Value: '-64.756' } } },
  CruiseInfo: { Ports },
});

const open = () =>
  showInApp(<FleetMapScreen />, {
    past: [
      updateActiveShip({ code: 'AV' }),
      fetchFleetShipDataSuccess(
        ['AV', 'BM', 'CO'].map(name => ({ id: name, name, data: { active: true, fullName: name } })),
      ),
      refreshMapSuccess(
        {
          Content: [
            status('AV', 'Averyn', ''),
            status('BM', '<b>Belmara</b>', '32.3'),
            status('CO', 'Corvelle', '40'),
          ],
        },
        0,
      ),
    ],
  });

const marker = (name: string) => page.getByRole('button', { name: new RegExp(`^Qelmara icon .*${name}`) });

test('a ship without a position gets no marker, and the others open their details', async () => {
  open();
  await marker('Belmara').click();
  expect(marker('Averyn').query()).toBeNull();
  for (const text of ['Latitude: 32.30° Longitude: -64.76°', 'DEPART: 5:00 PM', 'ARRIVE: 12:30 PM']) {
    await expect.element(page.getByText(text)).toBeInTheDocument();
  }

  marker('Corvelle').element().focus();
  await userEvent.keyboard('{Enter}');
  const heading = page.getByRole('heading', { name: 'Corvelle' });
  await expect.element(heading).toBeVisible();
  await userEvent.keyboard('{Enter}');
  await expect.poll(() => heading.element().closest('[inert]')).not.toBeNull();
});

test('the names show as plain text while the map is zoomed in', async () => {
  open();
  await expect.element(marker('Belmara')).toBeVisible();
  const map = page.getByRole('region', { name: 'Map of Fleet' }).element();
  const name = page.getByText('<b>Belmara</b>');
  /** The map ignores a key while it is zooming, so the key is pressed until the name has come or gone. */
  const zoomUntil = (keyCode: number, isShown: boolean) =>
    expect
      .poll(() => {
        map.dispatchEvent(new KeyboardEvent('keydown', { keyCode, bubbles: true }));
        return name.query() !== null;
      })
      .toBe(isShown);
  const [PLUS, MINUS] = [187, 189];

  expect(name.query()).toBeNull();
  map.focus();
  await zoomUntil(PLUS, true);
  await zoomUntil(MINUS, false);
});
