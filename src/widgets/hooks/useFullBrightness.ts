import { useEffect } from 'react';
import { logApp } from '~/core/log';
import { getBrightness, setBrightness, setKeepScreenOn } from '~/core/phone/brightness';
import { devicePlatform } from '~/core/phone/device';

/** Hands the screen back to the phone's own setting. */
const SYSTEM_BRIGHTNESS = -1;

let holderCount = 0;
let levelBefore = SYSTEM_BRIGHTNESS;
let lastStep = Promise.resolve();

/** Steps run one after the other, so that the level is never read before the last restore has finished. */
const enqueue = (step: () => Promise<void>) => {
  lastStep = lastStep.then(step).catch((error: unknown) => logApp('Device brightness error', error));
};

const brighten = async () => {
  // The level to restore if the phone fails to report its own.
  levelBefore = SYSTEM_BRIGHTNESS;
  levelBefore = await getBrightness();
  logApp('Device brightness', levelBefore);
  await setBrightness(1);
  await setKeepScreenOn(true);
};

const restore = async () => {
  const level = devicePlatform() === 'Android' ? SYSTEM_BRIGHTNESS : levelBefore;
  logApp('Restoring system brightness', level);
  await setBrightness(level);
  await setKeepScreenOn(false);
};

/**
 * Keeps the screen bright and awake while a barcode is shown, so that a scanner can read it. Of several
 * barcodes, the first to appear reads the level and the last to leave restores it.
 */
export const useFullBrightness = (): void => {
  useEffect(() => {
    holderCount += 1;
    if (holderCount === 1) enqueue(brighten);
    return () => {
      holderCount -= 1;
      if (holderCount === 0) enqueue(restore);
    };
  }, []);
};
