/*
 * Gallery examples of the horizontal list and the scroll hint. The lists draw on the same set of
 * section pictures and show a full row, a row that grows as its end is reached, and a row with a
 * single tile. The hint stands by itself on the theme's background, which its white text needs to
 * be readable.
 */
import { useState } from 'react';
import { SECTION_IMAGES } from '~/data/screenImages';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { IMAGE_TILE_SIZES, ImageTile } from '../tiles/ImageTile';
import { Body2 } from '../typography/Typography';
import { HorizontalScroll } from './HorizontalScroll';
import { ScrollHint } from './ScrollHint';

const pictures = Object.values(SECTION_IMAGES);

export const Tiles = () => (
  <HorizontalScroll
    data={pictures}
    renderItem={({ item, index }) => (
      <ImageTile size={IMAGE_TILE_SIZES.MEDIUM} title={`Event ${index + 1}`} image={item} link="/events" />
    )}
  />
);

/** Adds five more items each time the end is near. */
export const Endless = () => {
  // The count is the only state. The items are the numbers from 0 to `count - 1`, so a rise from 5
  // to 10 adds the items 5 to 9 and leaves the earlier ones as they were. The pictures repeat by
  // remainder: with 4 of them, item 5 would show picture 1.
  const [count, setCount] = useState(5);
  return (
    <>
      <HorizontalScroll
        data={Array.from({ length: count }, (_, index) => index)}
        renderItem={({ item }) => (
          <ImageTile
            title={`Event ${item + 1}`}
            image={pictures[item % pictures.length] ?? ''}
            link="/events"
          />
        )}
        onLastItemReached={() => setCount(count + 5)}
      />
      <Body2>{count} events</Body2>
    </>
  );
};

export const Single = () => (
  <HorizontalScroll
    data={pictures.slice(0, 1)}
    renderItem={({ item }) => <ImageTile title="The only event" image={item} link="/events" />}
  />
);

const Background = styled('div')({ background: theme.background, padding: '1rem' });

export const Hint = () => (
  <Background>
    <ScrollHint label="Scroll for more" color="white" />
  </Background>
);
