import { type LookupTable, lookupTable } from './lookupTable';

/** A folder of pictures: its entries ("./" and a file name) and the address of each. */
export interface ImageFolder {
  entries: readonly string[];
  resolve: (entry: string) => string;
}

const isPicture = (entry: string) => entry !== './' && !/^\.\/index(\.|$)/.test(entry);

/** Maps file names, without their three-letter extension, to URLs. Of two files with the same name, the later wins. */
export function buildImageMap({ entries, resolve }: ImageFolder): LookupTable<string> {
  const files = new Set(entries.filter(isPicture).map(entry => entry.split('/')[1] ?? ''));
  return lookupTable(Object.fromEntries([...files].map(file => [file.slice(0, -4), resolve(`./${file}`)])));
}

/**
 * The addresses of the pictures that this module names: `~fleet` is the folder of the build's fleet (`vite.config.ts`).
 * It loads with the first screen, so the pictures of later screens are in `screenImages.ts`.
 */
const pictures: Record<string, string> = import.meta.glob(
  ['~fleet/{backgrounds,errors,logos}/*.svg', './images/shared/guides/*.svg'],
  { eager: true, import: 'default', query: '?url&no-inline' },
);

export function imagesIn(folder: string, addressesByPath = pictures): LookupTable<string> {
  const addresses = new Map<string, string>(
    Object.entries(addressesByPath).flatMap(([path, address]) => {
      const [name, parent] = path.split('/').reverse();
      return parent === folder ? [[`./${name}`, address]] : [];
    }),
  );
  return buildImageMap({ entries: [...addresses.keys()], resolve: entry => addresses.get(entry) ?? '' });
}

export const BRAND_LOGOS = imagesIn('logos');
export const BACKGROUND_IMAGES = imagesIn('backgrounds');
export const ERROR_IMAGES = imagesIn('errors');
/** Drawings that explain a step: scanning the keycard, airplane mode, the card's security code. */
export const GUIDE_IMAGES = imagesIn('guides');
