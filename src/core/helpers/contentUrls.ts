import { fleet } from '~/data/fleet';
import type { Restaurant } from '~/state/types/dining';
import { getNetworkApi } from '../api/networkApi';

/** Encodes everything in a path but its slashes, so that a file name may contain "#" or "?". */
const encodePath = (path: string) => path.split('/').map(encodeURIComponent).join('/');

/** The address of an editor's file, on the server that the app can reach now. */
export const getAnchorFileUrl = (path: string, { download }: { download?: 'attachment' | 'inline' } = {}) =>
  `${getNetworkApi().anchorCMSRoot}/anchor/api/${encodePath(path)}${download ? `?download=${download}` : ''}`;

interface Image {
  src?: string;
  alt?: string;
}

export const getAnchorImageUrl = (image?: Image) => image?.src && getAnchorFileUrl(image.src);

/** The item with its picture's path turned into an address. */
export const withAnchorImage = <Item extends { image?: Image }>(item: Item) => ({
  ...item,
  image: { alt: item.image?.alt, src: getAnchorImageUrl(item.image) },
});

export const getItemImageUrl = (
  { images }: Pick<Restaurant, 'images'>,
  key: keyof NonNullable<Restaurant['images']>,
) => {
  const path = images?.[key];
  return path ? getAnchorFileUrl(path) : undefined;
};

const getOnboardFileUrl = (path: string) => `${getNetworkApi().contentRoot}/onboard-experience/${path}`;

export const getUnescoIconUrl = (code: number) => getOnboardFileUrl(`icons/unesco-small-${code}.png`);

export const getShorexCatalogImageUrl = (tourNumber: number | string) =>
  getOnboardFileUrl(`shorex/catalog/${encodeURIComponent(tourNumber)}-full.jpg`);

const GENERAL_PICTURES = 7;

/** The URL of a general picture. The same tour always gets the same one. */
export const getShorexFallbackImageUrl = (tourNumber = '') =>
  getShorexCatalogImageUrl((Number(tourNumber.replace(/\D/g, '')) % GENERAL_PICTURES) + 1);

/** An address on the fleet's public web site. */
export const getFleetSiteUrl = (path: string) => encodeURI(fleet.siteUrl + path);
