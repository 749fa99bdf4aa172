/*
 * Renders the record panels with sample content: a log entry with several pictures, a port with
 * and without one, a bulletin and a species. The samples share one position and fill the `data`
 * fields that the panels read.
 */
import { galleryPicture } from '~/widgets/media/galleryPicture';
import { BulletinPanel, MapPortPanel, SpeciesPanel, VoyageEntryPanel } from './recordPanels';

const place = { lat: -64.8253, long: -63.4945 };

/**
 * Shared by the next two examples, so that they differ in nothing but the picture. The mark before
 * the `<p>` is there for `MapPortPanel` to strip.
 */
const port = {
  ...place,
  name: 'Port Lockroy',
  data: {
    content: '↵<p>A sheltered bay with a small museum, a post box and a colony of gentoo penguins.</p>',
  },
};

export const LogEntry = () => (
  <VoyageEntryPanel
    pictures={[190, 210, 230].map(galleryPicture)}
    record={{
      ...place,
      name: 'First landing',
      data: {
        content: '↵<p>The wind dropped at dawn, and all boats were ashore by eight.</p>',
        author: 'Ilka Brandvold',
      },
    }}
  />
);

export const Port = () => <MapPortPanel record={port} pictures={[galleryPicture(200)]} />;

export const PortWithoutPicture = () => <MapPortPanel record={port} />;

/**
 * The content has no return mark, because `BulletinPanel` passes it on unchanged.
 */
export const Bulletin = () => (
  <BulletinPanel
    record={{
      ...place,
      name: 'Ice report',
      data: { content: '<p>The channel is clear. We enter it at <b>6:30</b>.</p>' },
    }}
  />
);

export const Species = () => (
  <SpeciesPanel
    pictures={[galleryPicture(170)]}
    record={{
      ...place,
      name: 'Gentoo penguin',
      data: {
        scientific: 'Pygoscelis papua',
        status: 'Least concern',
        description: '<p>Known by the white band over its head and its orange bill.</p>',
      },
    }}
  />
);
