import type { Locator } from '@playwright/test';

export const middleOf = async (target: Locator) => {
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  return { x: x + width / 2, y: y + height / 2 };
};

/** A finger over the target. Its moves count as 50 ms apart, however busy the machine is. */
export const fingerOver = async (target: Locator) => {
  const place = await middleOf(target);
  const session = await target.page().context().newCDPSession(target.page());
  let timestamp = Date.now() / 1000;
  const move = (type: 'touchStart' | 'touchEnd', touchPoints: (typeof place)[]) => {
    timestamp += 0.05;
    return session.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp });
  };
  return { down: () => move('touchStart', [place]), up: () => move('touchEnd', []) };
};
