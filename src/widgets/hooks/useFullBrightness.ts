import { useEffect } from 'react';
import { logApp } from '~/core/log';
import { getBrightness, setBrightness, setKeepScreenOn } from '~/core/phone/brightness';
import { devicePlatform } from '~/core/phone/device';

/** Hands the screen back to the phone's own setting. */
const SYSTEM_BRIGHTNESS = -1;

const logFailure = (error: unknown) => logApp('Device brightness error', error);

/** Keeps the screen bright and awake while a barcode is shown, so that a scanner can read it. */
export const useFullBrightness = (): void => {
  useEffect(() => {
    let before = SYSTEM_BRIGHTNESS;
    const brighten = async () => {
      before = await getBrightness();
      logApp('Device brightness', before);
      await setBrightness(1);
      await setKeepScreenOn(true);
    };
    const restore = async () => {
      const level = devicePlatform() === 'Android' ? SYSTEM_BRIGHTNESS : before;
      logApp('Restoring system brightness', level);
      await setBrightness(level);
      await setKeepScreenOn(false);
    };
    const brightened = brighten().catch(logFailure);
    // A screen that is left at once is still brightened first, so it must not be restored earlier.
    return () => void brightened.then(restore).catch(logFailure);
  }, []);
};
