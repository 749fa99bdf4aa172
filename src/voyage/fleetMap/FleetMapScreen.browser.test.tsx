/*
 * Renders the fleet map screen in a browser and checks it by role, text and geometry. `open` puts
 * a fleet-status reply into the store through the same success action that the app uses, so each
 * ship passes through the reducer before it becomes a pin. `marker` finds a pin by name, and
 * `zoomUntil` works the zoom keys until a name label has come or gone. The tests share no store:
 * each of them calls `open` first.
 */
import { expect, test } from 'vitest';
import { type Locator, page, userEvent } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { fetchFleetShipDataSuccess } from '~/core/actions/decks';
import { refreshMapSuccess } from '~/core/actions/fleetMap';
import { updateActiveShip } from '~/core/actions/ship';
import { FleetMapScreen } from './FleetMapScreen';

/**
 * The first port is read as the one the ship left and the second as the one it sails to, so each
 * needs only its own time. 17:00:00 is expected as 5:00 PM.
 */
const Ports = [
  { Id: 'BMBDA', Name: 'Bermuda', DepartureTimeLT: '2024-05-01 17:00:00' },
  { Id: 'NOWHERE', Name: 'Far Harbour', ArrivalTimeLT: '2024-05-03 12:30:00' },
];

/**
 * `CompanyCode` has to equal the code of this build's fleet, or the reducer drops the ship. The
 * default longitude has three decimals to show the rounding: -64.756 appears as -64.76°.
 */
const status = (FidelioCode: string, ShipName: string, latitude: string, longitude = '-64.756') => ({
  CompanyCode: 'Q',
  FidelioCode,
  ShipName,
  NauticalInfo: { Position: { Latitude: { Value: latitude }, Longitude: { Value: longitude } } },
  CruiseInfo: { Ports },
});

/**
 * An empty latitude cannot be parsed and is stored as null, which leaves Averyn without a
 * position. The tags in Belmara's name show whether names are ever parsed as HTML.
 */
const FLEET = [
  status('AV', 'Averyn', ''),
  status('BM', '<b>Belmara</b>', '32.3'),
  status('CO', 'Corvelle', '40'),
];

const open = (ships = FLEET) =>
  showInApp(<FleetMapScreen />, {
    past: [
      updateActiveShip({ code: 'AV' }),
      fetchFleetShipDataSuccess(
        ['AV', 'BM', 'CO'].map(name => ({ id: name, name, data: { active: true, fullName: name } })),
      ),
      refreshMapSuccess({ Content: ships }, 0),
    ],
  });

const marker = (name: string) => page.getByRole('button', { name: new RegExp(`^Qelmara icon .*${name}`) });

test('a ship without a position gets no marker, and the others open their details', async () => {
  open();
  await marker('Belmara').click();
  // `query` does not wait. It proves something only after the click above, which succeeds once the
  // pins are drawn.
  expect(marker('Averyn').query()).toBeNull();
  for (const text of ['Latitude: 32.30° Longitude: -64.76°', 'DEPART: 5:00 PM', 'ARRIVE: 12:30 PM']) {
    await expect.element(page.getByText(text)).toBeInTheDocument();
  }

  marker('Corvelle').element().focus();
  await userEvent.keyboard('{Enter}');
  const heading = page.getByRole('heading', { name: 'Corvelle' });
  await expect.element(heading).toBeVisible();
  await expect.element(page.getByRole('status')).toHaveTextContent('Corvelle details');
  // The same pin is activated again, which hides the sheet. The heading stays in the document, so
  // the test looks for an inert ancestor instead of a missing heading.
  await userEvent.keyboard('{Enter}');
  await expect.poll(() => heading.element().closest('[inert]')).not.toBeNull();
});

const map = page.getByRole('region', { name: 'Map of Fleet' });
const [PLUS, MINUS] = [187, 189];

/** The map ignores a key while it is zooming, so the key is pressed until the name has come or gone. */
const zoomUntil = async (keyCode: number, name: Locator, isShown: boolean) => {
  // Leaflet handles keys only while the map has focus, and it listens on the document, so the
  // event below has to bubble.
  map.element().focus();
  await expect
    .poll(() => {
      map.element().dispatchEvent(new KeyboardEvent('keydown', { keyCode, bubbles: true }));
      return name.query() !== null;
    })
    .toBe(isShown);
};

test('the names show as plain text while the map is zoomed in', async () => {
  open();
  await expect.element(marker('Belmara')).toBeVisible();
  const name = page.getByText('<b>Belmara</b>');
  expect(name.query()).toBeNull();
  await zoomUntil(PLUS, name, true);
  await zoomUntil(MINUS, name, false);
});

test('the tip of a pin marks the position, and its padding is part of the touch target', async () => {
  // The map opens with the guest's own ship in its centre.
  open([status('AV', 'Averyn', '18.5')]);
  await expect.element(marker('Averyn')).toBeVisible();
  const padding = 10;
  const pin = () => marker('Averyn').element().getBoundingClientRect();
  const distanceFromCentre = () => {
    const view = map.element().getBoundingClientRect();
    const { left, bottom, width } = pin();
    // The tip is at the middle of the box's width and 10 px above its bottom edge, because the
    // padding surrounds the picture.
    return Math.hypot(
      left + width / 2 - (view.left + view.width / 2),
      bottom - padding - (view.top + view.height / 2),
    );
  };
  expect(distanceFromCentre()).toBeLessThan(2);
  // 25 px of picture and 10 px of padding on both sides make 45 px.
  expect(pin().width).toBe(25 + 2 * padding);
  await zoomUntil(PLUS, page.getByText('Averyn', { exact: true }), true);
  // Polled, because the pin may still be moving when the name appears.
  await expect.poll(distanceFromCentre).toBeLessThan(2);
});

// The two longitudes are 1° apart across the date line but 359° apart by subtraction. Both
// directions are tried.
test.each([
  { own: '179.5', other: '-179.5' },
  { own: '-179.5', other: '179.5' },
])('from $own° the ship beyond the date line stays in view with its name', async ({ own, other }) => {
  const ships = [status('AV', 'Averyn', '-17', own), status('BM', 'Belmara', '-17.1', other)];
  const { dispatch } = open(ships);
  const expectInView = async () => {
    for (const name of ['Averyn', 'Belmara']) {
      await expect.element(marker(name)).toBeInViewport();
      await expect.element(page.getByText(name, { exact: true })).toBeInViewport();
    }
  };
  await zoomUntil(PLUS, page.getByText('Belmara', { exact: true }), true);
  await expectInView();
  // The first drag goes 60 px to the left. The second goes 120 px to the right and ends 60 px
  // beyond the start, so both sides are covered.
  for (const distance of [-60, 120]) {
    await userEvent.dragAndDrop(map, map, {
      sourcePosition: { x: 100, y: 100 },
      targetPosition: { x: 100 + distance, y: 100 },
    });
    await expectInView();
  }
  // The same reply again builds new position objects in the store, as a refresh does, and the view
  // has to survive it.
  dispatch(refreshMapSuccess({ Content: ships }, 1));
  await expectInView();
});
