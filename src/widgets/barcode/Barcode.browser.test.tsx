import { expect, onTestFinished, test } from 'vitest';
import { cdp, page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { Barcode } from './Barcode';

/** Sets whether the browser darkens pages, as Android does for a guest who prefers dark colours. */
async function darkenPages(enabled: boolean) {
  const value = enabled ? 'dark' : '';
  await cdp().send('Emulation.setEmulatedMedia', { features: [{ name: 'prefers-color-scheme', value }] });
  await cdp().send('Emulation.setAutoDarkModeOverride', { enabled });
}

/** How dark each pixel is along the middle of an element, from 0 for white to 1 for black. */
async function scan(testId: string) {
  const picture = await page.getByTestId(testId).screenshot({ save: false });
  const bitmap = await createImageBitmap(await (await fetch(`data:image/png;base64,${picture}`)).blob());
  const canvas = new OffscreenCanvas(bitmap.width, bitmap.height).getContext('2d');
  canvas?.drawImage(bitmap, 0, 0);
  const channels = canvas?.getImageData(0, bitmap.height / 2, bitmap.width, 1).data ?? [];
  return Array.from(channels)
    .filter((_value, index) => index % 4 === 0)
    .map(red => 1 - red / 255);
}

test.each([
  ['in its usual colours', 2, false],
  ['that darkens pages', 2, true],
  ['where the narrowest bar is no whole number of pixels', 7 / 3, false],
])('on a phone %s, the bars of Code 128 stand on white', async (_phone, width, isDark) => {
  await darkenPages(isDark);
  onTestFinished(() => darkenPages(false));
  // Scanners need white at both sides, ten times as wide as the narrowest bar.
  showInApp(
    <div data-testid="scanned" style={{ width: 77 * width, padding: `0 ${10 * width}px` }}>
      <Barcode value="1234" alt="Pass" width={width} />
    </div>,
  );
  await (page.getByRole('img', { name: 'Pass' }).element() as HTMLImageElement).decode();

  const bars = [0];
  for (const darkness of await scan('scanned')) {
    if (darkness > 0) bars.push((bars.pop() ?? 0) + darkness / width);
    else if (bars.at(-1)) bars.push(0);
  }
  // The symbols are: start of code set C, "12", "34", the check value 82, stop. Every other module is a space.
  const symbols = ['211232', '112232', '131123', '121241', '2331112'].join('');
  const expected = [...symbols].filter((_width, index) => index % 2 === 0).map(Number);
  expect(bars).toEqual([...expected, 0].map(bar => expect.closeTo(bar, 1)));
});

test('shows nothing for an empty value', () => {
  showInApp(<Barcode value="" alt="Pass" />);
  expect(page.getByRole('img').query()).toBeNull();
});
