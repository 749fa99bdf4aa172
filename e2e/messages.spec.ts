/** The inbox, the crew appreciation and the feedback. */
import { expect, test } from './fixtures';
import { tabTo } from './keyboard';
import { HOME, withoutNewCode } from './steps';

// The browser gets a zone of its own, so a message time that is formatted by the device's zone
// instead of the ship's would not come out as the 9:00 AM expected below.
test.use({ timezoneId: 'Asia/Tokyo' });

// Runs ahead of the tests in the nested groups too, so they all open the app aboard unless they
// move the place themselves.
test.beforeEach(({ simulator }) => {
  simulator.world.place = 'aboard';
});

test('Ann reads her inbox, and the next load shows what she has read', async ({ app, page, simulator }) => {
  await app.openSignedIn('/inbox');
  await expect(page.getByRole('tab', { name: /inbox.*4 unread/i })).toBeVisible();
  await expect(page.getByRole('button', { name: /Coffee on us \(Expired\).*9:00 AM/ })).toBeVisible();
  await expect(page.getByText('The show begins soon')).toBeHidden();
  // A locator searches anew on each use, so the same constant finds four messages now and three
  // after the restart.
  const unread = page.getByRole('button', { name: /^1 unread message/ });
  await expect(unread).toHaveCount(4);

  await page.getByRole('button', { name: /Stargazing/ }).click();
  await expect(page.getByRole('heading', { name: 'Tonight at ten, top deck forward' })).toBeVisible();
  // Waits until the ship has recorded the reading. A restart before that could cut the request
  // off, and the next load would still count four.
  await expect.poll(() => simulator.world.inbox.readAt.size).toBe(1);
  await app.restart();
  await expect(page).toHaveURL(/#\/inbox$/);
  await expect(page.getByRole('tab', { name: /inbox.*3 unread/i })).toBeVisible();
  await expect(unread).toHaveCount(3);
});

test('a gift in the inbox opens its offer', async ({ app, page }) => {
  await app.openSignedIn('/inbox');
  await page.getByRole('button', { name: /A gift for you/ }).click();
  await expect(page.getByText('An hour to yourself')).toBeVisible();
});

test.describe('crew appreciation', () => {
  test('an EU resident is reminded, and is not charged twice after a lost answer', async ({
    app,
    page,
    simulator,
  }) => {
    const { crewAppreciation, guests } = simulator.world;
    await app.signIn(guests.greta.email);
    const reminder = page.getByRole('dialog', { name: 'Crew Appreciation' });
    await reminder.getByRole('button', { name: 'OK' }).click();

    const finalize = page.getByRole('button', { name: 'Finalize Selection' });
    const amount = page.getByLabel('custom contribution');
    // On a phone held sideways, the summary must not cover the amount.
    await page.setViewportSize({ width: 812, height: 375 });
    await page.getByRole('radio', { name: /Select Your Own/ }).check();
    // Does more than set the focus: tabTo fails on a stop that something else covers, so a summary
    // lying over the amount would be reported as out of sight.
    await tabTo(amount);
    await finalize.click();
    await expect(page.getByText('Please enter a number greater than 0.')).toBeVisible();
    // A dollar sign and a decimal comma, as a guest from Europe may type them: the app has to read
    // this as 10.10 a day.
    await amount.fill('$10,10');
    simulator.traffic.planned.push({ path: '/addCrewAppreciation', times: 1, lose: true });
    await finalize.click();
    await page.getByRole('dialog', { name: 'Sorry' }).getByRole('button', { name: 'OK' }).click();
    // The app said 'Sorry', yet the ship holds the selection: only the answer was lost. The amount
    // is the daily 10.10 times the seven days of the voyage, 70.70.
    expect(crewAppreciation.get(guests.greta.userID)).toBe(70.7);

    await expect(page).toHaveURL(HOME);
    // Opened again, the screen has to thank her for the selection she was told had failed, since
    // the ship knows of it.
    await app.open('/crewAppreciation');
    await expect(page.getByText('Thank you for making a selection.')).toBeVisible();
  });

  test('"Adjust In" sends nothing without rates, and the suite rate with them', async ({
    app,
    page,
    simulator,
  }) => {
    const finalize = page.getByRole('button', { name: 'Finalize Selection' });
    await app.signIn();
    await expect(page).toHaveURL(HOME);
    // The rates come with this search, so aborting it leaves the form without them. The route is
    // added only once the home screen is reached, to leave the sign-in undisturbed.
    await page.route('**/search?*homepageV2*', route => route.abort());
    await app.open('/crewAppreciation');
    await finalize.click();
    await page.getByRole('dialog', { name: 'Sorry' }).getByRole('button', { name: 'OK' }).click();
    // An empty map proves that no selection without an amount reached the ship.
    expect(simulator.world.crewAppreciation.size).toBe(0);

    // Lifts the block, so that the next visit to the form can load the rates.
    await page.unrouteAll();
    await expect(page).toHaveURL(HOME);
    await app.open('/crewAppreciation');
    // Seven days at 19.00 make 133.00.
    await expect(page.getByText('$19.00 daily per person = $133.00')).toBeVisible();
    await withoutNewCode(page, async () => {
      await finalize.click();
      await expect(page.getByText('You have adjusted in to the standard contribution.')).toBeVisible();
    });
    await page.goBack();
    await expect(page).toHaveURL(/#\/inbox$/);
  });
});

test.describe('on a phone', () => {
  test.use({ phone: 'iOS' });

  test('the inbox says that push notifications are off, until the guest closes the banner', async ({
    app,
    page,
  }) => {
    await app.signIn();
    await expect(page).toHaveURL(HOME);
    // Replaces the plugin in the running page, so the stub lasts until the document is loaded
    // again. It answers through the callback, as the app expects, and says that notifications are
    // off.
    await page.evaluate(() =>
      Object.assign(window.phone ?? {}, {
        pushPermission: { isRemoteNotificationsEnabled: (done: (isEnabled: boolean) => void) => done(false) },
      }),
    );
    await app.open('/inbox');
    const banner = page.getByRole('heading', { name: 'Push Notifications are Disabled' });
    await expect(banner).toBeVisible();
    await page.getByRole('button', { name: 'Close', exact: true }).click();
    await expect(banner).toBeHidden();
  });

  test('the survey of an excursion hands the tour to the survey kit, and leads home', async ({
    app,
    page,
  }) => {
    await app.openSignedIn('/shorex/8101');
    // The tour has to be loaded before its survey opens, as the survey passes on its name and
    // departure time.
    await expect(page.getByText(/duration/i).first()).toBeVisible();
    await app.open('/shorex/8101/survey');
    await expect(page).toHaveURL(HOME);
    const calls = await page.evaluate(() => window.simulatedPhone?.calls ?? []);
    // Takes the latest call of the operation, and of its arguments only the first.
    const argumentOf = (operation: string) =>
      calls.findLast(call => call.operation === operation)?.arguments[0];
    expect(argumentOf('surveyKit.showForm')).toBe('29147');
    // Further parameters may be present. The time has to be two digits, a colon and two digits, as
    // in 09:30, without AM or PM.
    expect(argumentOf('surveyKit.setCustomParameters')).toMatchObject({
      cabinId: '7042',
      excursionName: expect.any(String),
      tourDepartureTime: expect.stringMatching(/^\d\d:\d\d$/),
    });
  });

  test('feedback survives a change of network and a failure', async ({ app, page, simulator }) => {
    const text = page.getByRole('textbox', { name: 'feedback' });
    const submit = page.getByRole('button', { name: 'Submit', exact: true });
    // The place changes first: when the phone then reports its connection, the app already finds
    // the other network.
    const moveTo = async (place: 'aboard' | 'ashore') => {
      simulator.world.place = place;
      await page.evaluate(() => window.simulatedPhone?.connect('wifi'));
    };
    await app.open('/feedback');
    await page.setViewportSize({ width: 320, height: 480 });
    // On the second attempt the message is already in the page, and the small screen has to scroll
    // to it all the same.
    for (const _attempt of ['first', 'second']) {
      await submit.click();
      await expect(page.getByText('Please enter your feedback')).toBeInViewport();
    }
    await expect(page.getByText('Guest Services needs your stateroom number')).toBeVisible();

    await text.fill('Lovely soup.');
    await page.getByRole('checkbox').uncheck();
    // Ashore the form disappears. The draft has to outlast that and be back in the field once the
    // ship is in reach.
    await moveTo('ashore');
    await expect(text).toBeHidden();
    await moveTo('aboard');
    await expect(text).toHaveValue('Lovely soup.');

    // Only the first submission fails; the second, sent with the same text, gets through.
    simulator.traffic.planned.push({ path: '/comms', times: 1, status: 500 });
    await submit.click();
    await expect(page.getByText('Error submitting feedback.')).toBeVisible();
    await submit.click();
    await page.getByRole('button', { name: 'Submit Additional Feedback' }).click();
    await expect(text).toHaveValue('');
    await expect(page.getByRole('checkbox')).toBeChecked();
    // One entry, so the failed attempt left none behind. The unchecked box travels as the sentence
    // in front of the text.
    expect(simulator.world.feedback).toEqual([
      { name: '', stateroom: '', feedback: '***Please DO NOT contact this guest*** Lovely soup.' },
    ]);
  });
});
