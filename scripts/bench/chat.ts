import { deliverMessage, threadBetween } from '../../simulator/world/chat';
import { type Bench, openAs, report, slowDown, times, timeToDraw } from './measure';

const MESSAGE_COUNT = 1000;
/** The app reads at most this many messages of a conversation at one opening. */
const MESSAGES_PER_OPENING = 200;

/** How long a key press takes to show in the message box of a very long conversation. */
export const benchChat = async (bench: Bench): Promise<void> => {
  const { world } = bench.simulator;
  world.place = 'aboard';
  const [ann, tessa] = [world.guests.ann.userID, '2003'];
  const page = await openAs(bench, 'ann@example.com', '/chat');
  const route = `${bench.app}#/chat/conversation/${threadBetween(world.chat, ann, tessa).id}`;

  for (let count = MESSAGES_PER_OPENING; count <= MESSAGE_COUNT; count += MESSAGES_PER_OPENING) {
    await page.goto(`${bench.app}#/chat`);
    for (let index = 0; index < MESSAGES_PER_OPENING; index++) {
      deliverMessage(world.chat, tessa, ann, `Message ${index}, long enough for two lines`, Date.now());
    }
    await page.getByRole('link', { name: /unread message from Tessa/ }).waitFor();
    await page.goto(route);
    await page
      .locator('article')
      .nth(count - 1)
      .waitFor();
  }

  await page.getByRole('textbox').focus();
  await page.waitForTimeout(2_000);
  await slowDown(page);
  const measured = await times(60, () => timeToDraw(page, () => page.keyboard.press('a')));
  await page.close();
  report('A key press in a conversation of 1,000 messages, on the slowed processor', measured, 50);
};
