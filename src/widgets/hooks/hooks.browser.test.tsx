/*
 * Exercises the hooks through small components in a real browser page. The phone's plugins are
 * replaced by a global `phone` whose functions note each call in an array, so the brightness and
 * clipboard tests can compare what the phone was told, and in which order. The query test reads
 * the dispatched actions instead. Brightness steps run asynchronously, which is why their results
 * are polled.
 */
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { navigatePush, navigateReplace } from '~/core/actions/navigation';
import type { PhoneBridge } from '~/core/phone/bridge';
import { CopyToClipboard } from '../CopyToClipboard';
import { useFullBrightness } from './useFullBrightness';
import { useSearchParams } from './useSearchParams';
import { useZoomDetected } from './useZoomDetected';

/**
 * Replaces the whole `phone` object, so a test has to pass every plugin that it uses in one call.
 */
const carryPhone = (phone: Partial<PhoneBridge>) => vi.stubGlobal('phone', { isReady: true, ...phone });

const ZoomedPage = () => <p>{useZoomDetected() ? 'zoomed' : 'as it was'}</p>;

const Barcode = () => {
  useFullBrightness();
  return null;
};

const withoutPanel = (current: URLSearchParams) => {
  current.delete('panel');
  return current;
};

const QueryPage = () => {
  const [searchParams, setSearchParams] = useSearchParams();
  return (
    <>
      <button
        type="button"
        onClick={() => setSearchParams(new URLSearchParams({ panel: 'a,b' }), { replace: true })}
      >
        {searchParams.get('panel')}
      </button>
      <button
        type="button"
        onClick={() => setSearchParams(withoutPanel, { state: { ignoreScrollToTop: true } })}
      >
        Close
      </button>
    </>
  );
};

test('detects zooming in and back out', async () => {
  const viewport = Object.assign(new EventTarget(), { scale: 1 });
  vi.stubGlobal('visualViewport', viewport);
  showInApp(<ZoomedPage />);
  // The page counts as zoomed at 2 but not yet at 1.5. Setting `scale` fires nothing by itself, so
  // each step sends its own `resize`.
  for (const [scale, text] of [
    [1.5, 'as it was'],
    [2, 'zoomed'],
    [1, 'as it was'],
  ] as const) {
    viewport.scale = scale;
    viewport.dispatchEvent(new Event('resize'));
    await expect.element(page.getByText(text)).toBeVisible();
  }
});

test.each([
  ['iOS', 0.4],
  ['Android', -1],
] as const)(
  'restores the brightness on %s, even when the barcode is left at once',
  async (platform, level) => {
    const levels: number[] = [];
    carryPhone({
      device: { platform },
      brightness: {
        // The answer takes 10 ms, so the barcode has left before the level is known. The restore
        // must wait in the queue behind the brightening; run at once, it would come before the 1
        // and without the reported 0.4.
        getBrightness: done => void setTimeout(done, 10, 0.4),
        setBrightness: (next, done) => {
          levels.push(next);
          done();
        },
        setKeepScreenOn: (_isOn, done) => done(),
      },
    });
    showInApp(<Barcode />).leave();
    await expect.poll(() => levels).toEqual([1, level]);
  },
);

test('changes the query without leaving the screen', async () => {
  const { actions } = showInApp(<QueryPage />, { path: '/testhooks?panel=network' });
  await page.getByRole('button', { name: 'network' }).click();
  await page.getByRole('button', { name: 'Close' }).click();
  // Push and replace share one action type, so the filter keeps both. The comma is encoded as
  // `%2C`, and an emptied query still leaves its question mark.
  expect(actions.filter(({ type }) => type === navigatePush('/').type)).toEqual([
    navigateReplace({ pathname: '/testhooks?panel=a%2Cb' }),
    navigatePush({ pathname: '/testhooks?', state: { ignoreScrollToTop: true } }),
  ]);
});

test('copies by touch and by keyboard, once each', async () => {
  const copied: string[] = [];
  carryPhone({
    clipboard: {
      copy: (text, done) => {
        copied.push(text);
        done();
      },
    },
  });
  const onCopy = vi.fn();
  showInApp(
    <CopyToClipboard text="push-token" onCopy={onCopy}>
      Copy
    </CopyToClipboard>,
  );
  await page.getByRole('button', { name: 'Copy' }).click();
  // The click has left the focus on the button, so Enter reaches it. The letter that follows must
  // not copy, which keeps the list at two.
  await userEvent.keyboard('{Enter}');
  await userEvent.keyboard('a');
  expect(copied).toEqual(['push-token', 'push-token']);
  await expect.poll(() => onCopy.mock.calls.length).toBe(2);
});

test('restores the first brightness, and only when the last of two barcodes leaves', async () => {
  // Serves as both the call log and the phone's current level, which is its last item. If the
  // second barcode read the level too, it would get 1, and the screen would stay bright at the
  // end.
  const levels = [0.4];
  carryPhone({
    device: { platform: 'iOS' },
    brightness: {
      getBrightness: done => done(levels.at(-1) ?? 0),
      setBrightness: (next, done) => {
        levels.push(next);
        done();
      },
      setKeepScreenOn: (_isOn, done) => done(),
    },
  });
  const first = showInApp(<Barcode />);
  await expect.poll(() => levels).toEqual([0.4, 1]);
  const second = showInApp(<Barcode />);
  first.leave();
  // Gives a wrongly queued restore time to show up. Polling would pass at once here, since nothing
  // is supposed to change.
  await new Promise(requestAnimationFrame);
  expect(levels).toEqual([0.4, 1]);
  second.leave();
  await expect.poll(() => levels).toEqual([0.4, 1, 0.4]);
});
