/*
 * Opens a menu file for reading in place, and builds the download link for an accessible menu.
 */
import { getAnchorFileUrl } from '~/core/helpers/contentUrls';
import { openDocument } from '~/core/phone/browser';

export const openMenuDocument = (path: string) =>
  openDocument(getAnchorFileUrl(path, { download: 'inline' }));

export const accessibleMenuHref = (path: string) => getAnchorFileUrl(path, { download: 'attachment' });
