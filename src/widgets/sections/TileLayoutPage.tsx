import type { ComponentProps, ReactNode } from 'react';
import { getAnchorImageUrl } from '~/core/helpers/contentUrls';
import type { ContentLayout, LayoutSection, LinkItem } from '~/state/types/content';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { useLinkHandler } from '../hooks/useLinkHandler';
import { LazyPicture } from '../media/LazyPicture';
import { PageBody } from '../page/PageBody';
import { HorizontalScroll } from '../scroll/HorizontalScroll';
import { IMAGE_TILE_SIZES, type ImageTile } from '../tiles/ImageTile';
import { H1 } from '../typography/Typography';
import { Section } from './Section';

const HeaderBand = styled(LazyPicture)({
  height: '100px',
  [`@media ${theme.devices.mobileL}`]: { height: '150px' },
  [`@media ${theme.devices.tablet}`]: { height: '200px' },
});

const Sections = styled('div')({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  gap: '1rem',
  padding: `1.5rem 0 ${PAGE_END}`,
});

export type LayoutTileProps = ComponentProps<typeof ImageTile>;

const tileProps = (
  { label = '', status, image, link }: LinkItem,
  size: LayoutSection['size'],
): LayoutTileProps => ({
  title: label,
  subTitle: status,
  image: getAnchorImageUrl(image) ?? '',
  size: IMAGE_TILE_SIZES[size as keyof typeof IMAGE_TILE_SIZES],
  link,
});

/** Adds a key that stays with a tile when the row is sorted anew. Several tiles may lead to the same venue. */
const withKeys = <Item extends LinkItem>(items: readonly Item[]) =>
  items.map((item, index) => {
    const earlier = items.slice(0, index).filter(({ link }) => link === item.link);
    return { ...item, key: `${earlier.length} ${item.link}` };
  });

interface TileLayoutPageProps<Item> {
  header?: ContentLayout['header'];
  content?: readonly (Omit<LayoutSection, 'items'> & { items: readonly Item[] })[];
  /** Shown between the header picture and the heading. */
  banner?: ReactNode;
  /** Shown between the heading and the sections. */
  children?: ReactNode;
  /** Renders an `ImageTile`; `props` holds what the layout says about it. */
  renderTile(item: Item, props: LayoutTileProps): ReactNode;
}

/** A page that editors lay out: a header picture, a heading, and sections with a row of tiles each. */
export const TileLayoutPage = <Item extends LinkItem>({
  header,
  content = [],
  banner,
  children,
  renderTile,
}: TileLayoutPageProps<Item>) => {
  const openLink = useLinkHandler();
  return (
    <PageBody>
      <HeaderBand src={getAnchorImageUrl(header?.image)} />
      {banner}
      <Sections>
        <H1 margin="0 1.5rem">{header?.text}</H1>
        {children}
        {content.map(({ name, size, action, items }, index) => (
          <Section
            // biome-ignore lint/suspicious/noArrayIndexKey: sections have no id, and their names may repeat
            key={index}
            title={name}
            action={{ label: action?.label, onClick: () => openLink(action?.link) }}
          >
            <HorizontalScroll
              uniqueProp="key"
              data={withKeys(items)}
              renderItem={({ item }) => renderTile(item, tileProps(item, size))}
            />
          </Section>
        ))}
      </Sections>
    </PageBody>
  );
};
