import { useState } from 'react';
import { logApp } from '~/core/log';
import { BARCODE_SCANNER_UNAVAILABLE_ERROR } from '~/core/phone/barcodeScanner';

/** The errors with which the scanner reports that the camera is forbidden or unavailable. */
const REFUSALS: readonly unknown[] = [
  BARCODE_SCANNER_UNAVAILABLE_ERROR,
  'Illegal access',
  'unable to obtain video capture device',
  'Access to the camera has been prohibited; please enable it in the Settings app to continue.',
];

/**
 * Runs a scan and remembers whether it failed because of the camera, so that the screen can show
 * `CameraNotice`.
 */
export const useCamera = (onOtherFailure: (error: unknown) => void) => {
  const [isCameraRefused, setIsCameraRefused] = useState(false);

  const runScan = async (scan: () => Promise<void>) => {
    setIsCameraRefused(false);
    try {
      await scan();
    } catch (error) {
      logApp('Error while scanning:', error);
      if (REFUSALS.includes(error)) setIsCameraRefused(true);
      else onOtherFailure(error);
    }
  };
  return { isCameraRefused, runScan };
};
