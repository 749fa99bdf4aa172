import { logApp } from '../log';
import { plugin } from './device';

/** Puts the text on the phone's clipboard, or on the browser's. */
export const copyTextToClipboard = (text: string): Promise<void> => {
  const clipboard = plugin('clipboard');
  logApp(clipboard ? 'Using the clipboard plugin' : 'Using the web clipboard');
  return clipboard
    ? new Promise((resolve, reject) => clipboard.copy(text, resolve, reject))
    : navigator.clipboard.writeText(text);
};
