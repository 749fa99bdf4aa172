/*
 * Turns HTML into a modal dialog with the document in an iframe and a button to close it. The app
 * gets its answer as soon as the dialog is open, not when it closes.
 */
import type { PdfPlugin } from '~/core/phone/bridge';
import { answer } from './calls';

/** Shows the document in a dialog, in place of the phone's share sheet. */
export const pdf: PdfPlugin = {
  fromHtml: (html, { fileName }, done) => {
    const page = Object.assign(document.createElement('iframe'), { title: fileName, srcdoc: html });
    // An empty sandbox attribute applies every restriction, so scripts in the document do not run.
    page.setAttribute('sandbox', '');
    page.style.cssText =
      'display: block; width: 100%; height: 100vh; zoom: 0.7; border: 1px solid #ccc; margin: 8px 0';

    const sheet = document.createElement('dialog');
    sheet.setAttribute('aria-label', 'Simulated share sheet');
    sheet.style.cssText =
      'width: 100%; margin: auto; padding: 12px; border: 0; border-radius: 14px; font: 14px system-ui';
    const close = Object.assign(document.createElement('button'), {
      textContent: 'Done',
      onclick: () => sheet.close(),
    });
    sheet.append(`The phone shares ${fileName}`, page, close);
    // The close event follows the Escape key as well as the button, so the element leaves the page
    // either way.
    sheet.onclose = () => sheet.remove();

    document.body.appendChild(sheet).showModal();
    answer(done, undefined);
  },
};
