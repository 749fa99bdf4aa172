import { getAnchorFileUrl } from '~/core/helpers/contentUrls';
import { SPA_IMAGES } from '~/data/screenImages';
import type { PurchaseImage } from '~/state/types/purchase';

/** The route of the catalog, or of the category, treatment or booking form that the segments name. */
export const spaPath = (...segments: readonly string[]) =>
  ['/spa', ...segments.map(encodeURIComponent)].join('/');

/** An editor's picture, with the category's built-in one behind it. */
export const spaPicture = (file: string | null | undefined, serviceGroup: string): PurchaseImage => ({
  src: file ? getAnchorFileUrl(file) : undefined,
  fallbackSource: SPA_IMAGES[serviceGroup],
});
