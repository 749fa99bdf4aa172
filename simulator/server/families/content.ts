/*
 * Answers content searches from the world's content and serves the flags as JSON, with PDF and SVG
 * files produced on request.
 */
import { FLAG_FILE } from '../../world/content';
import { drawPicture, printDocument } from '../../world/content/files';
import { search } from '../../world/content/search';
import { createFamily, Refusal } from '../family';

/** The content search and the files that its records name. */
export const content = createFamily()
  .get('/api/search', c => c.json(search(c.var.world.content, c.req.query())))

  .get('/api/content/:root/files/:file', c => {
    const file = c.req.param('file');
    if (file === FLAG_FILE) return c.json(c.var.world.flags);
    // The documents are made from the name alone, so any name with this ending gets one; only
    // other endings reach the 404.
    if (file.endsWith('.pdf')) return c.body(printDocument(file), 200, { 'Content-Type': 'application/pdf' });
    if (file.endsWith('.svg')) return c.body(drawPicture(file), 200, { 'Content-Type': 'image/svg+xml' });
    throw new Refusal(404, 'NOT-FOUND', `There is no file ${file}.`);
  });
