import { createFlags } from '../simulator/world/flags';
import { expect, test } from './fixtures';
import { button, goTo, setClock, untilIdle } from './steps';

for (const { screen, email, route, load, content } of [
  {
    screen: "a venue's menu",
    route: '/content/main/venues/bowlinebean',
    load: '/order/v1.0.0/orderToggles',
    content: 'Coffee and Tea',
  },
  {
    screen: 'the table form',
    route: '/dining/trattoriavelmo/reserve',
    load: '/dining/v2.0.0/summary',
    content: '6:30 PM',
  },
  {
    screen: 'the security photo',
    email: 'dora@example.com',
    route: '/account/securityPhoto',
    load: '/bookingVoyage',
    content: 'Dora Meyer',
  },
  {
    screen: 'the boarding pass',
    email: 'dora@example.com',
    route: '/account/boardingPass',
    load: '/boardingPass/',
    content: 'ms Elsmere',
  },
  {
    screen: 'the wallet',
    email: 'dora@example.com',
    route: '/account/wallet',
    load: '/boardingPass/',
    content: '2 Passes',
  },
]) {
  test(`${screen} says that it could not load, and both reopening and "Try Again" load it`, async ({
    app,
    page,
    simulator,
  }) => {
    if (!email) {
      simulator.world.place = 'aboard';
      simulator.world.flags = createFlags({ X_DINING: true, DINING_UI_UPDATE: true });
      setClock(simulator, 5, '14:00');
    }
    const { planned, requests } = simulator.traffic;
    const loads = () => requests.filter(({ path }) => path.includes(load)).length;
    planned.push({ path: load, times: 999, status: 500 });
    await app.openSignedIn(route, email);
    await expect(page.getByRole('alert').getByText(/unable to load/)).toBeVisible();

    await goTo(page, '/info-about');
    await untilIdle(page);
    const before = loads();
    await goTo(page, route);
    await expect.poll(loads).toBe(before + 1);

    planned.length = 0;
    await button(page, 'Try Again').click();
    await expect(page.getByRole('main').getByText(content).first()).toBeVisible();
  });
}
