/*
 * Tests the list's requests for more items, its mouse drag and its scrolling to the focus in a
 * real browser, as all three depend on measured layout. Items are 200 pixels wide without gaps in
 * a view of 400, so every expected scroll position can be worked out by hand.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { DragScrollList } from './DragScrollList';

/**
 * Shared by all tests and not reset here, so its call counts add up from one test to the next.
 */
const onPress = vi.fn();

/** Ten tours of 200 pixels in a row of 400 pixels. A button adds more. */
const Tours = ({ onLastItemReached }: { onLastItemReached(page: number): void }) => {
  const [count, setCount] = useState(10);
  return (
    <div style={{ width: 400 }}>
      <DragScrollList
        items={Array.from({ length: count }, (_, index) => index + 1)}
        renderItem={({ item }) => (
          <button type="button" style={{ width: 200 }} onClick={onPress}>
            Tour {item}
          </button>
        )}
        defaultSpace="0"
        spaceBetweenItems="0"
        moveSpeed={2}
        onLastItemReached={onLastItemReached}
      />
      <button type="button" onClick={() => setCount(count + 10)}>
        Add ten
      </button>
    </div>
  );
};

const show = () => {
  const onLastItemReached = vi.fn();
  showInApp(<Tours onLastItemReached={onLastItemReached} />);
  const list = page.getByRole('list').element();
  const scrollTo = async (left: number) => {
    list.scrollLeft = left;
    // The browser sends the scroll event after the assignment, so listening now is early enough. A
    // scroll to the current position sends none, and the promise would never resolve.
    await new Promise(resolve => list.addEventListener('scroll', resolve, { once: true }));
  };
  return { list, onLastItemReached, scrollTo };
};

test('requests more items near its end, once for each batch', async () => {
  const { onLastItemReached, scrollTo } = show();
  // Ten items are 2000 pixels wide, so 2000 - 1130 - 400 = 470 are still hidden, just above the
  // limit of 2.3 * 200 = 460. At 1150 only 450 are hidden, which triggers the request.
  await scrollTo(1130);
  expect(onLastItemReached).not.toHaveBeenCalled();
  await scrollTo(1150);
  await scrollTo(1600);
  expect(onLastItemReached.mock.calls).toEqual([[1]]);
  await page.getByText('Add ten').click();
  // With twenty items, 4000 - 1700 - 400 = 1900 pixels are hidden, so nothing is requested. At
  // 3200 only 400 are left, and page 2 follows.
  await scrollTo(1700);
  await scrollTo(3200);
  expect(onLastItemReached.mock.calls).toEqual([[1], [2]]);
});

test('scrolls by mouse drag, and suppresses only the click that ends the drag', async () => {
  const { list } = show();
  const tour = page.getByText('Tour 2', { exact: true }).element() as HTMLElement;
  const move = (type: string, clientX: number) =>
    tour.dispatchEvent(new MouseEvent(type, { bubbles: true, cancelable: true, clientX }));
  // The pointer moves 100 pixels to the left, and a moveSpeed of 2 turns that into a scroll of
  // 200.
  move('mousedown', 300);
  move('mousemove', 200);
  move('mouseup', 200);
  tour.click();
  expect(list.scrollLeft).toBe(200);
  expect(onPress).not.toHaveBeenCalled();

  // The button is up again, so this move must not scroll.
  move('mousemove', 100);
  expect(list.scrollLeft).toBe(200);
  tour.focus();
  // Enter causes a click with no mouse press before it, which must get through although a drag
  // came earlier.
  await userEvent.keyboard('{Enter}');
  expect(onPress).toHaveBeenCalledOnce();
  move('mousedown', 100);
  move('mouseup', 100);
  tour.click();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('shows the whole of what the keyboard reaches, but stays where it is after a tap', async () => {
  const { list, scrollTo } = show();
  const tour = (number: number) => page.getByRole('button', { name: `Tour ${number}`, exact: true });
  // The view now spans 100 to 500. Tour 3 lies at 400 to 600, so showing all of it takes another
  // 100 pixels.
  await scrollTo(100);
  await tour(2).click();
  await userEvent.keyboard('{Tab}');
  await expect.element(tour(3)).toHaveFocus();
  expect(list.scrollLeft).toBe(200);

  await scrollTo(250);
  // From 250, only the first 50 pixels of tour 4 are in view. The click is placed at 20 to hit
  // that part, as the default centre would lie outside the view.
  await tour(4).click({ position: { x: 20, y: 5 } });
  await expect.element(tour(4)).toHaveFocus();
  expect(list.scrollLeft).toBe(250);
});
