/*
 * Turns each section of the layout into a picture carousel. Every carousel keeps its own slide
 * index, which swipes and tabs both set.
 */
import { useSelector } from 'react-redux';
import type { LayoutSection } from '~/state/types/content';
import { appHomeTilesContent } from '~/state/voyage/home';
import { PictureCarousel, type SlideSize } from './PictureCarousel';
import { useSlideIndex } from './useSlideIndex';

const SMALL: SlideSize = { phoneHeight: 241, tablet: [420, 315], laptop: [640, 480] };
const LARGE: SlideSize = { phoneHeight: 321, tablet: [315, 420], laptop: [480, 640] };

/**
 * Any size other than 'SMALL', including none, gets the large format. The index hook runs before
 * the check for an empty section, because hooks must run on every render.
 */
const ContentCarousel = ({ name = '', items, size }: LayoutSection) => {
  const [index, setIndex] = useSlideIndex(items.length);
  return (
    items.length > 0 && (
      <PictureCarousel
        name={name}
        title={name}
        items={items}
        size={size === 'SMALL' ? SMALL : LARGE}
        index={index}
        onSwipe={setIndex}
        onTab={setIndex}
      />
    )
  );
};

/** One carousel for each section of the editors' layout. */
export const ContentCarouselList = () =>
  useSelector(appHomeTilesContent).map(section => <ContentCarousel key={section.name} {...section} />);
