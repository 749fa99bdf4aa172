import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import type { FleetCode } from '~/settings';
import { ThemeRoot } from '~/theme/ThemeRoot';
import { Gallery, type GalleryPage } from './Gallery';

const modules = import.meta.glob<GalleryPage['specimens']>('/src/**/*.gallery.tsx', { eager: true });

const pages = Object.entries(modules)
  .map(([path, specimens]) => ({ name: path.replace(/^.*\/(.*)\.gallery\.tsx$/, '$1'), specimens }))
  .sort((a, b) => a.name.localeCompare(b.name));

/** For widgets that follow links or read a flag; a specimen that needs a state brings its own store. */
const emptyStore = createStore(() => ({}));

const query = new URLSearchParams(location.search);

createRoot(document.getElementById('root') as HTMLElement).render(
  <ThemeRoot mode={(query.get('fleet') as FleetCode | null) ?? undefined}>
    <Provider store={emptyStore}>
      <Gallery pages={pages} shown={query.get('page')} />
    </Provider>
  </ThemeRoot>,
);
