/** When what a guest presses disappears, a keyboard and a screen reader have to go on from the same place. */
import type { Locator, Page } from '@playwright/test';
import type { Simulator } from '../simulator/server/simulator';
import { type App, expect, test } from './fixtures';
import { button, setClock, untilIdle } from './steps';

/**
 * `press` focuses the control before it sends the key, so the focus is on the very element that is
 * about to disappear.
 */
const pressKey = (control: Locator) => control.press('Enter');

/** Safari focuses what is around a tapped button, but never the button. */
const tapInSafari = async (control: Locator) => {
  // A click that a script dispatches moves no focus, so the focus is placed by hand first. The
  // search starts at the parent, as `closest` would otherwise find the button itself when it has a
  // `tabindex`. The click has to bubble, or it would never get from the icon to the button around
  // it.
  await control.evaluate(element => {
    const around = element.parentElement?.closest<HTMLElement>('[tabindex]');
    if (around) around.focus();
    else (document.activeElement as HTMLElement).blur();
    // A finger hits what is drawn inside the button.
    (element.querySelector('svg, span') ?? element).dispatchEvent(new MouseEvent('click', { bubbles: true }));
  });
};

/**
 * What a case needs to play its part. Cases do all their pressing through `press`, which is how
 * the same steps run once by keyboard and once by tap.
 */
interface Journey {
  app: App;
  page: Page;
  simulator: Simulator;
  press(control: Locator): Promise<void>;
}

/**
 * One thing that disappears under the guest's finger, and where the guest has to be afterwards.
 * Both patterns are needed: `focused` tells that the focus is at the right content, `next` that
 * the Tab key goes on from there and not from the top of the page.
 */
interface Case {
  what: string;
  /** Leads to the place and presses what disappears. */
  take(journey: Journey): Promise<void>;
  /** What has the focus then, or is around it. */
  focused: RegExp;
  /** The name of what the Tab key leads to. */
  next: RegExp;
}

/** Ann has three activities on the fifth day, each in an hour of its own. */
const removeActivity = async ({ app, page, simulator, press }: Journey, title: string) => {
  // Early in the morning, with the evening's activities still ahead.
  setClock(simulator, 5, '07:30');
  await app.openSignedIn('/itinerary');
  await press(button(page, `view ${title} options`));
  await press(button(page, 'Remove from itinerary'));
  await expect(page.getByRole('alert').getByText('Removed from your itinerary.')).toBeVisible();
  // Waits until the item has really gone. Checked earlier, the focus could still be on the old
  // button.
  await expect(button(page, `view ${title} options`)).toHaveCount(0);
};

const CASES: Case[] = [
  {
    what: 'an item removed from the cart',
    take: async ({ app, page, simulator, press }) => {
      // Two guests hold the same excursion, so its name occurs twice. `last()` removes the second,
      // one has to remain, and three items become two. The focus is then expected on the dining
      // item, not on the excursion that is left.
      simulator.world.shop.carts.set('QX5318', [
        { id: 'a', type: 'EXCURSION', guestId: 5004, fidelioId: '1004', blockId: 32010, priceCode: 'A' },
        { id: 'b', type: 'EXCURSION', guestId: 5003, fidelioId: '1003', blockId: 32010, priceCode: 'A' },
        { id: 'c', type: 'DINING', guestId: 5003, blockId: 2131900, quantity: 1 },
      ]);
      await app.signIn('dora@example.com');
      await press(button(page, /^Cart \d/));
      await press(button(page, /^Remove Prospector/).last());
      await press(button(page, 'Remove'));
      await expect(button(page, /^Remove Prospector/)).toHaveCount(1);
      await expect(page.getByRole('status').getByText('Cart 2 items')).toBeVisible();
    },
    focused: /^Copper Grill/,
    next: /^Remove Copper Grill/,
  },
  {
    what: 'a saved profile',
    take: async ({ app, page, press }) => {
      await app.openSignedIn('/account/profile', 'dora@example.com');
      await press(button(page, 'Contact Info'));
      await press(button(page, 'Edit Profile Button'));
      await page.getByLabel('Phone Number').fill('2065550199');
      await press(button(page, 'Save Changes'));
      // The field vanishes when the form closes. Only then can the summary show the new number, in
      // which 2065550199 has become (206) 555-0199.
      await expect(page.getByLabel('Phone Number')).toHaveCount(0);
    },
    focused: /^Name.*\(206\) 555-0199/,
    next: /^Cruise Credits/i,
  },
  {
    what: 'sent feedback',
    take: async ({ app, page, simulator, press }) => {
      simulator.world.place = 'aboard';
      await app.openSignedIn('/feedback');
      await page.getByRole('textbox', { name: 'feedback' }).fill('Lovely');
      await press(button(page, 'Submit'));
      await expect(button(page, 'Submit Additional Feedback')).toBeVisible();
    },
    focused: /^Thank you/,
    next: /^Submit Additional Feedback$/,
  },
  {
    what: 'an uploaded photo',
    take: async ({ app, page, press }) => {
      await app.openSignedIn('/account/securityPhoto', 'faye@example.com');
      await press(button(page, 'Faye Arden'));
      await press(button(page, 'Take Photo'));
      await expect(page.getByRole('img', { name: 'Security Photo' })).toHaveCount(1);
    },
    focused: /^Faye Arden$/,
    next: /^Gil Arden$/,
  },
  {
    what: 'the hint above a photo’s requirements',
    take: async ({ app, page, press }) => {
      await app.openSignedIn('/account/securityPhoto', 'faye@example.com');
      await press(button(page, 'view details'));
    },
    focused: /^Your photo must be/,
    next: /^Home$/,
  },
  {
    what: 'an activity removed from the middle of the itinerary',
    // Something follows this activity, so the focus moves on to the later one, from 7:00 PM to
    // 10:30 PM.
    take: journey => removeActivity(journey, 'Strings before Dinner'),
    focused: /^10:30 PM.*Stargazing/,
    next: /^Expand Stargazing/,
  },
  {
    what: 'the last activity removed from the itinerary',
    // Nothing follows this one, so the focus goes back to the activity before it.
    take: journey => removeActivity(journey, 'Stargazing'),
    focused: /^7:00 PM.*Strings before Dinner/,
    next: /^Expand Strings before Dinner/,
  },
  {
    what: 'the front of a boarding pass',
    take: async ({ app, page, press }) => {
      await app.openSignedIn('/account/boardingPass', 'dora@example.com');
      await press(button(page, 'Tap for more information').first());
    },
    focused: /^Corvel Number/,
    next: /^qelmara\.example$/,
  },
  {
    what: 'the back of a boarding pass',
    // The first press only turns the pass over. The second is the one under test, as its button
    // disappears with the back.
    take: async ({ app, page, press }) => {
      await app.openSignedIn('/account/boardingPass', 'dora@example.com');
      await press(button(page, 'Tap for more information').first());
      await press(button(page, 'View front of boarding pass'));
    },
    focused: /^Name/,
    next: /^Tap for more information$/,
  },
];

test.use({ phone: 'iOS' });

// Runs each of the nine cases in both ways, which makes eighteen tests.
for (const [how, press] of Object.entries({ keyboard: pressKey, 'a tap in Safari': tapInSafari })) {
  for (const { what, take, focused, next } of CASES) {
    test(`${what}: the focus stays, by ${how}`, async ({ app, page, simulator }) => {
      // Playwright dismisses a dialog that nobody listens for, which would answer no to a question
      // such as whether to remove something. The listener has to be there before the journey
      // begins.
      page.on('dialog', question => question.accept());
      await take({ app, page, simulator, press });
      // The focus may move only after the screen has settled, so it is not looked at before.
      await untilIdle(page);
      // When the focus is lost it falls back to the body, which `:focus` does not match, so this
      // fails instead of finding the wrong text.
      await expect(page.locator(':focus')).toHaveText(focused);
      await page.keyboard.press('Tab');
      await expect(page.locator(':focus')).toHaveAccessibleName(next);
    });
  }
}
