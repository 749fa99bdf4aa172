/*
 * Examples of a section with picture tiles, a section with plain text and no action, and a menu of
 * icons.
 */
import { SECTION_IMAGES } from '~/data/screenImages';
import { HorizontalScroll } from '../scroll/HorizontalScroll';
import { IMAGE_TILE_SIZES, ImageTile } from '../tiles/ImageTile';
import { Body2 } from '../typography/Typography';
import { GUEST_ACTION_ICONS } from './guestActionIcons';
import { IconMenuSection } from './IconMenuSection';
import { Section } from './Section';

/**
 * The handler does nothing but must be there, since the link is rendered only with both a label
 * and a handler.
 */
const action = { label: 'View all', onClick: () => undefined };

export const WithTiles = () => (
  <Section title="Dining" action={action}>
    <HorizontalScroll
      data={Object.values(SECTION_IMAGES)}
      renderItem={({ item, index }) => (
        <ImageTile size={IMAGE_TILE_SIZES.SMALL} title={`Venue ${index + 1}`} image={item} link="/dining" />
      )}
    />
  </Section>
);

/**
 * The section adds no space at the sides of its content. The text therefore brings a margin of
 * 1.5rem, which lines it up with the header's padding.
 */
export const Plain = () => (
  <Section title="A section with a long title and nothing to view beyond what it shows">
    <Body2 margin="0 1.5rem">Its content decides how far it keeps from the edges.</Body2>
  </Section>
);

/**
 * The keys of the icon table serve as labels. Only the second tile is inverted, so both colour
 * pairs appear side by side.
 */
export const IconMenu = () => (
  <IconMenuSection
    menu={{
      title: 'Quick links',
      action,
      items: Object.entries(GUEST_ACTION_ICONS).map(([label, icon], index) => ({
        icon,
        label,
        invert: index === 1,
      })),
    }}
  />
);
