/*
 * Goes to the map on a newly opened page, then taps a ship, and collects the drawing time and the
 * bytes loaded. A listener gathers the sizes of replies as promises, which are summed twice: when
 * the map is drawn and when the ship's panel is there. The medians of five such runs are printed.
 */
import { type Bench, openAs, times } from './measure';
import { inMilliseconds, median } from './statistics';

const RUNS = 5;

const inKilobytes = (bytes: number) => `${Math.round(bytes / 1000)} kB`;

/** Opens the map for the first time after a start, and then the panel of a ship. */
const openMap = async (bench: Bench) => {
  const page = await openAs(bench, 'ann@example.com');
  const sizes: Promise<number>[] = [];
  // The listener is added after the sign-in, so files that the start has already loaded do not
  // count.
  page.on('response', reply => {
    if (/\.(js|css|json)$/.test(reply.url())) sizes.push(reply.body().then(({ length }) => length));
  });
  const loadedBytes = async () => (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);

  const time = await page.evaluate(
    () =>
      new Promise<number>(resolve => {
        // The clock runs inside the page, which keeps the messages between Node and the browser
        // out of the time.
        const start = performance.now();
        const onFrame = () => {
          const isDrawn = ['.leaflet-tile-loaded', '.leaflet-marker-icon'].every(part =>
            document.querySelector(part),
          );
          // A frame callback runs before its frame is painted, so the timeout lets the painting go
          // first.
          if (isDrawn) setTimeout(() => resolve(performance.now() - start));
          else requestAnimationFrame(onFrame);
        };
        location.hash = '#/map';
        onFrame();
      }),
  );
  const mapBytes = await loadedBytes();
  await page.getByRole('button', { name: /Averyn/ }).click();
  await page.locator('main hr').first().waitFor();
  // This sum includes the first one: 700 kB for the map and 100 kB for the panel give 800 kB.
  const allBytes = await loadedBytes();
  await page.close();
  return { time, mapBytes, allBytes };
};

/** Measures the uncompressed size of what "/map" loads, and the time until the map is drawn. */
export const benchMap = async (bench: Bench): Promise<void> => {
  const runs = await times(RUNS, () => openMap(bench));
  const [time = 0, mapBytes = 0, allBytes = 0] = (['time', 'mapBytes', 'allBytes'] as const).map(figure =>
    median(runs.map(run => run[figure])),
  );
  console.log(
    `The fleet map: drawn after ${inMilliseconds(time)}; its code and data take ${inKilobytes(mapBytes)}, and ${inKilobytes(allBytes)} with the port descriptions that a tap on a ship loads; aim: below 1000 kB`,
  );
};
