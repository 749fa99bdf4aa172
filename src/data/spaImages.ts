import { imagesIn } from './images';

const pictures: Record<string, string> = import.meta.glob('./images/shared/spa/*.svg', {
  eager: true,
  import: 'default',
  query: '?url&no-inline',
});

/** By the key of a spa service group, `header`, and the wellness programme's `servicesMenu`. */
export const SPA_IMAGES = imagesIn('spa', pictures);
