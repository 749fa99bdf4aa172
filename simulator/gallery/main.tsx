/*
 * Renders the gallery that the address's query asks for; a missing fleet becomes undefined, so
 * Gallery's default applies.
 */
import { createRoot } from 'react-dom/client';
import type { FleetCode } from '~/settings';
import { Gallery } from './Gallery';

const query = new URLSearchParams(location.search);

createRoot(document.getElementById('root') as HTMLElement).render(
  <Gallery fleet={(query.get('fleet') as FleetCode | null) ?? undefined} shown={query.get('page')} />,
);
