/*
 * Implements the plugins that need an answer from the phone's owner, mostly with the browser's
 * blocking alert, confirm and prompt. Each method turns the result into the shape its plugin
 * reports and passes it to the callback through answer. The keychain keeps its texts in the shared
 * memory, while the camera asks nothing and draws a picture.
 */
import type {
  BarcodeScannerPlugin,
  CameraPlugin,
  DialogsPlugin,
  KeychainPlugin,
  PasswordDialogPlugin,
} from '~/core/phone/bridge';
import { createGuests } from '../world/guests';
import { answer } from './calls';
import { keep, memory } from './memory';

/*
 * Where a phone asks its owner, the browser asks: a person answers its dialogs in a demo, a test through
 * the "dialog" event of its page.
 */

const OK = 1;
const CANCEL = 2;

/**
 * Leaves out an empty part together with the blank line, so an empty title gives the message
 * alone.
 */
const withTitle = (title: string, message: string) => [title, message].filter(Boolean).join('\n\n');

export const dialogs: DialogsPlugin = {
  alert: (message, done, title) => {
    window.alert(withTitle(title, message));
    answer(done, undefined);
  },
  confirm: (message, done, title) => answer(done, window.confirm(withTitle(title, message)) ? OK : CANCEL),
  prompt: (message, done, title) => {
    const text = window.prompt(withTitle(title, message));
    // prompt returns null only when it is cancelled. OK on an empty field gives an empty text and
    // still counts as OK.
    answer(done, { buttonIndex: text === null ? CANCEL : OK, input1: text ?? '' });
  },
};

export const passwordDialog: PasswordDialogPlugin = {
  enterPassword: ({ title, message }, done) => {
    const password = window.prompt(withTitle(title, message));
    answer(done, password === null ? { cancelled: true } : { cancelled: false, password });
  },
};

export const keychain: KeychainPlugin = {
  isAvailable: done => answer(done, 'finger'),
  save: (key, text, done) => {
    keep({ keychain: { ...memory.keychain, [key]: text } });
    answer(done, undefined);
  },
  verify: (key, message, done, failed) => {
    const text = memory.keychain[key];
    // Compares with undefined, so a stored empty text can still be verified. Without an entry the
    // call fails before anybody is asked.
    if (text === undefined) answer(failed, 'nothing stored');
    else if (window.confirm(`${message}\n\nOK is the right finger.`)) answer(done, text);
    else answer(failed, 'Authentication was cancelled.');
  },
  has: (key, done, failed) =>
    key in memory.keychain ? answer(done, undefined) : answer(failed, 'nothing stored'),
  delete: (key, done) => {
    // Copies all entries but this one, so deleting an unknown key changes nothing and still
    // succeeds.
    const { [key]: _deleted, ...rest } = memory.keychain;
    keep({ keychain: rest });
    answer(done, undefined);
  },
  didFingerprintDatabaseChange: done => answer(done, false),
};

export const barcodeScanner: BarcodeScannerPlugin = {
  scan: (_options, done) => {
    const text = window.prompt(
      'Which barcode does the camera see? This one is on Ann’s keycard.',
      createGuests().ann.resBoardCC,
    );
    answer(done, { cancelled: text === null, text: text ?? '' });
  },
};

export const camera: CameraPlugin = {
  getPicture: ({ targetWidth = 300, targetHeight = 400 }, done) => {
    const canvas = Object.assign(document.createElement('canvas'), {
      width: targetWidth,
      height: targetHeight,
    });
    const picture = canvas.getContext('2d');
    if (picture) {
      picture.fillStyle = 'lightsteelblue';
      picture.fillRect(0, 0, targetWidth, targetHeight);
      picture.fillStyle = 'peru';
      // A circle in the middle, half as wide as the picture: at 300 by 400 its centre is (150,
      // 200) and its radius 75.
      picture.arc(targetWidth / 2, targetHeight / 2, targetWidth / 4, 0, 2 * Math.PI);
      picture.fill();
    }
    // Cuts the data URL's prefix up to the comma, which leaves the bare base64 text.
    answer(done, canvas.toDataURL('image/jpeg').replace(/^.*,/, ''));
  },
};
