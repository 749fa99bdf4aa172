/*
 * Scans a barcode with the phone's plugin and delivers the outcome as a promise. The caller's
 * options are laid over the defaults, and `askPlugin` then connects the plugin's callbacks to the
 * promise.
 */
import { askPlugin } from './askPlugin';
import type { BarcodeScannerOptions, ScannedBarcode } from './bridge';
import { plugin } from './device';

/** The error for a device that cannot scan at all, as opposed to a failed scan. */
export const BARCODE_SCANNER_UNAVAILABLE_ERROR = new Error('barcode scanner unavailable');

type ScanOptions = Omit<BarcodeScannerOptions, 'formats'> & { formats: readonly string[] };

export const BARCODE_SCANNER_DEFAULTS: ScanOptions = {
  disableAnimations: true,
  disableSuccessBeep: false,
  formats: ['CODE_128', 'ITF'],
  orientation: 'portrait',
  preferFrontCamera: false,
  resultDisplayDuration: 1500,
  saveHistory: true,
  showFlipCameraButton: false,
  showTorchButton: true,
  torchOn: true,
};

/**
 * A cancelled scan is reported by `cancelled` in the answer, so check that before using `text`.
 */
export const scanBarcode = (options: Partial<ScanOptions> = {}): Promise<ScannedBarcode> => {
  // Given `formats` replace the default list instead of extending it.
  const { formats, ...rest } = { ...BARCODE_SCANNER_DEFAULTS, ...options };
  return askPlugin(plugin('barcodeScanner'), BARCODE_SCANNER_UNAVAILABLE_ERROR, (scanner, done, failed) =>
    scanner.scan({ ...rest, formats: formats.join(',') }, done, failed),
  );
};
