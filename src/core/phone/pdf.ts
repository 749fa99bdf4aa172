import { askPlugin } from './askPlugin';
import type { PdfPlugin } from './bridge';
import { plugin } from './device';

/** This phone or browser cannot make PDF files. */
export const PDF_UNAVAILABLE_ERROR = new Error('pdf unavailable');

/** Turns HTML into an A4 file, and settles once the phone's share sheet has it. */
export const sharePdf = (html: string, fileName: string) =>
  askPlugin<PdfPlugin, void>(plugin('pdf'), PDF_UNAVAILABLE_ERROR, (pdf, done, failed) =>
    pdf.fromHtml(html, { documentSize: 'A4', type: 'share', fileName }, done, failed),
  );
