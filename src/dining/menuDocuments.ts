import { getAnchorFileUrl } from '~/core/helpers/contentUrls';
import { openExternalUrl } from '~/core/phone/browser';
import { devicePlatform } from '~/core/phone/device';

/** Android's in-app browser cannot show a PDF, so menus open in the system browser there. */
export const openMenuDocument = (path: string) =>
  openExternalUrl(
    getAnchorFileUrl(path, { download: 'inline' }),
    devicePlatform() === 'Android' ? '_system' : '_blank',
  );

export const accessibleMenuHref = (path: string) => getAnchorFileUrl(path, { download: 'attachment' });
