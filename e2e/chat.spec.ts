/*
 * Drives the chat pages in a browser while the test process holds the simulated server, so a test
 * can act through the page and then read or change the server's state directly. Failures are
 * queued in `simulator.traffic.planned` before the step that sends the request, and messages from
 * others arrive through `deliverMessage` or a second signed-in page. The sign-in of the "Ann"
 * group waits for her conversation list, which her tests, including those on a phone, start from.
 * Message counts build on the seeded conversations: 4 messages with Ben, 200 with Mira.
 */
import type { Page } from '@playwright/test';
import { DEMO_PASSWORD } from '../simulator/world/accounts';
import { deliverMessage, unreadCounts } from '../simulator/world/chat';
import { createFlags } from '../simulator/world/flags';
import { expect, test } from './fixtures';
import { onPhone } from './phone';
import { box, bubbles, button, HOME, untilIdle, write } from './steps';

/**
 * The order matters where the two form a conversation id: `c${ANN}-${BEN}` gives c1001-1002, used
 * both in the address and as the key of the unread counts.
 */
const [ANN, BEN] = ['1001', '1002'];
const CHAT_ERROR = 'Something went wrong with chat. Please try again later.';

/**
 * Finds a conversation by the accessible name of its link. The name goes into the pattern
 * unescaped, so it must hold no characters that are special in a regular expression.
 */
const row = (page: Page, name: string) =>
  page.getByRole('link', { name: new RegExp(`message from ${name}`) });

test.beforeEach(({ simulator }) => {
  simulator.world.place = 'aboard';
});

test.describe('Ann', () => {
  // Runs after the file-level hook, so the world is already aboard at sign-in. Waiting for Ben's
  // row keeps a test from changing the server while the list is still loading.
  test.beforeEach(async ({ app, page }) => {
    await app.openSignedIn('/chat');
    await expect(row(page, 'Ben Lee')).toBeVisible();
  });

  test('chats live with Ben, also after the socket has dropped', async ({
    address,
    browser,
    page,
    simulator,
  }) => {
    // A page made by the browser gets a context of its own, so Ben's session does not replace
    // Ann's. The test has to close it itself.
    const bens = await browser.newPage();
    await bens.goto(`${address}#/login`);
    await bens.getByLabel('Email').fill('ben@example.com');
    await bens.getByLabel('Password', { exact: true }).fill(DEMO_PASSWORD);
    await bens.keyboard.press('Enter');
    await expect(bens).toHaveURL(HOME);
    // Differs from the current address in the hash alone, so the document is not loaded again. The
    // wait for HOME before it makes sure that the sign-in has finished.
    await bens.goto(`${address}#/chat/conversation/c${ANN}-${BEN}`);
    await expect(bubbles(bens)).toHaveCount(4);

    await row(page, 'Ben Lee').click();
    await write(page, '<b>Hi</b>\nBen');
    // The markup has to show up as plain text. With `useInnerText` a line break made by an element
    // counts as whitespace too, which `textContent` would miss.
    await expect(bubbles(bens).last()).toContainText('<b>Hi</b>\nBen', { useInnerText: true });
    await expect(box(page)).toHaveValue('');

    // Remembers the listeners from before the drop, because a bare count could be met by old ones.
    // Two new ones mean that both Ann's and Ben's page have reconnected, and only then may Ben
    // write.
    const cut = [...simulator.world.chat.listeners];
    simulator.socket.close();
    await expect
      .poll(() => [...simulator.world.chat.listeners].filter(one => !cut.includes(one)))
      .toHaveLength(2);
    await write(bens, 'Hello Ann');
    await expect(bubbles(page).last()).toContainText('Hello Ann');
    // 4 seeded messages, one from Ann and one from Ben make 6; a message repeated after the
    // reconnect would make it more.
    await expect(bubbles(page)).toHaveCount(6);
    await bens.close();
  });

  test('keeps her text through a refused send, sends once through a slow one, and finds the reply unread', async ({
    page,
    simulator,
  }) => {
    await row(page, 'Ben Lee').click();
    // Covers a single request, so the next attempt in this test reaches the server.
    simulator.traffic.planned.push({ path: '/send', times: 1, status: 500 });
    await write(page, 'Dinner?');
    await expect(page.getByText('Could not send message.')).toBeVisible();
    await expect(box(page)).toHaveValue('Dinner?');

    // The promise runs its callback at once, so `release` is already the real function when the
    // route below starts holding requests.
    let release = () => {};
    const released = new Promise<void>(resolve => {
      release = resolve;
    });
    await page.route('**/send?*', route => released.then(() => route.continue()));
    await button(page, 'Send').click();
    await expect(button(page, 'Send')).toHaveAttribute('aria-busy', 'true');
    // Typed while the first send is still held. Once that is through, the sent "Dinner?" is cut
    // from the front and "At eight" stays; the second tap on the busy button must send nothing.
    await box(page).fill('Dinner?At eight');
    await button(page, 'Send').click();
    release();
    await expect(box(page)).toHaveValue('At eight');
    await expect(bubbles(page)).toHaveCount(5);
    // One request was refused and one was held. A third would mean that the tap on the busy button
    // had sent something.
    expect(simulator.traffic.requests.filter(({ path }) => path.endsWith('/send'))).toHaveLength(2);

    await page.goBack();
    await expect(row(page, 'Ben Lee')).toBeVisible();
    const { chat, clock } = simulator.world;
    // Ann has left the conversation by now, so nothing on her screen should mark Ben's reply as
    // read.
    deliverMessage(chat, BEN, ANN, 'Gladly!', clock.now().toMillis());
    await expect(row(page, 'Ben Lee')).toHaveAccessibleName(/unread/);
    // The row also says so for a moment when the app fetches the message, which marks it as read.
    await untilIdle(page);
    // Asks the server and not the row. `toMatchObject` leaves out of account whatever other
    // conversations Ann has.
    expect(unreadCounts(chat, ANN)).toMatchObject({ [`c${ANN}-${BEN}`]: 1 });
  });

  test('sees the message box and the last message above a keyboard that covers the page', async ({
    page,
  }) => {
    await row(page, 'Mira Holt').click();
    await expect(bubbles(page)).toHaveCount(200);
    // Imitates a keyboard that shrinks the visual viewport but not the page. The own property
    // hides the inherited `height`, and the event is sent by hand because nothing was really
    // resized.
    await page.evaluate(() => {
      Object.defineProperty(visualViewport, 'height', { value: 480 });
      visualViewport?.dispatchEvent(new Event('resize'));
    });
    await expect
      .poll(() => box(page).evaluate(area => area.getBoundingClientRect().bottom))
      .toBeLessThan(480);
    await expect(bubbles(page).last()).toBeInViewport();
  });

  test('finds her way by Back and Forward, and reads on without a network', async ({
    app,
    page,
    simulator,
  }) => {
    await row(page, 'Mira Holt').click();
    await expect(bubbles(page)).toHaveCount(200);
    await expect(bubbles(page).last()).toBeInViewport();
    await page.goBack();
    await expect(row(page, 'Ben Lee')).toBeVisible();
    await page.goForward();
    await expect(page.getByRole('heading', { name: 'Mira Holt' })).toBeVisible();

    await app.open('/chat/conversation/nobody');
    await expect(page).toHaveURL(/#\/chat$/);

    // Goes offline before the restart, so the 200 messages have to come from what the app kept and
    // not from a new request.
    simulator.world.place = 'offline';
    await app.restart();
    await row(page, 'Mira Holt').click();
    await expect(bubbles(page)).toHaveCount(200);
  });

  test('can try again when a conversation does not load or cannot be deleted', async ({
    page,
    simulator,
  }) => {
    // An answer of the wrong shape must lead to the error as well, not just a failed request. It
    // is used up once, so "Try Again" gets the real messages.
    simulator.traffic.planned.push({ path: '/messagesIn', times: 1, body: { unexpected: true } });
    await row(page, 'Ben Lee').click();
    await expect(page.getByText(CHAT_ERROR)).toBeVisible();
    await button(page, 'Try Again').click();
    await expect(bubbles(page)).toHaveCount(4);

    await page.goBack();
    await page.getByRole('button', { name: /switch to edit mode/ }).click();
    await page.getByRole('radio', { name: /from Mira Holt/ }).check();
    const deleteMira = async () => {
      await button(page, 'Delete conversation with Mira Holt').click();
      await page
        .getByRole('dialog')
        .getByRole('button', { name: /^Delete/ })
        .click();
    };
    // An empty `convoList` counts as a failed delete. The second call ticks nothing again, so the
    // edit mode and the chosen conversation have to survive the error.
    simulator.traffic.planned.push({ path: '/remove', times: 1, body: { convoList: [] } });
    await deleteMira();
    await expect(page.getByText(CHAT_ERROR)).toBeVisible();
    await deleteMira();
    // Ben's row comes first: on a list that is still empty, Mira's row would count as hidden too.
    await expect(row(page, 'Ben Lee')).toBeVisible();
    await expect(row(page, 'Mira Holt')).toBeHidden();
  });

  test('answers a stranger, finds a guest, and writes to one whom she had blocked', async ({ page }) => {
    await expect(page.getByText('We met at the quiz')).toBeHidden();
    await button(page, 'Add').click();
    await expect(row(page, 'Owen Pryce')).toContainText('We met at the quiz');

    await page.getByRole('link', { name: 'Search Guests' }).click();
    const search = async (text: string) => {
      await page.getByLabel('Add New Contact:').fill(text);
      await button(page, 'Search Contacts').click();
    };
    await search('nobody');
    await expect(page.getByText("We can't find a guest by that name")).toBeVisible();
    await search('okafor');
    await page.getByRole('button', { name: /^Maya Okafor/ }).click();
    await expect(page.getByText('Added contact Maya Okafor')).toBeVisible();

    await button(page, 'Hugo Lindqvist (Blocked)').click();
    await write(page, 'Friends again?');
    // Agreeing to unblock also sends the waiting text, with no second press of "Send". The
    // one-element array below demands exactly one bubble.
    await button(page, 'Unblock Hugo Lindqvist').click();
    await expect(bubbles(page)).toHaveText([/Friends again\?/]);
    await expect(box(page)).toHaveValue('');
  });

  test.describe('on a phone', () => {
    test.use({ phone: 'Android' });

    test('sees in the open conversation what arrived without a connection', async ({ page, simulator }) => {
      const { world, socket } = simulator;
      // The order matters. Going offline first keeps the app from reconnecting, and the empty list
      // of connections proves that no one is listening when the message arrives. The network then
      // returns, but the app has to learn of it from the phone's own event.
      const receiveUnnoticed = async (text: string) => {
        world.place = 'offline';
        socket.close();
        await expect.poll(socket.connected).toEqual([]);
        deliverMessage(world.chat, BEN, ANN, text, world.clock.now().toMillis());
        world.place = 'aboard';
      };
      await row(page, 'Ben Lee').click();
      await expect(bubbles(page)).toHaveCount(4);

      await onPhone(page, 'connect', 'none');
      await receiveUnnoticed('Are you there?');
      await onPhone(page, 'connect', 'wifi');
      await expect(bubbles(page).last()).toContainText('Are you there?');

      await onPhone(page, 'pause');
      await receiveUnnoticed('Good morning!');
      await onPhone(page, 'resume');
      await expect(bubbles(page).last()).toContainText('Good morning!');
    });

    test('is asked again after a failed block, and deletes the contact that is ticked', async ({
      app,
      page,
      simulator,
    }) => {
      const questions: string[] = [];
      // Once a listener exists, the page stands still until it answers the dialog. Both questions
      // are accepted, so the second one triggers the retry, which succeeds because the planned
      // failure is used up.
      page.on('dialog', question => {
        questions.push(question.message());
        question.accept();
      });
      await app.open('/chat/contacts');
      await button(page, 'Edit').click();
      await page.getByRole('radio', { name: 'Tessa Vaughn' }).check();
      simulator.traffic.planned.push({ path: '/block', times: 1, status: 500 });
      await button(page, 'Block Tessa Vaughn').click();
      await expect(button(page, 'Tessa Vaughn (Blocked)')).toBeVisible();
      expect(questions).toEqual([
        expect.stringContaining('If you block this contact'),
        expect.stringContaining('Could not block contact. Retry or close window.'),
      ]);

      await button(page, 'Edit').click();
      await page.getByRole('radio', { name: 'Mira Holt' }).check();
      await button(page, 'Delete Mira Holt').click();
      await expect(button(page, 'Ben Lee')).toBeVisible();
      await expect(button(page, 'Mira Holt')).toBeHidden();
    });
  });
});

test('a first visit registers the guest; the second design leads to the chat without an inbox', async ({
  app,
  page,
  simulator,
}) => {
  const { chat, clock, guests } = simulator.world;
  simulator.world.flags = createFlags({ HOME_PAGE_V2: true, INBOX: false, CREW_APPRECIATION: false });
  await app.signIn(guests.greta.email);
  await page.getByRole('link', { name: 'Messages' }).click();
  await expect(page.getByText('To begin chatting with a fellow guest')).toBeVisible();

  // Without this wait the message could arrive before Greta's socket is open, and no notice would
  // appear.
  await expect.poll(simulator.socket.connected).toEqual([guests.greta.userID]);
  deliverMessage(chat, BEN, guests.greta.userID, 'Welcome', clock.now().toMillis());
  await expect(page.getByText('has sent you a message')).toBeVisible();
});
