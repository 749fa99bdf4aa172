/** What the deal carousel and the section carousels share: looping slides with one picture each, and their tabs. */
import type { FocusEvent, ReactNode } from 'react';
import { getAnchorImageUrl } from '~/core/helpers/contentUrls';
import { hrefOf } from '~/core/helpers/links';
import type { LinkItem } from '~/state/types/content';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Carousel } from '~/widgets/carousel/Carousel';
import { useLinkHandler } from '~/widgets/hooks/useLinkHandler';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { LazyPicture } from '~/widgets/media/LazyPicture';
import { H3 } from '~/widgets/typography/Typography';

/** In pixels. On phones a slide is as wide as the page's column. */
export interface SlideSize {
  /**
   * Used below the tablet breakpoint, where the width comes from the page and needs no entry here.
   */
  phoneHeight: number;
  /**
   * Width first, then height: [600, 300] makes the column 600 wide and each picture 300px high.
   */
  tablet: readonly [width: number, height: number];
  laptop: readonly [width: number, height: number];
}

/**
 * Shared by the carousel's frame and the pictures in it, so that their corners coincide when a
 * slide is at rest.
 */
const CORNERS = '8px';
/** Each slide is wider than the viewport by this gap, which thus shows only between two slides. */
const SLIDE_GAP = '8px';

/**
 * The slide height travels as a custom property that the pictures inherit, so the breakpoints are
 * handled here alone. A picture placed outside this column would find no height. The unit is
 * written out because a custom property is inserted literally.
 */
const Column = styled('section')<{ $size: SlideSize }>(({ $size: { phoneHeight, tablet, laptop } }) => ({
  '--slide-height': `${phoneHeight}px`,
  width: '100%',
  margin: '0 auto',
  padding: '12px 0',
  [`@media ${theme.devices.tablet}`]: { width: tablet[0], '--slide-height': `${tablet[1]}px` },
  [`@media ${theme.devices.laptop}`]: { width: laptop[0], '--slide-height': `${laptop[1]}px` },
}));

const Slides = styled(Carousel)({ borderRadius: CORNERS });

/**
 * Half the gap goes on each side. In a column of 360px with an 8px gap, a page is 368px wide and
 * the padding takes 4px twice, which leaves the picture the full 360px.
 */
const Slide = styled('div')<{ $gap: string }>(({ $gap }) => ({ padding: `0 calc(${$gap} / 2)` }));

/**
 * The negative offset draws the focus outline inside the picture, so it needs no room beyond the
 * slide's edge.
 */
const PictureLink = styled(AccessibleLink)({ display: 'block', outlineOffset: '-4px' });

const Picture = styled(LazyPicture)({ height: 'var(--slide-height)', borderRadius: CORNERS });

const Controls = styled('div')({ display: 'flex', alignItems: 'center', justifyContent: 'center' });

const TabList = styled('div')({ display: 'flex', minWidth: 0 });

/**
 * The button is a 44px square for the finger, while the guest sees just the thin bar drawn by the
 * pseudo-element. The aria-selected attribute also drives the styling, so removing it would lose
 * the mark of the current slide.
 */
const Tab = styled('button')({
  ...bareButton,
  width: '44px',
  height: '44px',
  padding: '0 4px',
  '&::before': {
    content: '""',
    display: 'block',
    height: '4px',
    borderRadius: '3px',
    background: theme.borderColor,
  },
  '&[aria-selected=true]::before': { height: '6px', background: theme.primary },
});

interface PictureCarouselProps {
  items: readonly LinkItem[];
  size: SlideSize;
  /** Names the tabs: "<name>-carousel slide 2". */
  name: string;
  /**
   * Zero-based and owned by the caller. This component keeps no copy, so the selected tab changes
   * when the caller passes a new value.
   */
  index: number;
  /**
   * Kept apart from onTab, so the caller can tell a change reported by the carousel from a press
   * on a tab.
   */
  onSwipe(index: number): void;
  onTab(index: number): void;
  /** Called when a slide's link gets the focus. */
  onSlideFocus?(event: FocusEvent): void;
  title?: string;
  /** Follows the tabs. */
  control?: ReactNode;
}

/**
 * The tabs and the extra control appear together, and just when there are at least two slides; a
 * control passed along with a single slide is not rendered.
 */
export const PictureCarousel = ({
  items,
  size,
  name,
  index,
  onSwipe,
  onTab,
  onSlideFocus,
  title,
  control,
}: PictureCarouselProps) => {
  const openLink = useLinkHandler();
  // A single slide needs no gap. The zero keeps its unit because the value goes into calc(), where
  // adding a bare 0 to a percentage is invalid.
  const gap = items.length > 1 ? SLIDE_GAP : '0px';
  // The id is built from the position, so two items with equal labels still differ: the first item
  // of "Top deals" becomes "Top-deals-carousel-item-1". Carousels on one page need different
  // names, or their ids would collide. Being set after the spread, place and id win over fields of
  // the same name in the item.
  const slides = items.map((item, place) => ({
    ...item,
    place,
    // `aria-controls` is a space-separated list, so the id must not contain spaces.
    id: `${name}-carousel-item-${place + 1}`.replace(/\s/g, '-'),
  }));

  // The address and the click handler both name '/' as the fallback, so a slide without a link
  // still has a destination. The tab's aria-controls points at the id of the picture, not of the
  // slide around it.
  return (
    <Column $size={size}>
      {title && (
        <H3 component="h2" margin="0 0 0.75rem">
          {title}
        </H3>
      )}
      <Slides
        role="group"
        aria-roledescription="carousel"
        aria-live="polite"
        loop
        pageWidth={`calc(100% + ${gap})`}
        index={index}
        onIndexChange={onSwipe}
        onFocus={onSlideFocus}
      >
        {slides.map(({ id, place, image, label, link }) => (
          <Slide
            key={id}
            $gap={gap}
            role="tabpanel"
            aria-roledescription="slide"
            aria-label={`${place + 1} of ${slides.length}`}
          >
            <PictureLink
              href={hrefOf(link) ?? hrefOf('/')}
              draggable={false}
              callback={() => openLink(link, '/')}
            >
              <Picture id={id} src={getAnchorImageUrl(image)} alt={image?.alt ?? label} />
            </PictureLink>
            {label && (
              <H3 margin="0.5rem 0 0" fontSize={theme.typography.mobile.body1.size}>
                {label}
              </H3>
            )}
          </Slide>
        ))}
      </Slides>
      {slides.length > 1 && (
        <Controls>
          <TabList role="tablist" aria-label="slides">
            {slides.map(({ id, place }) => (
              <Tab
                key={id}
                type="button"
                role="tab"
                aria-selected={place === index}
                aria-controls={id}
                aria-label={`${name}-carousel slide ${place + 1}`}
                onClick={() => onTab(place)}
              />
            ))}
          </TabList>
          {control}
        </Controls>
      )}
    </Column>
  );
};
