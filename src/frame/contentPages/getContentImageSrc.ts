import { getAnchorFileUrl } from '~/core/helpers/contentUrls';

/** The address of a page's picture: a file of the content server, or one that the app carries itself. */
export const getContentImageSrc = (image?: { src?: string }): string | undefined =>
  image?.src?.startsWith('content') ? getAnchorFileUrl(image.src) : image?.src;
