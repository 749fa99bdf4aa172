/*
 * Provides two small grids for detail screens, with their parts attached to them as properties.
 * Because `Object.assign` adds the parts to the styled component itself, one import gives both the
 * container and what goes into it. The parts of an item find their places by grid area, so their
 * order in the JSX does not matter and one can be left out.
 */
import type { ReactElement, ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { IconPrimary } from '../icons/Icon';
import { Body3, Body3Bold } from '../typography/Typography';

/**
 * The icon spans the title and subtitle rows, and the dot leaves the cell beside the content
 * empty. The icon is placed through a class on a direct child, so an element wrapped around it
 * would break the layout.
 */
const Item = styled('div')({
  display: 'grid',
  gridTemplateColumns: '1.75rem auto',
  gridTemplateAreas: '"icon title" "icon subtitle" ". content"',
  alignContent: 'start',
  columnGap: '0.5rem',
  textTransform: 'capitalize',
  '& > .icon-wrapper': { gridArea: 'icon', alignSelf: 'center' },
});

const TitleText = styled(Body3)({ gridArea: 'title', color: theme.primary });
const SubtitleText = styled(Body3Bold)({ gridArea: 'subtitle' });
const ContentText = styled(Body3Bold)({ gridArea: 'content', textAlign: 'right' });

interface PartProps {
  children: ReactNode;
}

/** One fact of a detail screen, such as a price or a duration. Its children are the four parts. */
export const DetailGridItem = Object.assign(Item, {
  Icon: ({ IconComponent }: { IconComponent: ReactElement }) => (
    <IconPrimary IconComponent={IconComponent} width="1.75rem" height="1.75rem" square />
  ),
  // Rendered as a div so that the children may contain block elements.
  Title: (props: PartProps) => <TitleText component="div" {...props} />,
  Subtitle: (props: PartProps) => <SubtitleText component="div" {...props} />,
  Content: (props: PartProps) => <ContentText component="div" {...props} />,
});

/**
 * The minimum of 0 lets the column become narrower than its content, which would otherwise widen
 * the grid.
 */
const Columns = styled('div')({ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: '1.5rem' });

/** A wrapping row of `DetailGridItem`s (`Details`) above a longer text (`Description`). */
export const DetailsDescriptionGrid = Object.assign(Columns, {
  Details: styled('div')({ display: 'flex', flexWrap: 'wrap', gap: '1rem 1.5rem' }),
  Description: styled('div')({ display: 'flex', flexDirection: 'column', gap: '1rem' }),
});
