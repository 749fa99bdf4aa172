/** Simulates a swipe over the screen through these vertical positions that also moves sideways with each step. */
export const swipeAside = (step: number, ...heights: number[]) => {
  const target = document.getElementById('scroll-container')?.firstElementChild;
  if (!target) return;
  const send = (type: string, touches: Touch[]) =>
    target.dispatchEvent(new TouchEvent(type, { touches, bubbles: true, cancelable: true }));
  for (const [index, clientY] of heights.entries())
    send(index ? 'touchmove' : 'touchstart', [
      new Touch({ identifier: 1, target, clientY, clientX: index * step }),
    ]);
  send('touchend', []);
};

export const swipe = (...heights: number[]) => swipeAside(0, ...heights);
