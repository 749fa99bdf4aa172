/*
 * Plays synthetic touches and clicks at a small screen mounted beside the app's listeners, and
 * counts the presses that get through. A touch and its click are made separately, so a test can
 * change the page between them or deliver the clicks late. Each target is looked up by its place
 * at that moment, and the times are written onto the events, so no test has to wait.
 */
import { useState } from 'react';
import { flushSync } from 'react-dom';
import { expect, test, vi } from 'vitest';
import { showInApp } from '../testing/showInApp';
import { AppListeners } from './AppListeners';

/**
 * Covers x 20 to 320 and y 400 to 440, so the default touch at (100, 420) lands on it.
 */
const BUTTON = { position: 'fixed', left: 20, top: 400, width: 300, height: 40 } as const;

/** The button "Open" gives way to a form whose own button lies at the same place. */
const Screen = ({ onSubmit }: { onSubmit(): void }) => {
  const [isOpen, setIsOpen] = useState(false);
  if (!isOpen)
    return (
      <button key="open" type="button" style={BUTTON} onClick={() => setIsOpen(true)}>
        Open
      </button>
    );
  return (
    <form
      onSubmit={event => {
        event.preventDefault();
        onSubmit();
      }}
    >
      <button type="submit" style={BUTTON}>
        Send
      </button>
    </form>
  );
};

const showScreen = () => {
  const onSubmit = vi.fn<() => void>();
  showInApp(history => (
    <>
      <AppListeners history={history} />
      <Screen onSubmit={onSubmit} />
    </>
  ));
  return onSubmit;
};

/** Puts a finger at this place, this long after the page has started. */
const touch = (ms: number, clientY = 420, pointerType = 'touch', clientX = 100) => {
  const target = document.elementFromPoint(clientX, clientY) as HTMLElement;
  const place = { bubbles: true, cancelable: true, clientX, clientY };
  const down = new PointerEvent('pointerdown', { ...place, pointerType });
  // An event's own timestamp is read-only, so a property on the instance hides it.
  Object.defineProperty(down, 'timeStamp', { value: 10_000 + ms });
  target.dispatchEvent(down);
  // The caller sends the click. Its detail of 1 marks it as a pointer's, since a click with 0
  // passes as one from a key.
  return { target, click: new MouseEvent('click', { ...place, detail: 1 }) };
};

const press = (...place: Parameters<typeof touch>) => {
  const { target, click } = touch(...place);
  // Renders at once, so that the next touch finds the new button and not the old one.
  flushSync(() => target.dispatchEvent(click));
};

/** A finger that scrolls the page gives no click. */
const scroll = (ms: number) =>
  touch(ms).target.dispatchEvent(new PointerEvent('pointercancel', { bubbles: true }));

/** Covers the page, as a spinner or the button of a dialog does. */
const cover = (tag: 'div' | 'button' = 'div') => {
  const layer = document.createElement(tag);
  layer.style.cssText = 'position: fixed; inset: 0';
  // A button without a type would be a submit button. With this one, the listener also looks at
  // the buttons underneath.
  layer.setAttribute('type', 'button');
  document.body.append(layer);
  return layer;
};

const button = () => document.elementFromPoint(100, 420) as HTMLElement;

// After 0 and 1100, the gap is under 1200 ms, so "Send" counts as unread from 1100 and the click
// is dropped. After 0, 1000 and 2000, the third tap comes 1000 ms after the button was first met,
// which is past the 800 ms, and sends the form.
test.each<[string, number[], number]>([
  ['a second tap', [0, 700], 0],
  ['a slower second tap', [0, 1100], 0],
  ['three quick taps', [0, 700, 1400], 0],
  ['a tap every second', [0, 1000, 2000], 1],
  ['more taps in between', [0, 1000, 1500, 1900], 1],
  ['a tap by a guest who has read the form', [0, 1300], 1],
])('%s (%j) sends the form that the first tap has opened %i times', (_taps, times, sent) => {
  const onSubmit = showScreen();
  for (const time of times) press(time);
  expect(onSubmit).toHaveBeenCalledTimes(sent);
});

test('a tap on the spinner does not make the form under it known', () => {
  const onSubmit = showScreen();
  press(0);
  const veil = cover();
  // Only the top layer counts under a spinner, so this touch finds no submit button. The form is
  // then new to the touch at 1800, only 900 ms later, and that click is dropped too.
  press(900);
  veil.remove();
  press(1800);
  expect(onSubmit).not.toHaveBeenCalled();
});

test('a form that appears under a resting finger is not sent as the finger leaves', () => {
  const onSubmit = showScreen();
  press(0);
  for (const ms of [3000, 6000]) {
    const veil = cover();
    // The touch begins on the layer, but its click goes to the button. The button counts as new
    // from the start of that very touch, so the long gaps between the touches do not help.
    const { click } = touch(ms);
    veil.remove();
    button().dispatchEvent(click);
  }
  expect(onSubmit).not.toHaveBeenCalled();
});

test('a guest who has missed the button, scrolled to it or closed a dialog over it can press it at once', () => {
  const onSubmit = showScreen();
  press(0);
  // This misses the button by 5 pixels, but the search reaches 24 pixels further down and makes it
  // known before the touch at 5600.
  press(5000, 395);
  press(5600, 410);
  expect(onSubmit).toHaveBeenCalledTimes(1);
  const veil = cover();
  scroll(8000);
  veil.remove();
  press(8700);
  expect(onSubmit).toHaveBeenCalledTimes(2);
  const dialog = cover('button');
  press(11_000);
  dialog.remove();
  press(11_700);
  expect(onSubmit).toHaveBeenCalledTimes(3);
});

test('keys and the mouse send a new form at once', () => {
  const onSubmit = showScreen();
  press(0);
  // This marks "Send" as unread at 700. A finger's click at 900 could still be dropped for that,
  // but a mouse is exempt.
  scroll(700);
  button().click();
  expect(onSubmit).toHaveBeenCalledTimes(1);
  press(900, 420, 'mouse');
  expect(onSubmit).toHaveBeenCalledTimes(2);
});

test('a screen reader sends a form although it reports the touch elsewhere', () => {
  const onSubmit = showScreen();
  press(0);
  touch(3000, 10);
  button().click();
  expect(onSubmit).toHaveBeenCalledTimes(1);
});

test.each([
  ['just off a corner of the button', 5, 385],
  ['far from the button', 5, 5],
])('taps that are reported %s send the form each time', (_place, clientX, clientY) => {
  const onSubmit = showScreen();
  press(0);
  // From (5, 385) the search reaches (29, 409), inside the button, so it is known from the first
  // of these touches. From (5, 5) it finds nothing, and the button is never marked as unread.
  for (const ms of [3000, 3500]) button().dispatchEvent(touch(ms, clientY, 'touch', clientX).click);
  expect(onSubmit).toHaveBeenCalledTimes(2);
});

interface ControlProps {
  kind: 'menu' | 'stepper' | 'checkbox' | 'page';
  onPress(): void;
}

/** Each press on the "page" puts another button in the place of the first. */
const Control = ({ kind, onPress }: ControlProps) => {
  const [count, setCount] = useState(0);
  const press = () => {
    setCount(count + 1);
    onPress();
  };
  if (kind === 'checkbox')
    return (
      <label style={BUTTON}>
        <input type="checkbox" onChange={press} /> Vegetarian
      </label>
    );
  const isOpen = kind === 'menu' ? count % 2 === 1 : undefined;
  return (
    <button
      key={kind === 'page' ? count : kind}
      type="button"
      style={BUTTON}
      aria-expanded={isOpen}
      onClick={press}
    >
      {count}
    </button>
  );
};

const showControl = (kind: ControlProps['kind']) => {
  const onPress = vi.fn<() => void>();
  const { leave } = showInApp(history => (
    <>
      <AppListeners history={history} />
      <Control kind={kind} onPress={onPress} />
    </>
  ));
  return { onPress, leave };
};

/** A busy phone sends the clicks only after all the taps, to what then lies under the finger. */
const pressWhileBusy = (...times: number[]) => {
  const clicks = times.map(ms => touch(ms).click);
  for (const click of clicks) flushSync(() => button().dispatchEvent(click));
};
const pressEach = (...times: number[]) => {
  for (const ms of times) press(ms);
};

test.each([
  ['menu', [1, 1, 1]],
  ['stepper', [1, 2, 3]],
  ['checkbox', [1, 2, 3]],
  ['page', [1, 1]],
] as const)('one, two and three quick taps press a %s %j times, also on a busy phone', (kind, expected) => {
  for (const tap of [pressEach, pressWhileBusy]) {
    // The index sets the number of taps, each time on a fresh control: 0 alone, then 0 and 200,
    // then 0, 200 and 400. The page has only two numbers, so it gets no third tap.
    const presses = expected.map((_presses, index) => {
      const { onPress, leave } = showControl(kind);
      tap(...[0, 200, 400].slice(0, index + 1));
      leave();
      return onPress.mock.calls.length;
    });
    expect(presses).toEqual(expected);
  }
});

test('on a busy phone, a tap is not lost when a double tap on another button follows', () => {
  const { onPress } = showControl('menu');
  const onOther = vi.fn<() => void>();
  const other = document.createElement('button');
  other.style.cssText = 'position: fixed; left: 20px; top: 300px; width: 300px; height: 40px';
  other.addEventListener('click', onOther);
  document.body.append(other);
  // When the clicks arrive, the touches at 300 and 450 are the two remembered. The click at y 320
  // lies elsewhere and passes. The menu's first click hits what the touch at 300 hit and passes,
  // and its second is dropped as part of a double tap.
  const taps = [touch(0, 320), touch(300), touch(450)];
  for (const { target, click } of taps) flushSync(() => target.dispatchEvent(click));
  other.remove();
  expect([onOther.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 1]);
});

test('on a busy phone, a double tap presses nothing that an earlier tap elsewhere has opened', () => {
  showControl('menu');
  const onUnseen = vi.fn<() => void>();
  const taps = [touch(0, 320), touch(300), touch(450)];
  taps[0]?.target.dispatchEvent(taps[0].click);
  const dialog = cover('button');
  dialog.addEventListener('click', onUnseen);
  // The touch at 300 hit the menu button, so a click on the dialog is dropped. A dropped click is
  // not remembered as the last one hit, so the next is judged the same way.
  for (const { click } of taps.slice(1)) dialog.dispatchEvent(click);
  dialog.remove();
  expect(onUnseen).not.toHaveBeenCalled();
});

test('a double tap on a busy phone also closes a menu that has been open for a while', () => {
  const { onPress } = showControl('menu');
  press(0);
  // The touch at 5000 clears the memory of the click at 0. Otherwise both clicks would count as
  // extra and the menu would stay open.
  pressWhileBusy(5000, 5200);
  expect(onPress).toHaveBeenCalledTimes(2);
});
