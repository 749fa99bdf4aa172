import type { Locator } from '@playwright/test';

export const middleOf = async (target: Locator) => {
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  return { x: x + width / 2, y: y + height / 2 };
};

/** A finger over the target. What it does counts as 50 ms apart, however busy the machine is. */
export const fingerOver = async (target: Locator) => {
  const place = await middleOf(target);
  const session = await target.page().context().newCDPSession(target.page());
  let timestamp = Date.now() / 1000;
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: (typeof place)[]) => {
    timestamp += 0.05;
    return session.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp });
  };
  const down = () => send('touchStart', [place]);
  const up = () => send('touchEnd', []);
  /** Taps this many milliseconds later, as the page counts them. */
  const tap = async (laterMs = 0) => {
    timestamp += laterMs / 1000;
    await down();
    await up();
  };
  /** Drags the page down by this many pixels. */
  const pull = async (pixels: number) => {
    await down();
    for (let moved = 0; moved <= pixels; moved += 20)
      await send('touchMove', [{ ...place, y: place.y + moved }]);
    await up();
  };
  return { down, up, tap, pull };
};
