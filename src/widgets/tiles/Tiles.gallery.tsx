/*
 * Shows the tiles of this folder with sample content, so that their variants can be compared side
 * by side. The pictures come from the section images, and presses run a function that does nothing
 * or follow a sample link.
 */
import { SECTION_IMAGES } from '~/data/screenImages';
import { Flex } from '../layout/Flex';
import { TileGrid } from '../layout/TileGrid';
import { IMAGE_TILE_SIZES, ImageTile } from './ImageTile';
import { Tile } from './Tile';
import { TileBadge } from './TileBadge';

/**
 * The defaults keep each address a string if a section has no image.
 */
const { dining = '', shorex = '', events = '', photos = '' } = SECTION_IMAGES;

const open = () => undefined;

/**
 * The second tile starts with an address that should fail to load, so that its fallback appears.
 */
export const Tiles = () => (
  <TileGrid margin="0">
    <Tile backgroundImage={dining} tileTitle="Dining" clickHandler={open} />
    <Tile
      backgroundImage={['/missing.png', events]}
      tileTitle="Entertainment"
      tileTitleSecondLine="Every evening on deck 2"
      clickHandler={open}
    />
  </TileGrid>
);

/**
 * Each size gets a row with a link, an action with a badge, an overlay, and a tile without any
 * press.
 */
export const ImageTiles = () =>
  Object.values(IMAGE_TILE_SIZES).map(size => (
    <Flex key={size} gap="0.5rem" mb="1rem" flexWrap="wrap">
      <ImageTile size={size} title="Dining" subTitle="Open until 10 pm" image={dining} link="/dining" />
      <ImageTile
        size={size}
        title="Sundeck Market"
        image={events}
        onClick={open}
        showBadge
        badgeContent="new"
      />
      <ImageTile
        size={size}
        title="A long walk over the glacier"
        image={shorex}
        link="https://example.com"
        showOverlay
        overlayText="Closed"
      />
      <ImageTile size={size} title="Nothing to open" image={photos} />
    </Flex>
  ));

export const Badge = () => <TileBadge text="1 space left" iconTitle="Warning" />;
